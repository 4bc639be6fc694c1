/** The family in the sample data: one subscriber, one spouse, one dependant. */
export const sampleFamily = {
  subscriber: {
    firstName: 'ELENA',
    lastName: 'WHITAKER',
    dateOfBirth: '1980-01-19',
    memberId: '842200101',
  },
  spouse: { firstName: 'MARCUS', lastName: 'WHITAKER', dateOfBirth: '1981-06-16', memberId: '842200102' },
  dependant: { firstName: 'JUNE', lastName: 'WHITAKER', dateOfBirth: '2001-01-29', memberId: '842200103' },
} as const;

/** The family's two policies. */
export const samplePolicies = {
  first: 'KV^4821^QV1^000842^0113^20200101',
  second: 'KV^4821^QV1^000842^0127^20200101',
} as const;
