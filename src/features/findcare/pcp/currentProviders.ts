import { phoneOf, recordsOf, textOf, textOrEmpty } from '@core/api/normalize';
import { isExpired } from '@core/utils/dates';
import { formatTextAddress } from '@core/utils/location';
import { combineStrings } from '@core/utils/text';

import type { MedicalGroupEntry, PrimaryCareProviderEntry, ProviderEntry } from './apiTypes';
import type { CurrentProvider } from './types';

/** "2030-05-10" of an API date or a calendar value, so that they can be compared. Empty for anything else. */
export const dayOf = (date: unknown) => /^\d{4}-\d\d-\d\d/.exec(textOrEmpty(date))?.[0] ?? '';

/** A provider without a readable date counts as the oldest one on record. */
export const isInEffect = ({ effectiveDate }: CurrentProvider) =>
  !dayOf(effectiveDate) || isExpired(effectiveDate);

function officeOf({ addresses, effectiveDate, phoneNumber }: ProviderEntry) {
  const { addressLine1, addressLine2, city, state, zip } = recordsOf(addresses).at(0) ?? {};
  return {
    address: formatTextAddress(addressLine1, city, state, zip, addressLine2),
    effectiveDate: textOrEmpty(effectiveDate),
    phoneNumber: phoneOf(phoneNumber) ?? '',
  };
}

export const getPrimaryCareProviderData = (entry: PrimaryCareProviderEntry): CurrentProvider => ({
  ...officeOf(entry),
  name: combineStrings(
    [combineStrings([entry.firstName, entry.lastName]), entry.demographics?.office?.providerTitleCode],
    ', ',
  ),
  npi: textOrEmpty(entry.providerNumber),
  providerType: 'pcp',
});

export const getMedicalGroupData = (entry: MedicalGroupEntry): CurrentProvider => ({
  ...officeOf(entry),
  name: combineStrings([entry.groupName, textOf(entry.siteNumber) && `#${entry.siteNumber}`]),
  npi: '',
  providerType: 'mg',
});

/** Earliest first. */
export const sortProvidersByDate = (providers: readonly CurrentProvider[]) =>
  [...providers].sort((a, b) => dayOf(a.effectiveDate).localeCompare(dayOf(b.effectiveDate)));

/** The provider in effect, if any, followed by the pending ones. Earlier providers are dropped. */
export function getCurrentProviders(providers: readonly CurrentProvider[]): CurrentProvider[] {
  const sorted = sortProvidersByDate(providers);
  const started = sorted.filter(isInEffect);
  const latestDay = dayOf(started.at(-1)?.effectiveDate);
  const current = started.find(({ effectiveDate }) => dayOf(effectiveDate) === latestDay);
  return sorted.filter((provider) => provider === current || !isInEffect(provider));
}

/** Pending providers come first, then the ones in effect; the member's own kind leads in both. */
export function getProviderData(
  pcpEntries: readonly PrimaryCareProviderEntry[],
  groupEntries: readonly MedicalGroupEntry[],
  isMedicalGroupMode = false,
) {
  const pcps = getCurrentProviders(pcpEntries.map(getPrimaryCareProviderData));
  const groups = getCurrentProviders(groupEntries.map(getMedicalGroupData));
  const kinds = isMedicalGroupMode ? [groups, pcps] : [pcps, groups];
  return {
    providerData: [
      ...sortProvidersByDate(kinds.flatMap((kind) => kind.slice(1))),
      ...kinds.flatMap((kind) => kind.slice(0, 1)),
    ],
    pcpProviderCount: pcps.length,
    mgProviderCount: groups.length,
  };
}
