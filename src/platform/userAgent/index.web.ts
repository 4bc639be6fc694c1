/** Sent with requests as `appName`. */
export const applicationName = 'Quillon';

export const userAgent = navigator.userAgent;

export const getUserAgent = (): string => userAgent;

/** Browsers send their own User-Agent and log an error on every attempt to set it. */
export const userAgentHeader = (): object => ({});
