/** The result of the platform's in-app update flow. */
export type UpdateOutcome = 'updating' | 'canceled' | 'unavailable';
