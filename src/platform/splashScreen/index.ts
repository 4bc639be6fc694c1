/** iOS and the browser take their start image away by themselves as soon as there is something to show. */
export const hideSplashScreen = (): void => undefined;
