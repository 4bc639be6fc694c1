import { useTranslation } from 'react-i18next';

import { BaseScreen } from '@ui/components/BaseScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';

import { SpendingContent } from '../components/SpendingContent';
import { SpendingError } from '../components/SpendingError';
import { useGlossaryAction } from '../components/useGlossaryAction';
import { useTieredSpending } from '../useSpending';

/** Progress on the deductibles and maximums of the member's medical and dental plans. */
export function SpendingSummary() {
  const { t } = useTranslation();
  const { data, isLoading, isError, refetch, hasSpending } = useTieredSpending();
  const glossary = useGlossaryAction();

  const body = () => {
    if (isLoading) return <LoadingScreen testID="spending-summary-loading-indicator" />;
    if (isError) return <SpendingError testID="spending-summary-error" onRetry={refetch} />;
    return <SpendingContent policies={data?.tieredSpendingSummary ?? []} hasSpending={hasSpending} />;
  };

  return (
    <BaseScreen screenTitle={t('screens.spendingSummary.title')} headerRight={glossary} onRefresh={refetch}>
      {body()}
    </BaseScreen>
  );
}
