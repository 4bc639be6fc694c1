import type { ClaimStatusKey } from '../../src/features/claims/claimStatus';
import type { Amount } from '../../src/features/claims/types';
import type { Localized } from '../members/types.ts';

export interface Patient {
  firstName: string;
  middleInitial?: string;
  lastName: string;
  dateOfBirth: string;
  isDependant?: boolean;
}

/** A service or drug, at the provider's list price. */
export interface Service {
  description: Localized;
  price: number;
  /** Drugs only. */
  quantity?: number;
  days?: number;
}

export type Category = 'medical' | 'dental' | 'pharmacy';

/** How the price of a claim is shared. Amounts are in dollars, shares are fractions. */
export interface Terms {
  /** The network's share off the list price. */
  discount: number;
  /** What is left of the member's deductible. */
  deductible: number;
  copay: number;
  coinsurance: number;
  /** Of what the member doesn't pay, the share that another insurer pays. */
  otherInsurance: number;
  /** The plan pays nothing and the member owes the full price. */
  isDenied: boolean;
}

/** The stored claim that API responses are derived from. */
export interface ClaimRecord {
  category: Category;
  /** An unknown status is sent untranslated in both languages. */
  status: ClaimStatusKey | { unknown: string };
  patient: Patient;
  provider: string;
  /** The date of service. */
  date: string;
  services: readonly Service[];
  /** Drugs only. */
  prescriptionId?: number;
  /** Where they differ from the usual terms of the status. */
  terms?: Partial<Terms>;
  isOutOfNetwork?: boolean;
  /** The list doesn't link the claim's detail. */
  hasNoDetail?: boolean;
  /** Formats amounts in the list response, to simulate claims from a legacy system. */
  formatAmount?: (amount: number) => Amount;
}
