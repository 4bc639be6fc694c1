import type { FindCareResponse } from '../../src/features/findcare/types';
import { errorResponse } from '../errors.ts';
import { originOf } from '../request.ts';

import type { PlanArea } from './area.ts';
import { publicSiteUrl } from './publicSites.ts';

export const findCare: PlanArea = (routes) => {
  routes.get('/find-care', (c) => {
    const client = c.req.header('clientName') ?? '';
    if (!/^(IOS|ANDROID)$/.test(client)) return errorResponse(400, 'clientName must be IOS or ANDROID.');

    const { member, plan } = c.var;
    const origin = originOf(c);
    const page = (path: string) => ({ href: publicSiteUrl(origin, path) });
    const signOn = (target: string) => ({
      href: `${origin}/am/idpssoinitpost?metaAlias=/members/idp`,
      name: `x-sso-target=${target}&policyId=${plan.policyId}&RelayState=`,
    });
    const dentalUrl = page('dental.example/find-a-dentist');
    const nurseline = { phoneNumber: '18005550186' };
    const directory = {
      zelisSsoUrl: signOn('DIRECTORY'),
      locarraSsoUrl: page('locarra.example/provider-directory'),
    };
    const app = {
      teladocUrl: { href: 'teladoc://home' },
      teladocStore: page('store.example/virtual-care-app'),
    };

    const special: Record<string, FindCareResponse> = {
      noah: { _links: { dentalUrl } },
      jordan: { nurseline, _links: { ...directory, 'dr-on-demand': page('on-demand.example/get-started') } },
      rosa: { nurseline, _links: { ...directory, virtualCareUrl: page('virtual-care.example/get-started') } },
      walter: {
        ipfSite: 'INTERNAL',
        nurseline,
        _links: { ...directory, locarraPdf: page('locarra.example/medicare-select-hospitals.pdf') },
      },
    };
    return c.json<FindCareResponse>(
      special[member.id] ?? {
        nurseline,
        _links: { ...directory, mdLiveSsoUrl: signOn('VIRTUALVISITS'), dentalUrl, ...app },
      },
    );
  });
};
