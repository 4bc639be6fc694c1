import { format } from 'date-fns/format';
import { startOfYear } from 'date-fns/startOfYear';
import { subDays } from 'date-fns/subDays';
import { subMonths } from 'date-fns/subMonths';
import { subYears } from 'date-fns/subYears';

import { SHORT_DATE_FORMAT } from '../../src/core/utils/dates.ts';
import { sampleFamily } from '../../src/resources/samples/family.ts';

import type { ClaimRecord, Patient } from './claim.ts';
import { generatedClaims } from './generated.ts';
import { providers } from './providers.ts';

const elena: Patient = { ...sampleFamily.subscriber, middleInitial: 'M' };
const marcus: Patient = sampleFamily.spouse;
const june: Patient = { ...sampleFamily.dependant, isDependant: true };
const theo: Patient = { ...june, firstName: 'THEO', dateOfBirth: '2014-08-22' };
const iris: Patient = { ...june, firstName: 'IRIS', dateOfBirth: '2017-03-05' };

/** Without Iris: what she has is told below, so that a search for it finds the same on every day. */
const others = [elena, marcus, june, theo];

export const whitakers = [...others, iris];

const visit = (
  patient: Patient,
  provider: string,
  day: Date,
  status: ClaimRecord['status'],
  more: Partial<ClaimRecord> = {},
): ClaimRecord => {
  const { category, services } = providers.find(({ name }) => name === provider)!;
  const date = format(day, SHORT_DATE_FORMAT);
  return { category, status, patient, provider, date, services: services.slice(0, 2), ...more };
};

/** Every status once, on the first and last days of the quick date ranges and on the days beside them. */
const claimsThatShowRules = (now: Date): ClaimRecord[] => {
  const newYear = startOfYear(now);
  const lastNewYear = subYears(newYear, 1);
  const sixMonthsAgo = subMonths(now, 6);
  return [
    visit(elena, 'LAKESIDE FAMILY MEDICINE', now, 'inProcess'),
    visit(theo, 'WREN HILL PEDIATRICS', subDays(now, 7), { unknown: 'Awaiting Second Look' }),
    visit(marcus, 'NORTH RIDGE PHYSICAL THERAPY', subDays(now, 8), 'processed'),
    visit(elena, 'MARKET SQUARE PHARMACY', subDays(now, 30), 'paid'),
    visit(marcus, 'HARBOR STREET IMAGING CENTER', subDays(now, 31), 'partiallyPaid'),
    visit(elena, 'DR. TOMAS LINDQVIST', subDays(now, 60), 'discountsApplied'),
    visit(theo, 'SAINT ALDA HOSPITAL', subDays(now, 61), 'notPaid'),
    visit(marcus, 'DR. IMANI BROOKS', sixMonthsAgo, 'noActionNeeded'),
    visit(elena, 'DR. MEI TANAKA', subDays(sixMonthsAgo, 1), 'rejected'),
    visit(theo, 'BRIGHT HARBOR DENTAL', newYear, 'fullyPaid'),
    // June is of age: her parents don't learn what she takes.
    visit(june, 'CORNERSTONE PHARMACY', subDays(newYear, 1), 'paid'),
    visit(marcus, 'LAKESIDE FAMILY MEDICINE', lastNewYear, 'partiallyPaid', {
      writesAmount: (amount) => amount.toFixed(2),
    }),
    visit(elena, 'BRIGHT HARBOR DENTAL', subDays(lastNewYear, 1), 'fullyPaid', { hasNoDetail: true }),
  ];
};

/** One dental claim last year, and others beside it that a member has to filter away. */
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
  const told = [...claimsThatShowRules(now), ...claimsOfIris(now)];
  return [...told, ...generatedClaims({ family: others, count: 40 - told.length }, now)];
};

/** What is left of the dental plan that they had before. */
export const formerWhitakerClaims = (now: Date): ClaimRecord[] =>
  generatedClaims({ family: [elena, marcus], count: 4, categories: ['dental'], endedDaysAgo: 800 }, now);
