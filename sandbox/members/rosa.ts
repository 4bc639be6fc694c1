import { generatedClaims } from '../claims/generated.ts';
import { accountsWithGaps } from '../spending/accounts.ts';
import { medicalLimits } from '../spending/limits.ts';

import { medicalFeatures, pharmacyFeatures } from './features.ts';
import type { SandboxMember } from './types.ts';

const person = { firstName: 'ROSA', lastName: 'DELGADO', dateOfBirth: '1988-09-14' };

export const rosa: SandboxMember = {
  id: 'rosa',
  ...person,
  mid: '400218648',
  description: {
    en: 'One plan with medical and pharmacy benefits, and one claim',
    es: 'Un plan con beneficios médicos y de farmacia, y una reclamación',
  },
  plans: [
    {
      policyId: '8210490011',
      record: {
        accountName: 'Quillon',
        lineOfBusiness: 'Group',
        benefitsType: 'Medical, Pharmacy',
        policyStatus: 'Active',
        planType: 'PPO+, RX',
      },
      features: [...medicalFeatures, 'find-care-rx', 'id-card-info'],
      pharmacyFeatures,
      authorizations: 2,
      claims: (now) => generatedClaims({ family: [person], count: 1 }, now),
      spending: { family: [person], limits: medicalLimits, accounts: accountsWithGaps },
    },
  ],
};
