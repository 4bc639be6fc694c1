import type { UpdateOutcome } from './types';

export type { UpdateOutcome } from './types';

/** In-app updates are only available on Android. */
export const startImmediateUpdate = (): Promise<UpdateOutcome> => Promise.resolve('unavailable');
