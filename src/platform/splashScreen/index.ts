/** No-op: iOS and web hide the splash screen automatically on first render. */
export const hideSplashScreen = (): void => undefined;
