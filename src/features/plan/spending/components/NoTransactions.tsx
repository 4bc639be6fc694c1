import { useTranslation } from 'react-i18next';

import { ErrorScreen } from '@ui/components/ErrorScreen';
import { SpendingEmptyPicture } from '@ui/pictures/SpendingEmptyPicture';

export function NoTransactions({ isCompact = false }: { isCompact?: boolean }) {
  const { t } = useTranslation();
  return (
    <ErrorScreen
      testID="spending-transaction-history-empty"
      image={isCompact ? <SpendingEmptyPicture width={90} height={78} /> : <SpendingEmptyPicture />}
      imageBottomSpacing={isCompact ? 18 : undefined}
      heading={t('screens.transactionHistory.empty.heading')}
      text={t('screens.transactionHistory.empty.text')}
    />
  );
}
