import type { AuthorizationRequest } from './signIns.ts';

/** Allowed redirect URIs: the app's custom scheme on native, a callback page on web. */
const isKnownRedirect = (url: string) =>
  /^velorinq[v-z]oskel:\/\/[\w.-]+\/nembra_auth\/callback$/.test(url) ||
  /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?\/nembra_auth\/callback$/.test(url);

/**
 * Parses the authorization request. An unknown client or redirect URI is "untrusted" and must not trigger
 * a redirect. Other errors are sent back to the client.
 */
export const readAuthorizationRequest = (
  query: Record<string, string | undefined>,
  clientId: string,
):
  | { untrusted: string }
  | { request: AuthorizationRequest; failure?: { error: string; error_description: string } } => {
  const redirectUri = query.redirect_uri ?? '';
  if (query.client_id !== clientId) return { untrusted: 'Unknown client_id.' };
  if (!isKnownRedirect(redirectUri)) return { untrusted: 'Unknown redirect_uri.' };
  const scope = query.scope ?? '';
  const request = {
    clientId,
    redirectUri,
    scope,
    state: query.state,
    nonce: query.nonce,
    codeChallenge: query.code_challenge ?? '',
  };
  const fail = (error: string, error_description: string) => ({
    request,
    failure: { error, error_description },
  });
  if (query.response_type !== 'code') return fail('unsupported_response_type', 'response_type must be code');
  if (!scope.split(' ').includes('openid')) return fail('invalid_scope', 'scope must include openid');
  if (query.code_challenge_method !== 'S256' || !/^[\w-]{43}$/.test(request.codeChallenge)) {
    return fail('invalid_request', 'a code_challenge with the method S256 is required');
  }
  return { request };
};

export const redirectTo = ({ redirectUri, state }: AuthorizationRequest, params: Record<string, string>) => {
  const query = new URLSearchParams({ ...params, ...(state !== undefined && { state }) });
  return `${redirectUri}?${query}`;
};
