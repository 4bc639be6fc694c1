export { maxiOSSnapPoint as fullSnapPoint } from './maxiOSSnapPoint';
/** Keeps the content clear of the home indicator. */
export const scrollBottomMargin: number = 24;
