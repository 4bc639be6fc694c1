import { commonApi } from '@core/api/commonApi';
import { textOf } from '@core/api/normalize';

import type { EapLink, EapResource, EapResponse } from './types';

const normalizeLink = (link?: EapLink | null): EapLink => ({
  href: textOf(link?.href),
  title: textOf(link?.title),
});

const normalizeResource = (resource?: EapResource | null): EapResource => ({
  title: textOf(resource?.title),
  _links: { web: normalizeLink(resource?._links?.web), phone: normalizeLink(resource?._links?.phone) },
});

/** Null if there is nothing to show. A resource's position gives its meaning, so null entries keep their place. */
function normalizeEap(response?: EapResponse | null): EapResponse | null {
  const title = textOf(response?.title);
  const content = textOf(response?.content);
  const resources = Array.isArray(response?.resources) ? response.resources.map(normalizeResource) : [];
  return title || content || resources.length > 0 ? { title, content, resources } : null;
}

export const employeeAssistanceProgramApi = commonApi('employeeAssistanceProgram').injectEndpoints({
  endpoints: (build) => ({
    getEAP: build.query<EapResponse | null, { getEAPUrl: string }>({
      query: ({ getEAPUrl }) => getEAPUrl,
      transformResponse: normalizeEap,
    }),
  }),
});

export const { useGetEAPQuery } = employeeAssistanceProgramApi;
