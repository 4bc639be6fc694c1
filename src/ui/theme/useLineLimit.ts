import { useActiveTheme } from './ThemeProvider';

/** What is kept to a number of lines may take twice as many when the member has set large texts. */
export const useLineLimit = (lines: number | undefined): number | undefined =>
  useActiveTheme().isTextLarge && lines ? lines * 2 : lines;
