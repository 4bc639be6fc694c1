import { subDays } from 'date-fns/subDays';

import { visit } from '../claims/visit.ts';
import { networkOnlyLimits } from '../spending/limits.ts';

import { familyOf } from './families.ts';
import { medicalFeatures } from './features.ts';
import type { SandboxMember } from './types.ts';

const family = familyOf({
  firstName: 'SAMUEL',
  lastName: 'OKAFOR',
  dateOfBirth: '1965-05-27',
  mid: '400218679',
  gender: 'M',
});

export const samuel: SandboxMember = {
  id: 'samuel',
  ...family[0],
  family,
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
        planType: 'HMO, RX',
      },
      features: [...medicalFeatures, 'find-care-rx', 'medical-group'],
      pharmacyFeatures: ['primeSSO', 'homeDeliveryMailOrderSSO', 'pharmacyAndPrescriptions', 'rxSearch'],
      claims: (now) => [
        visit(family[0], 'paid', subDays(now, 15), 'Office visit'),
        visit(family[0], 'fullyPaid', subDays(now, 58), 'Flu vaccine'),
        visit(family[0], 'processed', subDays(now, 133), 'MRI of the knee'),
      ],
      spending: { family, limits: networkOnlyLimits },
    },
  ],
};
