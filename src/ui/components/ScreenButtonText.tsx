import { Paragraph, type ParagraphProps } from '@ui/primitives/Paragraph';

const metrics: ParagraphProps = { fontSize: '$5', lineHeight: 24, letterSpacing: -0.21 };

interface ScreenButtonTextProps {
  title: string;
  /** Only a look: the header button that holds the text decides whether it reacts. */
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
    color={disabled ? '$textDisabled' : '$buttonColor'}
  >
    {title}
  </Paragraph>
);

/** Holds the place of an action on a side without one, so that the title stays in the middle. */
export const ScreenButtonEmpty = () => <Paragraph {...metrics} width={35} />;
