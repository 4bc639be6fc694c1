import { useTranslation } from 'react-i18next';

import { ErrorScreen } from '@ui/components/ErrorScreen';

export function ClaimsSummaryErrorScreen({ onRetry }: { onRetry?: () => void }) {
  const { t } = useTranslation();
  return (
    <ErrorScreen
      heading={t('screens.claimsSummary.errorHeading')}
      text={t('screens.claimsSummary.errorSubheading')}
      onRetry={onRetry}
    />
  );
}
