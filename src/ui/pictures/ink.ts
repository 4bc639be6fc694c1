import { colorTokens as token } from '@ui/theme/colorTokens';

/** The few colours that all pictures are drawn with. */
const light = {
  /** Behind the objects. */
  backdrop: token.secondaryBlue,
  line: token.secondaryBlue4,
  paper: token.white,
  /** What is on the paper, and what lies further back. */
  faint: token.secondaryBlue2,
  blue: token.primaryBlue,
  teal: token.teal2,
  warm: token.orange,
  /** Signs on the coloured parts. */
  mark: token.white,
  shine: token.white,
};

export type Ink = { [Name in keyof typeof light]: string };

const dark: Ink = {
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

export const inkFor = (isDark: boolean): Ink => (isDark ? dark : light);
