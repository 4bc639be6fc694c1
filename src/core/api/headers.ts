import { configuration } from '@core/config/configuration';
import { API_BASE_URL, API_ENVIRONMENT } from '@core/config/constants';
import { readState } from '@core/store/holder';
import { applicationVersion } from '@platform/device';
import { applicationName } from '@platform/userAgent';

import { mayCarryTokens } from './trustedHosts';
import { userAgentHeader } from './userAgentHeader';

/** Case-sensitive, and the first match wins: an address of spending accounts speaks version 3. */
const contracts: [words: string[], contract: string][] = [
  [['claims', 'eob', 'accounts', 'baseResource'], 'v3'],
  [['spending'], 'new'],
  [['coverage', 'contacts', 'documentSearch'], 'v2'],
];

export const getContractHeaderValue = (link?: string | null): string =>
  contracts.find(([words]) => words.some((word) => link?.includes(word)))?.[1] ?? 'new';

/** Links of the API are often paths on its own host. */
export const formattedAppAuthUrl = (link: string): string =>
  link.startsWith('/') ? `${API_BASE_URL}${link}` : link;

const authorization = () => {
  const { tokenType, accessToken } = readState().user.tokens;
  return `${tokenType} ${accessToken}`;
};

/** Every request carries these, whatever it brings itself. The link chooses the contract. */
export const fixedHeaders = (link: string) => ({
  ...userAgentHeader(),
  appName: applicationName,
  Version: applicationVersion,
  'Cache-Control': 'no-cache, no-store, must-revalidate',
  'x-Env': API_ENVIRONMENT,
  Contract: getContractHeaderValue(link),
});

/** A request may bring its own of these. */
export const defaultHeaders = () => ({
  'Accept-Language': readState().base.appLanguage,
  clientId: configuration.CLIENT_ID,
  callRefreshToken: 'true',
});

/** Nothing before sign-in, and nothing for an address that has no business with the member's tokens. */
export const tokenHeaders = (address: string) => {
  const { idToken } = readState().user.tokens;
  return idToken && mayCarryTokens(address)
    ? { Authorization: authorization(), id_token: idToken }
    : undefined;
};

/** For pages that show a document in a web view and put their own headers together. */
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

/** A file download carries only these. */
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
