/** No-op: browsers announce `role="alert"` elements automatically. */
export const announceAlert = (_message: string): void => undefined;
