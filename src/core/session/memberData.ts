type Reset = () => void;

const resets = new Set<Reset>();

/**
 * Anything outside the Redux store that holds a member's or a plan's data registers its reset here when its module
 * loads. All resets run at sign-out and after a plan switch.
 */
export const registerMemberData = (reset: Reset): void => {
  resets.add(reset);
};

export const resetMemberData = (): void => resets.forEach((reset) => reset());

const cacheResets = new Set<Reset>();

/** Member data that its readers fetch again by themselves, so it can be dropped at any time. */
export const registerCache = (reset: Reset): void => {
  cacheResets.add(reset);
  registerMemberData(reset);
};

export const clearCaches = (): void => cacheResets.forEach((reset) => reset());
