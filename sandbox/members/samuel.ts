import { networkOnlyLimits } from '../spending/limits.ts';

import { medicalFeatures } from './features.ts';
import type { SandboxMember } from './types.ts';

const person = { firstName: 'SAMUEL', lastName: 'OKAFOR', dateOfBirth: '1965-05-27' };

export const samuel: SandboxMember = {
  id: 'samuel',
  ...person,
  mid: '400218679',
  description: {
    en: "Pharmacy through the benefit manager's own site (single sign-on)",
    es: 'Farmacia en el sitio del administrador de beneficios (inicio de sesión único)',
  },
  plans: [
    {
      policyId: '8210480011',
      record: {
        accountName: 'Quillon',
        lineOfBusiness: 'Group',
        benefitsType: 'Medical, Pharmacy',
        policyStatus: 'Active',
        planType: 'PPO+, RX',
      },
      features: [...medicalFeatures, 'find-care-rx'],
      pharmacyFeatures: ['primeSSO', 'homeDeliveryMailOrderSSO', 'pharmacyAndPrescriptions', 'rxSearch'],
      spending: { family: [person], limits: networkOnlyLimits },
    },
  ],
};
