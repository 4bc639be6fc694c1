import type { DocumentLinks } from '../../src/core/store/member';
import { originOf, planUrl } from '../request.ts';

import type { PlanArea, PlanContext } from './area.ts';
import { publicSiteUrl } from './publicSites.ts';

const pharmacyPrograms = 'https://www.velorin-qv.example/rx-drugs/pharmacy/your-pharmacy-programs';
const specialtyPharmacies = 'https://www.velorin-qv.example/docs/rx-drugs/specialty-pharmacies.pdf';

const signOnUrl = '/am/idpssoinitpost?metaAlias=/members/idp';

/** SSO links carry the policy ID and, except for home delivery, the partner's entity ID. */
const signOnQuery: Record<string, string> = {
  primeSSO: '&spEntityID=urn:sandbox:prime',
  medicationCabinetBaseSSO: '&spEntityID=urn:sandbox:savings',
  homeDeliveryMailOrderSSO: '',
};

const linkOf = (c: PlanContext, feature: string) => {
  const origin = originOf(c);
  const { plan } = c.var;
  if (feature === 'rxSearch') return planUrl(origin, plan, `pharmacy/rxSearch?mid=${c.var.member.mid}`);
  if (feature === 'rxSpecialtyPharmacy') return publicSiteUrl(origin, specialtyPharmacies);
  // The client appends "&documentID=" to this link, so it needs a query.
  if (feature === 'medicationCabinetDocumentSearch')
    return planUrl(origin, plan, 'pharmacy/documents/search?format=pdf');
  if (feature === 'pharmacyPrograms') return publicSiteUrl(origin, pharmacyPrograms);
  const entity = signOnQuery[feature];
  if (entity === undefined) return planUrl(origin, plan, `pharmacy/${feature}`);
  const policy = `policyId=${plan.policyId}${entity}`;
  return feature === 'primeSSO'
    ? planUrl(origin, plan, `pharmacy/primeSSO?${policy}`)
    : `${signOnUrl}&via=gateway&${policy}`;
};

export const pharmacyLinks = (c: PlanContext, features: readonly string[] = []): DocumentLinks =>
  Object.fromEntries(features.map((feature) => [feature, { href: linkOf(c, feature) }]));

/** The pharmacy home document, which links the member's pharmacy features. */
export const pharmacyHome: PlanArea = (routes) => {
  routes.get('/find-care-rx', (c) =>
    c.json({ _links: { self: { href: c.req.url }, ...pharmacyLinks(c, c.var.plan.pharmacyFeatures) } }),
  );

  routes.get('/pharmacy/primeSSO', (c) => c.json({ cidmUrl: signOnUrl }));
};
