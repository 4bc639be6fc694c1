/** On a tablet, too, a touch beside the app's column does nothing. */
export const installMarginWheel = (): void => undefined;
