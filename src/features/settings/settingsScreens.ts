export { AccountSettingsNavigator } from './AccountSettingsNavigator';
export { DemographicSettingsNavigator } from './demographics/DemographicSettingsNavigator';
export { LanguagePreferences } from './screens/LanguagePreferences';
export { MedicareSupplement } from './screens/MedicareSupplement';
export { ChangePasswordSettings } from './screens/ChangePasswordSettings';
