import { drugClaims } from '../claims/drugClaims.ts';

import { familyOf } from './families.ts';
import { basicFeatures, pharmacyFeatures } from './features.ts';
import type { SandboxMember } from './types.ts';

const family = familyOf({
  firstName: 'PRIYA',
  lastName: 'RAMAN',
  dateOfBirth: '1972-11-03',
  mid: '400218662',
  gender: 'F',
});

export const priya: SandboxMember = {
  id: 'priya',
  ...family[0],
  family,
  description: {
    en: 'Pharmacy benefits only',
    es: 'Solo beneficios de farmacia',
  },
  plans: [
    {
      policyId: '8210470011',
      record: {
        accountName: 'Kovrell',
        lineOfBusiness: 'Group',
        benefitsType: 'Pharmacy',
        policyStatus: 'Active',
        planType: 'RX',
      },
      features: [...basicFeatures, 'find-care-rx', 'pharmacy-search'],
      pharmacyFeatures,
      claims: (now) => drugClaims('priya', family, now, 4),
    },
  ],
};
