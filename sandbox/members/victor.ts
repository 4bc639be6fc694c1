import { generatedClaims } from '../claims/generated.ts';
import { dentalLimits, networkOnlyLimits, tieredLimits } from '../spending/limits.ts';

import { familyOf } from './families.ts';
import { medicalFeatures, pharmacyFeatures } from './features.ts';
import type { SandboxMember } from './types.ts';

const family = familyOf(
  { firstName: 'VICTOR', lastName: 'SALAZAR', dateOfBirth: '1971-03-12', mid: '400218710', gender: 'M' },
  {
    spouse: { firstName: 'ADELA', dateOfBirth: '1973-10-08', gender: 'F' },
    children: [
      { firstName: 'VICTOR', dateOfBirth: '2003-05-21', gender: 'M' },
      { firstName: 'LUCIA', dateOfBirth: '2012-11-30', gender: 'F' },
    ],
  },
);

export const victor: SandboxMember = {
  id: 'victor',
  ...family[0],
  family,
  description: {
    en: 'Two policies, several network tiers, and a son with the same name',
    es: 'Dos pólizas, varios niveles de red y un hijo con el mismo nombre',
  },
  plans: [
    {
      policyId: '8210510011',
      record: {
        accountName: 'Kovrell',
        lineOfBusiness: 'Group',
        benefitsType: 'Medical, Dental, Pharmacy',
        policyStatus: 'Active',
        planType: 'PPO+, PDENT, RX',
      },
      features: [...medicalFeatures, 'find-care-rx'],
      pharmacyFeatures,
      claims: (now) => generatedClaims({ family, count: 6, categories: ['medical'] }, now),
      spending: { family, limits: tieredLimits, secondPolicy: { ...networkOnlyLimits, ...dentalLimits } },
    },
  ],
};
