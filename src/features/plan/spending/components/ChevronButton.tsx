import { Button, type ButtonProps } from '@ui/components/Button';
import { ChevronIcon } from '@ui/icons/ChevronIcon';

/** A full-width text button that leads to the details of the content above it. */
export const ChevronButton = (props: ButtonProps) => (
  <Button
    variant="tertiary"
    height={48}
    px={14}
    py={6}
    justifyContent="space-between"
    buttonTextProps={{ fontWeight: '700', textAlign: 'left' }}
    iconAfter={<ChevronIcon />}
    {...props}
  />
);
