import { act, fireEvent, screen } from '@testing-library/react-native';

import type { PlanRecord } from '@core/store/member';
import { setUserResources, updateSelectedPlan } from '@core/store/userSlice';
import { openWebPage } from '@core/utils/deviceLinks';
import { setFlags } from '@platform/flagClient/fake';
import { mountLate } from '@testing/mountLate';
import { pressText } from '@testing/press';
import { startSandboxSession, type SandboxSession } from '@testing/sandboxSession';

import { PharmacyNavigator } from '../../PharmacyNavigator';
import { getPharmacyRxHome } from '../slice';
import type { CabinetMedication, MedicineCabinetResponse } from '../types/cabinet';
import type { RxssSavingsSummary } from '../types/savings';

jest.mock('@core/utils/deviceLinks');

const showContent = (isOn: boolean) =>
  setFlags({ 'show-pharmacy-content-restricted-prime': isOn, 'show-pharmacy-programs': isOn });

beforeEach(() => showContent(true));
afterEach(() => setFlags({ 'show-pharmacy-tab': false }));

/** Opens the tab as after the dashboard, which requests the pharmacy home. */
const openTab = (session: SandboxSession, first?: string) => {
  session.store.dispatch(getPharmacyRxHome());
  return session.open(PharmacyNavigator, first ? { screen: first } : undefined);
};

async function open(member: string, prepare?: (session: SandboxSession) => void, first?: string) {
  const session = await startSandboxSession(member);
  prepare?.(session);
  const navigation = await openTab(session, first);
  await session.settled();
  return { ...session, route: () => navigation.getCurrentRoute() };
}

const withLinks = (links: Record<string, string | undefined>) => (session: SandboxSession) =>
  session.editResponse<{ _links: object }>('/find-care-rx', ({ _links }) => ({
    _links: {
      ..._links,
      ...Object.fromEntries(Object.entries(links).map(([name, href]) => [name, { href }])),
    },
  }));

describe('the landing', () => {
  const withMedications =
    (...flags: string[]) =>
    (session: SandboxSession) =>
      session.editResponse<MedicineCabinetResponse>('/medicationCabinetMedications', (members) => {
        const [model] = members.flatMap(({ medications }) => medications);
        const medications = flags.map((flag, index): CabinetMedication => ({
          ...model,
          drugName: `${flag} ${index}`,
          pastMedicineFlag: flag,
        }));
        return [{ ...members[0], medications }];
      });

  it.each([
    [['Past', 'Current'], ['Current 1']],
    [
      ['Past', 'Past', 'Past', 'Past'],
      ['Past 0', 'Past 1', 'Past 2'],
    ],
  ])('of the prescriptions %j shows %j', async (flags, expected) => {
    await open('elena', withMedications(...flags));
    const names = await screen.findAllByTestId('pharmacy-rx-card-name');
    expect(names.map(({ props }) => props.children)).toEqual(expected);
    expect(screen.queryByTestId('pharmacy-prescription-carousel') !== null).toBe(expected.length > 1);
  });

  it('says that there are no prescriptions', async () => {
    await open('elena', withMedications());
    expect(await screen.findByText('No Recent Prescriptions')).toBeOnTheScreen();
    expect(screen.queryByText('See All')).toBeNull();
  });

  it.each([
    ['the pharmacy home is slow', 'rx-loading-results'],
    ['the cabinet has failed', 'pharmacy-prescription-error-card'],
  ])('does not claim that nothing is there when %s', async (problem, testID) => {
    const session = await startSandboxSession('elena');
    if (problem === 'the cabinet has failed')
      session.control.behave({ path: '*/medicationCabinetMedications', response: 'error' });
    else session.holdResponses('find-care-rx');
    await openTab(session);
    expect(await screen.findByTestId(testID)).toBeOnTheScreen();
    expect(screen.queryByText(/no prescriptions|all caught up|chosen yet/)).toBeNull();
  });

  it("waits for a plan switch that is still running, then loads the new plan's data", async () => {
    const { store, open, holdResponses, requested } = await startSandboxSession('elena');
    const release = holdResponses('home');
    store.dispatch(updateSelectedPlan({ _links: { home: { href: '/api/home' } } } as PlanRecord));
    await open(PharmacyNavigator);
    expect(screen.queryByText(/no prescriptions|all caught up|chosen yet/)).toBeNull();
    expect(requested).toEqual(['/api/home']);

    await act(async () => release());
    expect(await screen.findByText('See All')).toBeOnTheScreen();
  });

  it("gives way to the benefit manager's page if the member turns out to have only that", async () => {
    const session = await startSandboxSession('samuel');
    const release = session.holdResponses('find-care-rx');
    await openTab(session);
    await screen.findByText('Drug or Pharmacy Search');

    await act(async () => release());
    expect(await screen.findByText('Visit Prime Therapeutics')).toBeOnTheScreen();
    expect(screen.queryByText('Drug or Pharmacy Search', { includeHiddenElements: true })).toBeNull();
  });

  it('shows only the search, the savings and the favorite when the flags are off', async () => {
    showContent(false);
    await open('elena');
    await screen.findByTestId('savings-banner');
    expect(screen.getAllByRole('heading').flatMap(({ props }) => props.children)).toEqual([
      'Pharmacy',
      'Drug or Pharmacy Search',
      'Favorite Pharmacy',
    ]);
    expect(screen.queryByText(/reminder|Clinical Reviews|Resources/)).toBeNull();
  });

  it('shows the savings of the member who is signed in', async () => {
    await open('elena', ({ editResponse }) =>
      editResponse('/medicationCabinetSavings', (summaries: RxssSavingsSummary[]) =>
        summaries.map((summary, index) => ({ ...summary, totalMemberSavings: 10 + index })).reverse(),
      ),
    );
    expect(await screen.findByTestId('savings-banner')).toHaveTextContent(/save up to\$10\.00/);
  });

  it('shows the mini savings banner once the full one has scrolled away, and signs on to the savings service', async () => {
    const { route } = await open('elena');
    const scrollTo = (y: number) =>
      fireEvent.scroll(screen.getByTestId('base-screen-scrollview'), {
        nativeEvent: { contentOffset: { y } },
      });
    const isMiniShown = () => screen.queryByTestId('mini-savings-banner') !== null;
    const fullBanner = await screen.findByTestId('savings-banner');

    await scrollTo(240);
    expect(isMiniShown()).toBe(false);
    await scrollTo(241);
    expect(isMiniShown()).toBe(true);
    await fireEvent(fullBanner, 'layout', { nativeEvent: { layout: { height: 430 } } });
    expect(isMiniShown()).toBe(false);
    await scrollTo(431);
    expect(isMiniShown()).toBe(true);

    await pressText('Find Savings Opportunities');
    expect(route()).toMatchObject({
      name: 'SsoWebView',
      params: { postObject: 'x-sso-target=RXSAVINGS&policyId=8210450011&RelayState=' },
    });
  });

  it('disables the savings banners until the medicine cabinet has brought the link', async () => {
    const session = await startSandboxSession('elena');
    const release = session.holdResponses('medicationCabinetMedications');
    await openTab(session);
    const button = await screen.findByRole('button', { name: 'Find Savings Opportunities' });
    await fireEvent.scroll(screen.getByTestId('base-screen-scrollview'), {
      nativeEvent: { contentOffset: { y: 500 } },
    });
    const link = screen.getByRole('link', { name: 'Find Savings' });
    for (const control of [button, link]) expect(control).toBeDisabled();
    release();
    await session.settled();
    for (const control of [button, link]) expect(control).toBeEnabled();
  });

  it.each([
    ['https://programs.example/mine', 'https://programs.example/mine'],
    [undefined, 'https://www.velorin-qv.example/rx-drugs/pharmacy/programs-other-members'],
  ])('with the programs link %s opens %s', async (pharmacyPrograms, expected) => {
    await open('elena', withLinks({ pharmacyPrograms }));
    await pressText('Learn More');
    expect(openWebPage).toHaveBeenLastCalledWith(expected);
  });
});

describe.each(['before', 'after'])('with a flag that arrives %s the pharmacy home', (order) => {
  it.each([
    ['elena', false, ['Pharmacy']],
    ['elena', true, ['Pharmacy']],
    ['elena', false, ['PharmacyPrimeSso']],
    ['elena', true, ['PharmacyPrimeSso', 'Pharmacy']],
    ['samuel', false, ['Pharmacy', 'PharmacyPrimeSso']],
    ['samuel', true, ['Pharmacy', 'PharmacyPrimeSso']],
    ['samuel', false, ['PharmacyPrimeSso']],
    ['samuel', true, ['PharmacyPrimeSso']],
  ])('the tab of %s (%s) shows %j', async (member, hasFullTab, expected) => {
    const session = await startSandboxSession(member);
    const release = session.holdResponses('find-care-rx');
    const navigation = await openTab(session, expected[0]);
    const shown = [navigation.getCurrentRoute()?.name];
    navigation.addListener('state', () => {
      const name = navigation.getCurrentRoute()?.name;
      if (name !== shown.at(-1)) shown.push(name);
    });
    const setFlag = () => setFlags({ 'show-pharmacy-tab': hasFullTab });
    for (const arrive of order === 'before' ? [setFlag, release] : [release, setFlag]) {
      await act(async () => arrive());
      await session.settled();
    }
    expect(shown).toEqual(expected);
  });
});

it.each([
  ['elena', 'PharmacyPrimeSso', 'Pharmacy'],
  ['samuel', 'Pharmacy', 'PharmacyPrimeSso'],
])('the tab of %s leaves %s for %s when its code loads last', async (member, screen, expected) => {
  setFlags({ 'show-pharmacy-tab': true });
  const session = await startSandboxSession(member);
  session.store.dispatch(getPharmacyRxHome());
  await session.settled();
  const navigation = await session.open(mountLate(PharmacyNavigator), { screen });
  await session.settled();
  expect(navigation.getCurrentRoute()?.name).toBe(expected);
  expect(navigation.getCurrentOptions()).toMatchObject({ animation: 'none' });
});

it.each([
  ['Pharmacy', 'medicationCabinetMedications', 'pharmacy-prescription-error-card'],
  ['PharmacyRx', 'medicationCabinetMedications', 'error-screen-heading'],
  ['ClinicalReviews', 'medicationCabinetPriorAuthorization', 'error-screen-heading'],
])('%s offers no retry without the link %s', async (name, link, testID) => {
  await open('elena', withLinks({ [link]: undefined }), name);
  expect(await screen.findByTestId(testID)).toBeOnTheScreen();
  expect(screen.queryByText('Try Again')).toBeNull();
  const { refreshControl } = screen.getByTestId('base-screen-scrollview').props;
  expect(Boolean(refreshControl)).toBe(name === 'Pharmacy');
});

describe("the benefit manager's page", () => {
  it('keeps the policy id encoded in the URL and decodes it in the form', async () => {
    const primeSSO = '/api/plans/8210480011/pharmacy/primeSSO?policyId=82%2010&spEntityID=prime';
    const { route } = await open('samuel', withLinks({ primeSSO }), 'PharmacyPrimeSso');
    await pressText('Visit Prime Therapeutics');
    expect(route()?.params).toMatchObject({
      url: expect.stringMatching(/^http.*&policyId=82%2010$/),
      postObject: 'x-sso-target=PRIME&policyId=82 10&RelayState=',
      screenTitle: 'Prime Therapeutics',
    });
  });

  it("can't be opened without the link", async () => {
    await open('samuel', withLinks({ primeSSO: undefined, drugSearch: '/api/drugs' }), 'PharmacyPrimeSso');
    expect(await screen.findByRole('button', { name: 'Visit Prime Therapeutics' })).toBeDisabled();
  });

  it("opens if the member's home document links it instead of the pharmacy home", async () => {
    const { control, route, settled, store } = await open('samuel', (session) => {
      const link = '/api/plans/8210480011/pharmacy/primeSSO?policyId=8210480011&spEntityID=prime';
      const { resources } = session.store.getState().user;
      session.store.dispatch(setUserResources({ resources: [...resources, { feature: 'primeSSO', link }] }));
      withLinks({ primeSSO: undefined, drugSearch: '/api/drugs' })(session);
    });
    // The dashboard reloads the pharmacy home, which may fail.
    control.behave({ path: '*/find-care-rx', response: 'error' });
    await act(async () => void store.dispatch(getPharmacyRxHome()));
    await settled();
    await pressText('Visit Prime Therapeutics');
    expect(route()?.params).toMatchObject({ screenTitle: 'Prime Therapeutics' });
  });

  it('still shows the coverage when the sign-on URL fails to load', async () => {
    await open(
      'samuel',
      ({ control }) => control.behave({ path: '*/primeSSO', response: 'error' }),
      'PharmacyPrimeSso',
    );
    expect(await screen.findByTestId('CoverageCard')).toBeOnTheScreen();
    expect(screen.queryByText('Visit Prime Therapeutics')).toBeNull();
  });
});

describe('the resources', () => {
  it("signs on to home delivery with a link that can't be decoded", async () => {
    const { route } = await open(
      'elena',
      withLinks({ homeDeliveryMailOrderSSO: '/am/start?off=100%&policyId=7' }),
      'PharmacyResources',
    );
    await pressText('Express Scripts (Home Delivery)');
    expect(route()?.params).toMatchObject({
      url: expect.stringContaining('/am/start?off=100%&policyId=7&spEntityID=urn:sandbox:home-delivery'),
      postObject: 'x-sso-target=ESI&policyId=7&RelayState=',
    });
  });

  it('lists only the public pages without the home-delivery link', async () => {
    await open('elena', withLinks({ homeDeliveryMailOrderSSO: undefined }), 'PharmacyResources');
    jest.mocked(openWebPage).mockClear();
    for (const row of screen.getAllByRole('link')) await fireEvent.press(row);
    expect(jest.mocked(openWebPage).mock.calls.flat()).toEqual([
      'https://www.velorin-qv.example/rx-drugs/pharmacy-and-prescription-plans/resources',
      'https://www.benefit-manager.example/en/learn/dictionary.html',
      'https://www.benefit-manager.example/en/forms.html',
    ]);
  });
});
