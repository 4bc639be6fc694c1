import { Paragraph, type ParagraphProps } from '@ui/primitives/Paragraph';

const metrics: ParagraphProps = { fontSize: '$5', lineHeight: 24, letterSpacing: -0.21 };

interface ScreenButtonTextProps {
  title: string;
  /** Visual only: the parent header button controls whether presses are handled. */
  disabled?: boolean;
  testID?: string;
  opacity?: number;
}

/** The text of a title bar's action, such as "Save". */
export const ScreenButtonText = ({
  title,
  disabled = false,
  testID = 'screen-button',
  opacity = 1,
}: ScreenButtonTextProps) => (
  <Paragraph
    {...metrics}
    testID={testID}
    numberOfLines={1}
    opacity={opacity}
    color={disabled ? '$buttonColorDisabled' : '$buttonColor'}
  >
    {title}
  </Paragraph>
);

/** Spacer for a side without an action, so the title stays centered. */
export const ScreenButtonEmpty = () => <Paragraph {...metrics} width={35} accessible={false} />;
