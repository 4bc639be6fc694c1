/** The phones' own control takes no "aria" names. */
export const spinnerName = (label: string) =>
  ({ accessible: true, accessibilityRole: 'progressbar', accessibilityLabel: label }) as const;
