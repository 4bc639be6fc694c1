import { subDays } from 'date-fns/subDays';

import { apiDate } from '../format.ts';

import type { ClaimRecord, Patient } from './claim.ts';
import { ageOn, providers, treats } from './providers.ts';

/** Seeded, so the same claims are generated on every run. */
const seededRandom = (seed: number) => {
  let state = seed;
  return () => {
    state = (state * 1_664_525 + 1_013_904_223) % 2 ** 32;
    return state / 2 ** 32;
  };
};

/** Statuses are repeated to weight the random pick. */
const ordinary = ['paid', 'paid', 'fullyPaid', 'fullyPaid', 'processed', 'partiallyPaid'] as const;
const decisions = [
  ...ordinary,
  ...ordinary,
  ...['discountsApplied', 'discountsApplied', 'noActionNeeded', 'notPaid', 'rejected'],
] as const;

/** The newest claims are ordinary ones, and some of them are still in process. */
const statusesAfter = (days: number) => {
  if (days > 90) return decisions;
  return days > 14 ? ordinary : (['inProcess', 'inProcess', ...ordinary] as const);
};

interface GenerateOptions {
  family: readonly Patient[];
  count: number;
  isDentalOnly?: boolean;
  /** How far back the claims go, and how long ago the last one was. */
  years: number;
  endedDaysAgo?: number;
}

/** Medical and dental claims. */
export const generatedClaims = (
  { family, count, isDentalOnly, years, endedDaysAgo = 0 }: GenerateOptions,
  now: Date,
): ClaimRecord[] => {
  const random = seededRandom(count);
  const pick = <Item>(items: readonly Item[]) => items[Math.floor(random() * items.length)];

  return Array.from({ length: count }, () => {
    const daysAgo = endedDaysAgo + Math.floor(random() * years * 365);
    const date = apiDate(subDays(now, daysAgo));
    const patient = pick(family);
    const age = ageOn(date, patient);
    const candidates = providers.filter(
      (provider) => (!isDentalOnly || provider.category === 'dental') && treats(provider, age),
    );
    // Those with more services are visited more often.
    const { name, category, services } = pick(
      candidates.flatMap((provider) => provider.services.map(() => provider)),
    );
    const first = Math.floor(random() * services.length);
    return {
      category,
      status: pick(statusesAfter(daysAgo)),
      patient,
      provider: name,
      date,
      services: services.slice(first, first + 1 + Math.floor(random() * 2)),
    };
  });
};
