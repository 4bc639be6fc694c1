import type { Theme } from '@ui/theme/themes';

/** Looks up a theme color by key, with or without the "$" prefix. */
export const themeColor = (theme: Theme, key = ''): string | undefined =>
  (theme as Record<string, string | undefined>)[key.replace(/^\$/, '')];
