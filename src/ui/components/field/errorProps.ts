/** Links an error to its field: `accessibilityHint` on native, `aria-describedby` on web. */
export const errorDescription = (message: string | undefined, errorId: string): object =>
  message ? { 'aria-describedby': errorId, accessibilityHint: message } : {};

/** `errorDescription` plus `aria-invalid`, for text inputs. */
export const errorProps = (message: string | undefined, errorId: string): object => ({
  'aria-invalid': Boolean(message),
  ...errorDescription(message, errorId),
});
