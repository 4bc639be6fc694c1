import { formerWhitakerClaims, whitakerClaims } from '../claims/whitakers.ts';
import { accountsOfSeveralKinds } from '../spending/accounts.ts';
import { medicalAndDentalLimits } from '../spending/limits.ts';

import { whitakers } from './families.ts';
import { medicalAndPharmacyFeatures as features, pharmacyFeatures } from './features.ts';
import type { SandboxMember } from './types.ts';

const employer = { accountName: 'Quillon', lineOfBusiness: 'Group' } as const;

export const elena: SandboxMember = {
  id: 'elena',
  ...whitakers[0],
  family: whitakers,
  description: {
    en: 'Four plans: one current with 40 claims, one past, one slow and one that fails to open',
    es: 'Cuatro planes: uno vigente con 40 reclamaciones, uno anterior, uno lento y uno que no se abre',
  },
  plans: [
    {
      policyId: '8210450011',
      record: {
        ...employer,
        benefitsType: 'Medical, Dental',
        policyStatus: 'Active',
        planType: 'PPO+, PDENT',
      },
      features,
      pharmacyFeatures,
      claims: whitakerClaims,
      spending: { family: whitakers, limits: medicalAndDentalLimits, accounts: accountsOfSeveralKinds },
    },
    {
      policyId: '8210450022',
      record: { ...employer, benefitsType: 'Dental', policyStatus: 'Cancelled', planType: 'PDENT' },
      home: { healthPlanStatus: 'cancelled' },
      features: ['id-card', 'id-card-info', 'claims', 'coverage', 'contacts'],
      claims: formerWhitakerClaims,
    },
    {
      policyId: '8210450033',
      record: {
        ...employer,
        accountName: 'Slow Harbor',
        benefitsType: 'Medical',
        policyStatus: 'Active',
        planType: 'HMO',
      },
      features,
      pharmacyFeatures,
      trouble: 'slow',
    },
    {
      policyId: '8210450044',
      record: {
        ...employer,
        accountName: 'Broken Bridge',
        benefitsType: 'Medical',
        policyStatus: 'Active',
        planType: 'PPO+',
      },
      features,
      trouble: 'failing',
    },
  ],
};
