import type { ClaimRecord, Service } from './claim.ts';

interface Terms {
  /** Parts of the price that the network takes off. */
  discount?: number;
  /** What the member pays of the reduced price: all of it until the deductible is met, else fixed or a part. */
  deductible?: number;
  copay?: number;
  coinsurance?: number;
  /** What another insurer pays. */
  otherInsurance?: number;
  /** The plan pays nothing, and the bill is the member's. */
  isRefused?: boolean;
}

const network = 0.35;

/** Who pays, by the status that the claim ended with. The plan pays what nobody else does. */
const termsOf = {
  fullyPaid: { discount: network },
  paid: { discount: network, copay: 25 },
  partiallyPaid: { discount: network, copay: 30, coinsurance: 0.2 },
  processed: { discount: network, coinsurance: 0.1 },
  discountsApplied: { discount: network, deductible: 1 },
  noActionNeeded: { discount: network, otherInsurance: 1 },
  notPaid: { isRefused: true },
  rejected: { isRefused: true },
} satisfies Record<string, Terms>;

const cents = (amount: number) => Math.round(amount * 100) / 100;

const shareCosts = ({ price }: Service, terms: Terms) => {
  const { discount = 0, deductible = 0, copay = 0, coinsurance = 0, otherInsurance = 0, isRefused } = terms;
  const agreed = cents(price * (1 - discount));
  const towardsDeductible = cents(agreed * deductible);
  const paidAtVisit = Math.min(copay, agreed - towardsDeductible);
  const part = cents((agreed - towardsDeductible - paidAtVisit) * coinsurance);
  const owed = isRefused ? price : towardsDeductible + paidAtVisit + part;
  const other = cents((agreed - owed) * otherInsurance);
  return {
    billed: price,
    discount: cents(price - agreed),
    deductible: towardsDeductible,
    copay: paidAtVisit,
    coinsurance: part,
    owed: cents(owed),
    other,
    plan: cents(agreed - owed - other),
  };
};

export type Costs = ReturnType<typeof shareCosts>;

/** Nothing is known before the decision. A visit has one copay, whatever was done. */
export const costsOf = ({ status, services }: ClaimRecord): Costs[] | undefined => {
  if (status === 'inProcess') return undefined;
  const terms = termsOf[typeof status === 'string' ? status : 'processed'];
  return services.map((service, index) => shareCosts(service, index === 0 ? terms : { ...terms, copay: 0 }));
};

export const totalOf = (amounts: readonly number[]) =>
  cents(amounts.reduce((total, amount) => total + amount, 0));
