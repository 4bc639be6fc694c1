import { Paragraph } from '@ui/primitives/Paragraph';
import { Spinner } from '@ui/primitives/Spinner';

/** Shows a spinner until the price is known. */
export const Price = ({ children }: { children?: string }) =>
  children ? (
    <Paragraph testID="pharmacy-price" fontSize={15} lineHeight={20} fontWeight="700">
      {children}
    </Paragraph>
  ) : (
    <Spinner size="small" />
  );
