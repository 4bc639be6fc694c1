import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { startSession } from '@testing/pipelineFixture';
import { answerRequestsWith } from '@testing/network';
import type { ResourceLink } from '@core/store/resourceLink';
import { setUserResources } from '@core/store/userSlice';
import { spendingApi } from '@features/plan/spending/public';
import { shareFile } from '@platform/share';

import { ClaimNavigator } from './ClaimNavigator';
import { claimsApi } from './api';
import { claimsSlice, setActiveFilters } from './slice';
import type { Claim, ClaimDetailRecord } from './types';

jest.mock('@platform/share', () => ({ shareFile: jest.fn(async () => undefined) }));

const slice = { reducerPath: 'claims', reducer: claimsSlice.reducer };
const claim: Claim = {
  claimId: '7',
  billingProvider: { name: 'HARBOR DENTAL' },
  claimStatusDescription: 'Paid',
  _links: { 'claims-detail-v2': { href: '/api/claims/7' } },
};
const detail: ClaimDetailRecord = {
  claimStatusDescription: 'Paid',
  documentControlNumber: '2026-7',
  eobAvailable: true,
  totalBilledAmount: 170,
  _links: { 'eob-v2': { href: '/api/claims/7/eob' } },
};

const Stack = createNativeStackNavigator();
const Home = () => <Text>Dashboard</Text>;

let endSession = () => {};
afterEach(async () => {
  await cleanup();
  endSession();
});

/** Opens the area from another stack, as the home dashboard does. An answer that is missing is a failure. */
const open = async (
  route: { screen: string; params?: object },
  answers: Record<string, unknown>,
  links: ResourceLink[] = [],
) => {
  const { store } = startSession(claimsApi, spendingApi, slice);
  endSession = () => {
    store.dispatch(claimsApi.util.resetApiState());
    store.dispatch(spendingApi.util.resetApiState());
  };
  const asked: string[] = [];
  answerRequestsWith(async ({ url }) => {
    const { pathname } = new URL(url);
    asked.push(pathname);
    const answer = answers[pathname];
    return answer ? Response.json(answer) : new Response(null, { status: 500 });
  });
  store.dispatch(setUserResources({ resources: [{ feature: 'claims', link: '/api/claims' }, ...links] }));
  await render(
    <Provider store={store}>
      <NavigationContainer
        initialState={{ index: 1, routes: [{ name: 'Home' }, { name: 'ClaimsList', params: route }] }}
      >
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Home" component={Home} />
          <Stack.Screen name="ClaimsList" component={ClaimNavigator} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return { asked, store };
};

const openDetail = (changes: Partial<ClaimDetailRecord>) =>
  open(
    { screen: 'ClaimDetail', params: { claimId: '7' } },
    { '/api/claims': { claims: [claim] }, '/api/claims/7': { ...detail, ...changes } },
  );

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

describe('the landing', () => {
  it('shows the three newest of many claims', async () => {
    const days = ['2026-01-05', '2026-03-01', '2025-12-31', '2026-02-10', '2024-06-30'];
    const claims = days.map((day) => ({ claimId: day, billingBeginDate: day }));
    await open({ screen: 'Claims' }, { '/api/claims': { claims } });
    await screen.findByRole('link', { name: 'See all' });
    expect(screen.getAllByTestId(/^claim-card-2/).map(({ props }) => props.testID)).toEqual([
      'claim-card-2026-03-01',
      'claim-card-2026-02-10',
      'claim-card-2026-01-05',
    ]);
  });

  it('tries again after a failure, and leads nowhere from an empty list', async () => {
    const answers: Record<string, unknown> = {};
    await open({ screen: 'Claims' }, answers);
    await screen.findByTestId('claims-screen-error-indicator');
    answers['/api/claims'] = {};
    await press('Try Again');
    await screen.findByTestId('claims-screen-no-records-indicator');
    expect(screen.queryByRole('link')).toBeNull();
  });

  it.each([
    ['those who have them', [{ feature: 'spending-accounts', link: '/api/accounts' }], 1],
    ['nobody else', [], 0],
  ])('shows spending accounts to %s', async (_, links, count) => {
    const answers = { '/api/claims': {}, '/api/accounts': { spendingAccounts: [{ accountCode: 'HSA' }] } };
    const { asked } = await open({ screen: 'Claims' }, answers, links);
    await screen.findByTestId('claims-screen-no-records-indicator');
    await waitFor(() => expect(screen.queryAllByText('Health Savings Account')).toHaveLength(count));
    expect(asked).toHaveLength(1 + count);
    expect(screen.queryByTestId('home-section-error-container')).toBeNull();
  });
});

describe('the list', () => {
  it('tries again after a failure, and goes back to where it was opened', async () => {
    const answers: Record<string, unknown> = {};
    const { asked } = await open({ screen: 'ClaimsSummary' }, answers);
    await screen.findByText("We're having trouble loading your Claims");
    answers['/api/claims'] = { claims: [] };
    await press('Try Again');
    await screen.findByText('You have no claims');
    expect(asked).toEqual(['/api/claims', '/api/claims']);

    await press('Back');
    screen.getByText('Dashboard');
  });

  it('shows a single claim whatever the filters say, and opens only what has a detail', async () => {
    const { store } = await open(
      { screen: 'ClaimsSummary' },
      { '/api/claims': { claims: [{ ...claim, _links: {} }] } },
    );
    await screen.findByText('HARBOR DENTAL');
    expect(screen.queryByRole('button', { name: /HARBOR DENTAL/ })).toBeNull();
    screen.getByRole('button', { name: 'Claims Filters', disabled: true });

    const rejected = { activeFilters: { claimStatusDescription: ['rejected'] } };
    await act(async () => store.dispatch(setActiveFilters(rejected)));
    screen.getByText('Displaying 1 of 1 claims');
    screen.getByText('HARBOR DENTAL');
  });
});

describe('the detail', () => {
  const service = {
    billedAmount: 85,
    totalAppliedDeductibleAmount: 20,
    totalCoinsuranceAmount: 5,
    totalCopayAmount: 0,
  };

  it('sums up a dental claim, with what the member pays of each service', async () => {
    await openDetail({
      insuranceClaimCategory: 'SERVICIOS ODONTOLÓGICOS',
      medical: { serviceLines: [service] },
      dental: { serviceLines: [{ ...service, serviceDescription: 'FILLING' }, service] },
    });
    await screen.findByText('Total billed by provider:');
    expect(screen.getAllByText(/^(Applied Towards Deductible|Copay|Coinsurance):$/)).toHaveLength(4);
    await press('View Service Costs');
    expect(screen.getAllByText('Billed by provider:')).toHaveLength(2);
    for (const text of ['FILLING', 'Description Unavailable']) screen.getByText(text);
  });

  it.each([
    ['withheld', null, 1],
    ['not there', undefined, 0],
  ])('shows the totals of a pharmacy claim whose drugs are %s', async (_, pharmacy, notices) => {
    await openDetail({ insuranceClaimCategory: 'PHARMACY', pharmacy });
    await screen.findByText('Claim total:');
    expect(screen.queryAllByText('Drug Information Not Available')).toHaveLength(notices);
  });

  it('tells nothing but that to wait while a claim is in process', async () => {
    await openDetail({ claimStatusDescription: 'En proceso', insuranceClaimCategory: 'FARMACIA' });
    await screen.findByTestId('claim-detail-pending');
    expect(screen.queryByText('Claim total:')).toBeNull();
  });
});

it('shares the explanation of benefits once it has been downloaded', async () => {
  const answers: Record<string, unknown> = {
    '/api/claims': { claims: [claim] },
    '/api/claims/7': detail,
  };
  await open({ screen: 'ClaimEob', params: { claimId: '7' } }, answers);
  await screen.findByTestId('claim-eob-error-screen');
  screen.getByRole('button', { name: 'Share', disabled: true });

  answers['/api/claims/7/eob'] = 'a document';
  await press('Try Again');
  await screen.findByText(/successfully downloaded/);
  await press('Share');
  expect(shareFile).toHaveBeenCalledWith({
    path: '/documents/claim-eob-2026-7.pdf',
    title: 'Full Claim Detail (EOB)',
  });
});
