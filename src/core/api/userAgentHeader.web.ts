/** Browsers send their own User-Agent and log an error on every attempt to set it. */
export const userAgentHeader = () => ({});
