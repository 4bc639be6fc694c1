/** Tells screen readers whether a toggle button is on. */
export const toggleState = (isOn: boolean): object => ({ 'aria-selected': isOn });
