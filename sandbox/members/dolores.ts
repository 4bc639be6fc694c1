import { subDays } from 'date-fns/subDays';

import { visit } from '../claims/visit.ts';
import { transportationBenefits } from '../coverage/transportation.ts';
import { networkOnlyLimits } from '../spending/limits.ts';

import { familyOf } from './families.ts';
import { individualFeatures } from './features.ts';
import type { SandboxMember, SandboxPlan } from './types.ts';

const family = familyOf({
  firstName: 'DOLORES',
  lastName: 'QUINN',
  dateOfBirth: '1957-02-26',
  mid: '400218730',
  gender: 'F',
});

/** The other kinds of transportation benefit. */
const formerPlans = Object.entries(transportationBenefits)
  .slice(1)
  .map(([policyId, { planType }]): SandboxPlan => ({
    policyId,
    record: {
      accountName: 'Quillon',
      lineOfBusiness: 'Government',
      benefitsType: 'Transportation',
      policyStatus: 'Cancelled',
      planType,
    },
    home: { subLineOfBusiness: 'Medicaid', healthPlanStatus: 'cancelled' },
    features: ['id-card', 'claims', 'coverage', 'contacts'],
  }));

export const dolores: SandboxMember = {
  id: 'dolores',
  ...family[0],
  family,
  description: {
    en: 'A government plan with PDF ID cards and transportation benefits',
    es: 'Un plan del gobierno con tarjetas en PDF y beneficios de transporte',
  },
  plans: [
    {
      policyId: '8210530011',
      record: {
        accountName: 'Quillon',
        lineOfBusiness: 'Government',
        benefitsType: 'Medical',
        policyStatus: 'Active',
        planType: 'HMO',
      },
      home: { subLineOfBusiness: 'Medicaid' },
      features: individualFeatures,
      claims: (now) => [
        visit(family[0], 'fullyPaid', subDays(now, 11), 'Blood tests'),
        visit(family[0], 'paid', subDays(now, 17), 'Office visit'),
        visit(family[0], 'fullyPaid', subDays(now, 54), 'Flu vaccine'),
        visit(family[0], 'paid', subDays(now, 88), 'Cardiology consultation', 'Electrocardiogram'),
        visit(family[0], 'fullyPaid', subDays(now, 203), 'Ultrasound of the abdomen'),
      ],
      spending: { family, limits: networkOnlyLimits },
    },
    ...formerPlans,
  ],
};
