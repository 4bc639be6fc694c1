import { Heading, type HeadingProps } from '@ui/primitives/Paragraph';

export const GroupTitle = (props: HeadingProps) => <Heading fontSize={16} lineHeight={24} {...props} />;
