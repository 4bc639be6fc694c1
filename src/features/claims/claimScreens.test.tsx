import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { setFlags } from '@platform/flagClient/fake';
import { shareFile } from '@platform/share';
import { startSandboxSession } from '@testing/sandboxSession';

import { ClaimNavigator } from './ClaimNavigator';
import { setActiveFilters } from './slice';
import type { ClaimDetailRecord, ClaimsResponse } from './types';

jest.mock('@platform/share', () => ({ shareFile: jest.fn(async () => undefined) }));

/** One of Elena's processed claims, with an explanation of benefits. */
const claimId = '40124';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

describe('the landing screen', () => {
  it('shows the three newest of many claims, each with its amounts', async () => {
    const { editResponse, open } = await startSandboxSession('elena');
    const days = ['2026-01-05', '2026-03-01', '2025-12-31', '2026-02-10', '2024-06-30'];
    editResponse('/claims', ({ claims }: ClaimsResponse) => ({
      claims: days.map((day, index) => ({
        ...claims?.[0],
        claimId: day,
        billingBeginDate: day,
        totalBilled: 100 + index,
        patientShareAmount: index,
      })),
    }));
    await open(ClaimNavigator);
    await screen.findByRole('link', { name: 'See all' });
    expect(screen.getAllByTestId(/^claim-card-2/).map(({ props }) => props.testID)).toEqual([
      'claim-card-2026-03-01',
      'claim-card-2026-02-10',
      'claim-card-2026-01-05',
    ]);
    expect(screen.getByTestId('claim-card-2026-03-01')).toHaveTextContent(
      /Claim total: \$101\.00You may owe: \$1\.00/,
    );
  });

  it.each([
    [/^Prior Authorizations & Referrals/, { name: 'PriorAuthReferrals' }],
    [/^Recommended Clinical Reviews/, { name: 'RecommendedClinicalReviews' }],
    [/^Clinical Reviews/, { name: 'ClinicalReviews' }],
    [/^My Spending/, { name: 'SpendingSummary' }],
    [
      /^Health Savings Account/,
      { name: 'SpendingAccountLanding', params: { accountCode: expect.any(String) } },
    ],
  ])('leads from %s to its area and back', async (name, route) => {
    setFlags({ 'recommended-clinical-review': true });
    const { open, settled } = await startSandboxSession('elena');
    const navigation = await open(ClaimNavigator);
    await fireEvent.press(await screen.findByRole('button', { name }));
    await settled();
    expect(navigation.getCurrentRoute()).toMatchObject(route);
    await press('Back');
    expect(navigation.getCurrentRoute()?.name).toBe('Claims');
  });

  it('opens the second of two accounts of one kind', async () => {
    const { editResponse, open } = await startSandboxSession('elena');
    const account = (accountNumber: string, availableBalance: number) => ({
      accountCode: 'HRA',
      summaries: [{ planYear: 2026, accountNumber, availableBalance }],
    });
    editResponse('/spendingaccounts', () => ({ spendingAccounts: [account('11', 5), account('22', 70)] }));
    await open(ClaimNavigator);
    await fireEvent.press(await screen.findByRole('button', { name: /\$70\.00/ }));
    await screen.findByText('Account #: 22');
  });

  it('survives null entries and wrong types', async () => {
    const { editResponse, open } = await startSandboxSession('elena');
    const odd = { claimId: 7, billingProvider: { name: {} }, claimStatusDescription: 3, patientFirstName: 4 };
    editResponse('/claims', () => ({ claims: [null, odd] }));
    editResponse('/spendingaccounts', () => ({
      spendingAccounts: [{ accountCode: 7 }, { accountCode: 'HSA' }],
    }));
    await open(ClaimNavigator);
    await screen.findByTestId('claim-card-7');
    await screen.findByText('Health Savings Account');
  });

  it('retries after a failure, and has no link to an empty list', async () => {
    const { control, open } = await startSandboxSession('jordan');
    control.behave({ path: '*/claims', response: 'error', times: 1 });
    await open(ClaimNavigator);
    await screen.findByTestId('claims-screen-error-indicator');
    await press('Try Again');
    await screen.findByTestId('claims-screen-no-records-indicator');
    expect(screen.queryByRole('link', { name: 'See all' })).toBeNull();
  });

  it.each([
    ['grace', 1],
    ['jordan', 0],
  ])('shows spending accounts only to members who have them (%s)', async (member, count) => {
    const { editResponse, open, requested } = await startSandboxSession(member);
    editResponse('/claims', () => ({ claims: [] }));
    await open(ClaimNavigator);
    await screen.findByTestId('claims-screen-no-records-indicator');
    await waitFor(() => expect(screen.queryAllByText('Health Savings Account')).toHaveLength(count));
    expect(requested.filter((path) => path.endsWith('/spendingaccounts'))).toHaveLength(count);
    expect(screen.queryByTestId('home-section-error-container')).toBeNull();
  });
});

describe('the list', () => {
  it('retries after a failure, and goes back to where it was opened', async () => {
    const { control, open, requested } = await startSandboxSession('jordan');
    control.behave({ path: '*/claims', response: 'error', times: 1 });
    await open(ClaimNavigator, { screen: 'ClaimsSummary' });
    await screen.findByText("We're having trouble loading your Claims");
    await press('Try Again');
    await screen.findByText('You have no claims');
    expect(requested).toHaveLength(2);

    await press('Back');
    screen.getByText('Previous screen');
  });

  it.each([
    ['none has an ID', undefined],
    ['all have the same ID', '7'],
  ])('shows every claim when %s', async (_, sharedId) => {
    const { editResponse, open } = await startSandboxSession('elena');
    const names = ['FIRST CLINIC', 'SECOND CLINIC', 'THIRD CLINIC'];
    editResponse('/claims', () => ({
      claims: names.map((name) => ({ claimId: sharedId, billingProvider: { name } })),
    }));
    await open(ClaimNavigator, { screen: 'ClaimsSummary' });
    for (const name of names) await screen.findByText(name);
  });

  it.each(['Claims', 'ClaimsSummary'])('opens no claim without an ID from %s', async (route) => {
    const { editResponse, open } = await startSandboxSession('elena');
    editResponse('/claims', ({ claims = [] }: ClaimsResponse) => ({
      claims: [{ ...claims[0], claimId: undefined }, claims[1]],
    }));
    await open(ClaimNavigator, { screen: route });
    const [first, second] = await screen.findAllByTestId('claim-card-heading');
    const names = [first, second].map(({ props }) => String(props.children));
    expect(names).toHaveLength(2);
    expect(names.map((name) => screen.queryAllByRole('button', { name: new RegExp(name) }).length)).toEqual([
      0, 1,
    ]);
  });

  it('never filters a single claim, and opens only claims that have a detail', async () => {
    const { editResponse, open, store } = await startSandboxSession('elena');
    editResponse('/claims', ({ claims }: ClaimsResponse) => ({ claims: [{ ...claims?.[0], _links: {} }] }));
    await open(ClaimNavigator, { screen: 'ClaimsSummary' });
    await screen.findByText('LAKESIDE FAMILY MEDICINE');
    expect(screen.queryByRole('button', { name: /LAKESIDE/ })).toBeNull();
    screen.getByRole('button', { name: 'Claims Filters', disabled: true });

    const rejected = { activeFilters: { claimStatusDescription: ['rejected'] } };
    await act(async () => store.dispatch(setActiveFilters(rejected)));
    screen.getByText('Displaying 1 of 1 claims');
    screen.getByText('LAKESIDE FAMILY MEDICINE');
  });
});

describe('the detail', () => {
  const totals = {
    totalBilledAmount: 170,
    totalNetworkDiscountsAndReductions: 40,
    totalPaidAmount: 71,
    totalOtherInsurancePaidAmount: 9,
    totalPatientShareAmount: 50,
  };
  const openDetail = async (changes: Partial<ClaimDetailRecord>) => {
    const { editResponse, open } = await startSandboxSession('elena');
    editResponse(`/claims/${claimId}`, (detail: ClaimDetailRecord) => ({ ...detail, ...totals, ...changes }));
    await open(ClaimNavigator, { screen: 'ClaimDetail', params: { claimId } });
  };
  const service = {
    billedAmount: 85,
    patientShareAmount: 25,
    totalAppliedDeductibleAmount: 20,
    totalCoinsuranceAmount: 5,
    totalCopayAmount: 0,
  };

  it("sums up a dental claim, with the member's share of each service", async () => {
    await openDetail({
      insuranceClaimCategory: 'SERVICIOS ODONTOLÓGICOS',
      medical: { serviceLines: [service] },
      dental: { serviceLines: [{ ...service, serviceDescription: 'FILLING' }, service] },
    });
    await screen.findByText('Total billed by provider:');
    const shares = ['Applied Towards Deductible:$20.00', 'Coinsurance:$5.00'];
    expect(screen.getByTestId('expandable-card-main')).toHaveTextContent(
      [
        'Total billed by provider:$170.00',
        'Network Discounts and Reductions:-$40.00',
        'Paid by VelorinQV:-$71.00',
        'Paid by another source:-$9.00',
        'You may owe:$50.00',
        ...shares,
        ...shares,
      ].join(''),
    );
    await press('View Service Costs');
    const costs = 'Billed by provider:$85.00You may owe:$25.00';
    expect(screen.getByTestId('expandable-card-inner')).toHaveTextContent(
      `FILLING${costs}Description Unavailable${costs}`,
    );
  });

  it.each([
    ['withheld', null, 1],
    ['missing', undefined, 0],
  ])('shows the totals of a pharmacy claim whose drugs are %s', async (_, pharmacy, notices) => {
    await openDetail({ insuranceClaimCategory: 'PHARMACY', pharmacy });
    await screen.findByText('Claim total:');
    expect(screen.getByTestId('expandable-card-inner')).toHaveTextContent(
      /^Claim total:\$170\.00You may owe:\$50\.00/,
    );
    expect(screen.queryAllByText('Drug Information Not Available')).toHaveLength(notices);
  });

  it('shows no costs while a claim is in process', async () => {
    await openDetail({ claimStatusDescription: 'En proceso', insuranceClaimCategory: 'FARMACIA' });
    await screen.findByTestId('claim-detail-pending');
    expect(screen.queryByText('Claim total:')).toBeNull();
  });
});

it('shares the explanation of benefits once it has been downloaded', async () => {
  const { control, open } = await startSandboxSession('elena');
  control.behave({ path: '*/documents/eob', response: 'error', times: 1 });
  await open(ClaimNavigator, { screen: 'ClaimEob', params: { claimId } });
  await screen.findByTestId('claim-eob-error-screen');
  screen.getByRole('button', { name: 'Share', disabled: true });

  await press('Try Again');
  await screen.findByText(/successfully downloaded/);
  await press('Share');
  expect(shareFile).toHaveBeenCalledWith({
    path: expect.stringMatching(/^\/documents\/claim-eob-\d+40124\.pdf$/),
    title: 'Full Claim Detail (EOB)',
  });
});

it.each(['Claims', 'ClaimsSummary'])(
  'tells an adjusted claim from the one with the same ID (%s)',
  async (route) => {
    const { editResponse, open, requested } = await startSandboxSession('elena');
    editResponse('/claims', ({ claims = [] }: ClaimsResponse) => {
      const adjusted = claims.find((claim) => claim.claimId === claimId);
      return { claims: [claims[0], { ...claims[0], _links: adjusted?._links }] };
    });
    await open(ClaimNavigator, { screen: route });
    await fireEvent.press((await screen.findAllByTestId('claim-card-heading'))[1]);
    await fireEvent.press(await screen.findByRole('link', { name: 'Full Claim Detail (EOB)' }));
    await screen.findByText(/successfully downloaded/);
    expect(requested.filter((path) => /claims\/./.test(path))).toEqual([
      expect.stringMatching(/\/40124$/),
      expect.stringMatching(/\/40124\/documents\/eob$/),
    ]);
  },
);

it('explains each claim status under a heading of its own', async () => {
  const { open } = await startSandboxSession('elena');
  await open(ClaimNavigator, { screen: 'ClaimTerms' });
  await screen.findByRole('heading', { name: 'Fully Paid' });
  expect(screen.getByText(/^The health care services you received were fully paid/)).not.toHaveStyle({
    fontStyle: 'italic',
  });
});
