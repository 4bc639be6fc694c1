/** Browsers read a text with `role="alert"` by themselves when it appears. */
export const announceAlert = (_message: string): void => undefined;
