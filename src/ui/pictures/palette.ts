import { colorTokens as token } from '@ui/theme/colorTokens';

/** The palette shared by all illustrations. */
const light = {
  /** Behind the objects. */
  backdrop: token.secondaryBlue,
  line: token.secondaryBlue4,
  paper: token.white,
  /** Details on paper, and background objects. */
  faint: token.secondaryBlue2,
  blue: token.primaryBlue,
  teal: token.teal2,
  warm: token.orange,
  /** Symbols on top of colored shapes. */
  mark: token.white,
  shine: token.white,
};

export type Palette = { [Name in keyof typeof light]: string };

const dark: Palette = {
  backdrop: `${token.secondaryBlue4}99`,
  line: token.textLightBlue,
  paper: token.gray4Dark,
  faint: token.secondaryBlue3,
  blue: token.primaryBlueDark,
  teal: token.teal2Dark,
  warm: token.orangeDark,
  mark: token.gray5Dark,
  shine: token.white,
};

export const paletteFor = (isDark: boolean): Palette => (isDark ? dark : light);
