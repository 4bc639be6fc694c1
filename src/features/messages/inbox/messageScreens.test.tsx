/** @jest-environment ./jest.timeZones.js */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import type { SwipeableProps } from 'react-native-gesture-handler/ReanimatedSwipeable';

import { pickDocument, pickPhoto, takePhoto } from '@platform/filePicker';
import { viewFile } from '@platform/fileViewer';
import { startSandboxSession } from '@testing/sandboxSession';

import { MessageCenterNavigator } from './MessageCenterNavigator';
import type { MessageListResponse } from './types';

declare const setTimeZone: (zone: string) => void;

jest.mock('@platform/filePicker', () => ({
  pickDocument: jest.fn(),
  pickPhoto: jest.fn(),
  takePhoto: jest.fn(),
}));
jest.mock('@platform/fileViewer', () => ({ viewFile: jest.fn(async () => undefined) }));
jest.mock('@platform/permissions', () => ({ requestCameraAccess: async () => true }));

/** In tests the animation of a closing row ends at once, unless `canClose` is false. */
const mockSwipeable = { canClose: true };
jest.mock('react-native-gesture-handler/ReanimatedSwipeable', () => {
  const actual = jest.requireActual('react-native-gesture-handler/ReanimatedSwipeable');
  return {
    ...actual,
    __esModule: true,
    default: ({ onSwipeableClose, ...props }: SwipeableProps) => (
      <actual.default
        {...props}
        onSwipeableClose={(direction: never) => mockSwipeable.canClose && onSwipeableClose?.(direction)}
      />
    ),
  };
});

const alert = jest.spyOn(Alert, 'alert');
beforeEach(() => {
  jest.clearAllMocks();
  mockSwipeable.canClose = true;
});

const slowly = { timeout: 10_000 };
const updatePath = '*/customerServiceMessageUpdate';
const writeFailures = ['error', 'drop', 'html'] as const;
/** Elena's threads of three messages and of one. */
const labBill = { screen: 'MessageDetail', params: { messageId: '510001' } };
const claimLetter = { screen: 'MessageDetail', params: { messageId: '510004' } };

const press = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole('button', { name }, slowly));
const pressInAlert = (text: string) =>
  act(async () => alert.mock.lastCall?.[2]?.find((button) => button.text === text)?.onPress?.());
const swipe = async (testID: string, side: 'left' | 'right') =>
  fireEvent(await screen.findByTestId(testID), 'accessibilityAction', { nativeEvent: { actionName: side } });
const rows = () => screen.queryAllByTestId(/^message-(OUT|IN)-/);

describe('the list', () => {
  it('retries after a failure, and has an empty state for each box', async () => {
    const { control, open } = await startSandboxSession('jordan');
    control.behave({ path: '*/customerServiceMessages', response: 'error', times: 1 });
    await open(MessageCenterNavigator);
    await press('Try Again');
    await screen.findByText('Your inbox is empty');
    await fireEvent.press(screen.getByRole('tab', { name: 'Sent' }));
    screen.getByText('You have no sent messages');
  });

  it('shows only the inbox to a member who may not compose', async () => {
    await (await startSandboxSession('noah')).open(MessageCenterNavigator);
    await screen.findByTestId('message-OUT-0');
    expect(screen.queryByTestId('message-type-segmented-control')).toBeNull();
    expect(screen.queryByTestId('messageCenter.createMessage')).toBeNull();
  });

  it('dates an evening message by the local day, also when it is expanded', async () => {
    setTimeZone('America/Chicago');
    const { editResponse, open } = await startSandboxSession('elena');
    editResponse<MessageListResponse>('/customerServiceMessages', (list) => ({
      ...list,
      messages: list.messages.map((message) => ({ ...message, createdAt: '2025-03-05T02:30:00.000Z' })),
    }));
    await open(MessageCenterNavigator);
    const message = await screen.findByTestId('message-OUT-0');
    expect(message).toHaveTextContent(/Mar 4, 2025/);
    await fireEvent.press(message);
    await screen.findByText('Mar 4, 2025, 8:30 PM');
  });

  it('suggests filters until three characters are typed', async () => {
    const { open, store } = await startSandboxSession('elena');
    await open(MessageCenterNavigator);
    const input = await screen.findByPlaceholderText('Search');
    await fireEvent(input, 'focus');
    await fireEvent.changeText(input, 'zz');
    screen.getByText('Suggested Searches');
    expect(JSON.stringify(store.getState().app)).toMatch(/Visible":false/);
    await fireEvent.changeText(input, 'zzz');
    screen.getByText('No results found');
    await fireEvent.changeText(input, 'muñoz ');
    expect(rows()).toHaveLength(1);

    await press('Clear search');
    await press('Unread');
    expect(screen.getByTestId('message-filter-chip')).toHaveTextContent('Unread');
    expect(rows()).toHaveLength(2);
    await press('Cancel');
    screen.getByText('Customer Service Messages');
    expect(rows().length).toBeGreaterThan(2);
  });
});

describe('a thread', () => {
  it('marks a message as read when it is expanded, and lets it be marked as unread again', async () => {
    const { control, open } = await startSandboxSession('elena');
    await open(MessageCenterNavigator, labBill);
    expect(await screen.findByTestId('message-detail-0')).toBeCollapsed();
    screen.getByText('Me');
    expect(control.recorded('messageUpdates')).toEqual([]);
    await fireEvent.press(screen.getByTestId('message-detail-0'));
    screen.getByText(/network discount/);
    await waitFor(() => expect(control.recorded('messageUpdates')).toHaveLength(1));

    await swipe('message-detail-0', 'left');
    expect(screen.getByTestId('message-detail-0')).toBeCollapsed();
    await waitFor(() =>
      expect(control.recorded('messageUpdates')).toEqual([
        { msgId: '510003', eventType: 'NON-CLINICAL', isViewed: 'Y' },
        { msgId: '510003', eventType: 'NON-CLINICAL', isViewed: 'N' },
      ]),
    );
  });

  it('keeps its earliest message unread once the member has marked it so', async () => {
    const { control, open } = await startSandboxSession('elena');
    await open(MessageCenterNavigator, claimLetter);
    await swipe('message-detail-0', 'left');
    await screen.findByTestId('unread-dot', undefined, slowly);
    await waitFor(() =>
      expect(control.recorded('messageUpdates')).toEqual([
        { msgId: '510004', eventType: 'CLAIMLETTER', isViewed: 'N' },
      ]),
    );
    screen.getByTestId('unread-dot');
    expect(screen.queryByTestId('message-detail-reply-btn')).toBeNull();
  });

  it('marks a message as unread even if the member leaves before its row has closed', async () => {
    const { control, open, settled } = await startSandboxSession('elena');
    await open(MessageCenterNavigator, labBill);
    mockSwipeable.canClose = false;
    await swipe('message-detail-1', 'left');
    await settled();
    expect(control.recorded('messageUpdates')).toEqual([]);
    await press('Messages');
    await waitFor(() =>
      expect(control.recorded('messageUpdates')).toEqual([
        { msgId: '510002', eventType: 'NON-CLINICAL', isViewed: 'N' },
      ]),
    );
  });

  it('has no button that would collapse its earliest message', async () => {
    await (await startSandboxSession('elena')).open(MessageCenterNavigator, labBill);
    const summaries = await screen.findAllByTestId(/^message-detail-\d/);
    expect(summaries.map(({ props }) => props.role)).toEqual(['button', 'button', 'group']);
  });

  it('keeps the same message expanded when another is deleted, and hides the notice when the next deletion starts', async () => {
    const { control, open } = await startSandboxSession('elena');
    await open(MessageCenterNavigator, labBill);
    await fireEvent.press(await screen.findByTestId('message-detail-1'));
    await swipe('message-detail-0', 'right');
    await pressInAlert('Delete');
    await screen.findByText('Message Deleted');
    expect(screen.getByTestId('message-detail-0')).toBeExpanded();

    control.behave({ path: updatePath, response: 'error', times: 1 });
    await swipe('message-detail-0', 'right');
    await pressInAlert('Delete');
    await waitFor(() => expect(alert.mock.lastCall?.[0]).toMatch(/trouble deleting/));
    expect(screen.queryByText('Message Deleted')).toBeNull();
  });

  it.each(writeFailures)('stays after the response "%s" to deleting its last message', async (response) => {
    const { control, holdResponses, open, settled } = await startSandboxSession('elena');
    control.behave({ path: updatePath, response, times: 1 });
    const release = holdResponses('customerServiceMessageUpdate', 'POST');
    const navigation = await open(MessageCenterNavigator, claimLetter);
    await swipe('message-detail-0', 'right');
    await pressInAlert('Delete');
    await settled();
    expect(navigation.getCurrentRoute()?.name).toBe('MessageDetail');
    release();
    await waitFor(() => expect(alert.mock.lastCall?.[0]).toMatch(/trouble deleting/));
    expect(navigation.getCurrentRoute()?.name).toBe('MessageDetail');
    expect(screen.queryByText('Message Deleted')).toBeNull();

    await swipe('message-detail-0', 'right');
    await pressInAlert('Delete');
    await screen.findByTestId('message-center-container');
    screen.getByText('Message Deleted');
  });

  it('leads back without a notice if it does not exist', async () => {
    const { open } = await startSandboxSession('elena');
    await open(MessageCenterNavigator, { screen: 'MessageDetail', params: { messageId: 'gone' } });
    await screen.findByTestId('message-center-container');
    expect(screen.queryByText('Message Deleted')).toBeNull();
  });

  it('says so when a body is not valid Base64, in its preview and when it is expanded', async () => {
    const { editResponse, open } = await startSandboxSession('elena');
    editResponse('/customerServiceMessages', (body) =>
      JSON.parse(JSON.stringify(body), (name, value) => (name === 'msgBody' ? 'not Base64!' : value)),
    );
    await open(MessageCenterNavigator, labBill);
    const notice = "We're having trouble loading your messages";
    expect(await screen.findAllByText(notice)).toHaveLength(3);
    await fireEvent.press(screen.getByTestId('message-detail-0'));
    expect(screen.getByTestId('message-detail-0')).toBeExpanded();
    expect(screen.getAllByText(notice)).toHaveLength(3);
  });

  it.each([...writeFailures, 'empty'] as const)('offers to retry a download after "%s"', async (response) => {
    const { control, open } = await startSandboxSession('elena');
    control.behave({ path: '*/message-attachment', response, times: 1 });
    await open(MessageCenterNavigator, labBill);
    const name = 'Corrected statement Peña Labs.pdf';
    await press(name);
    await screen.findByText("We're having trouble downloading your attachment");
    await press('Try Again');
    await waitFor(() =>
      expect(viewFile).toHaveBeenCalledWith(`/documents/${name}-D5100030510003.pdf`, name, 'application/pdf'),
    );
  });

  it('sends numeric ids back as numbers', async () => {
    const { control, open } = await startSandboxSession('victor');
    const navigation = await open(MessageCenterNavigator, {
      screen: 'MessageDetail',
      params: { messageId: 510001 },
    });
    await fireEvent.press((await screen.findAllByRole('button', { name: /^claim-letter/ }, slowly))[0]);
    await waitFor(() => expect(viewFile).toHaveBeenCalled());
    await act(async () => navigation.navigate('MessageDetail', { messageId: 510002 }));
    await swipe('message-detail-0', 'left');
    await press('Reply');
    await fireEvent.changeText(await screen.findByPlaceholderText('Type your message here'), 'Thank you');
    await fireEvent.press(screen.getByTestId('navigation-button-send'));
    await screen.findByText('Message Sent');
    expect(control.recorded('messageUpdates')).toMatchObject([{ msgId: 510003 }]);
    expect(control.recorded('sentMessages')).toMatchObject([{ msgId: 510002 }]);
  });

  it.each(writeFailures)('keeps a reply after the response "%s"', async (response) => {
    const { control, open } = await startSandboxSession('elena');
    control.behave({ path: '*/customerServiceCreateMessage', response });
    await open(MessageCenterNavigator, labBill);
    await press('Reply');
    await fireEvent.changeText(await screen.findByPlaceholderText('Type your message here'), 'Thank you');
    await fireEvent.press(screen.getByTestId('navigation-button-send'));
    await waitFor(() => expect(alert.mock.lastCall?.[0]).toMatch(/trouble sending/));
    expect(screen.queryByText('Message Sent')).toBeNull();
    screen.getByDisplayValue('Thank you');
  });

  it('sends a reply once, however often Send is pressed', async () => {
    const { control, holdResponses, open, settled } = await startSandboxSession('elena');
    const release = holdResponses('customerServiceCreateMessage', 'POST');
    await open(MessageCenterNavigator, labBill);
    await press('Reply');
    await fireEvent.changeText(await screen.findByPlaceholderText('Type your message here'), 'Thank you');
    const send = screen.getByTestId('navigation-button-send');
    await fireEvent.press(send);
    await fireEvent.press(send);
    await settled();
    release();
    await screen.findByText('Message Sent');
    expect(control.recorded('sentMessages')).toMatchObject([
      {
        msgId: '510001',
        msgSubject: 'Claims',
        msgSubjectLine: 'Re: Question about a lab bill',
        msgBody: 'Thank you',
      },
    ]);
  });
});

describe('a new message', () => {
  const compose = async () => {
    const session = await startSandboxSession('elena');
    const navigation = await session.open(MessageCenterNavigator);
    await fireEvent.press(await screen.findByTestId('messageCenter.createMessage'));
    await screen.findByPlaceholderText('Subject');
    return navigation;
  };

  it('asks before the back action discards it, but never holds up a sign-out', async () => {
    const navigation = await compose();
    await fireEvent.changeText(screen.getByPlaceholderText('Subject'), 'Bill');
    await act(async () => navigation.goBack());
    screen.getByText('Message in Progress');
    await press('Delete draft');
    await screen.findByText('Message Deleted');

    await fireEvent.press(screen.getByTestId('messageCenter.createMessage'));
    await fireEvent.changeText(await screen.findByPlaceholderText('Subject'), 'Bill');
    await act(async () => navigation.reset({ index: 0, routes: [{ name: 'Login' }] }));
    expect(navigation.getCurrentRoute()?.name).toBe('Login');
  });

  it('asks before it discards a photo, even if nothing has been written', async () => {
    jest.mocked(takePhoto).mockResolvedValue({ name: '1.jpg', uri: 'file:///1', type: 'image/jpeg' });
    await compose();
    await press('Add attachment');
    await press('Take Photo');
    await screen.findByText(/\.jpg$/);
    await press('Cancel');
    screen.getByText('Message in Progress');
  });

  it('names a camera photo by its time, and offers the files after a failed picker', async () => {
    jest.mocked(takePhoto).mockResolvedValue({ name: 'IMG.1.jpg', uri: 'file:///1', type: 'image/jpeg' });
    jest.mocked(pickPhoto).mockRejectedValue(new Error('The photo has no file name.'));
    jest
      .mocked(pickDocument)
      .mockResolvedValue({ name: 'bill.pdf', uri: 'file:///2', type: 'application/pdf' });
    await compose();
    await press('Add attachment');
    await press('Take Photo');
    await screen.findByText(/^\d{4}-[\d-]+\.jpg$/, undefined, slowly);

    await press('Add attachment');
    await press('Add a Photo');
    await screen.findByText(
      'Sorry, we had trouble attaching your files. Please try again',
      undefined,
      slowly,
    );
    await press('OK');

    jest.mocked(viewFile).mockRejectedValueOnce(new Error('No app can open it.'));
    await press('bill.pdf');
    await screen.findByText("We aren't able to open the uploaded attachment");
    await press('Remove bill.pdf');
    expect(screen.getAllByText(/\.(jpg|pdf)$/)).toHaveLength(1);
  }, 30_000);
});
