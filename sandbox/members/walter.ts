import { generatedClaims } from '../claims/generated.ts';
import { medicalLimits } from '../spending/limits.ts';

import { familyOf } from './families.ts';
import { medicalFeatures, without } from './features.ts';
import type { SandboxMember } from './types.ts';

const family = familyOf({
  firstName: 'WALTER',
  lastName: 'NAKAMURA',
  dateOfBirth: '1951-09-17',
  mid: '400218740',
  gender: 'M',
});

export const walter: SandboxMember = {
  id: 'walter',
  ...family[0],
  family,
  description: {
    en: 'A Medicare supplement plan',
    es: 'Un plan suplementario de Medicare',
  },
  plans: [
    {
      policyId: '8210540011',
      record: {
        accountName: 'Quillon',
        lineOfBusiness: 'Retail',
        benefitsType: 'Medical',
        policyStatus: 'Active',
        planType: 'MEDSUPP',
      },
      home: { subLineOfBusiness: 'Medicare', marketingSalesOptOutEnabled: true },
      features: without(medicalFeatures, 'spending-accounts'),
      claims: (now) => generatedClaims({ family, count: 6, categories: ['medical'] }, now),
      spending: { family, limits: medicalLimits },
    },
  ],
};
