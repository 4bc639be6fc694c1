import { roundToCents } from '../format.ts';

import type { ClaimRecord, Service, Terms } from './claim.ts';

const usualTerms: Terms = {
  discount: 0.35,
  deductible: 0,
  copay: 0,
  coinsurance: 0,
  otherInsurance: 0,
  isDenied: false,
};

/** Cost sharing by final claim status. The plan pays the remainder. */
const termsOf = {
  fullyPaid: {},
  paid: { copay: 25 },
  partiallyPaid: { copay: 25, coinsurance: 0.2 },
  processed: { coinsurance: 0.2 },
  discountsApplied: { deductible: Infinity },
  noActionNeeded: { otherInsurance: 0.8 },
  notPaid: { isDenied: true },
  rejected: { isDenied: true },
} satisfies Record<string, Partial<Terms>>;

const shareCosts = ({ price }: Service, terms: Terms) => {
  const agreed = terms.isDenied ? price : roundToCents(price * (1 - terms.discount));
  const deductible = Math.min(terms.deductible, agreed);
  const copay = Math.min(terms.copay, agreed - deductible);
  const coinsurance = roundToCents((agreed - deductible - copay) * terms.coinsurance);
  const owed = terms.isDenied ? price : deductible + copay + coinsurance;
  const other = roundToCents((agreed - owed) * terms.otherInsurance);
  return {
    billed: price,
    discount: roundToCents(price - agreed),
    deductible: roundToCents(deductible),
    copay: roundToCents(copay),
    coinsurance,
    owed: roundToCents(owed),
    other,
    plan: roundToCents(agreed - owed - other),
  };
};

export type Costs = ReturnType<typeof shareCosts>;

/** Undefined while the claim is in process. */
export const costsOf = ({ status, services, terms }: ClaimRecord): Costs[] | undefined => {
  if (status === 'inProcess') return undefined;
  const rest = { ...usualTerms, ...termsOf[typeof status === 'string' ? status : 'processed'], ...terms };
  return services.map((service) => {
    const costs = shareCosts(service, rest);
    // Both apply once per visit, not per service.
    rest.deductible -= costs.deductible;
    rest.copay -= costs.copay;
    return costs;
  });
};

export const totalOf = (amounts: readonly number[]) =>
  roundToCents(amounts.reduce((total, amount) => total + amount, 0));
