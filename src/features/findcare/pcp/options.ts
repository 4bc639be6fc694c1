export const PROVIDER_TYPE = { PCP: 'pcp', MG: 'mg', MG_PCP: 'mg_pcp' } as const;

/** In miles. */
export const PROVIDER_SEARCH_RADIUS_OPTIONS = ['5', '10', '25', '50', '75', '100'];

/** `value` is the server's code, and `key` names the label's translation. */
export const SPECIALTY_OPTIONS_QZ = [
  { key: 'familyPractice', value: '285' },
  { key: 'generalPractice', value: '292' },
  { key: 'geriatricMedicine', value: '294' },
  { key: 'internalMedicine', value: '318' },
  { key: 'obstetricsGynecology', value: '354' },
  { key: 'pediatrics', value: '403' },
] as const;

/** The other regions don't offer geriatric medicine as primary care. */
export const SPECIALTY_OPTIONS = SPECIALTY_OPTIONS_QZ.filter(({ key }) => key !== 'geriatricMedicine');

export const SEARCH_BY_OPTIONS = [
  { key: 'medicalGroupName', value: 'MedicalGroup' },
  { key: 'providerName', value: 'Provider' },
] as const;
