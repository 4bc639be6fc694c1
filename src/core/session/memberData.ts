type Reset = () => void;

const resets = new Set<Reset>();

/**
 * Every store outside the slices that holds data of a member or a plan registers its reset here, when its
 * module loads. All of them run at sign-out and when another plan is chosen.
 */
export const registerMemberData = (reset: Reset): void => {
  resets.add(reset);
};

export const resetMemberData = (): void => resets.forEach((reset) => reset());
