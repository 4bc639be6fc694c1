import { addDays, addMonths, startOfMonth, startOfYear, subYears } from 'date-fns';

import type {
  MedicalGroupEntry,
  PcpMember,
  PrimaryCareProviderEntry,
  ProviderEntry,
  ProviderSearchResult,
} from '../../src/features/findcare/pcp/apiTypes';
import { ageOn } from '../claims/providers.ts';
import { apiDate } from '../format.ts';
import type { SandboxMember, SandboxPlan } from '../members/types.ts';
import { homeTown } from '../places.ts';

import { doctorsAround, groupsAround, identifierOf } from './directory.ts';

function entryOf(provider: ProviderSearchResult, effectiveDate: string): ProviderEntry {
  const { addressLine1, addressLine2, city, state, zipCode: zip, phone: phoneNumber } = provider;
  return { addresses: [{ addressLine1, addressLine2, city, state, zip }], effectiveDate, phoneNumber };
}

export function pcpEntry(doctor: ProviderSearchResult, effectiveDate: string): PrimaryCareProviderEntry {
  const [firstName, lastName, providerTitleCode] = doctor.providerName?.split(/,? /) ?? [];
  return {
    ...entryOf(doctor, effectiveDate),
    firstName,
    lastName,
    demographics: { office: { providerTitleCode } },
    providerNumber: identifierOf(doctor, 'NPI'),
  };
}

export const groupEntry = (provider: ProviderSearchResult, effectiveDate: string): MedicalGroupEntry => ({
  ...entryOf(provider, effectiveDate),
  groupName: provider.affiliations?.group_affiliations?.[0].name ?? provider.providerName,
  siteNumber: identifierOf(provider, 'SID'),
});

/**
 * Most members choose any day of the next two months. Jordan chooses a month, and his rule has no end. Samuel and
 * Dolores have a fixed date, and Dolores already has a change pending for it. Hannah has no provider yet.
 */
export function familyProviders(member: SandboxMember, plan: SandboxPlan, now: Date): PcpMember[] {
  const nextMonth = startOfMonth(addMonths(now, 1));
  const since = apiDate(startOfYear(subYears(now, 1)));
  const fixed = {
    earliestDate: apiDate(nextMonth),
    latestDate: apiDate(nextMonth),
    selectionType: 'monthly',
  };
  const rules: Record<string, PcpMember['effectiveDateChangeRule']> = {
    jordan: { ...fixed, latestDate: '9999-12-31' },
    samuel: fixed,
    dolores: fixed,
  };
  const free = {
    earliestDate: apiDate(addDays(now, 1)),
    latestDate: apiDate(addDays(now, 60)),
    selectionType: 'daily',
  };
  const doctors = doctorsAround(homeTown);
  const practicing = (specialty: string) =>
    doctors.filter(({ primary_specialty }) => primary_specialty === specialty);
  const hasPcp = plan.features.includes('primary-care-providers') && member.id !== 'hannah';

  // So that families don't all have the same doctor.
  const firstDoctor = 1 + (Number(member.family[0].mid) % 13);

  return member.family.map((person, index) => {
    const { mid, firstName, lastName, dateOfBirth } = person;
    const doctor =
      ageOn(apiDate(now), person) < 18
        ? practicing('Pediatrics')[1]
        : practicing('Family Practice')[firstDoctor + index];
    const pending =
      member.id === 'dolores' ? [pcpEntry(practicing('Geriatric Medicine')[0], apiDate(nextMonth))] : [];
    return {
      mid,
      firstName,
      lastName,
      dateOfBirth,
      primaryCareProvider: hasPcp ? [pcpEntry(doctor, since), ...pending] : [],
      medicalGroup: plan.features.includes('medical-group')
        ? [groupEntry(groupsAround(homeTown)[1], since)]
        : [],
      effectiveDateChangeRule: rules[member.id] ?? free,
    };
  });
}
