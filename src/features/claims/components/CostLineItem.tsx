import { useTranslation } from 'react-i18next';

import { isNumber, numberToCurrency } from '@core/utils/numbers';
import { SpreadRow } from '@ui/components/SpreadRow';
import { Paragraph } from '@ui/primitives/Paragraph';
import { useActiveTheme } from '@ui/theme/ThemeProvider';
import type { ColorReference } from '@ui/theme/styleReferences';

type Amount = number | string | null | undefined;

export interface CostLine {
  label: string;
  amount: Amount;
  amountType?: 'currency' | 'quantity';
  /** Shows the amount as a deduction. */
  amountNegative?: boolean;
  backgroundColor?: ColorReference;
  bold?: boolean;
  isHeading?: boolean;
  testID?: string;
}

export const inDollars = (line: Omit<CostLine, 'amountType'>): CostLine => ({
  ...line,
  amountType: 'currency',
});

/** Zero is a valid amount; only a missing one is unknown. */
const isUnknown = (amount: Amount): amount is null | undefined | '' => amount !== 0 && !amount;

const amountText = (amount: number | string, { amountType, amountNegative }: CostLine): string => {
  if (amountType !== 'currency' || !isNumber(amount)) return String(amount);
  const sign = amountNegative && Number(amount) > 0 ? '-' : '';
  return sign + numberToCurrency(amount);
};

export function CostLineItem(line: CostLine) {
  const { t } = useTranslation();
  const { isTextLarge } = useActiveTheme();
  const { label, amount, backgroundColor, bold, isHeading, testID } = line;
  const value = isUnknown(amount) ? t('screens.claimDetail.unavailable') : amountText(amount, line);
  // Only the longer text wraps. Otherwise a phone could break the shorter one within a word, and Safari after a minus
  // sign.
  const wrapsValue = value.length > label.length;
  const text = {
    fontSize: isHeading ? 18 : 16,
    lineHeight: isHeading ? 28 : 24,
    fontWeight: bold ? '700' : '400',
    minWidth: 0,
  } as const;
  return (
    <SpreadRow px={20} py={backgroundColor ? 8 : 4} columnGap={16} bg={backgroundColor} testID={testID}>
      <Paragraph {...text} flexShrink={wrapsValue ? 0 : 1}>
        {label}
      </Paragraph>
      {/* The name of a drug is a line with a blank amount. */}
      {value.trim() ? (
        <Paragraph
          {...text}
          flexShrink={wrapsValue ? 1 : 0}
          fontStyle={isUnknown(amount) ? 'italic' : undefined}
          textAlign={isTextLarge ? 'left' : 'right'}
        >
          {value}
        </Paragraph>
      ) : null}
    </SpreadRow>
  );
}
