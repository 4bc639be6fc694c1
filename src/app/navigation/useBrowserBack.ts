/** Phones have a back key, and the navigators answer it by themselves. */
export const useBrowserBack = (): void => undefined;
