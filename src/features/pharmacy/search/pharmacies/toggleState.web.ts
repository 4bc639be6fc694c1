/** ARIA doesn't allow `aria-selected` on a button. */
export const toggleState = (isOn: boolean): object => ({ 'aria-pressed': isOn });
