/** Ties an error to its field: phones read it as the field's hint, browsers by the `id` of its text. */
export const errorProps = (message: string | undefined, errorId: string): object =>
  message ? { 'aria-invalid': true, 'aria-describedby': errorId, accessibilityHint: message } : {};
