import { lazyScreen } from '@ui/navigation/lazyScreen';

export const AccountSettingsNavigator = lazyScreen(
  async () => (await import('./AccountSettingsNavigator')).AccountSettingsNavigator,
);

export const PaperlessEnrollmentPopUp = lazyScreen(
  async () => (await import('./notifications/PaperlessEnrollmentPopUp')).PaperlessEnrollmentPopUp,
);
