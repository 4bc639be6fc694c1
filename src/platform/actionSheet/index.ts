import type { ShowActionSheet } from './types';

/** Only iOS has action sheets. Use a `PopUpMenu` elsewhere. */
export const showActionSheet: ShowActionSheet | undefined = undefined;

export const dismissActionSheet = (): void => undefined;
