import { generatedClaims } from '../claims/generated.ts';
import { transportationBenefits } from '../coverage/transportation.ts';
import { medicalLimits } from '../spending/limits.ts';

import { familyOf } from './families.ts';
import { medicalFeatures, without } from './features.ts';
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
      features: without(medicalFeatures, 'spending-accounts'),
      claims: (now) => generatedClaims({ family, count: 6, categories: ['medical'] }, now),
      spending: { family, limits: medicalLimits },
    },
    ...formerPlans,
  ],
};
