import type { AuthTokens } from '@core/store/member';
import { configuration } from '@platform/configuration';
import { authorize } from '@platform/signIn';

import { formattedAppAuthUrl } from './headers';

const scopes = ['openid', 'profile', 'quillonmemberscope', 'ssoToken', 'restrictedmids'];

/** Signs in with the web account in the system browser. Rejects if the member cancels. */
export const launchNembraEndpoint = (
  authorizationLink: string,
  tokenLink: string,
  isUsingSandbox: boolean,
): Promise<AuthTokens> =>
  authorize({
    authorizationEndpoint: formattedAppAuthUrl(authorizationLink),
    tokenEndpoint: formattedAppAuthUrl(tokenLink),
    clientId: configuration.CLIENT_ID,
    scopes,
    additionalParameters: {
      locale: configuration.CORP_STATE.toLowerCase(),
      service: 'quillon-members-nembra-mfa',
      prompt: 'login',
    },
    usesNonce: !isUsingSandbox,
    allowsPlainHttp: isUsingSandbox && configuration.API_ENVIRONMENT === 'LOCAL',
  });
