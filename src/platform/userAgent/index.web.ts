/** Sent with requests as `appName`. */
export const applicationName = 'Quillon';

/** Browsers always send their own User-Agent, whatever the request sets. */
export const userAgent = navigator.userAgent;

export const getUserAgent = (): string => userAgent;
