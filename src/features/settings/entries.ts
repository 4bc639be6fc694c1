import { lazyScreen } from '@ui/navigation/lazyScreen';

/** The menu and everything it opens are one chunk, so that no setting waits for a download. */
const screens = () => import('./settingsScreens');

export const AccountSettingsNavigator = lazyScreen(async () => (await screens()).AccountSettingsNavigator);
export const ChangePasswordSettings = lazyScreen(async () => (await screens()).ChangePasswordSettings);
export const DemographicSettingsNavigator = lazyScreen(
  async () => (await screens()).DemographicSettingsNavigator,
);
export const LanguagePreferences = lazyScreen(async () => (await screens()).LanguagePreferences);
export const MedicareSupplement = lazyScreen(async () => (await screens()).MedicareSupplement);

/** For `preloadAreas`. */
export const settingsEntries = [
  AccountSettingsNavigator,
  ChangePasswordSettings,
  DemographicSettingsNavigator,
  LanguagePreferences,
  MedicareSupplement,
];

export const PaperlessEnrollmentPopUp = lazyScreen(
  async () => (await import('./notifications/PaperlessEnrollmentPopUp')).PaperlessEnrollmentPopUp,
);
