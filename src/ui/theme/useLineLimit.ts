import { useActiveTheme } from './ThemeProvider';

/** Large text gets two more lines than the limit. */
export const useLineLimit = (lines: number | undefined): number | undefined =>
  useActiveTheme().isTextLarge && lines ? lines + 2 : lines;
