import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert, DeviceEventEmitter, Linking, Platform } from 'react-native';
import { usePanGesture } from 'react-native-gesture-handler';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { closeChat, isChatInProgress } from '@core/session/chat';
import { isBottomTabBarVisibleSelector } from '@core/store/appSelectors';
import { saveAppLanguage } from '@core/store/baseSlice';
import type { ChatEvent } from '@platform/chat';
import { startSandboxSession } from '@testing/sandboxSession';

import { ChatWindow, LiveChatNavigator, PostChatSurvey } from './LiveChatNavigator';
import { chatSessionStore } from './chatSessionStore';

const mockInjectJavaScript = jest.fn();
jest.mock('react-native-webview', () => ({
  WebView: class extends jest.requireActual('react').Component {
    injectJavaScript = mockInjectJavaScript;
    render = () => null;
  },
}));
jest.mock('react-native-gesture-handler', () => {
  const actual = jest.requireActual('react-native-gesture-handler');
  return Object.create(actual, { usePanGesture: { value: jest.fn(actual.usePanGesture) } });
});

const alert = jest.spyOn(Alert, 'alert');
beforeEach(() => jest.clearAllMocks());
afterEach(() => act(async () => closeChat()));

const aboutClaims = { screen: 'PreChat', params: { chatOption: 'Claims' } };
const button = (name: string) => screen.getByRole('button', { name });
const pressInAlert = (text: string) =>
  act(async () => alert.mock.lastCall?.[2]?.find((choice) => choice.text === text)?.onPress?.());

async function fillIn(phone = '5555550123', patient = 'Leo') {
  await fireEvent.changeText(await screen.findByPlaceholderText('Enter phone number'), phone);
  await fireEvent.changeText(screen.getByPlaceholderText('Enter patient name'), patient);
}

it.each(['error', 'drop', 'html'] as const)(
  'keeps the form after "%s", then starts a chat',
  async (response) => {
    const { control, open } = await startSandboxSession('elena');
    control.behave({ path: '/chat/sessions', response, times: 1 });
    await open(LiveChatNavigator, aboutClaims);
    await fillIn('555555012');
    expect(button('Start Chat')).toBeDisabled();
    await fillIn('5555550123', '  ');
    expect(button('Start Chat')).toBeDisabled();
    await fillIn();
    await fireEvent.press(button('Start Chat'));
    await screen.findByText("We're having trouble loading your chat");
    await fireEvent.press(button('Try Again'));
    await fireEvent.press(button('Start Chat'));

    await screen.findByText('Previous screen');
    expect(isChatInProgress()).toBe(true);
    const values = [
      /Elena/i,
      /Whitaker/i,
      /^elena.*@/,
      /^555-555-0123$/,
      /^Leo$/,
      /^Claims$/,
      /^$/,
      /./,
      /^Mobile$/,
    ];
    expect(control.recorded('chatStarts')).toMatchObject([
      {
        patientName: 'Leo',
        fields: values.map((value, index) => ({
          value: expect.stringMatching(value),
          displayToAgent: index !== 7,
        })),
        entities: [{ chatEntityFields: [{ displayedToAgent: false }, { displayedToAgent: true }] }],
      },
    ]);
  },
);

it('asks before going back discards the additional details, but not once a chat starts', async () => {
  const { holdResponses, open, store } = await startSandboxSession('elena');
  const navigation = await open(LiveChatNavigator, aboutClaims);
  await fillIn();
  expect(isBottomTabBarVisibleSelector(store.getState())).toBe(false);
  const details = screen.getByPlaceholderText('Type your message here');
  await fireEvent.changeText(details, 'My claim was denied.');
  await fireEvent.press(button('Cancel'));
  expect(alert.mock.lastCall?.[0]).toBe('Message in Progress');
  await pressInAlert('Cancel');
  expect(details).toHaveProp('value', 'My claim was denied.');

  const release = holdResponses('sessions', 'POST');
  await fireEvent.press(button('Start Chat'));
  await act(async () => navigation.goBack());
  await act(async () => release());
  expect(alert).toHaveBeenCalledTimes(1);
  await act(async () => navigation.goBack());
  expect(alert).toHaveBeenCalledTimes(2);
  await fireEvent.press(button('Start Chat'));
  await screen.findByText('Previous screen');
  expect(alert).toHaveBeenCalledTimes(2);
  expect(isBottomTabBarVisibleSelector(store.getState())).toBe(true);
});

it('goes back once the member discards the additional details, and only once', async () => {
  const { open } = await startSandboxSession('elena');
  const navigation = await open(LiveChatNavigator, aboutClaims);
  await fillIn();
  await fireEvent.changeText(screen.getByPlaceholderText('Type your message here'), 'My claim was denied.');
  await fireEvent.press(button('Cancel'));
  await pressInAlert('Delete draft');
  await screen.findByText('Previous screen');

  // A double tap on Cancel can show the alert twice.
  await act(async () => navigation.navigate('BottomTab'));
  await pressInAlert('Delete draft');
  expect(screen.getByText('Continue to live chat')).toBeOnTheScreen();
});

const typePhoneNumber = async (number: string) => {
  await fillIn('');
  const field = screen.getByPlaceholderText('Enter phone number');
  for (const key of number) await fireEvent.changeText(field, `${field.props.value}${key}`);
};

it.each([
  ['+49 30 1234567', '+49 30 1234567'],
  ['030 1234567', '030 1234567'],
  ['1 312 555 0145', '312-555-0145'],
  ['+1 (312) 555-0145', '312-555-0145'],
])('sends the phone number %s as %s', async (typed, sent) => {
  const { control, open } = await startSandboxSession('elena');
  await open(LiveChatNavigator, aboutClaims);
  await typePhoneNumber(typed);
  await fireEvent.press(button('Start Chat'));
  await screen.findByText('Previous screen');
  expect(control.recorded('chatStarts')).toMatchObject([
    { fields: expect.arrayContaining([expect.objectContaining({ value: sent })]) },
  ]);
});

it.each(['49 30 1234567', '1 312 555 014', '312 055 0145'])(
  'neither accepts nor changes %s, which is no US number and has no prefix',
  async (typed) => {
    const { open } = await startSandboxSession('elena');
    await open(LiveChatNavigator, aboutClaims);
    await typePhoneNumber(typed);
    expect(screen.getByPlaceholderText('Enter phone number')).toHaveProp('value', typed);
    expect(button('Start Chat')).toBeDisabled();
  },
);

const logOf = (eventSubType: string) => [
  { queue: 'MemberService', events: [{ eventType: 'Chat', eventSubType }] },
];

it('says when the chat is closed, and logs that once', async () => {
  const { control, open } = await startSandboxSession('walter');
  await open(LiveChatNavigator, aboutClaims);
  await screen.findByText(/Monday to Friday/);
  await waitFor(() => expect(control.recorded('chatEvents')).toEqual(logOf('AfterHours')));
});

it('says when no agent is available, logs that, and keeps the form for another try', async () => {
  const { control, open } = await startSandboxSession('noah');
  await open(LiveChatNavigator, aboutClaims);
  await fillIn();
  await fireEvent.press(button('Start Chat'));
  await screen.findByText('Sorry, there are no live chat agents available');
  await waitFor(() => expect(control.recorded('chatEvents')).toEqual(logOf('Away')));
  expect(isChatInProgress()).toBe(false);
  await fireEvent.press(button('Try Again'));
  expect(screen.getByPlaceholderText('Enter patient name')).toHaveProp('value', 'Leo');
  await fireEvent.press(button('Start Chat'));
  await screen.findByText('Sorry, there are no live chat agents available');
});

it.each<[string, ChatEvent]>([
  [
    "We're having trouble loading your chat",
    { type: 'onSessionError', payload: { liveChatError: 'The connection was lost.' } },
  ],
  [
    'Sorry, there are no live chat agents available',
    { type: 'onSessionEnded', payload: { endReason: 'NoAgentsAvailable' } },
  ],
])('says "%s" when the form has been closed', async (title, event) => {
  const { editResponse, open } = await startSandboxSession('elena');
  await open(LiveChatNavigator, aboutClaims);
  await fillIn();
  await fireEvent.press(button('Start Chat'));
  await screen.findByText('Previous screen');
  expect(alert).not.toHaveBeenCalled();
  editResponse('/events', () => [event]);
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
  expect(alert.mock.lastCall?.[0]).toBe(title);
  expect(isChatInProgress()).toBe(false);
});

it('offers English when Spanish is refused', async () => {
  const { open, store } = await startSandboxSession('victor');
  store.dispatch(saveAppLanguage({ lng: 'es' }));
  await open(LiveChatNavigator, aboutClaims);
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
  await pressInAlert('Sí, iniciar chat');
  await screen.findByTestId('pre-chat-welcome-screen');
  expect(alert).toHaveBeenCalledTimes(1);
});

it.each([
  ['ios', { opacity: 0 }],
  ['android', { display: 'none' }],
] as const)('keeps the page of a minimized chat on %s, and closes its keyboard', async (os, hidden) => {
  const platform = jest.replaceProperty(Platform, 'OS', os);
  const { wrapper } = await startSandboxSession('elena');
  await render(<ChatWindow url="https://chat.test" />, { wrapper });
  const titleBar = { top: 0, height: 52 };
  expect(usePanGesture).toHaveBeenLastCalledWith(expect.objectContaining({ hitSlop: titleBar }));
  expect(mockInjectJavaScript).not.toHaveBeenCalled();

  await fireEvent.press(button('Minimize'));
  const frame = screen.getByTestId('chat-window-frame', { includeHiddenElements: true });
  expect(frame).toHaveStyle(hidden);
  expect(frame).toHaveStyle({ display: os === 'ios' ? undefined : 'none' });
  expect(mockInjectJavaScript).toHaveBeenCalledWith(expect.stringContaining('blur()'));
  await fireEvent.press(screen.getByTestId('chat-restore-btn'));
  expect(frame).not.toHaveStyle(hidden);
  platform.restore();
});

it.each([
  ['ios', 'keyboardWillShow'],
  ['android', 'keyboardDidShow'],
] as const)('ends the page at the top of the keyboard on %s', async (os, event) => {
  const platform = jest.replaceProperty(Platform, 'OS', os);
  const { wrapper } = await startSandboxSession('elena');
  await render(
    <SafeAreaInsetsContext value={{ top: 50, right: 0, bottom: 0, left: 0 }}>
      <ChatWindow url="https://chat.test" />
    </SafeAreaInsetsContext>,
    { wrapper },
  );
  const content = screen.getByText('Live Chat').parent!.parent!;
  const layout = { y: 0, height: 750 };
  await fireEvent(content, 'layout', { persist: () => undefined, nativeEvent: { layout } });
  await act(async () => DeviceEventEmitter.emit(event, { endCoordinates: { screenY: 500 } }));
  expect(content).toHaveStyle({ paddingBottom: 300 });
  platform.restore();
});

it('only opens a survey at a web URL, and offers another try', async () => {
  const { editResponse, open } = await startSandboxSession('elena');
  const surveyAt = (href: string) =>
    editResponse('/livechat-prechat', () => ({ _links: { surveyUrl: { href } } }));
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  chatSessionStore.getState().setPostChatSurveyUrl('/api/plans/8210450011/livechat-prechat');
  surveyAt('tel:5555550123');
  await open(PostChatSurvey);
  await fireEvent.press(button('Start Survey'));
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));

  surveyAt('https://surveys.test/1');
  await pressInAlert('Try Again');
  await screen.findByText('Previous screen');
  expect(openURL.mock.calls).toEqual([['https://surveys.test/1']]);
  expect(chatSessionStore.getState().postChatSurveyUrl).toBeUndefined();
});
