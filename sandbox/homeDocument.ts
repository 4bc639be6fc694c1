import type { DocumentLinks, HomeResponse, PlanRecord } from '../src/core/store/member';
import { mockHomeResponse, mockHomeResponseLinkCollection } from '../src/resources/samples/session/member.ts';
import { sandboxBaseUrl } from '../src/resources/samples/session/urls.ts';

import { publicSiteUrl } from './areas/publicSites.ts';
import type { Language } from './language.ts';
import type { Localized, SandboxMember, SandboxPlan } from './members/types.ts';
import { programLinks } from './programs/links.ts';
import { planUrl } from './request.ts';

const samples: Record<string, { href: string; title?: string }> = {
  ...mockHomeResponseLinkCollection,
  // The sample links an outside host, but the locator's requests need the member's session.
  'pharmacy-search': { href: `${sandboxBaseUrl}/api/pharmacy-search` },
};

/** Rewrites a sample link to the plan's URL. External links are left unchanged. */
const linkOf = (feature: string, origin: string, member: SandboxMember, plan: SandboxPlan) => {
  const api = `${sandboxBaseUrl}/api/`;
  const { href, ...rest } = samples[feature] ?? { href: api + feature };
  const url = href.startsWith(api)
    ? planUrl(origin, plan, href.slice(api.length))
    : publicSiteUrl(origin, href);
  return { ...rest, href: url.replace('{mid}', member.mid) };
};

const spanishNames: Record<string, string> = {
  Medical: 'Médica',
  Pharmacy: 'Farmacia',
  Transportation: 'Transporte',
  Group: 'Grupo',
  Government: 'Gobierno',
  Retail: 'Individual',
};

const inLanguage = (names: string, language: Language) =>
  language === 'en' ? names : names.replace(/\w+/g, (name) => spanishNames[name] ?? name);

const troubleNames: Record<NonNullable<SandboxPlan['trouble']>, Localized> = {
  slow: { en: 'slow to load', es: 'tarda en cargar' },
  failing: { en: 'fails to load', es: 'no se puede cargar' },
};

/** The list of plans shows the plan type and the line of business, so the latter warns of trouble. */
const planRecord = (origin: string, plan: SandboxPlan, language: Language): PlanRecord => {
  const { record, trouble } = plan;
  const lineOfBusiness = inLanguage(record.lineOfBusiness, language);
  return {
    ...record,
    benefitsType: inLanguage(record.benefitsType, language),
    lineOfBusiness: trouble ? `${lineOfBusiness} (${troubleNames[trouble][language]})` : lineOfBusiness,
    _links: { home: { href: planUrl(origin, plan, 'home') } },
  };
};

export const homeDocument = (
  origin: string,
  member: SandboxMember,
  plan: SandboxPlan,
  language: Language,
): HomeResponse => {
  const links: DocumentLinks = { self: { href: planUrl(origin, plan, 'home') } };
  const signOnLinks = programLinks(origin, plan);
  plan.features.forEach(
    (feature) => (links[feature] = signOnLinks[feature] ?? linkOf(feature, origin, member, plan)),
  );
  return {
    ...mockHomeResponse,
    memberName: member.firstName,
    memberLastName: member.lastName,
    dateOfBirth: member.dateOfBirth,
    mid: member.mid,
    memberId: `${member.mid}01`,
    accountName: plan.record.accountName,
    accountNumber: plan.policyId.slice(0, 6),
    lineOfBusiness: plan.record.lineOfBusiness,
    subLineOfBusiness: 'Group',
    csPhone: '800-555-0142',
    marketingSalesOptOutEnabled: false,
    ...plan.home,
    otherPlans: member.plans.map((candidate) => planRecord(origin, candidate, language)),
    _links: links,
  };
};
