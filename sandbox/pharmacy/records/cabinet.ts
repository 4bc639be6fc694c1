import { addDays } from 'date-fns/addDays';
import { subDays } from 'date-fns/subDays';

import type { DocumentLinks } from '../../../src/core/store/member';
import type {
  CabinetMedication,
  MedicationDetailsResponse,
  MedicationReminder,
  MedicineCabinetResponse,
  RxHistoryResponse,
} from '../../../src/features/pharmacy/core/types/cabinet';
import { claimNumber } from '../../claims/responses.ts';
import { apiDate, roundToCents } from '../../format.ts';
import type { Language } from '../../language.ts';
import type { Person } from '../../members/types.ts';
import type { Drug } from '../search/drugs.ts';

import { copayOf, fullNameOf, namesOf, type Prescription, type Reminder } from './records.ts';

/** Makes the link to a path below the plan's pharmacy URL. */
export type LinkTo = (path: string) => { href: string };

export const daysOfSupply = 30;

const rxNumberOf = ({ id }: Prescription) => String(6_300_000 + id * 7);

const spanishForms: Record<string, string> = {
  Tablet: 'Tableta',
  'Extended-Release Tablet': 'Tableta de liberación prolongada',
  Capsule: 'Cápsula',
  Pen: 'Pluma',
  Inhaler: 'Inhalador',
  'Nasal Spray': 'Aerosol nasal',
};

function drugOf({ drug, isIncomplete }: Prescription, language: Language) {
  const [dosageStrength, unit] = drug.strength.split(' ');
  return {
    dosageForm: language === 'es' ? spanishForms[drug.form] : drug.form,
    dosageStrength,
    ...(!isIncomplete && { drugName: drug.product, drugStrengthUnit: unit }),
  };
}

const medicationLinks = ({ id }: Prescription, linkTo: LinkTo) => ({
  drugInfo: linkTo(`medications/${id}/drugInfo`),
  medicationDetails: linkTo(`medications/${id}`),
});

function medicationOf(prescription: Prescription, language: Language): Omit<CabinetMedication, '_links'> {
  const { drug, filledOn, pharmacy, refillsRemaining, isIncomplete } = prescription;
  return {
    ...drugOf(prescription, language),
    nationalDrugCode: drug.ndc,
    rxNumber: rxNumberOf(prescription),
    rxStatus: prescription.status,
    pastMedicineFlag: prescription.isPast ? 'Past' : 'Current',
    prescriberName: prescription.prescriber,
    drugFillDate: apiDate(filledOn),
    nextRefillDate: refillsRemaining > 0 ? apiDate(addDays(filledOn, daysOfSupply)) : undefined,
    authorizedRefillCount: prescription.authorizedRefills,
    refillsRemaining,
    lastFillDetails: {
      lastRefillDate: apiDate(filledOn),
      pharmacyNpi: pharmacy.npi,
      pharmacyPhoneNumber: isIncomplete ? '0000000000' : pharmacy.phone,
      ...(!isIncomplete && {
        pharmacyName: pharmacy.name,
        totalPrice: roundToCents(drug.price),
        memberPaidAmount: copayOf(drug),
      }),
    },
  };
}

/** The amount of a drug that isn't counted comes with its unit. */
const quantityOf = ({ recommended30DayQty: quantity }: Drug) =>
  Number.isInteger(quantity) ? quantity : `${quantity} GM`;

export const cabinetResponse = (
  family: readonly Person[],
  prescriptions: readonly Prescription[],
  linkTo: LinkTo,
  language: Language,
  familyLinks: DocumentLinks = {},
): MedicineCabinetResponse =>
  family.map((person) => ({
    mid: Number(person.mid),
    ...namesOf(person),
    medications: prescriptions
      .filter((prescription) => prescription.person === person)
      .map((prescription) => ({
        ...medicationOf(prescription, language),
        _links: { ...medicationLinks(prescription, linkTo), ...familyLinks },
      })),
  }));

export function detailsResponse(
  prescription: Prescription,
  linkTo: LinkTo,
  language: Language,
): MedicationDetailsResponse {
  const { id, drug, person, note } = prescription;
  const notes = linkTo('notes');
  return {
    ...medicationOf(prescription, language),
    mid: Number(person.mid),
    medicineId: id,
    notes: note ? [note] : [],
    specialtyDrug: !!drug.specialty,
    quantityDispensed: quantityOf(drug),
    refillInfo: {
      daysOfSupply,
      ...(!prescription.isIncomplete && {
        estimatedRefillCost: copayOf(drug),
        perUnitPrice: `$${(copayOf(drug) / drug.recommended30DayQty).toFixed(2)}`,
      }),
    },
    _links: {
      rxHistorySummary: linkTo(`medications/${id}/history`),
      createNotes: notes,
      updateNotes: notes,
      deleteNotes: notes,
    },
  };
}

export const fillCount = ({ authorizedRefills, refillsRemaining }: Prescription) =>
  1 + authorizedRefills - refillsRemaining;

/**
 * One claim for the first fill and one for each refill, newest first. Asthma drugs begin with the reversal of the newest
 * one, which has the same number.
 */
export function historyResponse(prescription: Prescription, language: Language): RxHistoryResponse {
  const { id, drug, isIncomplete } = prescription;
  const prescriptionInformation = Array.from({ length: fillCount(prescription) }, (_, index) => {
    const filledOn = apiDate(subDays(prescription.filledOn, index * daysOfSupply));
    return {
      ...drugOf(prescription, language),
      documentControlNumber: claimNumber({ id: String(id), date: filledOn }),
      pharmacy: prescription.pharmacy.name,
      patient: fullNameOf(prescription.person),
      filledOn,
      prescriptionNumber: rxNumberOf(prescription),
      quantity: quantityOf(drug),
      daysSupply: daysOfSupply,
      ...(!isIncomplete && {
        totalAllowed: roundToCents(drug.price),
        amountYouMayOwe: copayOf(drug),
        memberPaid: copayOf(drug),
      }),
    };
  });
  const [newest] = prescriptionInformation;
  const reversal = {
    ...newest,
    ...(!isIncomplete && {
      totalAllowed: -roundToCents(drug.price),
      amountYouMayOwe: -copayOf(drug),
      memberPaid: -copayOf(drug),
    }),
  };
  const isReversed = drug.drugClass === 'asthma';
  return {
    memberPrescriptions: [
      {
        prescriptionInformation: isReversed
          ? [reversal, ...prescriptionInformation]
          : prescriptionInformation,
      },
    ],
  };
}

export const reminderResponse = (
  { prescription, ...reminder }: Reminder,
  linkTo: LinkTo,
): MedicationReminder => ({
  ...reminder,
  medicineClaimId: prescription.id,
  medicineName: prescription.drug.product,
  memberName: fullNameOf(prescription.person),
  _links: {
    ...medicationLinks(prescription, linkTo),
    snoozeReminder: linkTo('reminders/snooze?requestingTimestamp={requestingTimestamp}'),
    dismissReminder: linkTo('reminders/dismiss?requestingTimestamp={requestingTimestamp}'),
  },
});
