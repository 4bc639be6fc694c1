import type { DebugClient } from './types';

/** Browsers have developer tools of their own, and the store speaks to their extension by itself. */
export const debugClient: DebugClient | undefined = undefined as DebugClient | undefined;
