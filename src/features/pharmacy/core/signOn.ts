import { formattedAppAuthUrl } from '@core/api/headers';
import { useUserResourceLink } from '@core/api/resourceHooks';
import {
  buildSsoHeader,
  buildSsoObject,
  buildSsoPostObject,
  getPolicyIdFromUrl,
  SsoTypes,
  type SsoRequest,
} from '@core/api/sso';
import { EXPRESS_SCRIPTS_ENTITY_ID } from '@core/config/constants';
import { useAppNavigation } from '@core/navigation/routes';
import { useAppSelector } from '@core/store/hooks';
import { RX_RESOURCE_NAME } from '@core/store/resourceNames';
import { quillonSsoTokenSelector } from '@core/store/userSelectors';
import { tryDecodeURIComponent } from '@core/utils/urls';
import { i18n } from '@resources/i18n';

import { PHARMACY_ROUTE_NAMES } from '../routes';

import { primeSsoResponseSelector } from './selectors/home';

/** A link that can't be decoded is used as it is. */
const decoded = (link: string): string => tryDecodeURIComponent(link) ?? link;

function useOpenPartner() {
  const navigation = useAppNavigation();
  const token = useAppSelector(quillonSsoTokenSelector);
  return (requestFor: (token: string) => SsoRequest) =>
    navigation.navigate(PHARMACY_ROUTE_NAMES.SSO_WEB_VIEW, requestFor(token));
}

/**
 * Opens the savings service, optionally at a suggestion's redirect token. Undefined without the link, which may come
 * only with the medicine cabinet.
 */
export function useSavingsSignOn(): ((relayState?: string) => void) | undefined {
  const open = useOpenPartner();
  const link = useUserResourceLink(RX_RESOURCE_NAME.MEDICATION_CABINET_BASE_SSO);
  if (!link) return undefined;
  return (relayState) => {
    const title = i18n.t('screens.pharmacy.rxSavingsTitle');
    open((token) => buildSsoObject(decoded(link), token, SsoTypes.RxssSso, title, relayState));
  };
}

/** Opens the home-delivery pharmacy. Undefined for a member without the link. */
export function useHomeDeliverySignOn(): (() => void) | undefined {
  const open = useOpenPartner();
  const link = useUserResourceLink(RX_RESOURCE_NAME.HOME_DELIVERY_MAIL_ORDER_SSO);
  if (!link) return undefined;
  return () => {
    const url = `${decoded(link)}&spEntityID=${EXPRESS_SCRIPTS_ENTITY_ID}`;
    const title = i18n.t('screens.pharmacy.resources.expressScriptsNavTitle');
    open((token) => buildSsoObject(url, token, SsoTypes.ExpressScriptsSso, title));
  };
}

/** Opens the pharmacy benefit manager. Undefined until `fetchPrimeSso` has loaded its URL. */
export function usePrimeSignOn(): (() => void) | undefined {
  const open = useOpenPartner();
  const link = useUserResourceLink(RX_RESOURCE_NAME.PRIME_SSO);
  const response = useAppSelector(primeSsoResponseSelector);
  if (!response) return undefined;
  return () => {
    const policyId = getPolicyIdFromUrl(link ?? '') ?? '';
    open((token) => ({
      url: formattedAppAuthUrl(`${response.cidmUrl}&policyId=${policyId}`),
      postObject: buildSsoPostObject(SsoTypes.Prime, decoded(policyId)),
      headers: buildSsoHeader(token),
      screenTitle: i18n.t('screens.pharmacyPrime.webviewTitle'),
      authCookie: token,
    }));
  };
}
