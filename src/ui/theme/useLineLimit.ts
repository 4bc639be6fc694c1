import { useActiveTheme } from './ThemeProvider';

/** Doubles a line limit when the user has enabled large text. */
export const useLineLimit = (lines: number | undefined): number | undefined =>
  useActiveTheme().isTextLarge && lines ? lines * 2 : lines;
