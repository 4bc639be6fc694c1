/** On phones whatever a member does begins with a touch, which the monitor sees itself. */
export const watchControls =
  (_onUse: () => void): (() => void) =>
  () =>
    undefined;
