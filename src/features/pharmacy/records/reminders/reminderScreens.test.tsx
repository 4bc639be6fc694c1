import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ActionSheetIOS } from 'react-native';

import { trackEvent } from '@core/analytics/trackEvent';
import * as actionSheet from '@platform/actionSheet';
import { describeFaults } from '@testing/faults';
import { press } from '@testing/press';
import { startSandboxSession } from '@testing/sandboxSession';
import { currentToast, hideToast } from '@ui/components/showToast';

import { openRecords } from '../recordsFixture';

jest.mock('@platform/actionSheet', () => ({
  __esModule: true,
  ...jest.requireActual('@platform/actionSheet'),
}));
jest.mock('@core/analytics/trackEvent');

const row = (name: string) => screen.queryByRole('button', { name: new RegExp(name) });

/** Runs a swipe action the way a screen reader does. */
function runAction(name: string, label: string) {
  const element = row(name)!;
  const actions = element.props.accessibilityActions as { name: string; label: string }[];
  const actionName = actions.find((action) => action.label === label)?.name;
  return fireEvent(element, 'accessibilityAction', { nativeEvent: { actionName } });
}

const dialogEvents = () =>
  jest
    .mocked(trackEvent)
    .mock.calls.filter(([{ name }]) => name?.startsWith('Dialog'))
    .map(([{ name, vars }]) => [name, ...Object.values(vars ?? {})].join(' ').trim());

async function openReminders(member = 'elena') {
  const session = await startSandboxSession(member);
  await openRecords(session, 'PharmacyReminders');
  return session;
}

afterEach(() => {
  jest.restoreAllMocks();
  jest.clearAllMocks();
});

it('snoozes from the iOS action sheet, and then hides the reminder with the switch', async () => {
  const sheet = jest.spyOn(ActionSheetIOS, 'showActionSheetWithOptions').mockImplementation(() => undefined);
  await openReminders('rosa');
  await runAction('Losartan', 'Snooze');
  const [[{ options }, choose]] = sheet.mock.calls;
  await act(async () => choose(options.indexOf('Remind me tomorrow')));
  await screen.findByText('Reminder snoozed for 1 day');
  await screen.findByText(/Snoozed until \w+/);
  expect(dialogEvents()).toEqual(['Dialog Impression snooze confirm', 'Dialog Click snooze confirm 1 days']);

  await runAction('Losartan', 'Snooze');
  expect(sheet).toHaveBeenCalledTimes(1);
  await press('Show Snoozed Reminders', 'switch');
  expect(screen.getByText('No active reminders to show')).toBeTruthy();
});

describe('without action sheets', () => {
  const { showActionSheet } = actionSheet;
  beforeAll(() => void Object.assign(actionSheet, { showActionSheet: undefined }));
  afterAll(() => void Object.assign(actionSheet, { showActionSheet }));

  it('deletes only after a confirmation, and then shows no other reminder of the prescription', async () => {
    await openReminders();
    await runAction('Lisinopril', 'Delete');
    await press('Cancel');
    expect(dialogEvents().at(-1)).toBe('Dialog Click delete confirm cancel');
    await runAction('Lisinopril', 'Delete');
    await press('Delete');
    await screen.findByText('Reminder deleted');
    await waitFor(() => expect(row('Lisinopril')).toBeNull());
  });

  it.each(['error', 'drop', 'html'] as const)(
    'keeps the list when an update fails with "%s"',
    async (response) => {
      const { control } = await openReminders();
      control.behave({ path: '*/reminders/*', response });
      await runAction('Corvastat', 'Snooze');
      await press('Remind me in 5 days');
      await screen.findByText('Snooze failed, please try again');
      expect(row('Corvastat')).not.toHaveTextContent(/Snoozed until/);
      await press('Close');
      expect(screen.queryByText(/Snooze failed/)).toBeNull();

      await runAction('Corvastat', 'Delete');
      await press('Delete');
      await screen.findByText('Delete failed, please try again');
      expect(screen.queryByText('Reminder deleted')).toBeNull();
      expect(row('Corvastat')).toBeTruthy();
    },
  );

  it.each([
    [undefined, 'successToast', 'Corvastat: Reminder snoozed for 5 days'],
    ['error', 'error', 'Corvastat: Snooze failed, please try again'],
  ] as const)(
    'reports an update with the response "%s" to a member who has left the screen',
    async (response, type, text2) => {
      const session = await startSandboxSession('elena');
      const navigation = await openRecords(session, 'PharmacyReminders');
      session.control.behave({ path: '*/reminders/*', response });
      const release = session.holdResponses('snooze', 'PUT');
      await runAction('Corvastat', 'Snooze');
      await press('Remind me in 5 days');
      await act(async () => navigation.goBack());
      expect(currentToast()).toBeFalsy();
      release();
      await waitFor(() => expect(currentToast()).toMatchObject({ type, text2 }));
      await act(async () => hideToast());
    },
  );

  it('reports a delete that directly follows a snooze', async () => {
    await openReminders();
    await runAction('Corvastat', 'Snooze');
    await press('Remind me in 5 days');
    await screen.findByText('Reminder snoozed for 5 days');
    await runAction('Lisinopril', 'Delete');
    await press('Delete');
    await screen.findByText('Reminder deleted');
  });
});

it('opens the prescription of a reminder', async () => {
  await openReminders();
  await press(/Albuterol/);
  await screen.findByText('Prescriber: Priscilla Oyelaran');
});

describeFaults('the reminders', {
  member: 'elena',
  path: '*/reminders',
  open: (session) => openRecords(session, 'PharmacyReminders'),
  loaded: () => screen.findByText('Corvastat'),
});
