/** Route names are stable identifiers: analytics and the feedback survey use them too. */
export const ROOT_ROUTE_NAMES = {
  HOME: 'Home',
  LOGIN: 'Login',
  BOTTOM_TAB: 'BottomTab',
  LIVE_CHAT: 'LiveChat',
  POST_CHAT_SURVEY: 'PostChatSurvey',
  TOKEN_REFRESH_FAIL: 'TokenRefreshFail',
} as const;

export const DASHBOARD_ROUTE_NAMES = {
  DASHBOARD: 'Dashboard',
  DEMOGRAPHIC_SETTINGS: 'DemographicSettings',
  CHANGE_PASSWORD_SETTINGS: 'ChangePasswordSettings',
  ID_CARDS_ENTRY: 'IdCardsEntry',
  MESSAGE_CENTER: 'MessageCenter',
  ACCOUNT_SETTINGS: 'AccountSettings',
  ACCOUNT: 'Account',
  MEDICARE_SUPPLEMENT: 'MedicareSupplement',
  PCP: 'PCP',
  LIVE_CHAT_ENTRY: 'LiveChatEntry',
  LEARN_TO_LIVE: 'LearnToLive',
  FENNORY: 'Fennory',
  PLAN_SELECTION: 'PlanSelection',
  EAP: 'EAP',
  MY_HEALTH_HISTORY: 'MyHealthHistory',
  LANGUAGE_PREFERENCES: 'LanguagePreferences',
  PAYMENTS: 'Payments',
  SSO_WEB_VIEW: 'SsoWebView',
  PRIOR_AUTH_REFERRALS_LIST: 'PriorAuthReferralsList',
  CLAIMS_LIST: 'ClaimsList',
  SPENDING: 'Spending',
  PAPERLESS_ENROLLMENT: 'PaperlessEnrollmentPopUp',
} as const;

export const TAB_ROUTE_NAMES = {
  HOME: 'Home',
  CLAIMS: 'ClaimsDashboard',
  COVERAGE: 'CoverageDashboard',
  FIND_CARE: 'FindCare',
  PHARMACY: 'PharmacyDashboard',
} as const;
