import { uniqueBy } from '@core/utils/lists';
import { combineStrings } from '@core/utils/text';
import { isShortDate } from '@ui/filters/dateRanges';
import type { ActiveFilters, MemberOption, ProviderOption, StatusOption } from '@ui/filters/model';

import { findReferredBy, isPriorAuth, providerOf } from './recordTypes';
import { findBadgeStatus } from './statuses';
import type { PriorAuthProvider, PriorAuthReferral } from './types';

type Records = readonly PriorAuthReferral[];

/** Records have no reliable patient ID, so name and birth date identify a member. */
function memberOf({ patient = {} }: PriorAuthReferral): MemberOption | undefined {
  const { firstName, middleInitial = '', lastName, birthDate } = patient;
  if (!firstName || !lastName || !birthDate) return undefined;
  const id = combineStrings([firstName, middleInitial, lastName, birthDate], '-');
  return { id, firstName, middleInitial, lastName, dateOfBirth: birthDate };
}

/** The first option for each key, in list order. */
const unique = <Option>(options: (Option | undefined)[], key: keyof Option): Option[] =>
  uniqueBy(
    options.filter((option): option is Option => Boolean(option)),
    (option) => option[key],
  );

const providerOptions = (providers: (PriorAuthProvider | undefined)[]): ProviderOption[] =>
  unique(
    providers.map((provider) =>
      provider?.fullName ? { id: provider.nationalProviderId ?? '', provider: provider.fullName } : undefined,
    ),
    'provider',
  );

export const extractUniqueMembers = (records: Records): MemberOption[] => unique(records.map(memberOf), 'id');

export const extractUniqueProviders = (records: Records) => providerOptions(records.map(providerOf));

export const extractUniqueReferredBy = (records: Records) =>
  providerOptions(records.map(({ providers }) => findReferredBy(providers)));

export const extractUniqueStatuses = (records: Records): StatusOption[] =>
  unique(
    records.map((record) => findBadgeStatus(record.overallAuthorizationStatusCode)),
    'label',
  ).map(({ label, translationKey }) => ({ status: label, translationKey }));

/** A record without a provider or a status passes that filter; one without a date or a member doesn't. */
export function getFilteredPriorAuthsAndReferrals(records: Records, activeFilters: ActiveFilters = {}) {
  const { dateRange = [], member = [], provider = [], status = [] } = activeFilters;
  const [from, to] = dateRange.length === 2 ? dateRange : [];
  const statuses = status.map((value) => value.toLowerCase());

  // Not the requested dates that the cards show.
  const isInRange = ({ serviceActualBeginDate: date }: PriorAuthReferral) =>
    !from || !to || (isShortDate(date) && from <= date && date <= to);
  const hasMember = (record: PriorAuthReferral) =>
    member.length === 0 || member.includes(memberOf(record)?.id ?? '');
  const hasProvider = (record: PriorAuthReferral) => {
    const name = providerOf(record)?.fullName;
    return provider.length === 0 || !name || provider.includes(name);
  };
  const hasStatus = ({ authorizationType, overallAuthorizationStatusCode: code }: PriorAuthReferral) =>
    statuses.length === 0 ||
    !isPriorAuth(authorizationType) ||
    !code ||
    statuses.includes(code.toLowerCase());

  return records.filter(
    (record) => isInRange(record) && hasMember(record) && hasProvider(record) && hasStatus(record),
  );
}
