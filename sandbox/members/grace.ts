import { generatedClaims } from '../claims/generated.ts';
import { savingsAccount } from '../spending/accounts.ts';
import { medicalAndDentalLimits } from '../spending/limits.ts';

import { medicalFeatures, pharmacyFeatures } from './features.ts';
import type { SandboxMember } from './types.ts';

const person = { firstName: 'GRACE', lastName: 'LINDHOLM', dateOfBirth: '1976-04-02' };

const child = (firstName: string, dateOfBirth: string) => ({
  ...person,
  firstName,
  dateOfBirth,
  isDependant: true,
});

const family = [
  person,
  { ...person, firstName: 'ANDERS', middleInitial: 'P', dateOfBirth: '1974-12-11' },
  child('NORA', '2009-02-17'),
  child('FELIX', '2011-07-30'),
  child('OSCAR', '2011-07-30'),
  child('LIV', '2015-10-05'),
  child('EMIL', '2019-01-23'),
];

export const grace: SandboxMember = {
  id: 'grace',
  ...person,
  mid: '400218686',
  description: {
    en: 'A large family with 3,000 claims',
    es: 'Una familia numerosa con 3,000 reclamaciones',
  },
  plans: [
    {
      policyId: '8210500011',
      record: {
        accountName: 'Quillon',
        lineOfBusiness: 'Group',
        benefitsType: 'Medical, Dental, Pharmacy',
        policyStatus: 'Active',
        planType: 'PPO+, PDENT, RX',
      },
      features: [...medicalFeatures, 'find-care-rx', 'id-card-info'],
      pharmacyFeatures,
      claims: (now) => generatedClaims({ family, count: 3000, years: 6 }, now),
      spending: { family, limits: medicalAndDentalLimits, accounts: savingsAccount },
    },
  ],
};
