import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { SpreadRow } from '@ui/components/SpreadRow';
import { Subheading } from '@ui/components/Subheading';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Separator } from '@ui/primitives/Separator';

import { getAccountName, getBalanceRows } from '../accountRows';
import { AccountScreen } from '../components/AccountScreen';
import { ChevronButton } from '../components/ChevronButton';
import { NoTransactions } from '../components/NoTransactions';
import { TransactionHistory } from '../components/TransactionHistory';
import { SPENDING_ROUTE_NAMES } from '../routes';
import { useGetSpendingAccount } from '../useSpendingAccounts';

const recentTransactionCount = 3;

/** An account's balances in its newest plan year, and its first few transactions. */
export function SpendingAccountLanding({ navigation, route }: ScreenProps<'SpendingAccountLanding'>) {
  const { t } = useTranslation();
  const { accountCode, position } = route.params;
  const { summaries, transactions } = useGetSpendingAccount(accountCode, position);
  const summary = summaries.at(0);
  const facts = [
    { label: t('screens.spendingAccount.accountNumber'), value: summary?.accountNumber },
    { label: t('screens.spendingAccount.accountStatus'), value: summary?.accountStatus },
  ].filter(({ value }) => value);

  return (
    <AccountScreen screenTitle={getAccountName(accountCode)}>
      <Column px={20} pt={24} pb={12}>
        <Subheading>{t('screens.spendingAccount.accountSummary')}</Subheading>
        {facts.map(({ label, value }) => (
          <Paragraph key={label} size="$3">
            {label}: {value}
          </Paragraph>
        ))}
      </Column>
      {getBalanceRows(accountCode, summary).map(({ label, value }) => (
        <SpreadRow
          key={label}
          testID="spending-account-balance"
          alignItems="center"
          px={20}
          py={12}
          bg="$cardBackground"
          borderTopWidth={1}
          borderColor="$cardBorderColor"
        >
          <Paragraph flexShrink={1}>{label}</Paragraph>
          <Paragraph fontWeight="700">{value}</Paragraph>
        </SpreadRow>
      ))}
      <Separator />

      <Subheading mx={20} mt={32} mb={12}>
        {t('screens.spendingAccount.transactionHistory')}
      </Subheading>
      <Column
        mb={32}
        bg="$cardBackground"
        borderTopWidth={1}
        borderBottomWidth={1}
        borderColor="$cardBorderColor"
      >
        {transactions.slice(0, recentTransactionCount).map((transaction, index) => (
          <TransactionHistory key={index} {...transaction} accountCode={accountCode} />
        ))}
        {transactions.length > 0 ? (
          <ChevronButton
            px={18}
            buttonText={t('screens.spendingAccount.viewFullHistory')}
            onPress={() => navigation.navigate(SPENDING_ROUTE_NAMES.TRANSACTION_HISTORY, route.params)}
          />
        ) : (
          <NoTransactions isCompact />
        )}
      </Column>
    </AccountScreen>
  );
}
