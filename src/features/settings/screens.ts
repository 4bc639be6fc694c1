import './texts';

export { AccountSettingsNavigator } from './AccountSettingsNavigator';
export { DemographicSettingsNavigator } from './demographics/DemographicSettingsNavigator';
export { LanguagePreferences } from './language/LanguagePreferences';
export { MedicareSupplement } from './menu/MedicareSupplement';
export { ChangePasswordSettings } from './password/ChangePasswordSettings';
