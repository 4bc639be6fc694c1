import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { numberToCurrency } from '@core/utils/numbers';
import { SpreadRow } from '@ui/components/SpreadRow';
import { Column, type BoxProps } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { ProgressTracker, type ProgressTrackerProps } from './ProgressTracker';

interface SpendSummaryCardTierProps extends BoxProps {
  spent?: number | null;
  limit?: number | null;
  remaining?: number | null;
  spentLabel?: string;
  limitLabel?: string;
  remainingLabel?: string;
  headerContent?: ReactNode;
  progressTrackerVariant?: ProgressTrackerProps['variant'];
}

/** What is spent and what remains of one limit, above a progress bar. */
export function SpendSummaryCardTier({
  spent,
  limit,
  remaining,
  spentLabel,
  limitLabel,
  remainingLabel,
  headerContent,
  progressTrackerVariant,
  ...box
}: SpendSummaryCardTierProps) {
  const { t } = useTranslation();
  return (
    <Column testID="spend-summary-card-tier" gap={4} {...box}>
      {headerContent}
      <SpreadRow alignItems="flex-end" mb={4}>
        <Column flexShrink={1}>
          <Paragraph size="$3" color="$textGrayColor">
            {spentLabel || t('components.spendSummaryCardTier.spent')} /{' '}
            {limitLabel || t('components.spendSummaryCardTier.limit')}
          </Paragraph>
          <Paragraph>
            {numberToCurrency(spent ?? 0)} / {numberToCurrency(limit ?? 0, false)}
          </Paragraph>
        </Column>
        <Column ml="auto" alignItems="flex-end">
          <Paragraph size="$3" color="$textGrayColor">
            {remainingLabel || t('components.spendSummaryCardTier.remaining')}
          </Paragraph>
          <Paragraph fontWeight="700">{numberToCurrency(remaining ?? 0)}</Paragraph>
        </Column>
      </SpreadRow>
      <ProgressTracker currentProgress={spent ?? 0} total={limit ?? 0} variant={progressTrackerVariant} />
    </Column>
  );
}
