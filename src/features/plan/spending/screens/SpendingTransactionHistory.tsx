import { useCallback, useMemo } from 'react';
import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { LongList } from '@ui/components/LongList';

import { AccountScreen } from '../components/AccountScreen';
import { NoTransactions } from '../components/NoTransactions';
import { TransactionHistory } from '../components/TransactionHistory';
import type { SpendingAccountTransaction } from '../types';
import { useGetSpendingAccount } from '../useSpendingAccounts';

/** Transactions have no id, so the position is the key. */
interface Entry {
  position: number;
  transaction: SpendingAccountTransaction;
}

const keyOf = ({ position }: Entry) => String(position);

export function SpendingTransactionHistory({ route }: ScreenProps<'SpendingTransactionHistory'>) {
  const { t } = useTranslation();
  const { accountCode, position } = route.params;
  const { transactions } = useGetSpendingAccount(accountCode, position);
  const entries = useMemo(
    () => transactions.map((transaction, position) => ({ position, transaction })),
    [transactions],
  );
  const renderItem = useCallback(
    ({ item }: { item: Entry }) => <TransactionHistory {...item.transaction} accountCode={accountCode} />,
    [accountCode],
  );
  const isEmpty = entries.length === 0;

  return (
    <AccountScreen screenTitle={t('screens.transactionHistory.title')} embedInScrollView={isEmpty}>
      {isEmpty ? (
        <NoTransactions />
      ) : (
        <LongList
          testID="spending-transaction-history"
          data={entries}
          keyExtractor={keyOf}
          renderItem={renderItem}
        />
      )}
    </AccountScreen>
  );
}
