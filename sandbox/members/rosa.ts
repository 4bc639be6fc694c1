import { medicalFeatures, pharmacyFeatures } from './features.ts';
import type { SandboxMember } from './types.ts';

export const rosa: SandboxMember = {
  id: 'rosa',
  firstName: 'ROSA',
  lastName: 'DELGADO',
  dateOfBirth: '1988-09-14',
  mid: '400218648',
  description: {
    en: 'One plan with medical and pharmacy benefits',
    es: 'Un plan con beneficios médicos y de farmacia',
  },
  plans: [
    {
      policyId: '8210490011',
      record: {
        accountName: 'Quillon',
        lineOfBusiness: 'Group',
        benefitsType: 'Medical, Pharmacy',
        policyStatus: 'Active',
        planType: 'PPO+, RX',
      },
      features: [...medicalFeatures, 'find-care-rx', 'id-card-info'],
      pharmacyFeatures,
      authorizations: 2,
    },
  ],
};
