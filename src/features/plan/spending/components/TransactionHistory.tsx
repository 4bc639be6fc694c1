import { useTranslation } from 'react-i18next';

import { formattedDate } from '@core/utils/dates';
import { numberToCurrency } from '@core/utils/numbers';
import { SpreadRow } from '@ui/components/SpreadRow';
import { Column } from '@ui/primitives/Box';
import { Paragraph, Span } from '@ui/primitives/Paragraph';

import { SPENDING_ACCOUNT_CODES, SPENDING_TRANSACTION_TYPE, type SpendingAccountTransaction } from '../types';

interface TransactionHistoryProps extends SpendingAccountTransaction {
  accountCode: string;
}

const LabeledDate = ({ label, date }: { label: string; date: string }) => (
  <Paragraph size="$3">
    <Span fontWeight="700">{label}:</Span> {formattedDate(date)}
  </Paragraph>
);

/** One transaction of a spending account. */
export function TransactionHistory({
  accountCode,
  description,
  date,
  activityDate,
  amount,
  type,
}: TransactionHistoryProps) {
  const { t } = useTranslation();
  const isHCA = accountCode === SPENDING_ACCOUNT_CODES.HCA;
  const isCredit = type === SPENDING_TRANSACTION_TYPE.CREDIT;
  return (
    <SpreadRow
      testID={`${accountCode.toLowerCase()}-transaction`}
      alignItems={isHCA ? 'flex-start' : 'center'}
      px={20}
      py={12}
      bg="$cardBackground"
      borderBottomWidth={1}
      borderColor="$cardBorderColor"
    >
      <Column flexShrink={1}>
        <Paragraph>{description}</Paragraph>
        {isHCA && activityDate ? (
          <>
            <LabeledDate label={t('screens.transactionHistory.submitted')} date={activityDate} />
            <LabeledDate label={t('screens.transactionHistory.processed')} date={date} />
          </>
        ) : (
          <Paragraph size="$3">{formattedDate(date)}</Paragraph>
        )}
      </Column>
      <Paragraph fontWeight="700" flexShrink={0}>
        {isCredit ? '+' : '-'} {numberToCurrency(amount)}
      </Paragraph>
    </SpreadRow>
  );
}
