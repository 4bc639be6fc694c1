import { roundToCents } from '../format.ts';

import type { ClaimRecord, Service } from './claim.ts';

interface Terms {
  /** Network discount, as a fraction of the price. */
  discount?: number;
  /** Member's share of the discounted price: all until the deductible is met, then copay or coinsurance. */
  deductible?: number;
  copay?: number;
  coinsurance?: number;
  /** Fraction paid by another insurer. */
  otherInsurance?: number;
  /** The plan pays nothing and the member owes the full price. */
  isDenied?: boolean;
}

const network = 0.35;

/** Cost sharing by final claim status. The plan pays the remainder. */
const termsOf = {
  fullyPaid: { discount: network },
  paid: { discount: network, copay: 25 },
  partiallyPaid: { discount: network, copay: 30, coinsurance: 0.2 },
  processed: { discount: network, coinsurance: 0.1 },
  discountsApplied: { discount: network, deductible: 1 },
  noActionNeeded: { discount: network, otherInsurance: 1 },
  notPaid: { isDenied: true },
  rejected: { isDenied: true },
} satisfies Record<string, Terms>;

const shareCosts = ({ price }: Service, terms: Terms) => {
  const { discount = 0, deductible = 0, copay = 0, coinsurance = 0, otherInsurance = 0, isDenied } = terms;
  const agreed = roundToCents(price * (1 - discount));
  const towardsDeductible = roundToCents(agreed * deductible);
  const paidAtVisit = Math.min(copay, agreed - towardsDeductible);
  const part = roundToCents((agreed - towardsDeductible - paidAtVisit) * coinsurance);
  const owed = isDenied ? price : towardsDeductible + paidAtVisit + part;
  const other = roundToCents((agreed - owed) * otherInsurance);
  return {
    billed: price,
    discount: roundToCents(price - agreed),
    deductible: towardsDeductible,
    copay: paidAtVisit,
    coinsurance: part,
    owed: roundToCents(owed),
    other,
    plan: roundToCents(agreed - owed - other),
  };
};

export type Costs = ReturnType<typeof shareCosts>;

/** Undefined while the claim is in process. The copay applies once per visit, not per service. */
export const costsOf = ({ status, services }: ClaimRecord): Costs[] | undefined => {
  if (status === 'inProcess') return undefined;
  const terms = termsOf[typeof status === 'string' ? status : 'processed'];
  return services.map((service, index) => shareCosts(service, index === 0 ? terms : { ...terms, copay: 0 }));
};

export const totalOf = (amounts: readonly number[]) =>
  roundToCents(amounts.reduce((total, amount) => total + amount, 0));
