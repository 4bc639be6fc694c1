/** Percentage of the screen height. */
export const fullSnapPoint: number = 100;
export const scrollBottomMargin: number = 0;
