export interface BuildConfiguration {
  /** Scheme and host of the member API: links that begin with "/" are relative to it. */
  readonly API_BASE_URL: string;
  /** "LOCAL" for a server on a developer's machine, "Production", or the name of an acceptance environment. */
  readonly API_ENVIRONMENT: string;
  /**
   * Further hosts that may get the member's tokens, separated by commas; a leading dot covers the subdomains.
   * The hosts of the addresses here and of the base resources always may. Empty for none.
   */
  readonly API_TRUSTED_HOSTS: string;
  /** The base-resources document, from which every other address is found. */
  readonly API_URL: string;
  /** The application's page in the phone's store, for members who have to update. */
  readonly APP_STORE_URL: string;
  /** Names the application to the sign-in service and the API. */
  readonly CLIENT_ID: string;
  /** The plan region that the build serves: QV, QW, QX, QY or QZ. */
  readonly CORP_STATE: string;
  /** The home-delivery pharmacy as the single sign-on knows it. */
  readonly EXPRESS_SCRIPTS_ENTITY_ID: string;
  /** The feature-flag service's key: the client-side id in the browser, the mobile key on phones. */
  readonly LAUNCH_DARKLY_API_KEY: string;
  readonly MEDALLIA_API_KEY: string;
  /** The survey that "give feedback" in the account settings opens. */
  readonly MEDALLIA_FEEDBACK_SURVEY_ID: string;
  /** The cookie that carries the single-sign-on token to partners' pages. */
  readonly SSO_AUTH_COOKIE: string;
}

const sandbox = 'http://localhost:8787';

/** A build without settings of its own talks to the sandbox on this machine. */
const localDefaults: BuildConfiguration = {
  API_BASE_URL: sandbox,
  API_ENVIRONMENT: 'LOCAL',
  API_TRUSTED_HOSTS: '',
  API_URL: `${sandbox}/api/baseResources/oskel`,
  APP_STORE_URL: `${sandbox}/store`,
  CLIENT_ID: 'oskel-local',
  CORP_STATE: 'QV',
  EXPRESS_SCRIPTS_ENTITY_ID: 'urn:sandbox:home-delivery',
  LAUNCH_DARKLY_API_KEY: 'sandbox',
  MEDALLIA_API_KEY: 'sandbox',
  MEDALLIA_FEEDBACK_SURVEY_ID: 'sandbox-survey',
  SSO_AUTH_COOKIE: 'quillon-sso',
};

export const configurationKeys = Object.keys(localDefaults) as (keyof BuildConfiguration)[];

/** Environment variables of the same names override the defaults, key by key. */
export const buildConfiguration = (environment: Record<string, string | undefined>): BuildConfiguration =>
  Object.fromEntries(
    configurationKeys.map((key) => [key, environment[key] ?? localDefaults[key]]),
  ) as unknown as BuildConfiguration;
