import type { ClaimStatusKey } from '../../src/features/claims/claimStatus';
import type { Amount } from '../../src/features/claims/types';

export interface Patient {
  firstName: string;
  middleInitial?: string;
  lastName: string;
  dateOfBirth: string;
  isDependant?: boolean;
}

/** A service or drug, at the provider's list price. */
export interface Service {
  description: string;
  price: number;
  /** Drugs only. */
  quantity?: number;
  days?: number;
}

export type Category = 'medical' | 'dental' | 'pharmacy';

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
  /** The list doesn't link the claim's detail. */
  hasNoDetail?: boolean;
  /** Formats amounts in the list response, to simulate claims from a legacy system. */
  formatAmount?: (amount: number) => Amount;
}
