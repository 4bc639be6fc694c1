import type {
  MemberContactPreferencesResponse,
  PcpLinksResponse,
  PcpMember,
  PcpViewResponse,
  ProviderChangeRequest,
  ProviderChangeResponse,
  ProviderEntry,
  ProviderSearchRequest,
  ProviderSearchResponse,
  ProviderSearchResult,
} from '../../src/features/findcare/pcp/apiTypes';
import { errorResponse } from '../errors.ts';
import { findPlace } from '../places.ts';
import { identifierOf, searchDirectory } from '../primaryCare/directory.ts';
import { familyProviders, groupEntry, pcpEntry } from '../primaryCare/families.ts';
import { record } from '../recorder.ts';
import { planLink } from '../request.ts';
import { mailingAddressOf } from '../settings/accounts.ts';
import { remembered } from '../world.ts';

import type { PlanArea, PlanContext } from './area.ts';

const families = remembered(() => new Map<string, PcpMember[]>());

/** The providers that searches have returned, by PFI. */
const offered = remembered(() => new Map<string | undefined, ProviderSearchResult>());

const unknownMember = () => errorResponse(400, 'The mid is not covered by this plan.');

/** Searches and changes are recorded as "providerSearches" and "providerChanges". */
export const primaryCare: PlanArea = (routes, world) => {
  const familyOf = ({ var: { member, plan } }: PlanContext) => {
    const family = families(world).get(plan.policyId) ?? familyProviders(member, plan, new Date(world.now()));
    families(world).set(plan.policyId, family);
    return family;
  };
  const findMember = (c: PlanContext, mid: PcpMember['mid']) =>
    familyOf(c).find((member) => String(member.mid) === String(mid));

  routes.on('GET', ['/viewPCP', '/medical-group'], (c) => {
    const link = (path: string) => planLink(c, `pcp/${path}`);
    return c.json<PcpLinksResponse>({
      _links: {
        primaryCareProviderV2Url: link('providers'),
        searchPCPUrl: link('search'),
        updatePCPUrl: link('update'),
        memberContactPreferencesUrl: link('mailing-address'),
      },
    });
  });

  routes.get('/pcp/providers', (c) => c.json<PcpViewResponse>({ providers: [{ members: familyOf(c) }] }));

  routes.post('/pcp/search', async (c) => {
    const request = await c.req.json<ProviderSearchRequest>();
    record(world, 'providerSearches', [request]);
    const place = findPlace(request.geoLocation);
    const [page, limit, radius] = [request.page, request.limit, request.radius].map(Number);
    if (!findMember(c, request.mid)) return unknownMember();
    if (!place) return errorResponse(400, 'geoLocation is neither a ZIP code nor a position.');
    if (!(page >= 1 && limit >= 1 && radius > 0))
      return errorResponse(400, 'page, limit or radius is invalid.');
    if (!/^(en|es)$/.test(request.locale)) return errorResponse(400, 'locale must be "en" or "es".');
    if (!request.sort.includes('distance asc'))
      return errorResponse(400, 'The directory only sorts by distance.');

    const matches = searchDirectory(place, request);
    const providers = matches.slice((page - 1) * limit, page * limit);
    providers.forEach((provider) => offered(world).set(identifierOf(provider, 'PFI'), provider));
    return c.json<ProviderSearchResponse>({
      providers,
      _meta: { pages: { total: Math.ceil(matches.length / limit) }, counts: { total: matches.length } },
    });
  });

  routes.post('/pcp/mailing-address', async (c) => {
    const { mid } = await c.req.json<{ mid: string }>();
    if (!findMember(c, mid)) return unknownMember();
    return c.json<MemberContactPreferencesResponse>({
      mailingAddress: mailingAddressOf(world, c.var.member),
    });
  });

  routes.post('/pcp/update', async (c) => {
    const request = await c.req.json<ProviderChangeRequest>();
    record(world, 'providerChanges', [request]);
    const { effectiveDate } = request;
    const member = findMember(c, request.mid);
    const provider = offered(world).get(request.pfin);
    if (!member) return unknownMember();
    if (
      provider?.providerName !== request.pcpName ||
      identifierOf(provider, 'NPI') !== request.npi ||
      provider.zipCode !== request.zipCode
    )
      return errorResponse(400, 'The request does not describe the provider.');
    const { earliestDate = '', latestDate = '' } = member.effectiveDateChangeRule ?? {};
    const isAllowedDay =
      /^\d{4}-\d\d-\d\d$/.test(effectiveDate) && effectiveDate >= earliestDate && effectiveDate <= latestDate;
    if (!isAllowedDay) return errorResponse(400, 'effectiveDate is not allowed.');
    if (!provider.accepting_new_patients) return c.json<ProviderChangeResponse>({ status: 'REJECTED' });

    const replacing = <Entry extends ProviderEntry>(entries: Entry[] | undefined, entry: Entry) => [
      ...(entries ?? []).filter((other) => other.effectiveDate !== effectiveDate),
      entry,
    ];
    if (provider.primary_specialty) {
      member.primaryCareProvider = replacing(member.primaryCareProvider, pcpEntry(provider, effectiveDate));
    }
    if (request.providertype === 'PCPMG') {
      member.medicalGroup = replacing(member.medicalGroup, groupEntry(provider, effectiveDate));
    }
    return c.json<ProviderChangeResponse>({ status: 'OK' });
  });
};
