export const configurationKeys = [
  'API_BASE_URL',
  'API_ENVIRONMENT',
  'API_TRUSTED_HOSTS',
  'API_URL',
  'APP_STORE_URL',
  'CLIENT_ID',
  'CORP_STATE',
  'EXPRESS_SCRIPTS_ENTITY_ID',
  'LAUNCH_DARKLY_API_KEY',
  'MEDALLIA_API_KEY',
  'MEDALLIA_FEEDBACK_SURVEY_ID',
  'SSO_AUTH_COOKIE',
] as const;

export type ConfigurationKey = (typeof configurationKeys)[number];
export type BuildConfiguration = Readonly<Record<ConfigurationKey, string>>;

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

/** Environment variables of the same names override the defaults, key by key. */
export const buildConfiguration = (environment: Record<string, string | undefined>): BuildConfiguration =>
  Object.fromEntries(
    configurationKeys.map((key) => [key, environment[key] ?? localDefaults[key]]),
  ) as BuildConfiguration;
