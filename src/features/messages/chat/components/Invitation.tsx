import type { ReactNode } from 'react';

import { Button, type ButtonProps } from '@ui/components/Button';
import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';

interface InvitationProps {
  picture: ReactNode;
  heading: string;
  text: string;
  button: ButtonProps;
}

/** A picture over a short text with one button. */
export const Invitation = ({ picture, heading, text, button }: InvitationProps) => (
  <>
    <Column flexGrow={2} alignItems="center" justifyContent="center" py={16}>
      {picture}
    </Column>
    <Column flexGrow={3} px={20} py={32} gap={12} bg="$liveChatBackground">
      <Heading textAlign="center">{heading}</Heading>
      <Paragraph textAlign="center">{text}</Paragraph>
      <Button mt={20} {...button} />
    </Column>
  </>
);
