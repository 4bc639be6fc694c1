import { drugClaims } from '../claims/drugClaims.ts';
import { generatedClaims } from '../claims/generated.ts';
import { savingsAccount } from '../spending/accounts.ts';
import { medicalAndDentalLimits } from '../spending/limits.ts';

import { familyOf } from './families.ts';
import { medicalAndPharmacyFeatures, pharmacyFeatures } from './features.ts';
import type { SandboxMember } from './types.ts';

const family = familyOf(
  { firstName: 'GRACE', lastName: 'LINDHOLM', dateOfBirth: '1976-04-02', mid: '400218686', gender: 'F' },
  {
    spouse: { firstName: 'ANDERS', middleInitial: 'P', dateOfBirth: '1974-12-11', gender: 'M' },
    children: [
      { firstName: 'NORA', dateOfBirth: '2009-02-17', gender: 'F' },
      { firstName: 'FELIX', dateOfBirth: '2011-07-30', gender: 'M' },
      { firstName: 'OSCAR', dateOfBirth: '2011-07-30', gender: 'M' },
      { firstName: 'LIV', dateOfBirth: '2015-10-05', gender: 'F' },
      { firstName: 'EMIL', dateOfBirth: '2019-01-23', gender: 'M' },
    ],
  },
);

export const grace: SandboxMember = {
  id: 'grace',
  ...family[0],
  family,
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
      features: medicalAndPharmacyFeatures,
      pharmacyFeatures,
      claims: (now) => [
        ...drugClaims('grace', family, now),
        ...generatedClaims({ family, count: 2500, years: 6 }, now),
      ],
      spending: { family, limits: medicalAndDentalLimits, accounts: savingsAccount },
    },
  ],
};
