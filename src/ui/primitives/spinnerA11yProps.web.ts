export const spinnerA11yProps = (label: string) => ({ 'aria-label': label });
