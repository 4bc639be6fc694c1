/** The family that the sample records tell of: one subscriber, one spouse, one dependant. */
export const sampleFamily = {
  subscriber: { firstName: 'ELENA', lastName: 'WHITAKER', dateOfBirth: '1980-01-19' },
  spouse: { firstName: 'MARCUS', lastName: 'WHITAKER', dateOfBirth: '1981-06-16' },
  dependant: { firstName: 'JUNE', lastName: 'WHITAKER', dateOfBirth: '2001-01-29' },
} as const;
