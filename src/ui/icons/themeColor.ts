import type { Theme } from '@ui/theme/themes';

/** The theme's colour under a key, which may be written with its "$". */
export const themeColor = (theme: Theme, key = ''): string | undefined =>
  (theme as Record<string, string | undefined>)[key.replace(/^\$/, '')];
