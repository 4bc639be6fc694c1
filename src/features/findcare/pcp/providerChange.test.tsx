import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { trackEvent } from '@core/analytics/trackEvent';
import { resetMemberData } from '@core/session/memberData';
import { logOutSuccess } from '@core/store/userSlice';
import { showAlert } from '@platform/alerts';
import { checkLocationAccess } from '@platform/permissions';
import { homeTown } from '@sandbox/places';
import { loseResponses } from '@testing/network';
import { pressText } from '@testing/press';
import { startSandboxSession, type SandboxSession } from '@testing/sandboxSession';
import { currentToast, hideToast } from '@ui/components/showToast';

import { PCPNavigator } from './PCPNavigator';
import type {
  PcpLinksResponse,
  PcpMember,
  PcpViewResponse,
  ProviderSearchRequest,
  ProviderSearchResponse,
} from './apiTypes';
import { useSearchPrimaryCareProvidersStore as searchStore } from './stores/searchStore';
import { selectAllPcpMembers, useViewPrimaryCareProvidersStore as viewStore } from './stores/viewStore';

jest.mock('@platform/alerts');
jest.mock('@core/analytics/trackEvent');
jest.mock('@ui/components/LoadingAnimation', () => ({ LoadingAnimation: () => null }));
jest.mock('@platform/permissions', () => ({ checkLocationAccess: jest.fn(async () => 'blocked') }));
jest.mock('@platform/position', () => ({ readPosition: async () => ({ latitude: 41, longitude: -93 }) }));
// The native menu becomes a list of its items.
jest.mock('@ui/components/PopUpMenu', () => {
  const { Text } = jest.requireActual('react-native');
  return {
    PopUpMenu: ({
      items,
      onChoose,
    }: {
      items: { id: string; title: string }[];
      onChoose: (id: string) => void;
    }) =>
      items.map(({ id, title }) => (
        <Text key={id} role="menuitem" onPress={() => onChoose(id)}>
          {title}
        </Text>
      )),
  };
});

const choose = async (name: string | RegExp) =>
  fireEvent.press((await screen.findAllByRole('menuitem', { name }))[0]);
const lastAlert = () => jest.mocked(showAlert).mock.lastCall?.[0];
const confirmAlert = () => act(async () => lastAlert()?.buttons?.[0].onPress?.());

async function fillInForm() {
  await fireEvent.changeText(await screen.findByLabelText('*Location or Zip Code'), homeTown.zip);
  await choose('10 miles');
}

async function passSurvey() {
  await pressText('None of these apply to me.');
  await pressText('Continue');
}

/** Dolores's effective date is fixed, and she already has a change pending for it. */
async function searchAsDolores(prepare?: (session: SandboxSession) => void) {
  const session = await startSandboxSession('dolores');
  prepare?.(session);
  await session.open(PCPNavigator);
  await pressText('Choose a new PCP');
  await fillInForm();
  await pressText('Search');
  expect(lastAlert()?.title).toBe('Are you sure you want to select a new PCP?');
  await confirmAlert();
  await screen.findByText(`20 results near "${homeTown.zip}"`);
  return {
    ...session,
    searches: () => session.control.recorded('providerSearches') as ProviderSearchRequest[],
  };
}

/** Returns the provider's name. */
async function reviewProvider() {
  const provider = searchStore.getState().locations.findLast(({ isVirtualProvider }) => !isVirtualProvider);
  const name = String(provider?.providerName);
  await fireEvent.press(screen.getAllByText(name)[0]);
  await pressText(/^Choose this/);
  return name;
}

afterEach(() => {
  hideToast();
  jest.clearAllMocks();
});

describe('the provider view', () => {
  it.each([
    ['dolores', [/^New PCP starting .+:$/, /^Current PCP:$/]],
    ['samuel', [/^Medical Group:$/, /^Primary Care Provider \(PCP\):$/]],
    ['hannah', [/^Looks like you don't have a primary care provider/]],
    ['walter', [/^Need assistance\?$/]],
  ])('shows what %s has', async (member, texts) => {
    await (await startSandboxSession(member)).open(PCPNavigator);
    for (const text of texts) await screen.findByText(text);
  });

  it('starts with the member who is signed in', async () => {
    await (await startSandboxSession('marcus')).open(PCPNavigator);
    await pressText('Choose a new PCP');
    await screen.findByText(/Primary Care Provider for MARCUS/i);
  });
});

describe('the survey', () => {
  it('keeps "None" apart from the other answers, and turns a member in treatment away', async () => {
    await (await startSandboxSession('jordan')).open(PCPNavigator);
    await pressText('Choose a New Medical Group');
    expect(screen.getByTestId('medical-group-survey-continue-button')).toBeDisabled();
    for (const answer of [/third trimester/, /^None of these/, /hospitalized/]) {
      await pressText(answer);
      expect(screen.getByRole('checkbox', { checked: true })).toHaveTextContent(answer);
    }
    await pressText('Continue');
    await screen.findByText("We can't change your medical group at this time");
  });
});

describe('the search', () => {
  it.each(['when the form opened', 'on request'])(
    'keeps a ZIP code typed during a location prompt %s',
    async (when) => {
      let answerPrompt!: (status: 'granted') => void;
      const prompt = new Promise<'granted'>((resolve) => (answerPrompt = resolve));
      if (when === 'on request') jest.mocked(checkLocationAccess).mockResolvedValueOnce('blocked');
      jest.mocked(checkLocationAccess).mockReturnValueOnce(prompt);
      await (await startSandboxSession('dolores')).open(PCPNavigator);
      await pressText('Choose a new PCP');
      if (when === 'on request') await pressText('Use My Current Location');
      await fillInForm();
      await act(async () => answerPrompt('granted'));
      expect(screen.getByLabelText('*Location or Zip Code')).toHaveDisplayValue(homeTown.zip);
      await pressText('Search');
      await confirmAlert();
      await screen.findByText(`20 results near "${homeTown.zip}"`);
    },
  );

  it('says that the results are near the member after a search by position', async () => {
    jest.mocked(checkLocationAccess).mockResolvedValueOnce('granted');
    await (await startSandboxSession('dolores')).open(PCPNavigator);
    await pressText('Choose a new PCP');
    // The last position still serves a member who then enters no ZIP code.
    await pressText('Enter zip code instead');
    await choose('10 miles');
    await pressText('Search');
    await confirmAlert();
    await screen.findByText(/^\d+ results near Current Location$/);
  });

  it('repeats a failed page, and keeps the results when a page is empty', async () => {
    const { control, editResponse, searches } = await searchAsDolores();
    control.behave({ path: '*/pcp/search', response: 'error', times: 1 });
    await pressText('Load More');
    await pressText('Try Again');
    await screen.findByText(/^40 results/);
    expect(searches()[1]).toEqual({ ...searches()[0], page: '2' });

    editResponse('/pcp/search', (response: ProviderSearchResponse) => ({ ...response, providers: [] }));
    await pressText('Load More');
    await waitFor(() => expect(searchStore.getState().searchRequest.data.page).toBe('3'));
    expect(screen.getByText(/^40 results/)).toBeOnTheScreen();
  });

  it('lists a provider at an unknown position, with directions to the address, and says if they fail', async () => {
    await searchAsDolores(({ editResponse }) =>
      editResponse('/pcp/search', ({ providers = [], ...rest }: ProviderSearchResponse) => ({
        ...rest,
        providers: providers.map((provider, index) =>
          index ? provider : { ...provider, latitude: 0, longitude: 0 },
        ),
      })),
    );
    expect(screen.getAllByTestId(/^location-map-marker-/)).toHaveLength(19);
    await fireEvent.press(screen.getAllByTestId('provider-location-card')[0]);
    const details = within(await screen.findByTestId('location-map-detail-sheet-scroll-view'));
    // The provider's own address, and that of a hospital.
    for (const address of details.getAllByRole('link', { name: /, QV \d{5}$/ }).slice(0, 2)) {
      jest.spyOn(Linking, 'openURL').mockRejectedValueOnce(new Error('No maps app'));
      await fireEvent.press(address);
      await screen.findByText('Unable to get directions');
      await pressText('OK');
    }
    expect(trackEvent).toHaveBeenLastCalledWith(expect.objectContaining({ name: 'Click for Directions' }));
  });

  it('keeps the map after an area search without results', async () => {
    const { control, editResponse, searches } = await searchAsDolores();
    editResponse('/pcp/search', (response: ProviderSearchResponse) => ({ ...response, providers: [] }));
    const faraway = { latitude: 30, longitude: -90, latitudeDelta: 0.5, longitudeDelta: 0.5 };
    await screen.findByTestId(/^location-map-marker-.*-active$/);
    await fireEvent(screen.getByTestId('location-map'), 'regionChangeComplete', faraway);
    await pressText('Search This Area');
    await screen.findByText("We couldn't find any providers near you");
    expect(screen.getByTestId('location-map')).toBeOnTheScreen();
    expect(currentToast()?.text2).toMatch(/^No results in this area/);
    expect(searches()[1]).toEqual({
      ...searches()[0],
      geoLocation: expect.stringMatching(/^[\d.]+,-[\d.]+$/),
    });

    control.behave({ path: '*/pcp/search', response: 'error', times: 1 });
    const { callSearchProviders, searchRequest } = searchStore.getState();
    await act(() => callSearchProviders(searchRequest));
    expect(currentToast()).toBeUndefined();
  });

  it('drops the response of a search that was overtaken or reset', async () => {
    const { holdResponses, settled } = await searchAsDolores();
    const { callSearchProviders, searchRequest } = searchStore.getState();
    /** Sends a search, and returns a function that delivers its response. */
    const searchFor = async (geoLocation: string) => {
      const release = holdResponses('search', 'POST');
      let search!: Promise<void>;
      await act(async () => {
        search = callSearchProviders({ ...searchRequest, data: { ...searchRequest.data, geoLocation } });
      });
      await settled();
      return () =>
        act(async () => {
          release();
          await search;
        });
    };
    const deliverFirst = await searchFor('11111');
    const deliverSecond = await searchFor('22222');
    await deliverSecond();
    await deliverFirst();
    expect(searchStore.getState().locations[0].zipCode).toBe('22222');

    const deliverThird = await searchFor('33333');
    await act(async () => resetMemberData());
    await deliverThird();
    expect([searchStore.getState().locations, viewStore.getState().data]).toEqual([[], null]);
  });
});

describe('the change', () => {
  it('is sent for a medical group without its number, and ignores hidden fields', async () => {
    const { control, open } = await startSandboxSession('jordan');
    await open(PCPNavigator);
    await pressText('Choose a New Medical Group');
    await passSurvey();
    await fillInForm();
    await choose(/1, \d{4}/);
    await choose('Provider Name');
    await fireEvent.changeText(screen.getByLabelText('Provider Name (Optional)'), 'Nobody');
    await choose('Medical Group Name');
    await pressText('Search');
    await screen.findByText(/^20 results/);
    await reviewProvider();
    // Jordan has no address on file, which doesn't stop the change.
    await screen.findByText('We’re having trouble loading your mailing address.');
    await pressText('Submit new Medical Group');
    await screen.findByText('Your Medical Group has been updated!');

    expect(control.recorded('providerSearches')).toMatchObject([
      { fulltext: '*', isPcp: '', sidProvidersValues: 'Y' },
    ]);
    expect(control.recorded('providerChanges')).toMatchObject([
      { providertype: 'PCPMG', pcpName: expect.not.stringContaining('#') },
    ]);
    expect(jest.mocked(trackEvent).mock.calls.flatMap(([{ vars }]) => vars?.eVar148 ?? [])).toEqual([
      expect.stringMatching(/^mg\|\d{6}01\|false\|true$/),
      'mg',
    ]);
  });

  it('is a PCP change for a member with both links', async () => {
    const { control, open } = await startSandboxSession('samuel');
    await open(PCPNavigator);
    await pressText('Choose a New Medical Group');
    await confirmAlert();
    await passSurvey();
    await fillInForm();
    await pressText('Search');
    await screen.findByText(/^20 results/);
    await reviewProvider();
    await pressText('Submit new PCP');
    await screen.findByTestId('provider-updated-overlay-modal');
    expect(control.recorded('providerChanges')).toMatchObject([{ providertype: 'PCP' }]);
  });

  it('fails on a bad response, and shows as pending once it is accepted', async () => {
    const { control } = await searchAsDolores();
    const name = await reviewProvider();
    for (const response of ['error', 'drop', 'html'] as const) {
      control.behave({ path: '*/pcp/update', response, times: 1 });
      await pressText(response === 'error' ? 'Submit new PCP' : 'Try Again');
      await screen.findByText('Confirm New PCP');
      expect(screen.queryByTestId('provider-updated-overlay-modal')).toBeNull();
    }
    await pressText('Try Again');
    await pressText('Dismiss');
    expect(await screen.findByText(name)).toBeOnTheScreen();
    expect(screen.getAllByTestId('provider-details-card')[0]).toHaveTextContent(/^New PCP starting/);

    screen.getByText(/^Your PCP change was successful/);
    await pressText('Choose a new PCP');
    await fireEvent.press(screen.getByRole('button', { name: 'Back' }));
    expect(screen.getByText('Choose a new PCP')).toBeOnTheScreen();
    expect(screen.queryByText(/^Your PCP change was successful/)).toBeNull();
  });

  it('is listed, but not called a success, if only its response was lost', async () => {
    await searchAsDolores();
    const name = await reviewProvider();
    loseResponses('update');
    await pressText('Submit new PCP');
    await pressText('Cancel');
    expect(await screen.findByText(name)).toBeOnTheScreen();
    expect(screen.queryByText(/^Your PCP change was successful/)).toBeNull();
  });

  /** Gives each listed member a fixed effective date. */
  const showFamily = (
    { editResponse }: SandboxSession,
    isListed: (member: PcpMember) => boolean = () => true,
  ) =>
    editResponse('/pcp/providers', ({ providers = [] }: PcpViewResponse) => ({
      providers: providers.map(({ members = [] }) => ({
        members: members.filter(isListed).map(({ effectiveDateChangeRule: rule, ...member }) => ({
          ...member,
          effectiveDateChangeRule: { ...rule, latestDate: rule?.earliestDate },
        })),
      })),
    }));

  it('is sent for the person on the screen, whoever was searched for before or is viewed by then', async () => {
    const session = await startSandboxSession('elena');
    const { control, holdResponses, open, settled } = session;
    showFamily(session);
    await open(PCPNavigator);
    const startSearch = async (name: string) => {
      await choose(new RegExp(`^${name}`));
      await pressText('Choose a new PCP');
      await screen.findByText(new RegExp(`Primary Care Provider for ${name}`, 'i'));
      await fillInForm();
      await pressText('Search');
    };
    const releaseFirst = holdResponses('search', 'POST');
    await startSearch('THEO');
    await settled();
    for (let screens = 2; screens > 0; screens -= 1) {
      await fireEvent.press(screen.getByRole('button', { name: 'Back' }));
    }
    await startSearch('IRIS');
    await act(async () => releaseFirst());
    await screen.findByText(/^20 results/);
    await reviewProvider();

    const [theo, iris] = ['THEO', 'IRIS'].map((name) =>
      selectAllPcpMembers(viewStore.getState()).find(({ firstName }) => firstName === name),
    );
    await act(async () => viewStore.getState().setCurrentMember(theo ?? null));
    expect(screen.getAllByText(/IRIS/).length).toBeGreaterThan(0);
    expect(screen.queryByText(/THEO/)).toBeNull();
    await pressText('Submit new PCP');
    await settled();
    expect(control.recorded('providerChanges')).toMatchObject([{ mid: iris?.mid }]);
  });

  it('is sent again for the same relative after a failure, even if the reload lacks him', async () => {
    const session = await startSandboxSession('elena');
    const { control, open, settled } = session;
    showFamily(session);
    await open(PCPNavigator);
    await choose(/^THEO/);
    await pressText('Choose a new PCP');
    await fillInForm();
    await pressText('Search');
    await screen.findByText(/^20 results/);
    await reviewProvider();
    control.behave({ path: '*/pcp/update', response: 'error', times: 1 });
    showFamily(session, ({ firstName }) => firstName !== 'THEO');
    await pressText('Submit new PCP');
    await screen.findByText('Try Again');
    await settled();
    await pressText('Try Again');
    await pressText('Dismiss');
    const [{ mid }] = control.recorded('providerSearches') as ProviderSearchRequest[];
    expect(control.recorded('providerChanges')).toMatchObject([{ mid }]);
  });

  const withoutProviders = ({ providers = [] }: PcpViewResponse) => ({
    providers: [{ members: providers[0].members?.map(({ mid }) => ({ mid })) }],
  });
  const failReload = ({ control }: SandboxSession) =>
    control.behave({ path: '*/pcp/providers', response: 'error' });
  it.each<[string, (session: SandboxSession) => void, button?: string]>([
    ['failed', failReload],
    [
      'failed, and its own response was lost',
      (session) => {
        failReload(session);
        loseResponses('update');
      },
      'Cancel',
    ],
    ['was empty', ({ control }) => control.behave({ path: '*/pcp/providers', response: 'noFields' })],
    ['had no providers', ({ editResponse }) => editResponse('/pcp/providers', withoutProviders)],
    [
      'was from before the change',
      ({ editResponse }) => editResponse('/pcp/providers', () => viewStore.getState().data),
    ],
  ])('shows on the next visit if the reload after it %s', async (_, makeFaulty, button = 'Dismiss') => {
    const session = await searchAsDolores();
    const name = await reviewProvider();
    makeFaulty(session);
    await pressText('Submit new PCP');
    await pressText(button);
    await session.settled();
    expect(screen.getByText('Current PCP:')).toBeOnTheScreen();
    expect(screen.queryByText(name)).toBeNull();

    session.control.behaveNormally();
    session.editResponse('/pcp/providers', (view) => view);
    await screen.unmount();
    await session.open(PCPNavigator);
    await screen.findByText(name);
  });

  it.each([undefined, 'error'] as const)(
    'never denies a first provider that the server doesn’t return yet (reload: "%s")',
    async (response) => {
      const session = await startSandboxSession('dolores');
      const path = '/pcp/providers';
      session.editResponse(path, ({ providers = [] }: PcpViewResponse) => ({
        providers: providers.map(({ members = [] }) => ({
          // A relative already has a provider.
          members: members.flatMap((member) => [
            { ...member, primaryCareProvider: [] },
            { ...member, mid: `${member.mid}0`, firstName: 'RELATIVE' },
          ]),
        })),
      }));
      await session.open(PCPNavigator);
      await screen.findByText(/^Looks like you don't have/);
      await pressText('Choose a new PCP');
      await fillInForm();
      await pressText('Search');
      await screen.findByText(/^20 results/);
      const name = await reviewProvider();
      session.control.behave({ path: `*${path}`, response });
      await pressText('Submit new PCP');
      await pressText('Dismiss');

      /** Only the change that was just accepted is a success. Later it isn't listed yet, and the next one may fail. */
      const expectPending = async (isSuccess: boolean) => {
        await screen.findByText(/^It may take up to 2 hours for the update to appear\. You can/);
        await session.settled();
        expect(screen.queryAllByText(/^Your PCP change was successful/)).toHaveLength(isSuccess ? 1 : 0);
        expect(screen.queryByText(/^Looks like you don't have|trouble loading/)).toBeNull();
      };
      await expectPending(true);
      await pressText('Choose a new PCP');
      await fireEvent.press(screen.getByRole('button', { name: 'Back' }));
      await expectPending(false);

      await pressText('Choose a new PCP');
      await fillInForm();
      await pressText('Search');
      await screen.findByText(/^20 results/);
      await reviewProvider();
      session.control.behave({ path: '*/pcp/update', response: 'error', times: 1 });
      await pressText('Submit new PCP');
      await pressText('Cancel');
      await expectPending(false);
      await screen.unmount();
      await session.open(PCPNavigator);
      await expectPending(false);

      session.control.behaveNormally();
      session.editResponse(path, (view) => view);
      await screen.unmount();
      await session.open(PCPNavigator);
      await screen.findByText(name);
      expect(screen.queryByText(/^Your PCP change was successful/)).toBeNull();
    },
  );

  it('leaves the next member nothing to reload when the session ended before its response', async () => {
    const { holdResponses, settled, store } = await searchAsDolores();
    await reviewProvider();
    const release = holdResponses('update', 'POST');
    await pressText('Submit new PCP');
    await settled();
    await act(async () => {
      store.dispatch(logOutSuccess());
      resetMemberData();
      release();
    });
    await settled();
    expect(viewStore.getState()).toEqual(viewStore.getInitialState());
  });

  it('is sent with the member id as it came', async () => {
    const { control } = await searchAsDolores(({ editResponse }) =>
      editResponse('/pcp/providers', ({ providers = [] }: PcpViewResponse) => ({
        providers: providers.map(({ members = [] }) => ({
          members: members.map((member) => ({ ...member, mid: Number(member.mid) })),
        })),
      })),
    );
    await reviewProvider();
    await pressText('Submit new PCP');
    await pressText('Dismiss');
    for (const requests of ['providerSearches', 'providerChanges']) {
      expect(control.recorded(requests)).toEqual([expect.objectContaining({ mid: expect.any(Number) })]);
    }
  });

  it.each([
    ['is refused', '/pcp/update', () => ({ status: 'REJECTED' })],
    [
      'has no link',
      '/viewPCP',
      ({ _links }: PcpLinksResponse) => ({ _links: { ..._links, updatePCPUrl: null } }),
    ],
  ])('shows the failure page when it %s', async (_, path, edit) => {
    await searchAsDolores(({ editResponse }) => editResponse(path, edit));
    await reviewProvider();
    await pressText('Submit new PCP');
    await screen.findByText('Confirm New PCP');
    await pressText('Cancel');
    await screen.findByText('Choose a new PCP');
    expect(screen.queryByText(/Your PCP change was successful/)).toBeNull();
  });
});
