/** Accessibility role and keyboard props for a day cell. */
export const dayKeys = (_isTabStop: boolean): object => ({ role: 'button' });
