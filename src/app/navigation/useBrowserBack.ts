/** No-op on native, where the navigators handle the back button themselves. */
export const useBrowserBack = (): void => undefined;
