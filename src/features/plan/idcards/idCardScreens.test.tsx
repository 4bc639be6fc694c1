import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { strFromU8, unzipSync } from 'fflate';
import { ActionSheetIOS } from 'react-native';

import { trackEvent } from '@core/analytics/trackEvent';
import { pastPlansSelector, userResourcesSelector } from '@core/store/userSelectors';
import { setUserResources, updateSelectedPlan } from '@core/store/userSlice';
import { showAlert } from '@platform/alerts';
import { shareFile, shareImages } from '@platform/share';
import { WalletModule } from '@platform/wallet';
import { i18n } from '@resources/i18n';
import { loseResponses } from '@testing/network';
import { startSandboxSession, type SandboxSession } from '@testing/sandboxSession';

import { IdCardsNavigator } from './IdCardsNavigator';
import { useIdCardsStore } from './requestStores';
import type { IdCardResponse } from './types';

jest.mock('@core/analytics/trackEvent');
jest.mock('@features/messages/chat/entries', () => ({ LiveChatNavigator: () => null }));
jest.mock('@platform/alerts');
jest.mock('@react-native-menu/menu', () => ({ MenuView: 'MenuView' }));
jest.mock('@platform/share', () => ({
  shareFile: jest.fn(async () => {}),
  shareImages: jest.fn(async () => {}),
}));
jest.mock('@platform/wallet', () => ({ WalletModule: { addPassToWallet: jest.fn(async () => {}) } }));

const actionSheet = jest.spyOn(ActionSheetIOS, 'showActionSheetWithOptions').mockImplementation();
const addPass = jest.mocked(WalletModule!.addPassToWallet);

const downloadFailures = ['error', 'drop', 'empty', 'html'] as const;

beforeEach(jest.clearAllMocks);

async function openCards(member: string, prepare?: (session: SandboxSession) => void) {
  const session = await startSandboxSession(member);
  prepare?.(session);
  const navigation = await session.open(IdCardsNavigator);
  await waitFor(() => expect(screen.queryByTestId('id-card-loading')).toBeNull(), { timeout: 20_000 });
  return { ...session, navigation };
}

const press = (name: string, role: 'button' | 'tab' = 'button') =>
  fireEvent.press(screen.getByRole(role, { name }));
const lastAlert = () => jest.mocked(showAlert).mock.lastCall?.[0];
const alerted = (title: string) => waitFor(() => expect(lastAlert()?.title).toBe(title));
const pressInAlert = (label: string) =>
  act(async () =>
    lastAlert()
      ?.buttons?.find(({ text }) => text === label)
      ?.onPress?.(),
  );
const eventsOf = (type: number) =>
  jest
    .mocked(trackEvent)
    .mock.calls.flat()
    .filter((event) => event.type === type);

async function choose(title: string) {
  await press('Share');
  const [{ options }, select] = actionSheet.mock.lastCall!;
  await act(async () => select(options.indexOf(title)));
}

async function swipeTo(index: number) {
  const carousel = screen.getByTestId('left-align-carousel');
  const x = index * carousel.props.snapToInterval;
  await fireEvent(carousel, 'momentumScrollEnd', { nativeEvent: { contentOffset: { x } } });
}

describe('the cards', () => {
  it('cannot be requested again without a link', async () => {
    await openCards('elena', ({ linkTo }) => linkTo({ contacts: '/api/contacts' }));
    screen.getByTestId('id-card-error');
    expect(screen.queryByText('Try Again')).toBeNull();
    expect(screen.getByTestId('base-screen-scrollview').props.refreshControl).toBeUndefined();
  });

  it('are not active on a past plan that has no link', async () => {
    const { store } = await openCards('dolores');
    const [past] = pastPlansSelector(store.getState());
    await act(async () => store.dispatch(updateSelectedPlan(past)));
    await screen.findByText("You don't have any active member ID cards");
  });

  it('keeps tabs, title and details on the face in view, and starts over on a reload', async () => {
    await openCards('victor');
    screen.getByLabelText('Dental ID card, front, ID Number QVD40021871001, Group Number 821051');
    const activeTab = () =>
      screen.getAllByRole('tab').findIndex((tab) => tab.props.accessibilityState.selected);
    await press('Dental', 'tab');
    screen.getByText('QVD40021871001');
    expect(screen.queryByText('RxBIN')).toBeNull();

    // Swiping back before the tab's scroll has ended.
    await swipeTo(0);
    expect(activeTab()).toBe(0);

    await swipeTo(7);
    expect(activeTab()).toBe(3);
    screen.getByRole('heading', { name: 'Temporary Member ID Card' });
    screen.getByText('Back of Card Details');
    within(screen.getByTestId('temp-id-card-back')).getByText('www.velorin-qv.example');
    expect(screen.queryByTestId('request-id-card-btn')).toBeNull();
    expect(screen.queryByTestId('id-card-share')).toBeNull();

    await fireEvent.press(screen.getByRole('link', { name: '1-800-555-0186' }));
    await fireEvent.press(screen.getByRole('link', { name: '1-800-555-0142' }));
    expect(eventsOf(8).map(({ vars }) => vars?.eVar134)).toEqual(['provider', 'customer support']);

    await act(async () =>
      screen.getByTestId('base-screen-scrollview').props.refreshControl.props.onRefresh(),
    );
    await screen.findByText('Front of Card Details');
    expect(activeTab()).toBe(0);
  });

  const choose = async (name: RegExp) => {
    const picker = screen.getByTestId('member-picker').queryAll(({ type }) => type === 'MenuView')[0];
    const { id } = picker.props.actions.find(({ title }: { title: string }) => name.test(title));
    await fireEvent(picker, 'pressAction', { nativeEvent: { event: id } });
  };

  it('says whose cards are missing, and leads back to the others', async () => {
    await openCards('elena', ({ editResponse }) =>
      editResponse(/id-card-info\/\d+$/, ({ mid }: IdCardResponse) => ({ mid, idCards: [] })),
    );
    await choose(/^THEO/);
    await screen.findByText("THEO WHITAKER doesn't have any active member ID cards");
    expect(screen.queryByText(/coverage is not active/)).toBeNull();
    within(screen.getByTestId('member-picker')).getByText('THEO WHITAKER');
    await choose(/^IRIS/);
    await screen.findByText(/^IRIS WHITAKER doesn't/);
  });

  it("leads back from a relative's cards to those of a member whose own entry has no link", async () => {
    const { control, navigation } = await openCards('marcus', ({ editResponse }) =>
      editResponse(/id-card-info/, (response: IdCardResponse) => ({
        ...response,
        members: response.members?.map((member) =>
          /^MARCUS/.test(member.name!) ? { ...member, _links: {} } : member,
        ),
      })),
    );
    await choose(/^IRIS/);
    await screen.findByLabelText(/^Medical ID card, front/);
    within(screen.getByTestId('member-picker')).getByText(/^IRIS/);
    await choose(/^MARCUS/);
    await screen.findByLabelText(/^Medical ID card, front/);
    within(screen.getByTestId('member-picker')).getByText(/^MARCUS/);

    // The next visit starts with the relative's response, and its own first request fails.
    await choose(/^IRIS/);
    await screen.findByLabelText(/^Medical ID card, front/);
    await press('Back');
    control.behave({ path: '*/id-card-info', response: 'error', times: 1 });
    await act(async () => navigation.navigate('BottomTab'));
    await screen.findByTestId('id-card-error');
    await choose(/^MARCUS/);
    await screen.findByLabelText(/^Medical ID card, front/);
  });

  it('names the member, not the subscriber, after a failed refresh', async () => {
    const { control } = await openCards('marcus');
    control.behave({ path: '*/id-card-info', response: 'error' });
    await act(async () =>
      screen.getByTestId('base-screen-scrollview').props.refreshControl.props.onRefresh(),
    );
    await screen.findByTestId('id-card-error');
    within(screen.getByTestId('member-picker')).getByText(/^MARCUS/);
  });

  it("shows the member's own cards although a request for a child is still running", async () => {
    const { holdResponses, navigation, settled } = await openCards('victor');
    const release = holdResponses('400218713');
    await choose(/^LUCIA/);
    await press('Back');
    await act(async () => navigation.navigate('BottomTab'));
    await screen.findByTestId('member-picker');
    release();
    await settled();
    within(screen.getByTestId('member-picker')).getByText('VICTOR SALAZAR');
  });

  it('labels a temporary card in English whatever the language', async () => {
    await i18n.changeLanguage('es');
    try {
      await openCards('walter');
      within(screen.getByTestId('temp-id-card-front')).getByText('Identification Number:');
      within(screen.getByTestId('info-cell-list')).getByText('Asegurado n.º');
      expect(screen.queryByTestId('member-picker')).toBeNull();
      expect(screen.queryByRole('tab')).toBeNull();
    } finally {
      await act(() => i18n.changeLanguage('en'));
    }
  });

  it('explains a term', async () => {
    await openCards('jordan');
    await press('About: ID Number');
    within(screen.getByTestId('id-card-terms-container')).getByText(/^Your VelorinQV ID card/);
    await press('Done');
    expect(screen.queryByTestId('id-card-terms-container')).toBeNull();
  });

  const oddCard = {
    subscriberId: 7,
    contacts: [null, {}],
    costShare: { deductible: 'x' },
    _links: { 'idcard-order': null },
  };
  it.each([
    [null, 'id-card-error'],
    [{ mid: 1, members: 'x', idCards: [null, { medical: 'x' }] }, 'id-card-empty'],
    [{ idCards: [{ dental: {} }] }, 'id-card-error'],
    [{ mid: 1, members: [null], idCards: [{ dental: oddCard }] }, 'temp-id-card-back'],
  ])('survives the response %j', async (response, testID) => {
    await openCards('walter', ({ editResponse }) => editResponse('/id-card-info', () => response));
    screen.getByTestId(testID);
  });
});

describe('sharing', () => {
  it('shares both faces after the disclaimer, the one in view first', async () => {
    await openCards('elena');
    await swipeTo(3);
    await choose('Share ID Card');
    await pressInAlert("Don't Allow");
    expect(shareImages).not.toHaveBeenCalled();

    await choose('Share ID Card');
    expect(showAlert).toHaveBeenCalledTimes(2);
    jest.mocked(shareImages).mockRejectedValueOnce(new Error('No space'));
    await pressInAlert('Continue');
    const { front, back } = useIdCardsStore.getState().data!.idCards![0].dental!.idCardImages!;
    expect(front).toMatch(/^[\w+/]+=*$/);
    expect(shareImages).toHaveBeenCalledWith(
      [back, front].map((image) => `data:image/png;base64,${image}`),
      'ID Card',
    );
    expect(eventsOf(127)).toMatchObject([{ vars: { eVar135: 'non-government' } }]);
    await alerted('Unable to Share');
  });

  it('downloads a PDF once, however often it is asked for, and reports if it can’t be shared', async () => {
    jest.mocked(shareFile).mockRejectedValueOnce(new Error('No space'));
    const { holdResponses, requested } = await openCards('dolores');
    const release = holdResponses('medical');
    for (let press = 0; press < 2; press++) {
      await choose('Share ID Card');
      await pressInAlert('Continue');
    }
    release();
    await alerted('Unable to Share');
    expect(eventsOf(129)).toEqual([]);
    expect(requested.filter((path) => path.includes('/documents/'))).toHaveLength(1);
  });

  it.each(downloadFailures)('reports "%s" for a government plan’s PDF, then shares it', async (response) => {
    const { control } = await openCards('dolores');
    control.behave({ path: '*/documents/*', response, times: 1 });
    await choose('Share ID Card');
    await pressInAlert('Continue');
    await alerted('Unable to Share');
    expect(eventsOf(129)).toEqual([]);

    await choose('Share ID Card');
    await pressInAlert('Continue');
    await waitFor(() => expect(eventsOf(129)).toMatchObject([{ vars: { eVar135: 'government' } }]));
    expect(jest.mocked(shareFile).mock.lastCall?.[0].path).toMatch(/id-card-0\.\d+\.pdf$/);
    expect(shareImages).not.toHaveBeenCalled();
  });
});

describe('the wallet', () => {
  const addedPasses = () =>
    addPass.mock.calls.map(
      ([pass]) => JSON.parse(strFromU8(unzipSync(new Uint8Array(pass))['pass.json'])).description,
    );

  async function add(count: number) {
    await choose('Add to Apple Wallet');
    await waitFor(() => expect(addPass).toHaveBeenCalledTimes(count));
  }

  it('requests a pass once per card', async () => {
    const { requested } = await openCards('elena');
    await add(1);
    await add(2);
    await press('Dental', 'tab');
    await add(3);
    expect(addedPasses()).toEqual(['medical', 'medical', 'dental'].map((type) => `Velorin ${type} ID card`));
    expect(requested.filter((path) => path.endsWith('/pass'))).toHaveLength(2);
    screen.getByRole('tab', { name: 'Dental', selected: true });
  });

  it.each(['error', 'drop'] as const)(
    'reports "%s" and a rejected pass, and requests the pass again after each',
    async (response) => {
      const { control, requested } = await openCards('jordan');
      control.behave({ path: '*/pass', response, times: 1 });
      await choose('Add to Apple Wallet');
      await alerted('Unable to Save');
      await act(async () => lastAlert()?.buttons?.[0].onPress?.());

      addPass.mockRejectedValueOnce(new Error('Invalid pass'));
      await add(1);
      await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(2));
      await add(2);
      expect(requested.filter((path) => path.endsWith('/pass'))).toHaveLength(3);
    },
  );
});

describe('ordering', () => {
  async function openOrder() {
    await press('Request New Member ID Card');
    await screen.findByTestId('order-id-info');
  }

  it('can be sent again after a failure, but not after a success', async () => {
    const { control } = await openCards('hannah');
    await openOrder();
    for (const response of ['error', 'drop', 'html'] as const) {
      jest.mocked(showAlert).mockClear();
      control.behave({ path: '*/id-card-order', response, times: 1 });
      await press('Submit Request');
      await alerted('Something went wrong');
      await screen.findByTestId('order-id-info');
    }
    await press('Submit Request');
    await alerted('Request Submitted');
    await press('Submit Request');
    expect(eventsOf(128)).toHaveLength(4);
    expect(control.recorded('idCardOrders')).toMatchObject([{ retailMembers: [{ name: 'HANNAH BECKETT' }] }]);

    await act(async () => lastAlert()?.buttons?.[0].onPress?.());
    await openOrder();
    screen.getByText(/^A card isn’t eligible/);
    expect(screen.getByTestId('order-id-card-btn')).toBeDisabled();
    expect(screen.queryByTestId('order-id-live-chat')).toBeNull();
  });

  it('shows that the order was placed if only its response was lost, and never sends it twice', async () => {
    const { control } = await openCards('hannah');
    await openOrder();
    loseResponses('id-card-order');
    control.behave({ path: '*/id-card-order/info', response: 'drop', times: 1 });
    await press('Submit Request');
    await alerted('Something went wrong');
    await press('Try Again');
    await screen.findByText(/^A card isn’t eligible/);
    expect(screen.getByTestId('order-id-card-btn')).toBeDisabled();
    expect(control.recorded('idCardOrders')).toHaveLength(1);
  });

  it('opens the pre-chat form with the topic selected', async () => {
    const { navigation } = await openCards('jordan');
    await openOrder();
    await fireEvent.press(screen.getByTestId('order-id-live-chat'));
    expect(navigation.getCurrentRoute()).toMatchObject({
      name: 'PreChatForm',
      params: { screen: 'PreChat', params: { chatOption: 'Request ID Card' } },
    });
  });

  it('offers no live chat without the permission for it', async () => {
    await openCards('jordan', ({ store }) => {
      const resources = userResourcesSelector(store.getState());
      store.dispatch(
        setUserResources({ resources: resources.filter(({ feature }) => feature !== 'live-chat') }),
      );
    });
    await openOrder();
    expect(screen.getByTestId('order-id-card-btn')).toBeEnabled();
    expect(screen.queryByTestId('order-id-live-chat')).toBeNull();
  });

  it('orders the selected type without an order record', async () => {
    const { control } = await openCards('walter');
    await openOrder();
    screen.getByText('Medical ID');
    await press('Submit Request');
    await alerted('Request Submitted');
    expect(control.recorded('idCardOrders')).toHaveLength(1);
    expect(eventsOf(128)).toMatchObject([{ vars: { eVar135: 'government' } }]);
  });

  it.each([
    ['the order record lacks the member', '/info', { members: [null, { mid: 1 }] }],
    ['there is no mailing address', '/address', { orderAddress: { streetAddress: '', state: 'QV' } }],
  ])('shows the error when %s', async (_, path, response) => {
    await openCards('jordan', ({ editResponse }) => editResponse(path, () => response));
    await press('Request New Member ID Card');
    await screen.findByTestId('order-id-card-error');
  });

  it('orders for nobody if the cards belong to an unlisted member', async () => {
    await openCards('elena', ({ editResponse }) =>
      editResponse('/id-card-info', (response: IdCardResponse) => ({ ...response, mid: '1' })),
    );
    await press('Request New Member ID Card');
    expect(screen.queryByTestId('screen-OrderIdCards')).toBeNull();
  });
});
