import { startOfYear } from 'date-fns/startOfYear';
import { subDays } from 'date-fns/subDays';
import { subMonths } from 'date-fns/subMonths';
import { subYears } from 'date-fns/subYears';

import { whitakers } from '../members/families.ts';

import type { ClaimRecord } from './claim.ts';
import { drugClaims } from './drugClaims.ts';
import { generatedClaims } from './generated.ts';
import { visit } from './visit.ts';

const [elena, marcus, june, theo, iris] = whitakers;

/** Excludes Iris: her claims are hard-coded below, so filtering for them gives stable results. */
const others = [elena, marcus, june, theo];

/** Covers every status, with dates on and next to the boundaries of the preset date ranges. */
const edgeCaseClaims = (now: Date): ClaimRecord[] => {
  const newYear = startOfYear(now);
  const lastNewYear = subYears(newYear, 1);
  const sixMonthsAgo = subMonths(now, 6);
  return [
    visit(elena, 'inProcess', subDays(now, 7), 'Office visit'),
    visit(theo, { unknown: 'Awaiting Second Look' }, subDays(now, 60), 'Well-child visit'),
    visit(marcus, 'processed', subDays(now, 8), 'Therapeutic exercises'),
    visit(elena, 'fullyPaid', subDays(now, 4), 'Cleaning'),
    visit(marcus, 'partiallyPaid', subDays(now, 31), 'X-ray of the wrist'),
    visit(elena, 'discountsApplied', subDays(now, 30), 'Dermatology visit'),
    visit(theo, 'notPaid', subDays(now, 61), 'Sports physical'),
    visit(marcus, 'noActionNeeded', sixMonthsAgo, 'Cardiology consultation', 'Electrocardiogram'),
    visit(elena, 'rejected', subDays(sixMonthsAgo, 1), 'Panoramic X-ray'),
    visit(theo, 'fullyPaid', newYear, 'Cleaning', 'Periodic exam'),
    visit(june, 'paid', subDays(newYear, 1), 'Office visit'),
    {
      ...visit(marcus, 'partiallyPaid', lastNewYear, 'Office visit', 'Flu vaccine'),
      formatAmount: (amount) => amount.toFixed(2),
    },
    { ...visit(elena, 'fullyPaid', subDays(lastNewYear, 1), 'Cleaning'), hasNoDetail: true },
  ];
};

/** One dental claim from last year, plus similar claims that the filters must exclude. */
const claimsOfIris = (now: Date): ClaimRecord[] => {
  const lastJune = subMonths(startOfYear(now), 7);
  return [
    visit(iris, 'partiallyPaid', lastJune, 'Filling, one surface'),
    visit(iris, 'fullyPaid', lastJune, 'Well-child visit', 'Vaccine administration'),
    visit(iris, 'fullyPaid', subYears(lastJune, 1), 'Cleaning'),
  ];
};

/** What the family has paid toward its deductibles in the past year, with the dermatology visit above. */
const deductibleClaims = (now: Date): ClaimRecord[] => [
  {
    ...visit(elena, 'processed', subDays(now, 45), 'Blood tests'),
    terms: { deductible: 36, coinsurance: 0 },
  },
  visit(elena, 'discountsApplied', subDays(now, 95), 'Echocardiogram'),
  visit(marcus, 'discountsApplied', subDays(now, 130), 'Skin biopsy'),
  visit(june, 'discountsApplied', subDays(now, 75), 'Emergency department visit'),
  visit(iris, 'discountsApplied', subDays(now, 150), 'Allergy skin tests'),
  {
    ...visit(marcus, 'processed', subDays(now, 50), 'Spinal adjustment'),
    terms: { discount: 0, deductible: Infinity },
    isOutOfNetwork: true,
  },
  { ...visit(elena, 'processed', subDays(now, 170), 'Root canal'), terms: { deductible: 25 } },
  { ...visit(theo, 'processed', subDays(now, 100), 'Filling, one surface'), terms: { deductible: 35 } },
];

/** Forty claims of a family of five. */
export const whitakerClaims = (now: Date): ClaimRecord[] => {
  const recent = [
    ...edgeCaseClaims(now),
    ...claimsOfIris(now),
    ...deductibleClaims(now),
    ...drugClaims('elena', whitakers, now),
  ];
  const older = { family: others, count: 40 - recent.length, years: 1, endedDaysAgo: 366 };
  return [...recent, ...generatedClaims(older, now)];
};

/** Claims from their previous dental plan. */
export const formerWhitakerClaims = (now: Date): ClaimRecord[] =>
  generatedClaims(
    { family: [elena, marcus], count: 4, isDentalOnly: true, years: 2, endedDaysAgo: 800 },
    now,
  );
