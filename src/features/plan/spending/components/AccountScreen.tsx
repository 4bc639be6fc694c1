import { BaseScreen, type BaseScreenProps } from '@ui/components/BaseScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';

import { useGetSpendingAccounts } from '../useSpendingAccounts';

import { SpendingError } from './SpendingError';

/** The frame of the account screens. They usually open on cached accounts, which a failed refetch keeps. */
export function AccountScreen({ children, ...screen }: BaseScreenProps) {
  const { spendingAccounts, spendingAccountsLoading, spendingAccountsError, refetchSpendingAccounts } =
    useGetSpendingAccounts();
  const body = () => {
    if (spendingAccountsLoading) return <LoadingScreen />;
    const hasFailed = spendingAccountsError && spendingAccounts.length === 0;
    return hasFailed ? <SpendingError onRetry={refetchSpendingAccounts} /> : children;
  };
  return <BaseScreen {...screen}>{body()}</BaseScreen>;
}
