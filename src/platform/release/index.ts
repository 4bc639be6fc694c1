/** The stores update the installed app. */
export const reloadIfOutdated = (): (() => void) => () => undefined;
