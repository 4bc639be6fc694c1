import { subDays } from 'date-fns/subDays';

import { visit } from '../claims/visit.ts';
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
      claims: (now) => [
        visit(family[0], 'fullyPaid', subDays(now, 21), 'Cleaning'),
        {
          ...visit(family[0], 'processed', subDays(now, 64), 'Filling, one surface'),
          terms: { deductible: 50 },
        },
        visit(family[0], 'fullyPaid', subDays(now, 205), 'Cleaning', 'Bitewing X-rays'),
        visit(family[0], 'rejected', subDays(now, 206), 'Panoramic X-ray'),
        visit(family[0], 'fullyPaid', subDays(now, 391), 'Cleaning', 'Periodic exam'),
      ],
      spending: { family, limits: dentalLimits },
    },
  ],
};
