import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Linking, Platform } from 'react-native';

import { getAPIResponseData } from '@core/api/httpClient';
import { registerChat } from '@core/session/chat';
import { resetMemberData } from '@core/session/memberData';
import { pastPlansSelector, userAccessTokenSelector, userResourcesSelector } from '@core/store/userSelectors';
import { logOutSuccess, updateSelectedPlan } from '@core/store/userSlice';
import { initialPassword } from '@sandbox/settings/passwords';
import { captureAlerts } from '@testing/alerts';
import { handleRequestsWith, loseResponses } from '@testing/network';
import { pressText } from '@testing/press';
import { startSandboxSession } from '@testing/sandboxSession';

import { useDemographicDataStore } from './demographics/demographicDataStore';
import { PaperlessEnrollmentPopUp } from './notifications/PaperlessEnrollmentPopUp';
import { useChangePasswordStore } from './password/changePasswordStore';
import type { MemberPreferences } from './preferences/types';
import {
  AccountSettingsNavigator,
  ChangePasswordSettings,
  DemographicSettingsNavigator,
  LanguagePreferences,
} from './settingsScreens';

const preferencesPath = '*/preferred-contact-info';
const notSaved = 'Preferences Not Saved';
const writeFailures = ['error', 'drop', 'html'] as const;

let alerts: ReturnType<typeof captureAlerts>;
beforeEach(() => {
  alerts = captureAlerts();
});

async function open(member: string, Screen: ComponentType<never> = AccountSettingsNavigator) {
  const session = await startSandboxSession(member);
  const navigation = await session.open(Screen);
  /** What the server holds. */
  const onFile = async () => {
    const url = userResourcesSelector(session.store.getState()).find(
      ({ feature }) => feature === 'preferences',
    )?.link;
    return (await getAPIResponseData<MemberPreferences>({ url })).preferredContactInfo;
  };
  const count = (path: string) => session.requested.filter((url) => url.endsWith(path)).length;
  return { ...session, navigation, onFile, count, goBack: () => act(async () => navigation.goBack()) };
}

const pressId = async (id: string) => fireEvent.press(await screen.findByTestId(id));
const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);
const saveButton = () => screen.getByTestId('save-button');
const save = () => pressId('save-button');

describe('menu', () => {
  it.each([
    ['elena', 0],
    ['walter', 1],
  ])('offers %s the marketing opt-in %i times', async (member, rows) => {
    await open(member);
    expect(screen.queryAllByText('Marketing & Sales Calls Opt-In')).toHaveLength(rows);
  });

  it('asks before signing out ends a chat', async () => {
    const close = jest.fn();
    registerChat({ isRunning: () => close.mock.calls.length === 0, close });
    const { store } = await open('elena');
    await pressText('Log out');
    await alerts.press('Live Chat Will End', 'Stay Signed In');
    expect(close).not.toHaveBeenCalled();

    await pressText('Log out');
    await alerts.press('Live Chat Will End', 'Log Out');
    expect(close).toHaveBeenCalled();
    await waitFor(() => expect(userAccessTokenSelector(store.getState())).toBe(''));
  });
});

describe('contact information', () => {
  const edit = async (row: string, member = 'elena') => {
    const session = await open(member);
    await pressText('Contact Information');
    await pressId(row);
    return session;
  };

  it('reads once after a failure, and again on the next visit or on request', async () => {
    const { control, count, goBack } = await open('elena');
    control.behave({ path: preferencesPath, response: 'error', times: 2 });
    await pressText('Contact Information');
    await screen.findByTestId('contact-information-error');
    expect(count('preferred-contact-info')).toBe(1);
    await goBack();
    await pressText('Contact Information');
    await screen.findByTestId('contact-information-error');
    expect(count('preferred-contact-info')).toBe(2);
    await pressText('Try Again');
    expect(await screen.findByText('418 Alder Court\nAlder Falls, QV 55120')).toBeOnTheScreen();
  });

  it('says what is not on file', async () => {
    await open('jordan');
    await pressText('Contact Information');
    expect(await screen.findAllByText(/^No .* on file$/)).toHaveLength(4);
  });

  it('saves the primary phone once, only if it is new, and keeps it after a failure', async () => {
    const { control, count, holdResponses, settled } = await edit('contact-primary-phone');
    await type('* Primary Phone', '3125550147');
    expect(saveButton()).toBeDisabled();
    await type('* Primary Phone', '7735550100');

    for (const response of writeFailures) {
      control.behave({ path: preferencesPath, method: 'POST', response, times: 1 });
      const release = holdResponses('preferred-contact-info', 'POST');
      await save();
      await save();
      await settled();
      release();
      await alerts.press(notSaved, 'OK');
    }
    // Each failure is followed by a read, because the server may have saved the number.
    await settled();
    expect(count('preferred-contact-info')).toBe(1 + 2 * writeFailures.length);

    await save();
    await alerts.press('Changes Saved!', 'OK');
    expect(await screen.findByText('773-555-0100')).toBeOnTheScreen();
  });

  const changes = [
    ['contact-primary-phone', '* Primary Phone', '7735550100', /^773-555-0100$/, 'preferred-contact-info'],
    [
      'contact-mobile-phone',
      '* Mobile Phone',
      '7735550100',
      /^773-555-0100$/,
      'personal-contact-info-update',
    ],
    [
      'contact-email',
      '* Email Address',
      'elena@work.example',
      /^elena@\W?work\.example$/,
      'personal-contact-info-update',
    ],
  ] as const;

  it.each(changes)(
    'shows the %s that was saved although a read would still return the old one',
    async (row, label, text, shown) => {
      const { editResponse, settled } = await edit(row);
      editResponse('/preferred-contact-info', () => ({}));
      await type(label, text);
      if (screen.queryByLabelText('* Password')) await type('* Password', initialPassword);
      await save();
      await alerts.press('Changes Saved!', 'OK');
      await settled();
      expect(screen.getByTestId(`${row}-text`, { includeHiddenElements: true })).toHaveTextContent(shown);
    },
  );

  it.each(changes)(
    'shows the %s that was saved although the response was lost',
    async (row, label, text, shown, endpoint) => {
      const { goBack, settled } = await edit(row);
      const initial = (await screen.findByLabelText(label)).props.value;
      await type(label, text);
      if (screen.queryByLabelText('* Password')) await type('* Password', initialPassword);
      loseResponses(endpoint);
      await save();
      await alerts.press(notSaved, 'OK');
      await settled();
      expect(screen.getByLabelText(label).props.value.replaceAll('-', '')).toBe(text);
      expect(saveButton()).toBeEnabled();
      await type(label, initial);
      expect(saveButton()).toBeEnabled();
      await goBack();
      await alerts.press('Unsaved Changes', 'Discard');
      expect(await screen.findByTestId(`${row}-text`)).toHaveTextContent(shown);
    },
  );

  it('reports an invalid number only after the field is left', async () => {
    await edit('contact-primary-phone');
    const message = 'Please enter a valid phone number';
    await type('* Primary Phone', '773555');
    expect(screen.queryByText(message)).toBeNull();
    await fireEvent(screen.getByLabelText('* Primary Phone'), 'blur');
    expect(screen.getByText(message)).toBeOnTheScreen();
  });

  it.each([
    ['Wrong#Guess9', /^Incorrect password/, 1],
    [`${initialPassword} `, /^Password can only contain/, 0],
  ])('marks the password %j until it is edited', async (password, message, requests) => {
    const { count } = await edit('contact-mobile-phone');
    await type('* Mobile Phone', '7735550100');
    await type('* Password', password);
    await save();
    await screen.findByText(message);
    expect(saveButton()).toBeDisabled();
    expect([alerts.titles(), count('info-update'), count('/token')]).toEqual([[], requests, 0]);

    await type('* Password', '7 chars');
    expect(screen.queryByText(message)).toBeNull();
    expect(saveButton()).toBeDisabled();
  });

  it('changes the email address and resends the link, each after failures, and returns to the overview', async () => {
    const { control, goBack, holdResponses, settled } = await edit('contact-email');
    await type('* Email Address', 'elena@work.example');
    await type('* Password', initialPassword);
    for (const response of writeFailures) {
      control.behave({ path: '*/personal-contact-info-update', response, times: 1 });
      await save();
      await alerts.press(notSaved, 'OK');
    }
    loseResponses('personal-contact-info-update');
    await save();
    await alerts.press(notSaved, 'OK');
    await settled();
    // The next response arrives.
    holdResponses('personal-contact-info-update', 'POST')();
    await save();
    await alerts.press('Changes Saved!', 'OK');

    for (const response of writeFailures) {
      control.behave({ path: '*/resend-email', response, times: 1 });
      await pressText("Didn't receive the email? Resend link.");
      await alerts.press(
        'Looks like we are having trouble resending the email. Please try again or come back later.',
        'OK',
      );
    }
    await pressText("Didn't receive the email? Resend link.");
    await alerts.press('Email Resent', 'OK');
    expect(control.recorded('emails')).toHaveLength(3);

    jest.spyOn(Linking, 'openURL').mockRejectedValueOnce(new Error('No mail app'));
    await pressText('Check Email');
    await alerts.press("We couldn't open your email app.", 'OK');

    await goBack();
    expect(await screen.findByTestId('contact-email-text')).toHaveTextContent(/^elena@\W?work\.example$/);
  });
});

describe('change password', () => {
  const attempt = async (current: string, next: string) => {
    await type('* Current Password', current);
    await type('* New Password', next);
    await save();
  };

  it.each([
    ['Pasture#47x', 'password-check-restricted-terms'],
    [initialPassword, 'password-check-same-as-current'],
    ['Harbor#123', 'password-check-sequential-repeating-characters'],
    ['Harbor274951', 'password-check-five-consecutive-numbers'],
  ])('refuses %s while it is typed', async (password, row) => {
    await open('elena', ChangePasswordSettings);
    await type('* Current Password', initialPassword);
    await type('* New Password', password);
    expect(screen.getByTestId(row)).toBeOnTheScreen();
    expect(saveButton()).toBeDisabled();
  });

  it.each([
    ['Wrong#Guess9', 'Harbor#Kite82', /^The password you entered is incorrect/, 0],
    [initialPassword, 'Monday#Kite82', /commonly used terms/, 1],
    [initialPassword, 'Whitaker#82', /your first or last name/, 1],
    [initialPassword, 'Harbor Kite82', /^Password can only contain/, 1],
    [initialPassword, 'Harbor€Kite82', /^Password can only contain/, 0],
  ])(
    'explains why %s cannot become %s, and stores neither',
    async (current, next, message, changeRequests) => {
      const { count } = await open('elena', ChangePasswordSettings);
      await attempt(current, next);
      await screen.findByText(message);
      expect(saveButton()).toBeDisabled();
      expect([alerts.titles(), count('change-password')]).toEqual([[], changeRequests]);
      const state = JSON.stringify(useChangePasswordStore.getState());
      expect([current, next].filter((password) => state.includes(password))).toEqual([]);
    },
  );

  it('treats an unknown error code as a plain failure', async () => {
    await open('elena', ChangePasswordSettings);
    const errors = [{ code: 'TOO_SOON' }, null];
    handleRequestsWith(async () => Response.json({ errors }, { status: 422 }));
    await attempt(initialPassword, 'Harbor#Kite82');
    await alerts.press(notSaved, 'OK');
    expect(saveButton()).toBeEnabled();
  });

  it('is not offered on a past plan, which has no link for it', async () => {
    const { store } = await open('dolores', ChangePasswordSettings);
    const [past] = pastPlansSelector(store.getState());
    await act(async () => store.dispatch(updateSelectedPlan(past)));
    await screen.findByText("We're having trouble loading your account information");
    expect(screen.queryByLabelText('* Current Password')).toBeNull();
    expect(saveButton()).toBeDisabled();
  });

  it.each(['*/self-service-token', '*/change-password'])(
    'keeps both passwords when %s fails',
    async (path) => {
      const { control } = await open('elena', ChangePasswordSettings);
      await type('* Current Password', initialPassword);
      await type('* New Password', 'Harbor#Kite82');
      for (const response of writeFailures) {
        control.behave({ path, response, times: 1 });
        await save();
        await alerts.press(notSaved, 'OK');
      }
      await save();
      await alerts.press('Password Changed!', 'OK');
      expect(await screen.findByText('Previous screen')).toBeOnTheScreen();
    },
  );
});

describe('plan notifications', () => {
  const openChanged = async () => {
    const session = await open('elena');
    await pressText('Plan Notifications');
    await pressId('checkbox-row-memberFeedback-text');
    return session;
  };
  const failToReload = async (control: Awaited<ReturnType<typeof open>>['control']) => {
    control.behave({ path: preferencesPath, method: 'GET', response: 'error', times: 1 });
    await act(async () =>
      screen.getByTestId('base-screen-scrollview').props.refreshControl.props.onRefresh(),
    );
    await screen.findByText('Try Again');
  };

  it('forgets a change that is undone, and the switch resets all kinds to email', async () => {
    const { control, onFile } = await openChanged();
    await pressId('checkbox-row-memberFeedback-text');
    expect(saveButton()).toBeDisabled();
    await failToReload(control);
    expect(saveButton()).toBeDisabled();
    await pressText('Try Again');
    await fireEvent.press(screen.getByRole('switch'));
    await fireEvent.press(screen.getByRole('switch'));
    await save();
    await alerts.press('Changes Saved!', 'OK');
    const byEmail = { email: true, text: false };
    expect(await onFile()).toMatchObject({ healthAndWellBeing: byEmail, memberFeedback: byEmail });
  });

  it.each([
    ['Discard', false],
    ['Save', true],
  ])('asks on the way back, and follows "%s"', async (choice, text) => {
    const { navigation, onFile } = await openChanged();
    // What the native stack dispatches after a swipe.
    await act(async () => navigation.dispatch(StackActions.pop()));
    await alerts.press('Unsaved Changes', choice);
    if (text) await alerts.press('Changes Saved!', 'OK');
    expect(navigation.getCurrentRoute()?.name).toBe('AccountSettings');
    expect((await onFile())?.memberFeedback?.text).toBe(text);
  });

  it('keeps a change when the preferences reload, even if that fails', async () => {
    const { control, goBack, onFile } = await open('elena');
    await pressText('Plan Notifications');
    const toggle = async () => screen.findByRole('switch');
    expect(await toggle()).toBeChecked();
    await fireEvent.press(await toggle());

    await failToReload(control);
    await pressText('Try Again');
    expect(await toggle()).not.toBeChecked();

    await failToReload(control);
    await goBack();
    await alerts.press('Unsaved Changes', 'Save');
    await alerts.press('Changes Saved!', 'OK');
    const byMail = { email: false, text: false };
    expect(await onFile()).toMatchObject({ healthAndWellBeing: byMail, memberFeedback: byMail });
  });

  it('stays until the result of a save has been confirmed', async () => {
    const { control, goBack, holdResponses, navigation } = await openChanged();
    control.behave({ path: preferencesPath, method: 'POST', response: 'error' });
    const release = holdResponses('preferred-contact-info', 'POST');
    await save();
    await goBack();
    expect(navigation.getCurrentRoute()?.name).toBe('PlanNotifications');
    release();
    await alerts.press(notSaved, 'OK');

    // The change is still unsaved.
    await goBack();
    await alerts.press('Unsaved Changes', 'Discard');
    expect(navigation.getCurrentRoute()?.name).toBe('AccountSettings');
  });

  it('does not hold up the end of the session, and reads nothing after it', async () => {
    const { control, count, navigation, settled, store } = await openChanged();
    control.behave({ path: preferencesPath, method: 'POST', response: 'error' });
    await save();
    await alerts.press(notSaved, 'OK');
    await act(async () => {
      store.dispatch(logOutSuccess());
      navigation.reset({ index: 0, routes: [{ name: 'Login' }] });
    });
    await settled();
    expect([navigation.getCurrentRoute()?.name, alerts.titles()]).toEqual(['Login', []]);
    expect(count('preferred-contact-info')).toBe(2);
  });
});

it.each([
  [
    'notifications',
    'elena',
    AccountSettingsNavigator,
    'Plan Notifications',
    'checkbox-row-memberFeedback-text',
  ],
  [
    'marketing',
    'walter',
    AccountSettingsNavigator,
    'Marketing & Sales Calls Opt-In',
    'marketing-sales-opt-in-switch',
  ],
  ['language', 'elena', LanguagePreferences, undefined, 'language-preferences-written-Spanish'],
  ['race', 'victor', DemographicSettingsNavigator, 'Asian', 'checkbox-row-White'],
  [
    'ethnicity',
    'jordan',
    DemographicSettingsNavigator,
    'No ethnicity on file',
    'ethnicity-row-Hispanic or Latino',
  ],
])(
  'keeps the %s choice after a failed save, and saves it on the next try',
  async (_, member, Screen, row, choice) => {
    const { control, onFile } = await open(member, Screen);
    const before = await onFile();
    if (row) await pressText(row);
    await pressId(choice);
    for (const response of writeFailures) {
      control.behave({ path: preferencesPath, method: 'POST', response, times: 1 });
      await save();
      await alerts.press(notSaved, 'OK');
      expect(screen.getByTestId(choice)).toBeChecked();
    }
    await save();
    await alerts.press('Changes Saved!', 'OK');
    expect(await onFile()).not.toEqual(before);
  },
);

it('keeps a saved choice in the next save although a read would still return the old one', async () => {
  const { editResponse, onFile } = await open('elena');
  let old: unknown;
  editResponse('/preferred-contact-info', (body) => (old ??= body));
  for (const kind of ['policyDocuments', 'memberFeedback']) {
    await pressText('Plan Notifications');
    await pressId(`checkbox-row-${kind}-text`);
    await save();
    await alerts.press('Changes Saved!', 'OK');
  }
  editResponse('/preferred-contact-info', (body) => body);
  expect(await onFile()).toMatchObject({ policyDocuments: { text: true }, memberFeedback: { text: true } });
});

it('shows what the server holds on a later visit, since it may not have taken over all that was sent', async () => {
  const { count, editResponse, goBack } = await open('elena');
  await pressText('Contact Information');
  await pressId('contact-primary-phone');
  await type('* Primary Phone', '7735550100');
  await save();
  await alerts.press('Changes Saved!', 'OK');
  editResponse('/preferred-contact-info', () => ({ preferredContactInfo: { phoneNumber: '3125550147' } }));
  const visit = async () => {
    await goBack();
    await pressText('Contact Information');
  };
  await visit();
  expect(await screen.findByText('773-555-0100')).toBeOnTheScreen();
  const time = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 61_000);
  await visit();
  expect(await screen.findByText('312-555-0147')).toBeOnTheScreen();
  time.mockRestore();
  await visit();
  expect(count('preferred-contact-info')).toBe(3);
});

it('shows the choice that was saved although the response was lost, once the member has left', async () => {
  const { count, goBack } = await open('elena');
  await pressText('Plan Notifications');
  const choice = 'checkbox-row-memberFeedback-text';
  await pressId(choice);
  loseResponses('preferred-contact-info');
  await save();
  await alerts.press(notSaved, 'OK');
  expect(screen.getByTestId(choice)).toBeChecked();
  // Undoing the choice leaves nothing to save, and so nothing to ask.
  await pressId(choice);
  await goBack();
  await pressText('Plan Notifications');
  expect(await screen.findByTestId(choice)).toBeChecked();
  expect(count('preferred-contact-info')).toBe(3);
});

it.each([
  ['android', true],
  ['ios', false],
] as const)('on %s, the paperless offer leaves room for the status bar: %s', async (os, isInset) => {
  const platform = jest.replaceProperty(Platform, 'OS', os);
  await open('hannah', PaperlessEnrollmentPopUp);
  platform.restore();
  const [{ edges }] = screen.container.queryAll(({ props }) => props.edges).map(({ props }) => props);
  expect(edges.top === 'additive').toBe(isInset);
});

it('saves races with the unlisted code on file, and shows them at once', async () => {
  const { editResponse, onFile, settled, store } = await open('victor', DemographicSettingsNavigator);
  await pressText('Asian');
  await pressId('checkbox-row-Asian');
  expect(saveButton()).toBeDisabled();
  await pressId('checkbox-row-White');
  await save();
  await alerts.press('Changes Saved!', 'OK');
  const expectSaved = () => {
    expect(screen.getAllByTestId('list-option-text').map(({ children }) => children[0])).toEqual([
      'White',
      'Not Hispanic or Latino',
    ]);
    expect(screen.getByText('Your change was successful')).toBeOnTheScreen();
  };
  expectSaved();
  expect((await onFile())?.raceDetails).toEqual([{ raceCode: '21188' }, { raceCode: '21063' }]);

  // The server can take a day to return the change, also under another plan.
  editResponse('/preferred-contact-info', ({ preferredContactInfo }: MemberPreferences) => ({
    preferredContactInfo: { ...preferredContactInfo, raceDetails: [{ raceCode: '20289' }] },
  }));
  await act(async () => store.dispatch(updateSelectedPlan(store.getState().user.allPlans[0])));
  await settled();
  expectSaved();

  await act(async () => {
    store.dispatch(logOutSuccess());
    resetMemberData();
  });
  expect(useDemographicDataStore.getState()).toMatchObject({
    userSelectedRaceList: [],
    wasRaceUpdated: false,
    isSuccessBannerVisible: false,
  });
});

it('saves the ethnicity, and reports no success above a later failure', async () => {
  const { control, goBack, onFile } = await open('jordan', DemographicSettingsNavigator);
  await pressText('No ethnicity on file');
  await pressId('ethnicity-row-Hispanic or Latino');
  await save();
  await alerts.press('Changes Saved!', 'OK');
  expect(screen.getByText('Hispanic or Latino')).toBeOnTheScreen();
  expect((await onFile())?.ethnicDetails).toEqual([{ ethnicCode: '21352' }]);

  await pressText('No race on file');
  await goBack();
  expect(await screen.findByText('Your change was successful')).toBeOnTheScreen();
  await pressText('No race on file');
  await pressId('checkbox-row-White');
  control.behave({ path: preferencesPath, method: 'POST', response: 'error', times: 1 });
  await save();
  await alerts.press(notSaved, 'OK');
  await goBack();
  await alerts.press('Unsaved Changes', 'Discard');
  expect(await screen.findByText('No race on file')).toBeOnTheScreen();
  expect(screen.queryByText('Your change was successful')).toBeNull();
});

it('reads languages that are stored as labels, and saves codes', async () => {
  const { onFile } = await open('victor', LanguagePreferences);
  expect(await screen.findByTestId('language-preferences-spoken-Spanish')).toBeChecked();
  expect(saveButton()).toBeDisabled();
  await pressId('language-preferences-written-English');
  await save();
  await alerts.press('Changes Saved!', 'OK');
  expect(await onFile()).toMatchObject({ spokenLanguage: 'SPANISH', writtenLanguage: 'ENGLISH' });
});

it('keeps a third language for calls when the written one is changed', async () => {
  const { onFile } = await open('noah', LanguagePreferences);
  await pressId('language-preferences-written-Spanish');
  await save();
  await alerts.press('Changes Saved!', 'OK');
  expect(await onFile()).toMatchObject({ spokenLanguage: 'FRENCH', writtenLanguage: 'SPANISH' });
});

it('opts in to marketing calls, and shows that on the next visit', async () => {
  await open('walter');
  await pressText('Marketing & Sales Calls Opt-In');
  expect(await screen.findByRole('switch')).not.toBeChecked();
  await fireEvent.press(screen.getByRole('switch'));
  await save();
  await alerts.press('Changes Saved!', 'OK');
  await pressText('Marketing & Sales Calls Opt-In');
  expect(await screen.findByRole('switch')).toBeChecked();
});
