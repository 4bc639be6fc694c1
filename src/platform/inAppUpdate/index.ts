/** What became of the platform's own update flow. */
export type UpdateOutcome = 'updating' | 'canceled' | 'unavailable';

/** Only Android has one. */
export const startImmediateUpdate = (): Promise<UpdateOutcome> => Promise.resolve('unavailable');
