import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';

import { updateSelectedPlan } from '@core/store/userSlice';
import { startSandboxSession } from '@testing/sandboxSession';

import { spendingApi } from './api';
import { SpendingAccounts } from './components/SpendingAccounts';
import { useGetHomeScreenSpending } from './useSpending';
import { useGetSpendingAccount, useGetSpendingAccounts } from './useSpendingAccounts';

const now = () => new Date(2026, 4, 20, 12).getTime();
const [elenas, rosas] = ['/api/plans/8210450011', '/api/plans/8210490011'];
const limits = `${elenas}/tiered-spending`;

const openSession = async (member = 'elena') => {
  const { linkTo, store, ...session } = await startSandboxSession(member, { now });
  linkTo({});
  return {
    ...session,
    store,
    linkTo: (plan: string) =>
      linkTo({
        'tiered-spending-summary': `${plan}/tiered-spending`,
        'spending-accounts': `${plan}/spendingaccounts`,
      }),
    state: (): object => store.getState(),
  };
};

describe('tiered spending', () => {
  it('is requested once and populates the dashboard and the slice', async () => {
    const { holdResponses, requested, linkTo, state, wrapper } = await openSession();
    linkTo(elenas);
    const release = holdResponses('tiered-spending');
    const { result } = await renderHook(useGetHomeScreenSpending, { wrapper });
    expect(result.current).toMatchObject({
      spendingData: [null, null],
      spendingLoading: true,
      hasSpending: false,
    });
    release();
    await waitFor(() => expect(result.current.hasSpending).toBe(true));
    expect(result.current.spendingData).toMatchObject([
      { planCategory: 'Medical', type: 'FAMILY', limit: 3000 },
      { planCategory: 'Dental', type: 'FAMILY', limit: 150 },
    ]);
    expect(state()).toMatchObject({ spending: { spendingPerPolicy: [{ policyId: '8210450011' }] } });
    expect(requested).toEqual([limits]);
  });

  it('fails without a link and sends no request', async () => {
    const { requested, wrapper } = await openSession();
    const { result } = await renderHook(useGetHomeScreenSpending, { wrapper });
    expect(result.current).toMatchObject({
      handleGetSpending: undefined,
      canViewSpending: false,
      spendingError: true,
      spendingLoading: false,
    });
    expect(requested).toEqual([]);
  });

  it('ignores a response that arrives after a plan switch, and refetches the same URL', async () => {
    const { holdResponses, requested, linkTo, settled, state, store, wrapper } = await openSession();
    linkTo(elenas);
    const release = holdResponses('tiered-spending');
    const { result } = await renderHook(useGetHomeScreenSpending, { wrapper });
    await waitFor(() => expect(requested).toEqual([limits]));

    holdResponses('home');
    store.dispatch(updateSelectedPlan({ _links: { home: { href: '/api/home' } } } as never));
    await settled();
    release();
    await settled();
    expect(state()).toMatchObject({ spending: { spendingPerPolicy: [], spendingError: false } });

    await act(async () => {
      linkTo(elenas);
      store.dispatch(spendingApi.util.resetApiState());
    });
    await waitFor(() => expect(result.current.hasSpending).toBe(true));
    expect(state()).toMatchObject({ spending: { spendingPerPolicy: [{ policyId: '8210450011' }] } });
    expect(requested).toEqual([limits, '/api/home', limits]);
  });
});

describe('spending accounts', () => {
  it.each([
    ['HCA', 'HCA', 310.4],
    ['FSA', 'FSA', 1200],
    ['HRA', 'HCA', 84.1],
  ])('resolve %s to the account %s, newest year first', async (code, accountCode, availableBalance) => {
    const { linkTo, wrapper } = await openSession();
    linkTo(elenas);
    const { result } = await renderHook(() => useGetSpendingAccount(code), { wrapper });
    await waitFor(() => expect(result.current.account?.accountCode).toBe(accountCode));
    expect(result.current.summaries[0]).toMatchObject({ availableBalance });
  });

  const List = ({ onPress = jest.fn() }: { onPress?: (code: string) => void }) => {
    const accounts = useGetSpendingAccounts();
    return (
      <SpendingAccounts
        spendingAccounts={accounts.spendingAccounts}
        hasError={accounts.spendingAccountsError}
        isLoading={accounts.spendingAccountsLoading}
        onPressSpendingAccount={onPress}
      />
    );
  };

  it.each(['error', 'empty'] as const)(
    'reload after a failure (%s) and open by account code',
    async (response) => {
      const { control, holdResponses, linkTo, wrapper } = await openSession();
      linkTo(elenas);
      control.behave({ path: `${elenas}/spendingaccounts`, response });
      const releaseFailure = holdResponses('spendingaccounts');
      const onPress = jest.fn();
      await render(<List onPress={onPress} />, { wrapper });
      expect(screen.getByLabelText('loading My Spending')).toBeOnTheScreen();
      releaseFailure();
      const tryAgain = await screen.findByText('Try Again');
      control.behaveNormally();
      const release = holdResponses('spendingaccounts');
      await fireEvent.press(tryAgain);
      expect(screen.getByLabelText('loading My Spending')).toBeOnTheScreen();
      expect(screen.queryByText('Try Again')).toBeNull();
      release();
      await fireEvent.press(await screen.findByText('Health Savings Account'));
      expect(onPress.mock.calls).toEqual([['HSA', 1]]);
      screen.getByRole('button', { name: /^Health Savings Account.*: \$2,615\.44$/ });
    },
  );

  it('omit accounts without a code', async () => {
    const { control, linkTo, wrapper } = await openSession();
    linkTo(elenas);
    control.behave({ path: `${elenas}/spendingaccounts`, response: 'nulls' });
    await render(<List />, { wrapper });
    await waitFor(() => expect(screen.queryByLabelText('loading My Spending')).toBeNull());
    expect(screen.queryByText(/Balance|Try Again/)).toBeNull();
  });

  it('show what there is of an incomplete or unknown account', async () => {
    const { linkTo, wrapper } = await openSession('rosa');
    linkTo(rosas);
    await render(<List />, { wrapper });
    expect(await screen.findByText('Health Reimbursement Arrangement')).toBeOnTheScreen();
    expect(screen.getByText('Available Balance: $0.00')).toBeOnTheScreen();
    expect(screen.getByText('LSA')).toBeOnTheScreen();
  });
});
