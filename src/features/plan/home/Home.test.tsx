import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Text } from 'react-native';

import type { ScreenProps } from '@core/navigation/routes';
import { updateSelectedPlan } from '@core/store/userSlice';
import { PaperlessEnrollmentPopUp } from '@features/settings/notifications/PaperlessEnrollmentPopUp';
import { usePreferencesGetStore } from '@features/settings/public';
import { LanguagePreferences } from '@features/settings/settingsScreens';
import { showAlert } from '@platform/alerts';
import { open as openUrl } from '@platform/links';
import { loseResponses } from '@testing/network';
import { press } from '@testing/press';
import { startSandboxSession } from '@testing/sandboxSession';
import { Stack } from '@ui/navigation/Stack';

import { Home } from '../public';
import type { TieredSpendingSummaryResponse } from '../spending/types';

jest.mock('@platform/alerts');
jest.mock('@platform/links', () => ({ canOpen: async () => true, open: jest.fn() }));

const Opened = ({ route }: ScreenProps<'Spending' | 'ClaimsList'>) => (
  <Text>{`${route.name} ${JSON.stringify(route.params)}`}</Text>
);

const Dashboard = () => (
  <Stack.Navigator>
    <Stack.Screen name="Dashboard" component={Home} />
    <Stack.Screen name="Spending" component={Opened} />
    <Stack.Screen name="ClaimsList" component={Opened} />
    <Stack.Screen name="LanguagePreferences" component={LanguagePreferences} />
    <Stack.Screen name="PaperlessEnrollmentPopUp" component={PaperlessEnrollmentPopUp} />
  </Stack.Navigator>
);

const loaded = () => screen.findAllByTestId('progress-ring');

beforeEach(() => jest.clearAllMocks());

it('shows the plan at a glance, and opens an account', async () => {
  const { open } = await startSandboxSession('elena');
  await open(Dashboard);
  expect(await loaded()).toHaveLength(2);
  screen.getByRole('button', { name: 'Family Medical Deductible: $1,775.25 of $3,000' });
  expect(within(screen.getByTestId('home-claims-section')).getAllByTestId('claim-card-heading')).toHaveLength(
    3,
  );
  await screen.findByTestId('eo-nudge-card-1');
  await press(/^Health Savings Account/);
  await screen.findByText(/^Spending .*"SpendingAccountLanding","params":{"accountCode":"HSA"/);
});

it('opens the second of two recent claims with the same ID', async () => {
  const { editResponse, open } = await startSandboxSession('elena');
  editResponse('/claims', ({ claims: [claim] }: { claims: object[] }) => ({
    claims: [claim, { ...claim, _links: { 'claims-detail-v2': { href: '/adjusted' } } }],
  }));
  await open(Dashboard);
  await fireEvent.press((await screen.findAllByTestId('claim-card-heading'))[1]);
  await screen.findByText(/^ClaimsList .*"ClaimDetail".*"\/adjusted"/);
});

it("names a relative whose amounts it shows, also the member's namesake", async () => {
  const { editResponse, open } = await startSandboxSession('victor');
  editResponse('/tiered-spending', (response: TieredSpendingSummaryResponse) => {
    const deductible = response.tieredSpendingSummary?.[0].dentalTiers?.[0].deductible;
    delete deductible?.familyDetail;
    deductible?.individualDetail?.splice(0, 2);
    return response;
  });
  await open(Dashboard);
  await screen.findByRole('button', {
    name: 'Individual Dental Deductible VICTOR SALAZAR May 21, 2003: $50.00 of $50',
  });
});

it('shows no amounts of the placeholders, and keeps loaded cards hidden until spending arrives', async () => {
  const { holdResponses, open } = await startSandboxSession('elena');
  const release = holdResponses('tiered-spending');
  await open(Dashboard);
  await within(await screen.findByTestId('home-claims-section')).findByTestId('left-align-carousel');
  expect(screen.getAllByTestId('spending-card')).toHaveLength(2);
  expect(screen.queryByText(/\$/)).toBeNull();
  release();
  await screen.findByText('$1,775.25/');
});

it.each([
  ['claims', 'home-claims-section'],
  ['tiered-spending', 'home-spending-section'],
])('retries only the section that failed (%s)', async (path, section) => {
  const { control, open, requested } = await startSandboxSession('noah');
  control.behave({ path: `*/${path}`, response: 'error', times: 1 });
  await open(Dashboard);
  await screen.findAllByText(/\$/);
  within(screen.getByTestId(section)).getByTestId('home-section-error-container');
  requested.length = 0;
  await press('Try Again');
  await within(screen.getByTestId(section)).findAllByText(/\$/);
  expect(requested).toEqual([expect.stringMatching(`/${path}$`)]);
});

it('leaves out what the member has no link or data for', async () => {
  const { open } = await startSandboxSession('jordan');
  await open(Dashboard);
  await waitFor(() => expect(screen.queryByTestId(/^home-.*-section$/)).toBeNull());
  expect(screen.queryByText('Try Again')).toBeNull();
  expect(screen.queryByTestId('multiplan-chevron-right-arrow')).toBeNull();
});

it.each(['nulls', 'noFields', 'malformed'] as const)('survives %s in every response', async (response) => {
  const { control, open } = await startSandboxSession('elena');
  control.behave({ path: '/api/plans/*', response });
  await open(Dashboard);
  await waitFor(() => expect(screen.queryByTestId('spending-card')).toBeNull());
  screen.getByText('Hello, ELENA!');
  expect(screen.queryByTestId('eo-nudge-card-0')).toBeNull();
});

it('drops the previous plan’s sections after a switch, and greets a member without a name', async () => {
  const { editResponse, open, store } = await startSandboxSession('elena');
  await open(Dashboard);
  await loaded();
  editResponse('/home', (home: object) => ({ ...home, memberName: null }));
  await act(async () => void store.dispatch(updateSelectedPlan(store.getState().user.allPlans[1])));
  await screen.findByText('Hello!');
  expect(screen.queryByText(/Deductible|Available Balance|Make Payment/)).toBeNull();
});

it('offers live chat only with the permission for it', async () => {
  const { linkTo, open } = await startSandboxSession('elena');
  await open(Dashboard);
  await screen.findByTestId('live-chat-btn');
  await act(async () => linkTo({}));
  expect(screen.queryByTestId('live-chat-btn')).toBeNull();
});

it('opens only web URLs from the footer', async () => {
  const { linkTo, open } = await startSandboxSession('elena');
  linkTo({ pharmacyBenefitManagerURL: 'tel:5550100', AccountCustomURL: 'https://kovrell.test/home' });
  await open(Dashboard);
  await press(/^Prescription Coverage/);
  await press(/^My Kovrell/);
  await waitFor(() => expect(jest.mocked(openUrl).mock.calls).toEqual([['https://kovrell.test/home']]));
});

describe('the paperless offer', () => {
  const confirmation = 'Your account is now paperless.';

  it('enrolls once, and confirms after the server has', async () => {
    const { holdResponses, open, requested } = await startSandboxSession('hannah');
    const release = holdResponses('preferred-contact-info', 'POST');
    await open(Dashboard);
    await press('Go Paperless');
    await screen.findByText('Enrolling Now');
    expect(screen.queryByText(confirmation)).toBeNull();
    release();
    await screen.findByText(confirmation);
    await waitFor(() =>
      expect(usePreferencesGetStore.getState().data?.preferredContactInfo?.policyDocuments?.email).toBe(true),
    );
    // The inquiry and the enrollment. A read right after it could return the old preferences.
    expect(requested.filter((path) => path.endsWith('/preferred-contact-info'))).toHaveLength(2);
  });

  it.each(['error', 'drop', 'html'] as const)('reports a failed enrollment (%s)', async (response) => {
    const { control, open } = await startSandboxSession('hannah');
    control.behave({ path: '*/preferred-contact-info', method: 'POST', response });
    await open(Dashboard);
    await press('Go Paperless');
    await waitFor(() =>
      expect(showAlert).toHaveBeenCalledWith(expect.objectContaining({ title: 'Preferences Not Saved' })),
    );
    expect(screen.queryByText(confirmation)).toBeNull();
  });

  it('is up to date in the settings although the response to the enrollment was lost', async () => {
    const { open } = await startSandboxSession('hannah');
    await open(Dashboard);
    loseResponses('preferred-contact-info');
    await press('Go Paperless');
    await waitFor(() => expect(showAlert).toHaveBeenCalled());
    await waitFor(() =>
      expect(usePreferencesGetStore.getState().data?.preferredContactInfo?.policyDocuments?.email).toBe(true),
    );
  });

  it('does not return after "Not Now"', async () => {
    const { open, store } = await startSandboxSession('hannah');
    await open(Dashboard);
    await press('Not Now');
    await loaded();
    expect(screen.queryByText('Not Now')).toBeNull();
    expect(store.getState().user.shouldEnrollPaperless).toBe(false);
  });

  it('waits until the member is back on the dashboard', async () => {
    const { holdResponses, open, settled } = await startSandboxSession('hannah');
    const release = holdResponses('preferred-contact-info');
    const navigation = await open(Dashboard);
    await loaded();
    await act(async () => navigation.navigate('LanguagePreferences'));
    release();
    await settled();
    expect(navigation.getCurrentRoute()?.name).toBe('LanguagePreferences');
    await act(async () => navigation.goBack());
    await screen.findByText('Not Now');
  });

  it('is not requested again after a failure', async () => {
    const { control, open, requested } = await startSandboxSession('hannah');
    control.behave({ path: '*/preferred-contact-info', response: 'error' });
    await open(Dashboard);
    await loaded();
    expect(requested.filter((path) => path.endsWith('/preferred-contact-info'))).toHaveLength(1);
  });
});
