import { fireEvent, screen, within } from '@testing-library/react-native';
import { format, subDays } from 'date-fns';

import { press } from '@testing/press';
import { startSandboxSession } from '@testing/sandboxSession';

import { SpendingNavigator } from './SpendingNavigator';
import { getSpendingAccountBalance } from './accountBalance';
import { getBalanceRows } from './accountRows';

// The progress bars skip their animation, which would otherwise outlast a test.
jest.mock('@ui/theme/useReducedMotion', () => ({ useReducedMotion: () => true }));

const landing = (accountCode: string) => ({ screen: 'SpendingAccountLanding', params: { accountCode } });

describe('the summary', () => {
  it('retries after a failure, and leads to each tier and member', async () => {
    const { control, open } = await startSandboxSession('elena');
    control.behave({ path: '*/tiered-spending', response: 'error', times: 1 });
    await open(SpendingNavigator);
    await press('Try Again');
    await press('Individual Medical Deductible');

    const details = within(await screen.findByTestId('screen-SpendingDetails'));
    expect(details.getAllByRole('progressbar')).toHaveLength(6);
    expect(details.getByRole('progressbar', { name: '$1,775.25 of $3,000' })).toHaveAccessibilityValue({
      now: 59,
    });
    expect(details.getAllByTestId('spend-summary-card-tier')[0]).toHaveTextContent(
      /yearly limit\$1,775\.25 \/ \$3,000remaining\$1,224\.75$/,
    );
    await fireEvent.press(details.getByRole('tab', { name: 'Out-of-Network' }));
    details.getByText('$90.00 / $6,000');
  });

  it('shows a limit of 0 as an empty bar', async () => {
    const { open } = await startSandboxSession('victor');
    await open(SpendingNavigator);
    expect(await screen.findByRole('progressbar', { name: '$0.00 of $0' })).toHaveAccessibilityValue({
      now: 0,
    });
  });

  it.each([
    ['no list', 'none'],
    ['null entries', [null, { medicalTiers: [null], dentalTiers: 7 }]],
  ])('is empty for %s', async (_case, tieredSpendingSummary) => {
    const { editResponse, open } = await startSandboxSession('elena');
    editResponse('/tiered-spending', () => ({ tieredSpendingSummary }));
    await open(SpendingNavigator);
    await screen.findByText('You have no spending');
  });

  it('shows no amounts rather than zeros when the server sends null', async () => {
    const { control, open } = await startSandboxSession('elena');
    control.behave({ path: '*/tiered-spending', response: 'nulls' });
    await open(SpendingNavigator);
    await screen.findAllByTestId('claims-spending-summary-card');
    expect(screen.queryByText(/\$/)).toBeNull();
  });
});

describe('an account', () => {
  it.each([
    [
      'HSA',
      { availableBalance: 1, currentBalance: null, interestRate: 0.07, yearlyMaximum: 5 },
      ['Available Balance: $1.00', 'Current Balance: $0.00', 'Interest Rate: 7%'],
    ],
    [
      'HSA',
      { interestRate: 0.0001, yearToDateInterest: 0.13 },
      ['Available Balance: $0.00', 'Interest Rate: 0.01%', 'Year-to-Date Interest: $0.13'],
    ],
    [
      'HCA',
      { currentBalance: 9, fundingFrequency: '', yearlyMaximum: 999_999.99 },
      ['Available Balance: $0.00', 'Funding Frequency: ', 'HCA Maximum: Unlimited'],
    ],
    [
      'HCA',
      { yearlyMaximum: 500, yearlyContribution: 3, rolloverAmount: 2 },
      ['Available Balance: $0.00', 'HCA Maximum: $500.00', 'HCA Contribution: $3.00', 'Rollover: $2.00'],
    ],
    [
      'FSA',
      { currentBalance: 3, interestRate: 0.01 },
      ['Available Balance: $0.00', 'Current Balance: $3.00'],
    ],
    ['HRA', undefined, ['Available Balance: $0.00']],
  ])('has the balances of its type (%s, %j)', (accountCode, summary, rows) => {
    expect(getBalanceRows(accountCode, summary).map(({ label, value }) => `${label}: ${value}`)).toEqual(
      rows,
    );
  });

  it('has the balance of the newest year, although another summary lacks its year', () => {
    const summaries = [{ planYear: 2025 }, {}, { planYear: 2026, availableBalance: 7 }];
    expect(getSpendingAccountBalance('HSA', summaries)).toBe(7);
  });

  it('retries after a failure, and shows three transactions before the full history', async () => {
    const { control, open } = await startSandboxSession('elena');
    control.behave({ path: '*/spendingaccounts', response: 'error', times: 1 });
    await open(SpendingNavigator, landing('HSA'));
    await press('Try Again');
    expect(await screen.findAllByTestId('hsa-transaction')).toHaveLength(3);
    expect(screen.getAllByText('+ $75.00')).toHaveLength(2);
    screen.getByText('- $29.75');
    await press('View Full History');
    await screen.findByTestId('spending-transaction-history');
  });

  it('shows both dates of a health care transaction that has them', async () => {
    const { open } = await startSandboxSession('elena');
    await open(SpendingNavigator, landing('HCA'));
    const transactions = await screen.findAllByTestId('hca-transaction');
    expect(transactions).toHaveLength(3);
    expect(screen.getAllByText('Submitted:')).toHaveLength(2);
    const submitted = format(subDays(new Date(), 15), 'MMM d, yyyy');
    expect(transactions[0]).toHaveTextContent(new RegExp(`Submitted: ${submitted}`));
  });

  it('without transactions has no history, and goes back to where it was opened', async () => {
    const { open } = await startSandboxSession('rosa');
    await open(SpendingNavigator, landing('HRA'));
    await screen.findByText('No Transactions');
    expect(screen.queryByText('View Full History')).toBeNull();
    await press('Back');
    screen.getByText('Previous screen');
  });
});
