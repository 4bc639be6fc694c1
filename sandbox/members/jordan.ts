import { familyOf } from './families.ts';
import { medicalFeatures, without } from './features.ts';
import type { SandboxMember } from './types.ts';

const family = familyOf({
  firstName: 'JORDAN',
  lastName: 'AVERY',
  dateOfBirth: '1999-01-01',
  mid: '400218655',
  gender: 'M',
});

export const jordan: SandboxMember = {
  id: 'jordan',
  ...family[0],
  family,
  description: {
    en: 'One medical plan without pharmacy benefits and without claims',
    es: 'Un plan médico sin beneficios de farmacia ni reclamaciones',
  },
  plans: [
    {
      policyId: '8210460011',
      record: {
        accountName: 'Quillon',
        lineOfBusiness: 'Group',
        benefitsType: 'Medical',
        policyStatus: 'Active',
        planType: 'HMO',
      },
      features: [...without(medicalFeatures, 'primary-care-providers', 'spending-accounts'), 'medical-group'],
    },
  ],
};
