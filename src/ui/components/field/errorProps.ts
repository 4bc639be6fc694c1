/** Ties an error to its field: phones read it as the field's hint, browsers by the `id` of its text. */
export const errorDescription = (message: string | undefined, errorId: string): object =>
  message ? { 'aria-describedby': errorId, accessibilityHint: message } : {};

/** The same for a field that holds a text. */
export const errorProps = (message: string | undefined, errorId: string): object => ({
  'aria-invalid': Boolean(message),
  ...errorDescription(message, errorId),
});
