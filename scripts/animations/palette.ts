import { colorTokens } from '../../src/ui/theme/colorTokens.ts';

export type Scheme = 'light' | 'dark';

export interface Palette {
  /** Icon, ring and caption. */
  highlight: string;
  /** The tile's frame and what moves in it. */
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

/** Red, green and blue as fractions, the form in which the format keeps colours. */
export const fractionsOf = (hex: string) =>
  [1, 3, 5].map((at) => Number((parseInt(hex.slice(at, at + 2), 16) / 255).toFixed(4)));
