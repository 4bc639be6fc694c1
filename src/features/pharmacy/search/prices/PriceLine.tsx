import { Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

interface PriceLineProps {
  label: string;
  value?: string;
  /** Applies to the value. */
  isBold?: boolean;
}

export const PriceLine = ({ label, value, isBold = false }: PriceLineProps) => (
  <Row justifyContent="space-between" gap={12}>
    <Paragraph flexShrink={1}>{label}</Paragraph>
    {value ? <Paragraph fontWeight={isBold ? '700' : '400'}>{value}</Paragraph> : null}
  </Row>
);
