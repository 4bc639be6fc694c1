import { pharmacyFeatures } from './features.ts';
import type { SandboxMember } from './types.ts';

export const priya: SandboxMember = {
  id: 'priya',
  firstName: 'PRIYA',
  lastName: 'RAMAN',
  dateOfBirth: '1972-11-03',
  mid: '400218662',
  description: {
    en: 'Pharmacy benefits only',
    es: 'Solo beneficios de farmacia',
  },
  plans: [
    {
      policyId: '8210470011',
      record: {
        accountName: 'Kovrell',
        lineOfBusiness: 'Group',
        benefitsType: 'Pharmacy',
        policyStatus: 'Active',
        planType: 'RX',
      },
      features: ['find-care-rx', 'id-card', 'contacts', 'preferences'],
      pharmacyFeatures,
    },
  ],
};
