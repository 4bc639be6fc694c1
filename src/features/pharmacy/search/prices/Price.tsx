import { Paragraph } from '@ui/primitives/Paragraph';

export const Price = ({ children }: { children: string }) => (
  <Paragraph testID="pharmacy-price" fontSize={15} lineHeight={20} fontWeight="700">
    {children}
  </Paragraph>
);
