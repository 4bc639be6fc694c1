import { configuration } from '@platform/configuration';

export const { API_URL, API_BASE_URL, API_ENVIRONMENT, EXPRESS_SCRIPTS_ENTITY_ID, SSO_AUTH_COOKIE } =
  configuration;

/** Base resources URL used when the hidden sandbox switch on the sign-in screen is on. */
export const SANDBOX_API_URL =
  API_ENVIRONMENT === 'LOCAL' ? API_URL : 'https://sandbox.quillon.example/api/baseResources/oskel';

/** Seconds without activity after which the session ends. */
export const INACTIVITY_TIMER = 480;
