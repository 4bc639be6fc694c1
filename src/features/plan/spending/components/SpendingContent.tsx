import { useTranslation } from 'react-i18next';

import { ErrorScreen } from '@ui/components/ErrorScreen';
import { SpendingEmptyPicture } from '@ui/pictures/SpendingEmptyPicture';
import { Column } from '@ui/primitives/Box';

import { SPENDING_PLAN_CATEGORY, type PlanCategory, type PolicySpending } from '../types';
import { useSummarizeSpending } from '../useSpending';

import { ClaimsSpendingSummaryCard } from './ClaimsSpendingSummaryCard';

interface SummaryListProps {
  policies: readonly PolicySpending[];
  category: PlanCategory;
}

export function SummaryList({ policies, category }: SummaryListProps) {
  const rows = useSummarizeSpending(policies, category).processSpendingData() ?? [];
  return rows.map(({ policyId, tier, type, details }, index) => (
    <ClaimsSpendingSummaryCard
      key={index}
      planCategory={category}
      policyId={policyId}
      spendingCategoryType={type}
      spendingTier={tier}
      details={details}
    />
  ));
}

export function SpendingEmpty() {
  const { t } = useTranslation();
  return (
    <ErrorScreen
      image={<SpendingEmptyPicture />}
      heading={t('screens.spendingSummary.emptyHeading')}
      text={t('screens.spendingSummary.emptySubheading')}
    />
  );
}

interface SpendingContentProps {
  policies: readonly PolicySpending[];
  hasSpending: boolean;
  testID?: string;
}

export const SpendingContent = ({
  policies,
  hasSpending,
  testID = 'spending-content-container',
}: SpendingContentProps) => (
  <Column testID={testID} flexGrow={1} px={20} py={16} gap={16}>
    {hasSpending ? (
      Object.values(SPENDING_PLAN_CATEGORY).map((category) => (
        <SummaryList key={category} policies={policies} category={category} />
      ))
    ) : (
      <SpendingEmpty />
    )}
  </Column>
);
