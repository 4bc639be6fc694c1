/** Only Android shows date ranges in a dialog. */
export const DateRangeHost = () => null;
