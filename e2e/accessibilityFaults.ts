import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';

/** Colours of the theme that stand in each other's way, by what they are for. */
const knownContrasts = {
  light: {
    'names of weekdays, faded': '#d5d6d7 on #ffffff',
    'days of the months beside, faded': '#b3b3b3 on #ffffff',
  },
  dark: {
    'white on primaryBlueDark': '#ffffff on #1387ec',
    'colorError on black': '#e10000 on #000000',
    'placeholders: gray4 on cardBackground': '#747678 on #1c1c1e',
    'names of weekdays, faded': '#565658 on #1c1c1e',
  },
};

/** What members who listen, enlarge or use the keyboard would stumble over on this page. */
export const accessibilityFaults = async (page: Page, scheme: 'light' | 'dark'): Promise<string[]> => {
  const known = Object.values(knownContrasts[scheme]);
  // Without frames to look into, it needs no second page.
  const { violations } = await new AxeBuilder({ page }).setLegacyMode().analyze();
  return violations.flatMap(({ id, nodes }) =>
    nodes.flatMap(({ any, html }) => {
      const { fgColor, bgColor } = any[0]?.data ?? {};
      const colors = `${fgColor} on ${bgColor}`;
      if (id === 'color-contrast' && known.includes(colors)) return [];
      return `${id}${fgColor ? ` (${colors})` : ''}: ${html}`;
    }),
  );
};
