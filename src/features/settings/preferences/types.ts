/** Both false means delivery by mail. */
export interface NotificationPreference {
  email: boolean;
  text: boolean;
}

export const notificationKinds = ['policyDocuments', 'healthAndWellBeing', 'memberFeedback'] as const;

export type NotificationKind = (typeof notificationKinds)[number];
export type NotificationPreferences = Record<NotificationKind, NotificationPreference>;

export interface MailingAddress {
  addressLine1?: string;
  addressLine2?: string;
  city?: string;
  state?: string;
  zip?: string;
}

export interface PreferredContactInfo extends Partial<NotificationPreferences> {
  email?: string;
  phoneNumber?: string;
  textPhoneNumber?: { number?: string };
  mailingAddress?: MailingAddress;
  spokenLanguage?: string;
  writtenLanguage?: string;
  marketingSalesCallOptOut?: boolean;
  raceDetails?: { raceCode?: string }[];
  ethnicDetails?: { ethnicCode?: string }[];
  /** Only sent in response to a request with `inquirePaperless`. */
  showPaperlessDialog?: boolean;
}

export interface MemberPreferences {
  preferredContactInfo?: PreferredContactInfo;
}

/** Each screen posts only its own fields. */
export interface PreferencesUpdate extends Partial<NotificationPreferences> {
  phoneNumber?: string;
  spokenLanguage?: string;
  writtenLanguage?: string;
  marketingSalesCallOptOut?: boolean;
  races?: { demgrfTypVal: string }[];
  ethnic?: { demgrfTypVal: string }[];
}
