/** The kinds of coverage, by the keys under which a coverage document holds their plans. */
export const COVERAGE_TYPE = {
  DENTAL: 'dental',
  MEDICAL: 'medical',
  PRESCRIPTION_DRUG: 'prescriptionDrug',
  TRANSPORTATION: 'transportation',
  VISION: 'vision',
} as const;

export type CoverageType = (typeof COVERAGE_TYPE)[keyof typeof COVERAGE_TYPE];
