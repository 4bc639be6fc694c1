import { colorTokens } from '../../src/ui/theme/colorTokens.ts';

export type Scheme = 'light' | 'dark';

export interface Palette {
  /** Icon, ring and caption. */
  highlight: string;
  /** The tile's border and its scrolling pattern. */
  base: string;
  card: string;
}

export const palettes: Record<Scheme, Palette> = {
  light: { highlight: colorTokens.primaryBlue, base: colorTokens.textDark, card: '#ffffff' },
  dark: {
    highlight: colorTokens.primaryBlueDark,
    base: colorTokens.textGrayDark,
    card: colorTokens.gray3Dark,
  },
};

/** RGB components from 0 to 1, as the animation format stores colors. */
export const fractionsOf = (hex: string) =>
  [1, 3, 5].map((at) => Number((parseInt(hex.slice(at, at + 2), 16) / 255).toFixed(4)));
