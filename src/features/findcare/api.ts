import { Platform } from 'react-native';

import { commonApi } from '@core/api/commonApi';
import { textOf } from '@core/api/normalize';
import { isSecureUrl } from '@core/config/webUrls';

import type { FindCareResponse } from './types';

const canBeOpened = (name: string, href = '') =>
  isSecureUrl(href) || (name === 'teladocUrl' && /^teladoc:/i.test(href));

/** Drops the services that can't be opened, so that no card is dead. */
function usableServices(response: FindCareResponse | null): FindCareResponse {
  const phoneNumber = textOf(response?.nurseline?.phoneNumber);
  const links = Object.entries(response?._links ?? {})
    .filter(([name, link]) => canBeOpened(name, textOf(link?.href)))
    .map(([name, link]) => [name, { href: link.href, name: textOf(link.name) }]);
  return {
    ipfSite: textOf(response?.ipfSite),
    nurseline: phoneNumber ? { phoneNumber } : undefined,
    _links: Object.fromEntries(links),
  };
}

export const findCareApi = commonApi('findCareApi').injectEndpoints({
  endpoints: (build) => ({
    getFindCare: build.query<FindCareResponse, string>({
      query: (url) => ({ url, headers: { clientName: Platform.OS.toUpperCase() } }),
      transformResponse: usableServices,
    }),
  }),
});

export const { useGetFindCareQuery } = findCareApi;
