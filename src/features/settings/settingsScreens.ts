export { AccountSettingsNavigator } from './AccountSettingsNavigator';
export { DemographicSettingsNavigator } from './DemographicSettingsNavigator';
export { LanguagePreferences } from './screens/LanguagePreferences';
export { MedicareSupplement } from './screens/MedicareSupplement';
export { ChangePasswordSettings } from './screens/ChangePasswordSettings';
