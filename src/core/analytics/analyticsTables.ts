/** Event type ids defined by the analytics service. */
export const ANALYTICS_TYPES = {
  CLICK_TO_CALL: 8,
  CLICK_FOR_DIRECTIONS: 126,
  DIALOG_IMPRESSION: 112,
  DIALOG_CLICK: 113,
  DOWNLOAD: 4,
  DOWNLOAD_ID_CARD: 129,
  LIVE_CHAT_CLICK: 27,
  INTERNAL_LINK_CLICK: 5,
  ORDER_ID_CARD: 128,
  PAGE_ERROR: 25,
  PERMISSION_REQUESTED: 137,
  PREFERENCE_UPDATE: 116,
  SEARCH: 26,
  SELECT_PROVIDER: 130,
  SHARE_ID_CARD: 127,
} as const;

export const AnalyticsEvents = {
  Login: { name: 'Login', type: 104 },
  Logout: { name: 'Logout', type: 105 },
} as const;

export const ANALYTICS_CALL_VARIANTS = {
  PHARMACY: 'pharmacy',
  CUSTOMER_SERVICE: 'customer support',
  TECHNICAL_SUPPORT: 'technical support',
  PARTNER: 'partner',
  PROVIDER: 'provider',
} as const;

export const ANALYTICS_PERMISSION_NAME = { CAMERA: 'camera', LOCATION: 'location' } as const;

export const ANALYTICS_REMINDERS_TYPES = {
  CANCEL: 'cancel',
  DELETE: 'delete',
  SNOOZE: 'snooze',
  CONFIRM: 'confirm',
} as const;

export const ANALYTICS_SEARCH_TYPES = {
  PHARMACY: 'pharmacy',
  DRUG: 'drug',
  PROVIDER: 'pcp/mg',
  MESSAGE: 'message',
} as const;

export const ANALYTICS_SEARCH_CATEGORIES = {
  ZIP_CODE: 'zip code',
  CITY_STATE: 'city and state',
  CURRENT_LOCATION: 'current location',
  COORDINATES: 'coordinates',
} as const;

export const ANALYTICS_LINK_CLICK_NAMES = { START_SURVEY: 'start survey', CLOSE: 'close' } as const;
export const ANALYTICS_LINK_CLICK_TYPES = { START_SURVEY: 'bottom', CLOSE: 'nav' } as const;

export const ANALYTICS_PREFERENCE_CATEGORIES = {
  DEMOGRAPHICS: 'demographics',
  EMAIL: 'email',
  LANGUAGE: 'language',
  NOTIFICATION: 'notification',
  PASSWORD: 'password',
  PHONE: 'phone',
  MARKETING_SALES_OPT_IN: 'marketingSalesOptIn',
  PAPERLESS_ENROLLMENT: 'paperlessEnrollment',
} as const;

export const ANALYTICS_MESSAGE_ACTIONS = {
  CREATE: 'create',
  REPLY: 'reply',
  MARK_UNREAD: 'mark unread',
  MARK_READ: 'mark read',
  DELETE: 'delete',
  ATTACH: 'attach',
} as const;

/** Union of the values of a constant map in this module. */
export type ValueOf<Table> = Table[keyof Table];
