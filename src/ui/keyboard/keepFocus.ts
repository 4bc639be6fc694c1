import type { HostInstance } from 'react-native';

/** Native screen readers find a new place themselves when the focused control goes away. */
export const installFocusKeeper = (): void => undefined;

/** Moves the focus of a web page from this control, if it is there, to the one before. */
export const focusBefore = (_control: HostInstance | null): void => undefined;
