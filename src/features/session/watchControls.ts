/** No-op on native: every interaction starts with a touch, which InactivityMonitor already captures. */
export const watchControls =
  (_onUse: () => void): (() => void) =>
  () =>
    undefined;
