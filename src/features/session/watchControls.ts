/** No-op on native: InactivityMonitor already sees every touch and every edit of a text field. */
export const watchControls =
  (_onUse: () => void): (() => void) =>
  () =>
    undefined;
