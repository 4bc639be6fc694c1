import { Button, type ButtonProps } from './Button';

/** Icon-only buttons need an accessibility label. */
export type IconButtonProps = ButtonProps & ({ 'aria-label': string } | { accessibilityLabel: string });

/** A square button that shows only its `icon`; filled and round unless it is given a variant. */
export const IconButton = (props: IconButtonProps) => (
  <Button testID="icon-button" height={50} width={50} {...props} />
);
