/** What a day is for a screen reader, and where keys lead from it. */
export const dayKeys = (_isTabStop: boolean): object => ({ role: 'button' });
