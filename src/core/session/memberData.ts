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
