import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';
import type { BoxStyleProps } from '@ui/primitives/styleProps';

interface SettingsCardProps {
  headline: string;
  text: string;
  /** Shows `defaultText` instead of `text`. */
  isEmpty: boolean;
  defaultText: string;
  displayIcon?: boolean;
  /** Without it, the row is plain text. */
  onPress?: () => void;
  testID?: string;
  containerStackProps?: BoxStyleProps;
}

const rowStyle: BoxStyleProps = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  px: 20,
  py: 12,
  bg: '$cardBackground',
  borderColor: '$cardBorderColor',
  borderBottomWidth: 1,
};

/** A value on file, in a row that opens its edit screen. */
export default function SettingsCard({
  headline,
  text,
  isEmpty,
  defaultText,
  displayIcon = true,
  onPress,
  testID,
  containerStackProps,
}: SettingsCardProps) {
  const row = { ...rowStyle, ...containerStackProps, testID };
  const content = (
    <>
      <Column flex={1}>
        <Paragraph testID={testID && `${testID}-headline`}>{headline}</Paragraph>
        <Paragraph
          {...(isEmpty ? { fontStyle: 'italic' } : { fontWeight: '700' })}
          testID={testID && `${testID}-text`}
        >
          {isEmpty ? defaultText : text}
        </Paragraph>
      </Column>
      {displayIcon && <ChevronIcon />}
    </>
  );
  return onPress ? (
    <Pressable {...row} onPress={onPress}>
      {content}
    </Pressable>
  ) : (
    <Row {...row}>{content}</Row>
  );
}
