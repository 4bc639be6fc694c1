import type { MemberOption } from '@ui/filters/model';

import type { RefillStatusTag } from '../constants';

import type { Link, Links, MemberId } from './common';
import type { MonographDetails } from './drugs';

/** A number, or a text such as "6.7 GM". Only for display. */
export type Quantity = number | string;

export interface LastFillDetails {
  lastRefillDate?: string;
  memberPaidAmount?: number;
  pharmacyName?: string;
  pharmacyNpi?: string;
  pharmacyPhoneNumber?: string;
  totalPrice?: number;
}

interface Prescription {
  drugName?: string;
  nationalDrugCode?: string;
  rxNumber?: string;
  /** One of `MEDICINE_CABINET_REFILL_STATUSES`. */
  rxStatus?: string;
  /** One of `MEDICINE_CABINET_PAST_MEDICINE`. */
  pastMedicineFlag?: string;
  prescriberName?: string;
  drugFillDate?: string;
  nextRefillDate?: string;
  refillsRemaining?: number;
  dosageForm?: string;
  dosageStrength?: string;
  drugStrengthUnit?: string;
}

export interface CabinetMedication extends Prescription {
  authorizedRefillCount?: number;
  lastFillDetails: LastFillDetails;
  _links: Links<'drugInfo' | 'medicationDetails' | 'reminders'>;
}

export interface CabinetMember {
  mid: MemberId;
  firstName?: string;
  lastName?: string;
  medications: CabinetMedication[];
}

export type MedicineCabinetResponse = CabinetMember[];

/** One medication of one member, as the lists show it. */
export interface PrescriptionRow extends Prescription {
  member: string;
  mid: MemberId;
  memberInfo: MemberOption;
  drugName: string;
  lowerCaseDrugName?: string;
  lastRefillDate?: string;
  pharmacyNpi?: string;
  drugInfoUrl?: Link;
  medicationDetailsUrl?: Link;
  refillStatus?: RefillStatusTag;
  /** The formatted next refill date, or "N/A". */
  refillDate: string;
  clinicalReviewStatus: string | null;
  effectuationDate: string | null;
}

export interface MedicationNote {
  noteId: number | string;
  note: string;
}

export interface MedicationDetailsResponse extends Prescription {
  mid?: number;
  medicineId?: number;
  notes: MedicationNote[];
  specialtyDrug?: boolean;
  authorizedRefillCount?: number;
  quantityDispensed?: Quantity;
  refillInfo: { daysOfSupply?: Quantity; estimatedRefillCost?: number; perUnitPrice?: string };
  lastFillDetails: LastFillDetails;
  _links: Links<'rxHistorySummary' | 'createNotes' | 'updateNotes' | 'deleteNotes'>;
}

export interface DrugInfoResponse {
  drugDetails: { drugCode?: string }[];
  monographDetails: MonographDetails;
}

export interface PastPharmacyClaim {
  documentControlNumber?: string;
  pharmacy?: string;
  patient?: string;
  filledOn?: string;
  totalAllowed?: number;
  amountYouMayOwe?: number;
  memberPaid?: number;
  drugName?: string;
  dosageForm?: string;
  dosageStrength?: string;
  drugStrengthUnit?: string;
  prescriptionNumber?: string;
  quantity?: Quantity;
  daysSupply?: Quantity;
}

export interface RxHistoryResponse {
  memberPrescriptions: { prescriptionInformation: PastPharmacyClaim[] }[];
}

export interface MedicationReminder {
  /** Shared by the reminders of one prescription. */
  medicineClaimId: number | string;
  /** One of `PHARMACY_REMINDER_TYPES`. */
  type: string;
  /** One of `PHARMACY_REMINDER_STATUSES`; anything else is an active reminder. */
  status?: string;
  triggerDate: string;
  medicineName: string;
  memberName?: string;
  _links: Links<'snoozeReminder' | 'dismissReminder' | 'drugInfo' | 'medicationDetails'>;
}

/** The body of the PUT that snoozes or dismisses a reminder. */
export interface ReminderUpdate extends Pick<MedicationReminder, 'medicineClaimId' | 'triggerDate' | 'type'> {
  status: string;
  statusDayCount: number;
}
