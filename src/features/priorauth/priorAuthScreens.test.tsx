import { act, fireEvent, screen } from '@testing-library/react-native';

import { fetchHomeData, updateSelectedPlan } from '@core/store/userSlice';
import { setFlags } from '@platform/flagClient/fake';
import { describeFaults } from '@testing/faults';
import { type SandboxSession, startSandboxSession } from '@testing/sandboxSession';

import { PriorAuthReferralsNavigator } from './PriorAuthReferralsNavigator';
import { RecommendedClinicalReviews } from './screens/RecommendedClinicalReviews';
import { getPriorAuthReferralDetails, setActiveFilters } from './slice';
import type { PriorAuthReferralDetail } from './types';

const ids = { approved: 'E310442100', pending: 'E310442101', referral: 'E310442102', denied: 'E310442105' };
const urlOf = (id: string) => `/api/plans/8210450011/preauth-referrals/${id}`;
const banner = /^One or more of the requests has been denied/;

const press = async (role: 'button' | 'checkbox' | 'radio' | 'tab', name: string | RegExp) =>
  fireEvent.press(await screen.findByRole(role, { name }));

/** The dashboard requests the list before any of these screens opens. */
async function loadList({ store, settled }: SandboxSession) {
  store.dispatch(fetchHomeData());
  await settled();
}

async function openList(session: SandboxSession) {
  await loadList(session);
  await session.open(PriorAuthReferralsNavigator);
}

const openDetail = ({ open }: SandboxSession, id: string, authorizationType = 'PREAUTHORIZATION') =>
  open(PriorAuthReferralsNavigator, {
    screen: 'PriorAuthReferralDetails',
    params: { authorizationType, detailsUrl: urlOf(id) },
  });

describe('the lists', () => {
  it('show a badge and a tracker for prior authorizations only', async () => {
    setFlags({ 'claim-status-tracker': true });
    await openList(await startSandboxSession('elena'));
    await screen.findByTestId(`priorAuth-status-tracker-${ids.pending}`);
    screen.getByText('Pending');
    await press('tab', 'Referrals');
    await screen.findByText(ids.referral);
    expect(screen.queryAllByTestId(/^badge$|status-tracker/)).toEqual([]);
  });

  it('never filter a single record', async () => {
    const session = await startSandboxSession('rosa');
    session.store.dispatch(
      setActiveFilters({ filterType: 'priorAuthFilters', activeFilters: { status: ['denied'] } }),
    );
    await openList(session);
    await screen.findByText('ROSA DELGADO');
    screen.getByRole('button', { name: 'Prior Auth Filters', disabled: true });
    await press('tab', 'Referrals');
    screen.getByText('You have no referrals');
    expect(screen.queryByText(/^Displaying/)).toBeNull();
  });

  it('retry a failed request once when they open', async () => {
    const session = await startSandboxSession('elena');
    session.control.behave({ path: '*/preAuthReferrals', response: 'error' });
    await openList(session);
    await session.settled();
    await screen.findByText(/trouble loading your prior authorizations or referrals/);
    expect(session.requested.filter((path) => path.endsWith('/preAuthReferrals'))).toHaveLength(2);
  });

  it.each([
    ['succeeds', 2, '8210450033'],
    ['fails', 3, '8210450011'],
  ])('wait for a plan switch that %s, and then load without the dashboard', async (_, planIndex, planId) => {
    const session = await startSandboxSession('elena');
    await loadList(session);
    const plan = session.store.getState().user.allPlans[planIndex];
    const release = session.holdResponses(plan._links.home.href.split('/').at(-1)!);
    session.requested.length = 0;
    session.store.dispatch(updateSelectedPlan(plan));
    await session.open(PriorAuthReferralsNavigator);
    screen.getByTestId('prior-auth-referral-loading');

    release();
    await screen.findByRole('tab', { name: 'Referrals' });
    expect(session.requested.filter((path) => path.endsWith('/preAuthReferrals'))).toEqual([
      `/api/plans/${planId}/preAuthReferrals`,
    ]);
  });

  it('apply filters from the overview, forget cancelled ones and reset at once', async () => {
    const session = await startSandboxSession('elena');
    await openList(session);
    await press('button', 'Prior Auth Filters');
    screen.getByRole('button', { name: 'Apply', disabled: true });
    await press('checkbox', 'Denied');
    await press('button', 'Select Member');
    await press('checkbox', /^Iris Whitaker/);
    await press('button', 'Apply');
    await press('button', 'Apply');
    screen.getByText('Displaying 0 of 7 prior authorizations');
    screen.getByText('0 Results');

    session.control.behave({ path: '*/preAuthReferrals', response: 'error', times: 1 });
    await act(async () =>
      screen.getByTestId('base-screen-scrollview').props.refreshControl.props.onRefresh(),
    );
    await screen.findByText(/trouble loading your prior authorizations or referrals/);
    expect(screen.queryByText(/^Displaying/)).toBeNull();
    await press('button', 'Try Again');
    await screen.findByText('Displaying 0 of 7 prior authorizations');

    await press('button', 'Prior Auth Filters');
    await press('checkbox', 'Denied');
    await press('button', 'Cancel');
    screen.getByText('0 Results');

    await press('button', 'Prior Auth Filters');
    screen.getByRole('checkbox', { name: 'Denied', checked: true });
    await press('button', 'Reset');
    await screen.findByText(ids.approved);
    expect(screen.queryByText(/^Displaying/)).toBeNull();
  });

  it('keep the referral filters apart', async () => {
    await openList(await startSandboxSession('elena'));
    await press('tab', 'Referrals');
    await press('button', 'Referral Filters');
    expect(screen.queryByText('Status')).toBeNull();
    await press('button', 'Select Referred To');
    screen.getByRole('checkbox', { name: 'All Referred To' });
    await press('checkbox', 'Birch Dermatology');
    await press('button', 'Apply');
    await press('button', 'Select Date Range');
    await press('radio', 'Last 6 months');
    await press('button', 'Apply');
    await press('button', 'Apply');
    screen.getByText('Displaying 1 of 3 referrals');
    await press('tab', 'Prior Authorizations');
    expect(screen.queryByText(/^Displaying/)).toBeNull();
  });

  it('show recommended reviews on their own screen', async () => {
    const session = await startSandboxSession('elena');
    await loadList(session);
    await session.open(RecommendedClinicalReviews);
    await screen.findByText('E310442103');
    expect(screen.getAllByTestId(/pre-auth-referral-card$/)).toHaveLength(2);
  });
});

describe('a detail', () => {
  it('is reused for the same record until the list is refreshed, and never shown for another', async () => {
    const session = await startSandboxSession('elena');
    const visit = async () => {
      await press('button', new RegExp(ids.approved));
      await screen.findByText('2. Therapeutic exercises');
      await press('button', 'Back');
    };
    const requests = () => session.requested.filter((path) => path.endsWith(ids.approved));
    await openList(session);
    await visit();
    await visit();
    expect(requests()).toHaveLength(1);
    await act(async () => screen.getByTestId('prior-auth-list').props.refreshControl.props.onRefresh());
    await visit();
    expect(requests()).toHaveLength(2);

    const release = session.holdResponses(ids.pending);
    await press('button', new RegExp(ids.pending));
    expect(screen.queryByTestId('prior-auth-details')).toBeNull();
    release();
    await screen.findByText('1. MRI of the knee');
  });

  it('drops the denial banner when a refresh brings no denial', async () => {
    const session = await startSandboxSession('elena');
    await openDetail(session, ids.denied);
    await screen.findByText(banner);
    screen.getByText('Valid dates: N/A');
    screen.getByText('Total visits/units: 0');

    session.editResponse<PriorAuthReferralDetail>(ids.denied, (detail) => ({
      ...detail,
      statuses: [{ statusCode: 'NEW' }],
    }));
    await act(async () => session.store.dispatch(getPriorAuthReferralDetails({ url: urlOf(ids.denied) })));
    await screen.findByText('1. Unavailable');
    screen.getByText('Status Unavailable');
    screen.getByText('Valid dates: Dates not listed');
    expect(screen.queryByText(banner)).toBeNull();
  });

  it('of a referral names both providers and has no terms', async () => {
    await openDetail(await startSandboxSession('elena'), ids.referral, 'REFERRAL');
    await screen.findByText('Specialty Requests (2)');
    screen.getByText('DR. RUTH MENSAH');
    screen.getByText('Referred by: DR. IMANI BROOKS');
    screen.getByText('Visits allowed: Unlimited');
    expect(screen.getAllByText(/^Valid dates: .+ - no end date$/)).toHaveLength(2);
    expect(screen.queryByRole('button', { name: /^About/ })).toBeNull();
  });
});

describeFaults('the list of prior authorizations', {
  member: 'elena',
  path: '*/preAuthReferrals',
  open: openList,
  loaded: () => screen.findByText(ids.approved),
});

describeFaults('a prior authorization', {
  member: 'elena',
  path: '*/preauth-referrals/*',
  open: (session) => openDetail(session, ids.approved),
  loaded: () => screen.findByText('Service Requests (2)'),
});
