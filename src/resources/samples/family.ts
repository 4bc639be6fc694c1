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

export { samplePolicies } from './policyIds.ts';
