import { medicalFeatures } from './features.ts';
import type { SandboxMember } from './types.ts';

export const jordan: SandboxMember = {
  id: 'jordan',
  firstName: 'JORDAN',
  lastName: 'AVERY',
  dateOfBirth: '1999-01-01',
  mid: '400218655',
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
      features: medicalFeatures,
    },
  ],
};
