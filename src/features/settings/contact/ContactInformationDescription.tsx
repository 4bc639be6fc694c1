import { Subheading } from '@ui/components/Subheading';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

export const ContactInformationDescription = ({
  title,
  description,
}: {
  title: string;
  description: string;
}) => (
  <Column gap={4} px={20} pt={24} pb={12}>
    <Subheading>{title}</Subheading>
    <Paragraph size="$3">{description}</Paragraph>
  </Column>
);
