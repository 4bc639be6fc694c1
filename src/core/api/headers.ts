import { API_BASE_URL, API_ENVIRONMENT } from '@core/config/constants';
import { readState } from '@core/store/storeRef';
import { configuration } from '@platform/configuration';
import { applicationVersion } from '@platform/device';
import { applicationName, userAgentHeader } from '@platform/userAgent';

import { isTrustedUrl } from './trustedHosts';

/** Case-sensitive, and the first match wins: a spending accounts URL uses v3. */
const contracts: [words: string[], contract: string][] = [
  [['claims', 'eob', 'accounts', 'baseResource'], 'v3'],
  [['spending'], 'new'],
  [['coverage', 'contacts', 'documentSearch'], 'v2'],
];

export const getContractHeaderValue = (link?: string | null): string =>
  contracts.find(([words]) => words.some((word) => link?.includes(word)))?.[1] ?? 'new';

/** API links are often relative to the API host. */
export const formattedAppAuthUrl = (link: string): string =>
  link.startsWith('/') ? `${API_BASE_URL}${link}` : link;

const authorization = () => {
  const { tokenType, accessToken } = readState().user.tokens;
  return `${tokenType} ${accessToken}`;
};

/** Sent with every request and can't be overridden. The link determines the Contract header. */
export const fixedHeaders = (link: string) => ({
  ...userAgentHeader(),
  appName: applicationName,
  Version: applicationVersion,
  'Cache-Control': 'no-cache, no-store, must-revalidate',
  'x-Env': API_ENVIRONMENT,
  Contract: getContractHeaderValue(link),
});

/** Defaults that a request can override. */
export const defaultHeaders = () => ({
  'Accept-Language': readState().base.appLanguage,
  clientId: configuration.CLIENT_ID,
  callRefreshToken: 'true',
});

/** Returns undefined before sign-in and for untrusted URLs. */
export const tokenHeaders = (url: string) => {
  const { idToken } = readState().user.tokens;
  return idToken && isTrustedUrl(url) ? { Authorization: authorization(), id_token: idToken } : undefined;
};

/** For screens that show a document in a web view and build their own headers. */
export const authenticatedRequestHeaders = () => {
  const { base, user } = readState();
  return {
    Authorization: authorization(),
    idToken: user.tokens.idToken,
    clientId: configuration.CLIENT_ID,
    appLanguage: base.appLanguage,
    applicationName,
  };
};

/** The only headers sent with a file download. */
export const constructHeaders = (link: string, method?: string, body?: unknown) => {
  const tokens = tokenHeaders(formattedAppAuthUrl(link));
  const sendsBody = method === 'POST' || method === 'PUT';
  const headers: Record<string, string> = {
    ...(tokens && { authorization: tokens.Authorization, id_token: tokens.id_token }),
    Contract: getContractHeaderValue(link),
    clientId: configuration.CLIENT_ID,
    appName: applicationName,
    ...(sendsBody && { 'Content-Type': 'application/json' }),
  };
  return { headers, postBody: sendsBody ? JSON.stringify(body) : undefined };
};
