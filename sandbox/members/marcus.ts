import { elena } from './elena.ts';
import { whitakers } from './families.ts';
import type { SandboxMember } from './types.ts';

export const marcus: SandboxMember = {
  id: 'marcus',
  ...whitakers[1],
  family: whitakers,
  description: {
    en: "A spouse who is covered by the subscriber's plan",
    es: 'Un cónyuge cubierto por el plan de la titular',
  },
  plans: [{ ...elena.plans[0], policyId: '8210450055' }],
};
