export interface BuildConfiguration {
  /** The app's ID at the analytics service. Empty for a native build without the analytics SDK. */
  readonly ADOBE_APP_ID: string;
  /** Scheme and host of the member API: links that begin with "/" are relative to it. */
  readonly API_BASE_URL: string;
  /** "LOCAL" for a server on a developer's machine, "Production", or the name of an acceptance environment. */
  readonly API_ENVIRONMENT: string;
  /**
   * Comma-separated additional hosts that may receive the member's tokens; a leading dot matches subdomains.
   * The hosts of the URLs configured here and in the base resources are always trusted. Empty for none.
   */
  readonly API_TRUSTED_HOSTS: string;
  /** The base-resources document, from which all other URLs are discovered. */
  readonly API_URL: string;
  /** The app store listing, for members who have to update. */
  readonly APP_STORE_URL: string;
  /** Identifies the app to the sign-in service and the API. */
  readonly CLIENT_ID: string;
  /** The plan region that the build serves: QV, QW, QX, QY or QZ. */
  readonly CORP_STATE: string;
  /** The single sign-on entity ID of the home-delivery pharmacy. */
  readonly EXPRESS_SCRIPTS_ENTITY_ID: string;
  /** Comma-separated product types of the HMO and point-of-service plans. */
  readonly HMO_PRODUCT_TYPES: string;
  /** The home-delivery pharmacy's order page. */
  readonly HOME_DELIVERY_ORDER_ONLINE_URL: string;
  /** The home-delivery pharmacy's order line, as 1-ddd-ddd-dddd. */
  readonly HOME_DELIVERY_ORDER_PHONE_NUMBER: string;
  /** The feature-flag service's key: the client-side ID on web, the mobile key on native. */
  readonly LAUNCH_DARKLY_API_KEY: string;
  /** The Google Maps key of the Android build. Without one, Android shows a plain surface in place of the map. */
  readonly MAP_ANDROID_API_KEY: string;
  /** The credit that the tile provider requires on the browser's map. May contain HTML. */
  readonly MAP_TILE_ATTRIBUTION: string;
  /** The browser's tile URL, with `{z}`, `{x}`, `{y}` and optionally `{scheme}` ("light" or "dark"). */
  readonly MAP_TILE_URL: string;
  readonly MEDALLIA_API_KEY: string;
  /** The survey that "give feedback" in the account settings opens. */
  readonly MEDALLIA_FEEDBACK_SURVEY_ID: string;
  /** Scheme and host of the pharmacy benefit manager's public website. */
  readonly PHARMACY_BENEFIT_MANAGER_URL: string;
  /** The cookie that carries the single-sign-on token to partners' pages. */
  readonly SSO_AUTH_COOKIE: string;
}

/** By default, a build uses the local sandbox. */
const localDefaults = (sandbox = 'http://localhost:8787'): BuildConfiguration => ({
  ADOBE_APP_ID: '',
  API_BASE_URL: sandbox,
  API_ENVIRONMENT: 'LOCAL',
  API_TRUSTED_HOSTS: '',
  API_URL: `${sandbox}/api/baseResources/oskel`,
  APP_STORE_URL: `${sandbox}/store`,
  CLIENT_ID: 'oskel-local',
  CORP_STATE: 'QV',
  EXPRESS_SCRIPTS_ENTITY_ID: 'urn:sandbox:home-delivery',
  HMO_PRODUCT_TYPES: 'HMO,POS',
  HOME_DELIVERY_ORDER_ONLINE_URL: 'https://www.home-delivery.example/rx',
  HOME_DELIVERY_ORDER_PHONE_NUMBER: '1-800-555-0164',
  LAUNCH_DARKLY_API_KEY: 'sandbox',
  MAP_ANDROID_API_KEY: '',
  MAP_TILE_ATTRIBUTION: `<a href="${sandbox}/site/maps.example">Sandbox map</a>`,
  MAP_TILE_URL: `${sandbox}/tiles/{scheme}/{z}/{x}/{y}.png`,
  MEDALLIA_API_KEY: 'sandbox',
  MEDALLIA_FEEDBACK_SURVEY_ID: 'sandbox-survey',
  PHARMACY_BENEFIT_MANAGER_URL: 'https://www.benefit-manager.example',
  SSO_AUTH_COOKIE: 'quillon-sso',
});

export const configurationKeys = Object.keys(localDefaults()) as (keyof BuildConfiguration)[];

/** Environment variables of the same names override the defaults, key by key. */
export function buildConfiguration(environment: Record<string, string | undefined>): BuildConfiguration {
  const defaults = localDefaults(environment.API_BASE_URL);
  return Object.fromEntries(
    configurationKeys.map((key) => [key, environment[key] ?? defaults[key]]),
  ) as unknown as BuildConfiguration;
}
