/** Native controls handle a hardware keyboard themselves; see keyboard.web.ts. */
export const installKeyboardSupport = (): void => undefined;

/** Props for a radio group or tab list whose arrow keys only move focus, because selecting has side effects. */
export const manualActivation: object = {};

/** Calls `onEscape` when Escape is pressed on the focused screen. */
export const useEscapeKey = (_onEscape?: () => void): void => undefined;
