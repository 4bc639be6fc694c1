import { forEveryKind, selectNotificationPreferences } from './selectors';
import type { MemberPreferences, PreferencesUpdate } from './types';

export const buildRacesRequest = (codes: readonly string[]): PreferencesUpdate => ({
  races: codes.map((code) => ({ demgrfTypVal: code })),
});

export const buildEthnicityRequest = (code: string): PreferencesUpdate => ({
  ethnic: [{ demgrfTypVal: code }],
});

export const buildLanguageRequest = (spokenLanguage: string, writtenLanguage: string): PreferencesUpdate => ({
  spokenLanguage,
  writtenLanguage,
});

export const buildMarketingSalesOptInRequest = (marketingSalesCallOptOut: boolean): PreferencesUpdate => ({
  marketingSalesCallOptOut,
});

/** Turns email on for everything and leaves text messages as they are. */
export const buildPaperlessEnrollmentRequest = (data: MemberPreferences): PreferencesUpdate => {
  const stored = selectNotificationPreferences({ data });
  return forEveryKind((kind) => ({ email: true, text: stored[kind].text }));
};
