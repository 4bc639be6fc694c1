import type { ClaimStatusKey } from '../../src/features/claims/claimStatus';
import type { Amount } from '../../src/features/claims/types';

export interface Patient {
  firstName: string;
  middleInitial?: string;
  lastName: string;
  dateOfBirth: string;
  isDependant?: boolean;
}

/** What a provider did or handed out, at the provider's own price. */
export interface Service {
  description: string;
  price: number;
  /** Drugs only. */
  quantity?: number;
  days?: number;
}

export type Category = 'medical' | 'dental' | 'pharmacy';

/** A claim as the insurer keeps it; what the API says of it is worked out from this. */
export interface ClaimRecord {
  category: Category;
  /** A text that belongs to no status is sent as it is, in both languages. */
  status: ClaimStatusKey | { unknown: string };
  patient: Patient;
  provider: string;
  /** The date of service. */
  date: string;
  services: readonly Service[];
  /** The list doesn't link the claim's detail. */
  hasNoDetail?: boolean;
  /** How the list writes its amounts, for claims that came out of an older system. */
  writesAmount?: (amount: number) => Amount;
}
