import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { LongList } from '@ui/components/LongList';

import { AccountScreen } from '../components/AccountScreen';
import { NoTransactions } from '../components/NoTransactions';
import { TransactionHistory } from '../components/TransactionHistory';
import type { SpendingAccountTransaction } from '../types';
import { useGetSpendingAccount } from '../useSpendingAccounts';

export function SpendingTransactionHistory({ route }: ScreenProps<'SpendingTransactionHistory'>) {
  const { t } = useTranslation();
  const { accountCode, position } = route.params;
  const { transactions } = useGetSpendingAccount(accountCode, position);
  const renderItem = useCallback(
    ({ item }: { item: SpendingAccountTransaction }) => (
      <TransactionHistory {...item} accountCode={accountCode} />
    ),
    [accountCode],
  );
  const isEmpty = transactions.length === 0;

  return (
    <AccountScreen screenTitle={t('screens.transactionHistory.title')} embedInScrollView={isEmpty}>
      {isEmpty ? (
        <NoTransactions />
      ) : (
        <LongList testID="spending-transaction-history" data={transactions} renderItem={renderItem} />
      )}
    </AccountScreen>
  );
}
