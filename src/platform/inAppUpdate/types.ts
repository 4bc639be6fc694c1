/** What became of the platform's own update flow. */
export type UpdateOutcome = 'updating' | 'canceled' | 'unavailable';
