/** Coverage types; the values are the plan keys in a coverage response. */
export const COVERAGE_TYPE = {
  DENTAL: 'dental',
  MEDICAL: 'medical',
  PRESCRIPTION_DRUG: 'prescriptionDrug',
  TRANSPORTATION: 'transportation',
  VISION: 'vision',
} as const;

export type CoverageType = (typeof COVERAGE_TYPE)[keyof typeof COVERAGE_TYPE];
