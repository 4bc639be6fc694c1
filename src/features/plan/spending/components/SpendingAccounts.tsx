import { useTranslation } from 'react-i18next';

import { HomeSectionError } from '@ui/components/HomeSectionError';
import { Column } from '@ui/primitives/Box';
import { Spinner } from '@ui/primitives/Spinner';

import { getSpendingAccountBalance } from '../accountBalance';
import { getAccountName } from '../accountRows';
import type { SpendingAccount } from '../types';
import { useGetSpendingAccounts } from '../useSpendingAccounts';

import { SpendingAccountCard } from './SpendingAccountCard';

interface SpendingAccountsProps {
  spendingAccounts: readonly SpendingAccount[];
  hasError?: boolean;
  isLoading?: boolean;
  onPressSpendingAccount: (accountCode: string, position: number) => void;
}

/** The member's accounts and balances. */
export function SpendingAccounts({
  spendingAccounts,
  hasError = false,
  isLoading = false,
  onPressSpendingAccount,
}: SpendingAccountsProps) {
  const { t } = useTranslation();
  // The parent reads the same query, so a retry updates the props.
  const { refetchSpendingAccounts } = useGetSpendingAccounts();

  return (
    <Column>
      {!hasError && !isLoading && (
        <Column gap={12}>
          {spendingAccounts.map(({ accountCode, summaries }, position) => (
            <SpendingAccountCard
              key={position}
              title={getAccountName(accountCode)}
              amount={getSpendingAccountBalance(accountCode, summaries)}
              onPress={() => onPressSpendingAccount(accountCode, position)}
            />
          ))}
        </Column>
      )}
      {hasError && (
        <HomeSectionError
          title={t('screens.home.section.spendingErrorTitle')}
          body={t('screens.home.section.tryAgainInFewMinutes')}
          buttonText={t('screens.home.section.tryAgain')}
          onPress={refetchSpendingAccounts}
        />
      )}
      {isLoading && (
        <Spinner
          size="small"
          aria-label={t('controls.loadingPart', { name: t('screens.home.spending.title') })}
        />
      )}
    </Column>
  );
}
