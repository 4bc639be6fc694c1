import { useTranslation } from 'react-i18next';

import { ErrorScreen } from '@ui/components/ErrorScreen';

export function MailboxError({ onRetry }: { onRetry?: () => void }) {
  const { t } = useTranslation();
  return (
    <ErrorScreen
      testID="message-center-error"
      heading={t('screens.messageCenter.error.title')}
      text={t('screens.messageCenter.error.description')}
      onRetry={onRetry}
    />
  );
}
