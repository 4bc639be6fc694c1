import { useTranslation } from 'react-i18next';

import { ErrorScreen } from '@ui/components/ErrorScreen';

export function SpendingError(props: { onRetry?: () => void; testID?: string }) {
  const { t } = useTranslation();
  return (
    <ErrorScreen
      heading={t('screens.spendingSummary.errorHeading')}
      text={t('screens.spendingSummary.errorSubheading')}
      {...props}
    />
  );
}
