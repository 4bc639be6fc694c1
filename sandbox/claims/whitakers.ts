import { startOfYear } from 'date-fns/startOfYear';
import { subDays } from 'date-fns/subDays';
import { subMonths } from 'date-fns/subMonths';
import { subYears } from 'date-fns/subYears';

import { apiDate } from '../format.ts';
import { whitakers } from '../members/families.ts';

import type { ClaimRecord, Patient } from './claim.ts';
import { generatedClaims } from './generated.ts';
import { providers } from './providers.ts';

const [elena, marcus, june, theo, iris] = whitakers;

/** Excludes Iris: her claims are hard-coded below, so filtering for them gives stable results. */
const others = [elena, marcus, june, theo];

const visit = (
  patient: Patient,
  provider: string,
  day: Date,
  status: ClaimRecord['status'],
  more: Partial<ClaimRecord> = {},
): ClaimRecord => {
  const { category, services } = providers.find(({ name }) => name === provider)!;
  const date = apiDate(day);
  return { category, status, patient, provider, date, services: services.slice(0, 2), ...more };
};

/** Covers every status, with dates on and next to the boundaries of the preset date ranges. */
const edgeCaseClaims = (now: Date): ClaimRecord[] => {
  const newYear = startOfYear(now);
  const lastNewYear = subYears(newYear, 1);
  const sixMonthsAgo = subMonths(now, 6);
  return [
    visit(elena, 'LAKESIDE FAMILY MEDICINE', subDays(now, 30), 'inProcess'),
    visit(theo, 'WREN HILL PEDIATRICS', subDays(now, 60), { unknown: 'Awaiting Second Look' }),
    visit(marcus, 'NORTH RIDGE PHYSICAL THERAPY', subDays(now, 8), 'processed'),
    visit(elena, 'MARKET SQUARE PHARMACY', now, 'paid'),
    visit(marcus, 'HARBOR STREET IMAGING CENTER', subDays(now, 31), 'partiallyPaid'),
    visit(elena, 'DR. TOMAS LINDQVIST', subDays(now, 7), 'discountsApplied'),
    visit(theo, 'SAINT ALDA HOSPITAL', subDays(now, 61), 'notPaid'),
    visit(marcus, 'DR. IMANI BROOKS', sixMonthsAgo, 'noActionNeeded'),
    visit(elena, 'DR. MEI TANAKA', subDays(sixMonthsAgo, 1), 'rejected'),
    visit(theo, 'BRIGHT HARBOR DENTAL', newYear, 'fullyPaid'),
    // June is an adult, so her prescriptions are hidden from her parents.
    visit(june, 'CORNERSTONE PHARMACY', subDays(newYear, 1), 'paid'),
    visit(marcus, 'LAKESIDE FAMILY MEDICINE', lastNewYear, 'partiallyPaid', {
      formatAmount: (amount) => amount.toFixed(2),
    }),
    visit(elena, 'BRIGHT HARBOR DENTAL', subDays(lastNewYear, 1), 'fullyPaid', { hasNoDetail: true }),
  ];
};

/** One dental claim from last year, plus similar claims that the filters must exclude. */
const claimsOfIris = (now: Date): ClaimRecord[] => {
  const lastJune = subMonths(startOfYear(now), 7);
  return [
    visit(iris, 'BRIGHT HARBOR DENTAL', lastJune, 'partiallyPaid'),
    visit(iris, 'WREN HILL PEDIATRICS', lastJune, 'paid'),
    visit(iris, 'BRIGHT HARBOR DENTAL', subYears(lastJune, 1), 'fullyPaid'),
  ];
};

/** Forty claims of a family of five. */
export const whitakerClaims = (now: Date): ClaimRecord[] => {
  const fixed = [...edgeCaseClaims(now), ...claimsOfIris(now)];
  return [...fixed, ...generatedClaims({ family: others, count: 40 - fixed.length }, now)];
};

/** Claims from their previous dental plan. */
export const formerWhitakerClaims = (now: Date): ClaimRecord[] =>
  generatedClaims({ family: [elena, marcus], count: 4, categories: ['dental'], endedDaysAgo: 800 }, now);
