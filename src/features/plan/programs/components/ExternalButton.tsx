import { Button, type ButtonProps } from '@ui/components/Button';
import { ExternalLinkIcon } from '@ui/icons/ExternalLinkIcon';

/** A primary button that leads to a partner's site. */
export const ExternalButton = (props: ButtonProps) => (
  <Button iconAfter={<ExternalLinkIcon size={18} color="$white" />} {...props} />
);
