export const PROVIDER_TYPE = { PCP: 'pcp', MG: 'mg', MG_PCP: 'mg_pcp' } as const;

export const PROVIDER_SEARCH_RADIUS_OPTIONS = ['5', '10', '25', '50', '75', '100'].map((value) => ({
  label: `${value} miles`,
  value,
}));

export const SPECIALTY_OPTIONS_QZ = [
  { label: 'Family Practice', value: '285' },
  { label: 'General Practice', value: '292' },
  { label: 'Geriatric Medicine', value: '294' },
  { label: 'Internal Medicine', value: '318' },
  { label: 'Obstetrics Gynecology', value: '354' },
  { label: 'Pediatrics', value: '403' },
];

/** The other regions don't offer geriatric medicine as primary care. */
export const SPECIALTY_OPTIONS = SPECIALTY_OPTIONS_QZ.filter(({ value }) => value !== '294');

export const SEARCH_BY_OPTIONS = [
  { label: 'Medical Group Name', value: 'MedicalGroup' },
  { label: 'Provider Name', value: 'Provider' },
];
