import {
  notificationKinds,
  type MemberPreferences,
  type NotificationKind,
  type NotificationPreference,
  type NotificationPreferences,
} from './types';

/**
 * The state of `usePreferencesGetStore`. Don't pass that hook a selector that returns an object, because the object is
 * new each time. Call the selector with the hook's state instead.
 */
interface PreferencesState {
  data: MemberPreferences | null;
}

const infoOf = ({ data }: PreferencesState) => data?.preferredContactInfo ?? {};

export const isString = (value?: string): value is string => Boolean(value);

export const forEveryKind = (
  choose: (kind: NotificationKind) => NotificationPreference,
): NotificationPreferences =>
  Object.fromEntries(notificationKinds.map((kind) => [kind, choose(kind)])) as NotificationPreferences;

/** The race and ethnicity codes on file, including those that the app has no label for. */
export const selectPreferences = (state: PreferencesState) => {
  const { raceDetails = [], ethnicDetails = [] } = infoOf(state);
  return {
    races: raceDetails.map(({ raceCode }) => raceCode).filter(isString),
    ethnic: ethnicDetails.map(({ ethnicCode }) => ethnicCode).filter(isString),
  };
};

export const selectNotificationPreferences = (state: PreferencesState): NotificationPreferences =>
  forEveryKind((kind) => infoOf(state)[kind] ?? { email: false, text: false });

export const languagePreferencesSelector = (state: PreferencesState) => {
  const { spokenLanguage = '', writtenLanguage = '' } = infoOf(state);
  return { spokenLanguage, writtenLanguage };
};

/** True if the member has opted out. */
export const marketingSalesOptInSelector = (state: PreferencesState): boolean =>
  infoOf(state).marketingSalesCallOptOut ?? false;

export const emailSelector = (state: PreferencesState): string => infoOf(state).email ?? '';
