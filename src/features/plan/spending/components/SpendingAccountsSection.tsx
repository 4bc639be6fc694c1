import { useFeaturePermission } from '@core/api/resourceHooks';
import { useAppNavigation } from '@core/navigation/routes';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import { AfterFirstPaint } from '@ui/components/AfterFirstPaint';
import { Column } from '@ui/primitives/Box';

import { SPENDING_ROUTE_NAMES } from '../routes';
import { useGetSpendingAccounts } from '../useSpendingAccounts';

import { SpendingAccounts } from './SpendingAccounts';

/** The accounts as the dashboard and the claims tab show them. Takes no room for a member without any. */
export function SpendingAccountsSection() {
  const navigation = useAppNavigation();
  const hasLink = useFeaturePermission(RESOURCE_NAME.SPENDING_ACCOUNTS);
  const { spendingAccounts, spendingAccountsLoading, spendingAccountsError } = useGetSpendingAccounts();
  const isEmpty = spendingAccounts.length === 0 && !spendingAccountsLoading && !spendingAccountsError;
  if (!hasLink || isEmpty) return null;

  return (
    // It starts below the fold on both screens.
    <AfterFirstPaint>
      <Column mx={20} mb={32}>
        <SpendingAccounts
          spendingAccounts={spendingAccounts}
          isLoading={spendingAccountsLoading}
          hasError={spendingAccountsError}
          onPressSpendingAccount={(accountCode, position) =>
            navigation.navigate('Spending', {
              screen: SPENDING_ROUTE_NAMES.LANDING,
              params: { accountCode, position },
            })
          }
        />
      </Column>
    </AfterFirstPaint>
  );
}
