import { idOf, numberOf, phoneOf, textOf, textOrEmpty } from '@core/api/normalize';
import { flag, links, listOf, listResponse, record, recordResponse, type Reader } from '@core/api/readers';

import type {
  CabinetMedication,
  CabinetMember,
  DrugInfoResponse,
  LastFillDetails,
  MedicationDetailsResponse,
  MedicationNote,
  MedicationReminder,
  PastPharmacyClaim,
  Quantity,
  RxHistoryResponse,
} from '../types/cabinet';

import { monograph } from './drugs';

const dosage = { dosageForm: textOf, dosageStrength: textOf, drugStrengthUnit: textOf };

const quantity: Reader<Quantity | undefined> = (value) => numberOf(value) ?? textOf(value);

const prescription = {
  ...dosage,
  drugName: textOf,
  nationalDrugCode: textOf,
  rxNumber: textOf,
  rxStatus: textOf,
  pastMedicineFlag: textOf,
  prescriberName: textOf,
  drugFillDate: textOf,
  nextRefillDate: textOf,
  authorizedRefillCount: numberOf,
  refillsRemaining: numberOf,
  lastFillDetails: record<LastFillDetails>({
    lastRefillDate: textOf,
    memberPaidAmount: numberOf,
    pharmacyName: textOf,
    pharmacyNpi: textOf,
    pharmacyPhoneNumber: phoneOf,
    totalPrice: numberOf,
  }),
  _links: links,
};

export const readMedicineCabinet = listResponse(
  record<CabinetMember>({
    mid: textOrEmpty,
    firstName: textOf,
    lastName: textOf,
    medications: listOf(record<CabinetMedication>(prescription)),
  }),
);

export const readNote = record<MedicationNote>({ noteId: idOf, note: textOrEmpty });

export const readMedicationDetails = recordResponse(
  record<MedicationDetailsResponse>({
    ...prescription,
    mid: numberOf,
    medicineId: numberOf,
    notes: listOf(readNote),
    specialtyDrug: flag,
    quantityDispensed: quantity,
    refillInfo: record<MedicationDetailsResponse['refillInfo']>({
      daysOfSupply: quantity,
      estimatedRefillCost: numberOf,
      perUnitPrice: textOf,
    }),
  }),
);

export const readDrugInfo = recordResponse(
  record<DrugInfoResponse>({
    drugDetails: listOf(record({ drugCode: textOf })),
    monographDetails: monograph,
  }),
);

const pastClaim = record<PastPharmacyClaim>({
  ...dosage,
  documentControlNumber: textOf,
  pharmacy: textOf,
  patient: textOf,
  filledOn: textOf,
  totalAllowed: numberOf,
  amountYouMayOwe: numberOf,
  memberPaid: numberOf,
  drugName: textOf,
  prescriptionNumber: textOf,
  quantity,
  daysSupply: quantity,
});

export const readRxHistory = recordResponse(
  record<RxHistoryResponse>({
    memberPrescriptions: listOf(record({ prescriptionInformation: listOf(pastClaim) })),
  }),
);

export const readReminders = listResponse(
  record<MedicationReminder>({
    medicineClaimId: idOf,
    type: textOrEmpty,
    status: textOf,
    // An update sends it back unchanged, even a placeholder.
    triggerDate: (value) => (typeof value === 'string' ? value : ''),
    medicineName: textOrEmpty,
    memberName: textOf,
    _links: links,
  }),
);
