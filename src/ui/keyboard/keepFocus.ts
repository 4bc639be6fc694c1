/** Native screen readers find a new place themselves when the focused control goes away. */
export const installFocusKeeper = (): void => undefined;
