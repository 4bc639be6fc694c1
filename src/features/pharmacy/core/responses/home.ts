import { textOrEmpty } from '@core/api/normalize';
import { links, record, recordResponse } from '@core/api/readers';
import type { DocumentLinks } from '@core/store/member';
import { assembleFeatureLinks, type ResourceLink } from '@core/store/resources';

const homeDocument = record({ _links: recordResponse(links) });

export const readPharmacyHome = (value: unknown): ResourceLink[] =>
  assembleFeatureLinks(homeDocument(value)._links as DocumentLinks);

export function readPrimeSso(value: unknown): { cidmUrl: string } {
  const response = record({ cidmUrl: textOrEmpty })(value);
  if (!response.cidmUrl) throw new Error('The response has no single sign-on URL.');
  return response;
}
