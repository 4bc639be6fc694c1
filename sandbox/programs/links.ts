import type { DocumentLinks } from '../../src/core/store/member';
import type { SandboxPlan } from '../members/types.ts';

/** The home document's links to sites that sign the member in by cookie. */
export const programLinks = (origin: string, { policyId }: SandboxPlan): DocumentLinks => ({
  // The app replaces "ovrin" with "oskel".
  payments: { href: `${origin}/ovrin/payments` },
  'fennory-policy-sso': {
    href: '/am/idpssoinitpost?spEntityID=fennory',
    name: `x-sso-target=FENNORY&policyId=${policyId}&RelayState=`,
  },
});
