/** What requests carry as `appName`. */
export const applicationName = 'Quillon';

/** The browser sends its own, whatever a request asks for. */
export const userAgent = navigator.userAgent;

export const getUserAgent = (): string => userAgent;
