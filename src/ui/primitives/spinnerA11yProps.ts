/** The native ActivityIndicator ignores `aria-*` props. */
export const spinnerA11yProps = (label: string) =>
  ({ accessible: true, accessibilityRole: 'progressbar', accessibilityLabel: label }) as const;
