import { Button, type ButtonProps } from '@ui/components/Button';
import { Column } from '@ui/primitives/Box';

/** A screen's main button, for its `stickyFooter`. */
export const FooterButton = (props: ButtonProps) => (
  <Column px={20} py={12} bg="$pcpButtonBackgroundColor" borderTopWidth={1} borderColor="$cardBorderColor">
    <Button {...props} />
  </Column>
);
