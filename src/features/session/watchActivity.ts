/** No-op on native: InactivityMonitor itself sees touches, presses, scrolling and typing. */
export const watchActivity =
  (_onUse: () => void): (() => void) =>
  () =>
    undefined;
