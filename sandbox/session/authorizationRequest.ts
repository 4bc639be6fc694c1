import type { AuthorizationRequest } from './signIns.ts';

/** The addresses that the application's builds come back to: their own scheme on phones, a page in the browser. */
const isKnownRedirect = (address: string) =>
  /^velorinq[v-z]oskel:\/\/[\w.-]+\/nembra_auth\/callback$/.test(address) ||
  /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?\/nembra_auth\/callback$/.test(address);

/**
 * Reads the query of the authorization page. A request of an unknown client or for an unknown address must not
 * be answered by a redirect: it is "untrusted"; other faults go back to the client.
 */
export const readAuthorizationRequest = (
  query: Record<string, string | undefined>,
  clientId: string,
):
  | { untrusted: string }
  | { request: AuthorizationRequest; fault?: { error: string; error_description: string } } => {
  const redirectUri = query.redirect_uri ?? '';
  if (query.client_id !== clientId) return { untrusted: 'The client_id is not known here.' };
  if (!isKnownRedirect(redirectUri)) return { untrusted: 'The redirect_uri is not known here.' };
  const scope = query.scope ?? '';
  const request = {
    clientId,
    redirectUri,
    scope,
    state: query.state,
    nonce: query.nonce,
    codeChallenge: query.code_challenge ?? '',
  };
  const faultOf = (error: string, error_description: string) => ({
    request,
    fault: { error, error_description },
  });
  if (query.response_type !== 'code')
    return faultOf('unsupported_response_type', 'response_type must be code');
  if (!scope.split(' ').includes('openid')) return faultOf('invalid_scope', 'scope must hold openid');
  if (query.code_challenge_method !== 'S256' || !/^[\w-]{43}$/.test(request.codeChallenge)) {
    return faultOf('invalid_request', 'a code_challenge with the method S256 is required');
  }
  return { request };
};

export const redirectTo = ({ redirectUri, state }: AuthorizationRequest, answer: Record<string, string>) => {
  const query = new URLSearchParams({ ...answer, ...(state !== undefined && { state }) });
  return `${redirectUri}?${query}`;
};
