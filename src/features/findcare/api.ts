import { Platform } from 'react-native';

import { commonApi } from '@core/api/commonApi';
import { phoneOf, textOf } from '@core/api/normalize';
import { isSecureUrl } from '@core/config/webUrls';
import { userAgent } from '@platform/userAgent';

import type { FindCareResponse } from './types';

/** The service accepts only "IOS" and "ANDROID", so a browser has to name one of them. */
const clientName = (): string => {
  if (Platform.OS !== 'web') return Platform.OS.toUpperCase();
  return /Mac OS/.test(userAgent) ? 'IOS' : 'ANDROID';
};

/** Only the virtual care app's own links may lead to another app: to itself, or to the store. */
const canBeOpened = (name: string, href = '') =>
  isSecureUrl(href) || (/^teladoc/.test(name) && /^(teladoc|market|itms-appss?):/i.test(href));

/** Drops the services that can't be opened, so that no card is dead. */
function usableServices(response: FindCareResponse | null): FindCareResponse {
  const phoneNumber = phoneOf(response?.nurseline?.phoneNumber);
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
      query: (url) => ({ url, headers: { clientName: clientName() } }),
      transformResponse: usableServices,
    }),
  }),
});

export const { useGetFindCareQuery } = findCareApi;
