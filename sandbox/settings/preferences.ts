/*
 * Validates a partial update of a member's contact preferences and merges it into the stored info.
 * The two steps are separate: the merge does no checking itself, so names and values have to pass
 * the checks first.
 */
import type { PreferencesUpdate, PreferredContactInfo } from '../../src/features/settings/preferences/types';

/**
 * A `never` parameter lets checks with different parameter types share one record; the caller has
 * to cast.
 */
type Check = (value: never) => boolean;

/**
 * Ten digits, the first from 2 to 9: '3125550147' passes, '1125550147' doesn't.
 */
export const isPhoneNumber = (value: unknown): value is string =>
  typeof value === 'string' && /^[2-9]\d{9}$/.test(value);

/** The app offers the first two. Members can ask for others by phone. */
const isLanguage = (value: unknown) => value === 'ENGLISH' || value === 'SPANISH' || value === 'FRENCH';

const isChannels = (value?: { email: unknown; text: unknown }) =>
  typeof value?.email === 'boolean' && typeof value.text === 'boolean';

/**
 * An empty list passes, and the merge then clears the stored details.
 */
const isCodeList = (value: unknown) =>
  Array.isArray(value) && value.every((entry) => /^(\d{5}|ASKU)$/.test(entry?.demgrfTypVal));

const checks: Record<keyof PreferencesUpdate, Check> = {
  phoneNumber: isPhoneNumber,
  spokenLanguage: isLanguage,
  writtenLanguage: isLanguage,
  marketingSalesCallOptOut: (value) => typeof value === 'boolean',
  races: isCodeList,
  ethnic: isCodeList,
  policyDocuments: isChannels,
  healthAndWellBeing: isChannels,
  memberFeedback: isChannels,
};

/** The names of the fields that are unknown or have an invalid value. */
export const invalidFields = (update: PreferencesUpdate): string[] =>
  Object.entries(update)
    .filter(([name, value]) => !checks[name as keyof PreferencesUpdate]?.(value as never))
    .map(([name]) => name);

/**
 * Absent races or ethnic codes keep the stored details. Choosing email for policy documents also
 * turns the paperless dialog off.
 */
export const updated = (
  info: PreferredContactInfo,
  { races, ethnic, ...fields }: PreferencesUpdate,
): PreferredContactInfo => ({
  ...info,
  ...fields,
  ...(races && { raceDetails: races.map(({ demgrfTypVal }) => ({ raceCode: demgrfTypVal })) }),
  ...(ethnic && { ethnicDetails: ethnic.map(({ demgrfTypVal }) => ({ ethnicCode: demgrfTypVal })) }),
  ...(fields.policyDocuments?.email && { showPaperlessDialog: false }),
});
