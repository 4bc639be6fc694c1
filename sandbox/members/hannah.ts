import { generatedClaims } from '../claims/generated.ts';
import { medicalLimits } from '../spending/limits.ts';

import { familyOf } from './families.ts';
import { medicalFeatures, without } from './features.ts';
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
      features: without(medicalFeatures, 'spending-accounts'),
      claims: (now) => generatedClaims({ family, count: 6, categories: ['medical'] }, now),
      spending: { family, limits: medicalLimits },
    },
  ],
};
