/** The category values sent by the server, in English and Spanish. */
export const CLAIM_CATEGORIES = {
  MEDICAL: 'MEDICAL',
  MEDICAL_ES: 'SERVICIOS MÉDICOS',
  DENTAL: 'DENTAL',
  DENTAL_ES: 'SERVICIOS ODONTOLÓGICOS',
  PHARMACY: 'PHARMACY',
  PHARMACY_ES: 'FARMACIA',
} as const;

export const isMedicalClaimCategory = (category?: string): boolean =>
  category === CLAIM_CATEGORIES.MEDICAL || category === CLAIM_CATEGORIES.MEDICAL_ES;

export const isDentalClaimCategory = (category?: string): boolean =>
  category === CLAIM_CATEGORIES.DENTAL || category === CLAIM_CATEGORIES.DENTAL_ES;

export const isPharmacyClaimCategory = (category?: string): boolean =>
  category === CLAIM_CATEGORIES.PHARMACY || category === CLAIM_CATEGORIES.PHARMACY_ES;

interface CategoryLabels {
  coverageTypeMedical: string;
  coverageTypeDental: string;
  coverageTypePrescription: string;
}

/** Only the English categories have a label; any other returns an empty string. */
export const getClaimCategoryLabel = (labels: CategoryLabels, category?: string): string => {
  if (category === CLAIM_CATEGORIES.MEDICAL) return labels.coverageTypeMedical;
  if (category === CLAIM_CATEGORIES.DENTAL) return labels.coverageTypeDental;
  return category === CLAIM_CATEGORIES.PHARMACY ? labels.coverageTypePrescription : '';
};
