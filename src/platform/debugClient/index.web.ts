import type { DebugClient } from './types';

/** Not needed on web: the store connects to the Redux DevTools extension directly. */
export const debugClient: DebugClient | undefined = undefined as DebugClient | undefined;
