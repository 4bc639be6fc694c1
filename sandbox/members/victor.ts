import { subDays } from 'date-fns/subDays';

import { drugClaims } from '../claims/drugClaims.ts';
import { visit } from '../claims/visit.ts';
import { dentalLimits, networkOnlyLimits, tieredLimits } from '../spending/limits.ts';

import { familyOf } from './families.ts';
import { medicalAndPharmacyFeatures, pharmacyFeatures } from './features.ts';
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

const [father, adela, son, lucia] = family;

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
      features: medicalAndPharmacyFeatures,
      pharmacyFeatures,
      claims: (now) => [
        visit(lucia, 'paid', subDays(now, 10), 'Office visit'),
        visit(father, 'processed', subDays(now, 19), 'Electrocardiogram'),
        visit(son, 'partiallyPaid', subDays(now, 37), 'X-ray of the wrist'),
        visit(adela, 'fullyPaid', subDays(now, 52), 'Cleaning'),
        { ...visit(son, 'processed', subDays(now, 80), 'Root canal'), terms: { deductible: 50 } },
        visit(father, 'paid', subDays(now, 145), 'Cardiology consultation'),
        ...drugClaims('victor', family, now),
      ],
      spending: { family, limits: tieredLimits, secondPolicy: { ...networkOnlyLimits, ...dentalLimits } },
    },
  ],
};
