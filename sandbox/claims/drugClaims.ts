import { subDays } from 'date-fns/subDays';

import { apiDate, roundToCents } from '../format.ts';
import type { Person } from '../members/types.ts';
import { daysOfSupply, fillCount } from '../pharmacy/records/cabinet.ts';
import { prescriptionsOf } from '../pharmacy/records/households.ts';
import { copayOf, type Prescription } from '../pharmacy/records/records.ts';

import type { ClaimRecord } from './claim.ts';

const claimFor = (
  { id, drug, filledOn, person, pharmacy }: Prescription,
  fillsBefore: number,
): ClaimRecord => {
  const name = drug.name.toUpperCase();
  return {
    category: 'pharmacy',
    status: 'paid',
    patient: person,
    provider: pharmacy.name.toUpperCase(),
    date: apiDate(subDays(filledOn, fillsBefore * daysOfSupply)),
    services: [
      {
        description: { en: name, es: name },
        price: roundToCents(drug.price),
        quantity: drug.recommended30DayQty,
        days: daysOfSupply,
      },
    ],
    prescriptionId: id,
    terms: { discount: 0, copay: copayOf(drug) },
  };
};

/** The claims for the latest fills of each prescription in the family's medicine cabinet. */
export const drugClaims = (
  memberId: string,
  family: readonly Person[],
  now: Date,
  fills = 1,
): ClaimRecord[] =>
  prescriptionsOf(memberId, family, now).flatMap((prescription) =>
    Array.from({ length: Math.min(fills, fillCount(prescription)) }, (_, fillsBefore) =>
      claimFor(prescription, fillsBefore),
    ),
  );
