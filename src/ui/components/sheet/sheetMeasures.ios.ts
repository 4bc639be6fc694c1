export { maxiOSSnapPoint as fullSnapPoint } from './maxiOSSnapPoint';
/** Keeps the content clear of the line at the lower edge. */
export const scrollBottomMargin: number = 24;
