import { generatedClaims } from '../claims/generated.ts';
import { dentalLimits } from '../spending/limits.ts';

import { familyOf } from './families.ts';
import { basicFeatures } from './features.ts';
import type { SandboxMember } from './types.ts';

const family = familyOf({
  firstName: 'NOAH',
  lastName: 'FERRARO',
  dateOfBirth: '1996-12-04',
  mid: '400218750',
  gender: 'M',
});

export const noah: SandboxMember = {
  id: 'noah',
  ...family[0],
  family,
  description: {
    en: 'Dental benefits only',
    es: 'Solo beneficios dentales',
  },
  plans: [
    {
      policyId: '8210550011',
      record: {
        accountName: 'Kovrell',
        lineOfBusiness: 'Group',
        benefitsType: 'Dental',
        policyStatus: 'Active',
        planType: 'PDENT',
      },
      features: [...basicFeatures, 'find-care', 'findCareConcept', 'tiered-spending-summary'],
      claims: (now) => generatedClaims({ family, count: 6, categories: ['dental'] }, now),
      spending: { family, limits: dentalLimits },
    },
  ],
};
