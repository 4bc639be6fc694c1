import type { MedicationNote } from '../../../src/features/pharmacy/core/types/cabinet';
import { roundToCents } from '../../format.ts';
import type { Person } from '../../members/types.ts';
import type { Drug } from '../search/drugs.ts';
import type { Pharmacy } from '../search/pharmacies.ts';

export interface Prescription {
  id: number;
  person: Person;
  drug: Drug;
  status: string;
  isPast: boolean;
  filledOn: Date;
  authorizedRefills: number;
  refillsRemaining: number;
  prescriber: string;
  pharmacy: Pharmacy;
  note?: MedicationNote;
  /** The pharmacy sent no drug name, unit or prices. */
  isIncomplete?: boolean;
}

export interface Reminder {
  prescription: Prescription;
  type: string;
  status?: string;
  triggerDate: string;
}

export interface Review {
  id: string;
  person: Person;
  drug: Drug;
  status: string;
  submittedOn: Date;
  /** Why the request was denied or closed without approval. */
  outcome?: 'denied' | 'withdrawn';
  /** Whoever prescribed the drug. */
  requestedBy: string;
}

/** Everything that the pharmacy benefit manager knows about one plan. */
export interface PharmacyRecords {
  prescriptions: Prescription[];
  reminders: Reminder[];
  reviews: Review[];
  /** Whether the savings service has found savings, is still checking, or doesn't know the family. */
  savings: 'found' | 'checking' | 'none';
}

const titleCase = (name: string) => name.charAt(0) + name.slice(1).toLowerCase();

export const namesOf = ({ firstName, lastName }: Person) => ({
  firstName: titleCase(firstName),
  lastName: titleCase(lastName),
});

export const fullNameOf = (person: Person) => Object.values(namesOf(person)).join(' ');

const copays = [0, 10, 35, 70, 120, 180];

/** What the member pays for a month's supply. */
export const copayOf = ({ tier, price }: Drug) => roundToCents(tier ? Math.min(price, copays[tier]) : price);
