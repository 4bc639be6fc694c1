export const spinnerName = (label: string) => ({ 'aria-label': label });
