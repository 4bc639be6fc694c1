import { backHandlers } from './backHandlers';

/** See index.ts. On web, modals need one too. */
export const addBackHandler = (onBack: () => void): (() => void) => backHandlers.add(onBack);
