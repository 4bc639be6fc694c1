/** A page may not set it: the browser sends its own and complains about each attempt. */
export const userAgentHeader = () => ({});
