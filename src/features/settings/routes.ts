import type { Nested } from '@core/navigation/routes';

export const ACCOUNT_SETTINGS_ROUTE_NAMES = {
  ACCOUNT_SETTINGS: 'AccountSettings',
  CONTACT_INFORMATION_SETTINGS: 'ContactInformationSettings',
  CONTACT_INFORMATION_EDIT_MOBILE_PHONE: 'ContactInformationEditMobilePhone',
  CONTACT_INFORMATION_EDIT_PRIMARY_PHONE: 'ContactInformationEditPrimaryPhone',
  CONTACT_INFORMATION_EDIT_EMAIL: 'ContactInformationEditEmail',
  CONTACT_INFORMATION_VERIFY_EMAIL: 'ContactInformationVerifyEmail',
  PLAN_NOTIFICATIONS: 'PlanNotifications',
  CONTACT_US: 'ContactUs',
  LIVE_CHAT_ENTRY: 'LiveChatEntry',
  MARKETING_OPT_IN: 'MarketingOptIn',
} as const;

export const DEMOGRAPHIC_SETTINGS_ROUTE_NAMES = {
  DEMOGRAPHIC_DATA: 'DemographicData',
  DEMOGRAPHIC_RACE_OPTIONS: 'DemographicRaceOptions',
  DEMOGRAPHIC_ETHNICITY_OPTIONS: 'DemographicEthnicityOptions',
} as const;

export type AccountSettingsRoutes = {
  AccountSettings: undefined;
  ContactInformationSettings: undefined;
  ContactInformationEditMobilePhone: undefined;
  ContactInformationEditPrimaryPhone: undefined;
  ContactInformationEditEmail: undefined;
  ContactInformationVerifyEmail: { email: string };
  PlanNotifications: undefined;
  ContactUs: undefined;
  MarketingOptIn: undefined;
};

export type DemographicSettingsRoutes = {
  DemographicData: undefined;
  DemographicRaceOptions: undefined;
  DemographicEthnicityOptions: undefined;
};

declare module '@core/navigation/routes' {
  interface RegisteredRoutes extends AccountSettingsRoutes, DemographicSettingsRoutes {
    Account: Nested<AccountSettingsRoutes>;
    DemographicSettings: Nested<DemographicSettingsRoutes>;
    ChangePasswordSettings: undefined;
    LanguagePreferences: undefined;
    MedicareSupplement: undefined;
    PaperlessEnrollmentPopUp: undefined;
  }
}
