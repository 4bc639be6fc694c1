import type { UpdateOutcome } from './types';

export type { UpdateOutcome } from './types';

/** Only Android has one. */
export const startImmediateUpdate = (): Promise<UpdateOutcome> => Promise.resolve('unavailable');
