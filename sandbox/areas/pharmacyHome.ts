import type { Context } from 'hono';

import type { DocumentLinks } from '../../src/core/store/member';
import { planAddress } from '../homeDocument.ts';

import type { PlanArea, PlanEnv } from './area.ts';

const signOnAddress = '/am/idpssoinitpost?metaAlias=/members/idp';

/** Single sign-on links name the policy and, but for home delivery, the partner's entity in their query. */
const signOnQuery: Record<string, string> = {
  primeSSO: '&spEntityID=urn:sandbox:prime',
  medicationCabinetBaseSSO: '&spEntityID=urn:sandbox:savings',
  homeDeliveryMailOrderSSO: '',
};

const linkOf = (c: Context<PlanEnv>, feature: string) => {
  const { origin } = new URL(c.req.url);
  const { plan } = c.var;
  const entity = signOnQuery[feature];
  if (entity === undefined) return planAddress(origin, plan, `pharmacy/${feature}`);
  const policy = `policyId=${plan.policyId}${entity}`;
  return feature === 'primeSSO'
    ? planAddress(origin, plan, `pharmacy/primeSSO?${policy}`)
    : `${signOnAddress}&via=gateway&${policy}`;
};

/** The pharmacy home document: what the member may do about medicines. */
export const pharmacyHome: PlanArea = (routes) => {
  routes.get('/find-care-rx', (c) => {
    const links: DocumentLinks = { self: { href: c.req.url } };
    c.var.plan.pharmacyFeatures?.forEach((feature) => (links[feature] = { href: linkOf(c, feature) }));
    return c.json({ _links: links });
  });

  routes.get('/pharmacy/primeSSO', (c) => c.json({ cidmUrl: signOnAddress }));
};
