import { PdfIcon, type PdfIconProps } from '@ui/icons/PdfIcon';
import { Column } from '@ui/primitives/Box';
import { Paragraph, type ParagraphProps, Span } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

interface PdfDocumentLinkProps {
  name: string;
  onPress?: () => void;
  /** Renders inline with the surrounding text. */
  inline?: boolean;
  inlineTextProps?: ParagraphProps;
  iconProps?: PdfIconProps;
  testID?: string;
}

/** A link to a document, with a file type icon. */
export const PdfDocumentLink = ({
  name,
  onPress,
  inline = false,
  inlineTextProps,
  iconProps,
  testID = 'pdf-document-link',
}: PdfDocumentLinkProps) =>
  inline ? (
    <>
      <Span
        role="link"
        testID={testID}
        onPress={onPress}
        color="$buttonColor"
        textDecorationLine="underline"
        {...inlineTextProps}
      >
        {name}
      </Span>
      {'\u00a0'}
      <PdfIcon {...iconProps} />
    </>
  ) : (
    <Pressable
      role="link"
      testID={testID}
      onPress={onPress}
      flexDirection="row"
      flexShrink={1}
      alignItems="center"
      justifyContent="center"
      mt={12}
    >
      <Paragraph color="$buttonColor" textAlign="center" textDecorationLine="underline" flexShrink={1}>
        {name}
      </Paragraph>
      <Column ml={4} mt={4}>
        <PdfIcon {...iconProps} />
      </Column>
    </Pressable>
  );
