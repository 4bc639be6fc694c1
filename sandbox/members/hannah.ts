import { subDays } from 'date-fns/subDays';

import { visit } from '../claims/visit.ts';
import { networkOnlyLimits } from '../spending/limits.ts';

import { familyOf } from './families.ts';
import { individualFeatures } from './features.ts';
import type { SandboxMember } from './types.ts';

const family = familyOf({
  firstName: 'HANNAH',
  lastName: 'BECKETT',
  dateOfBirth: '1993-07-09',
  mid: '400218720',
  gender: 'F',
});

export const hannah: SandboxMember = {
  id: 'hannah',
  ...family[0],
  family,
  description: {
    en: 'An individual plan; is offered paperless delivery and has an unverified email',
    es: 'Un plan individual; se le ofrece la entrega electrónica y su correo no está verificado',
  },
  plans: [
    {
      policyId: '8210520011',
      record: {
        accountName: 'Quillon',
        lineOfBusiness: 'Retail',
        benefitsType: 'Medical',
        policyStatus: 'Active',
        planType: 'HMO',
      },
      home: { subLineOfBusiness: 'Retail' },
      features: individualFeatures,
      claims: (now) => [
        visit(family[0], 'paid', subDays(now, 9), 'Office visit'),
        visit(family[0], 'processed', subDays(now, 26), 'Physical therapy evaluation'),
        visit(family[0], 'processed', subDays(now, 40), 'Therapeutic exercises', 'Manual therapy'),
        visit(family[0], 'partiallyPaid', subDays(now, 72), 'Dermatology visit', 'Pathology'),
        visit(family[0], 'fullyPaid', subDays(now, 101), 'Flu vaccine'),
        visit(family[0], 'paid', subDays(now, 290), 'Office visit', 'Metabolic panel'),
      ],
      spending: { family, limits: networkOnlyLimits },
    },
  ],
};
