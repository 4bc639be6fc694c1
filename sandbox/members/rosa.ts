import { subDays } from 'date-fns/subDays';

import { visit } from '../claims/visit.ts';
import { accountsWithGaps } from '../spending/accounts.ts';
import { medicalLimits } from '../spending/limits.ts';

import { familyOf } from './families.ts';
import { medicalAndPharmacyFeatures, pharmacyFeatures } from './features.ts';
import type { SandboxMember } from './types.ts';

const family = familyOf({
  firstName: 'ROSA',
  lastName: 'DELGADO',
  dateOfBirth: '1988-09-14',
  mid: '400218648',
  gender: 'F',
});

export const rosa: SandboxMember = {
  id: 'rosa',
  ...family[0],
  family,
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
      features: medicalAndPharmacyFeatures,
      pharmacyFeatures,
      claims: (now) => [visit(family[0], 'discountsApplied', subDays(now, 33), 'Office visit')],
      spending: { family, limits: medicalLimits, accounts: accountsWithGaps },
    },
  ],
};
