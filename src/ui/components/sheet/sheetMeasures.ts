/** In per cent of the screen. */
export const fullSnapPoint: number = 100;
export const scrollBottomMargin: number = 0;
