import { Heading, type HeadingProps } from '@ui/primitives/Paragraph';

/** A heading in the size of body text, for a section, a card or a group of fields. */
export const Subheading = (props: HeadingProps) => <Heading fontSize={16} lineHeight={24} {...props} />;
