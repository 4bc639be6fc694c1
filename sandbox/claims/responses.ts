import { CLAIM_CATEGORIES } from '../../src/features/claims/claimCategory.ts';
import type { Claim, ClaimDetailRecord } from '../../src/features/claims/types';
import { badgeComponentTexts } from '../../src/resources/translations/components/badge.ts';
import type { Language } from '../language.ts';

import type { ClaimRecord } from './claim.ts';
import { costsOf, totalOf, type Costs } from './costs.ts';
import { ageOn } from './providers.ts';

const categoryTexts = {
  medical: { en: CLAIM_CATEGORIES.MEDICAL, es: CLAIM_CATEGORIES.MEDICAL_ES },
  dental: { en: CLAIM_CATEGORIES.DENTAL, es: CLAIM_CATEGORIES.DENTAL_ES },
  pharmacy: { en: CLAIM_CATEGORIES.PHARMACY, es: CLAIM_CATEGORIES.PHARMACY_ES },
};

/** The system for dental claims adds a time. */
const dateFrom = (category: ClaimRecord['category'], date: string) =>
  category === 'dental' ? `${date}T00:00:00` : date;

/** Fields shared by the list and detail responses. */
const commonFields = ({ status, category, provider, date }: ClaimRecord, language: Language) => ({
  claimStatusDescription:
    typeof status === 'string' ? badgeComponentTexts.badge[status][language] : status.unknown,
  insuranceClaimCategory: categoryTexts[category][language],
  billingProvider: { name: provider },
  billingBeginDate: dateFrom(category, date),
});

export interface NumberedClaim extends ClaimRecord {
  id: string;
}

const sumOf = (costs: Costs[] | undefined, name: keyof Costs) =>
  costs && totalOf(costs.map((cost) => cost[name]));

const billed = ({ services }: ClaimRecord) => totalOf(services.map(({ price }) => price));

export const claimListItem = (claim: NumberedClaim, language: Language, url: string): Claim => {
  const { id, patient, hasNoDetail, formatAmount = (amount) => amount } = claim;
  const owed = sumOf(costsOf(claim), 'owed');
  return {
    claimId: id,
    ...commonFields(claim, language),
    patientFirstName: patient.firstName,
    patientMiddleInitial: patient.middleInitial,
    patientLastName: patient.lastName,
    patientBirthDate: dateFrom(claim.category, patient.dateOfBirth),
    totalBilled: formatAmount(billed(claim)),
    patientShareAmount: owed === undefined ? undefined : formatAmount(owed),
    _links: hasNoDetail ? {} : { 'claims-detail-v2': { href: url } },
  };
};

/** The pharmacy records number a fill the same way. */
export const claimNumber = ({
  id,
  date,
  prescriptionId,
}: Pick<NumberedClaim, 'id' | 'date' | 'prescriptionId'>) =>
  `${date.replaceAll('-', '')}${prescriptionId ?? id}`;

const serviceLines = (claim: ClaimRecord, costs: Costs[] | undefined, language: Language) =>
  claim.services.map(({ description, price }, index) => ({
    serviceDescription: description[language],
    billedAmount: price,
    patientShareAmount: costs?.[index].owed,
    totalAppliedDeductibleAmount: costs?.[index].deductible,
    totalCopayAmount: costs?.[index].copay,
    totalCoinsuranceAmount: costs?.[index].coinsurance,
  }));

const drugLines = ({ services }: ClaimRecord) =>
  services.map(({ description, quantity, days }) => ({
    drugName: description.en,
    quantityDispensed: quantity,
    drugSupplyDayCount: days,
  }));

/** An adult dependant's prescriptions are hidden from the rest of the family. */
const isWithheld = ({ patient, date }: ClaimRecord) => !!patient.isDependant && ageOn(date, patient) >= 18;

const linesOf = (
  claim: ClaimRecord,
  costs: Costs[] | undefined,
  language: Language,
): Partial<ClaimDetailRecord> => {
  if (claim.category !== 'pharmacy') {
    return { [claim.category]: { serviceLines: serviceLines(claim, costs, language) } };
  }
  return { pharmacy: isWithheld(claim) ? null : { serviceLines: drugLines(claim) } };
};

export const claimDetail = (claim: NumberedClaim, language: Language, eobUrl: string): ClaimDetailRecord => {
  const costs = costsOf(claim);
  const { firstName, lastName } = claim.patient;
  return {
    ...commonFields(claim, language),
    patient: { firstName, lastName },
    documentControlNumber: claimNumber(claim),
    eobAvailable: !!costs,
    csPhone: claim.category === 'pharmacy' ? undefined : '(800) 555-0142',
    totalBilledAmount: billed(claim),
    totalNetworkDiscountsAndReductions: sumOf(costs, 'discount'),
    totalPaidAmount: sumOf(costs, 'plan'),
    totalOtherInsurancePaidAmount: sumOf(costs, 'other'),
    totalPatientShareAmount: sumOf(costs, 'owed'),
    ...linesOf(claim, costs, language),
    _links: costs && { 'eob-v2': { href: eobUrl } },
  };
};
