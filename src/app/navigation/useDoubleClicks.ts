/** Phones move from one screen to the next, which takes longer than a second tap. */
export const useDoubleClicks = (): void => undefined;
