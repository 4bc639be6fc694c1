import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';

/** Known low-contrast color pairs in the theme, keyed by where they are used. */
const knownContrasts = {
  light: {
    'dimmed weekday names': '#d5d6d7 on #ffffff',
    'dimmed days of adjacent months': '#b3b3b3 on #ffffff',
  },
  dark: {
    'white on primaryBlueDark': '#ffffff on #1387ec',
    'colorError on black': '#e10000 on #000000',
    'placeholders: gray4 on cardBackground': '#747678 on #1c1c1e',
    'dimmed weekday names': '#565658 on #1c1c1e',
  },
};

/** Returns the page's axe violations, except for the known contrast issues. */
export const accessibilityViolations = async (page: Page, scheme: 'light' | 'dark'): Promise<string[]> => {
  const known = Object.values(knownContrasts[scheme]);
  // Iframes hold other sites' pages and aren't checked, so legacy mode avoids opening a second page.
  const { violations } = await new AxeBuilder({ page }).exclude('iframe').setLegacyMode().analyze();
  return violations.flatMap(({ id, nodes }) =>
    nodes.flatMap(({ any, html }) => {
      const { fgColor, bgColor } = any[0]?.data ?? {};
      const colors = `${fgColor} on ${bgColor}`;
      if (id === 'color-contrast' && known.includes(colors)) return [];
      return `${id}${fgColor ? ` (${colors})` : ''}: ${html}`;
    }),
  );
};
