import { act, fireEvent, screen } from '@testing-library/react-native';

import { fetchBaseResourcesSuccess } from '@core/store/baseSlice';
import { BASE_RESOURCE_NAME } from '@core/store/resourceNames';
import { userResourcesSelector } from '@core/store/userSelectors';
import { initialPassword } from '@sandbox/settings/passwords';
import { captureAlerts } from '@testing/alerts';
import { startSandboxSession } from '@testing/sandboxSession';

import { AccountSettingsNavigator, ChangePasswordSettings } from './settingsScreens';

const notSaved = 'Preferences Not Saved';

const forms = {
  'primary phone': {
    screen: 'ContactInformationEditPrimaryPhone',
    fields: { '* Primary Phone': '7735550100' },
  },
  'mobile number': {
    screen: 'ContactInformationEditMobilePhone',
    fields: { '* Mobile Phone': '7735550100', '* Password': initialPassword },
  },
  'email address': {
    screen: 'ContactInformationEditEmail',
    fields: { '* Email Address': 'elena@work.example', '* Password': initialPassword },
  },
  password: {
    screen: undefined,
    fields: { '* Current Password': initialPassword, '* New Password': 'Harbor#Kite82' },
  },
};

let alerts: ReturnType<typeof captureAlerts>;
beforeEach(() => {
  alerts = captureAlerts();
});

const save = async () => fireEvent.press(await screen.findByTestId('save-button'));

/** Opens a settings form and fills it in. */
async function fillIn(form: keyof typeof forms, changes: Record<string, string> = {}) {
  const session = await startSandboxSession('elena');
  const link = 'http://localhost:8787/oauth/token';
  session.store.dispatch(
    fetchBaseResourcesSuccess({ resources: [{ feature: BASE_RESOURCE_NAME.NEMBRA_ACCESS_TOKEN, link }] }),
  );
  const { screen: name, fields } = forms[form];
  await session.open(name ? AccountSettingsNavigator : ChangePasswordSettings, { screen: name });
  for (const [label, text] of Object.entries({ ...fields, ...changes })) {
    await fireEvent.changeText(await screen.findByLabelText(label), text);
  }
  return {
    ...session,
    count: (path: string) => session.requested.filter((url) => url.endsWith(path)).length,
  };
}

it.each([
  ['primary phone', []],
  ['mobile number', [notSaved]],
  ['email address', [notSaved]],
  ['password', [notSaved]],
] as const)('saves the %s although the access token has expired', async (form, failures) => {
  const { control, count } = await fillIn(form);
  control.expireAccessTokens();
  for (const title of failures) {
    await save();
    await alerts.press(title, 'OK');
  }
  await save();
  await alerts.press(form === 'password' ? 'Password Changed!' : 'Changes Saved!', 'OK');
  expect(count('/oauth/token')).toBe(1);
});

it.each([
  ['mobile number', '* Password', 'personal-contact-info-update', 'Incorrect password, please try again'],
  ['password', '* Current Password', 'self-service-token', 'The password you entered is incorrect.'],
] as const)('sends a wrong password for the %s once per attempt', async (form, label, path, message) => {
  const { control, count } = await fillIn(form, { [label]: 'Wrong#Guess9' });
  control.expireAccessTokens();
  await save();
  await alerts.press(notSaved, 'OK');
  expect(count(path)).toBe(1);
  await save();
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect([count(path), count('/oauth/token')]).toEqual([2, 1]);
});

it.each([
  ['mobile number', ['personal-contact-info-update']],
  ['password', ['self-service-token', 'change-password']],
  ['password', ['change-password']],
] as const)('sends no password to an untrusted host (%s: %j)', async (form, features) => {
  const { linkTo, store, requested } = await fillIn(form);
  const links = userResourcesSelector(store.getState()).map(({ feature, link }) => [feature, link]);
  const foreign = features.map((feature) => [feature, `https://elsewhere.example/foreign/${feature}`]);
  await act(async () => linkTo(Object.fromEntries([...links, ...foreign])));
  await save();
  await alerts.press(notSaved, 'OK');
  expect(requested.filter((path) => path.startsWith('/foreign/'))).toEqual([]);
});
