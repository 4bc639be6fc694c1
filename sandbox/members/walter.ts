import { subDays } from 'date-fns/subDays';

import { visit } from '../claims/visit.ts';
import { supplementLimits } from '../spending/limits.ts';

import { familyOf } from './families.ts';
import { individualFeatures } from './features.ts';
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
      features: individualFeatures,
      claims: (now) => [
        visit(family[0], 'noActionNeeded', subDays(now, 13), 'Electrocardiogram'),
        visit(family[0], 'inProcess', subDays(now, 16), 'Blood tests'),
        visit(family[0], 'paid', subDays(now, 47), 'Office visit'),
        visit(family[0], 'noActionNeeded', subDays(now, 119), 'Skin biopsy', 'Pathology'),
        visit(family[0], 'discountsApplied', subDays(now, 262), 'Cardiology consultation'),
      ],
      spending: { family, limits: supplementLimits },
    },
  ],
};
