import { screen } from '@testing-library/react-native';

import { describeFaults } from '@testing/faults';

import {
  AccountSettingsNavigator,
  DemographicSettingsNavigator,
  LanguagePreferences,
} from './settingsScreens';

/** One endpoint, of which each screen reads different fields. */
const preferences = { member: 'elena', path: '*/preferred-contact-info' };

describeFaults('the contact information', {
  ...preferences,
  open: ({ open }) => open(AccountSettingsNavigator, { screen: 'ContactInformationSettings' }),
  loaded: () => screen.findByText('312-555-0147'),
});

describeFaults('the plan notifications', {
  ...preferences,
  open: ({ open }) => open(AccountSettingsNavigator, { screen: 'PlanNotifications' }),
  loaded: () => screen.findByRole('switch', { checked: true }),
});

describeFaults('the marketing opt-in', {
  ...preferences,
  member: 'walter',
  open: ({ open }) => open(AccountSettingsNavigator, { screen: 'MarketingOptIn' }),
  loaded: () => screen.findByRole('switch'),
});

describeFaults('the demographic data', {
  ...preferences,
  open: ({ open }) => open(DemographicSettingsNavigator),
  loaded: () => screen.findByText('Not Hispanic or Latino'),
});

describeFaults('the language preferences', {
  ...preferences,
  open: ({ open }) => open(LanguagePreferences),
  loaded: () => screen.findAllByRole('radio', { name: 'English', checked: true }),
});
