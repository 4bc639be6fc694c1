export interface FontStep {
  size: number;
  lineHeight?: number;
}

const faces = {
  300: { normal: 'OpenSans-Light', italic: 'OpenSans-LightItalic' },
  400: { normal: 'OpenSans', italic: 'OpenSans-Italic' },
  normal: { normal: 'OpenSans', italic: 'OpenSans-Italic' },
  700: { normal: 'OpenSans-Bold', italic: 'OpenSans-BoldItalic' },
  bold: { normal: 'OpenSans-Bold', italic: 'OpenSans-BoldItalic' },
} as const;

export type FontWeight = keyof typeof faces | '300' | '400' | '700';
export type FontFace = (typeof faces)[keyof typeof faces]['normal' | 'italic'];

export const defaultFontSize = 16;

/** Type scale: `size="$4"` sets font size and line height, `fontSize="$4"` only the font size. */
export const fonts = {
  body: {
    family: 'OpenSans',
    faces,
    steps: {
      $1: { size: 10, lineHeight: 16 },
      $2: { size: 12, lineHeight: 18 },
      $3: { size: 14, lineHeight: 20 },
      $4: { size: defaultFontSize, lineHeight: 24 },
      $5: { size: 18 },
    } satisfies Record<string, FontStep>,
  },
  heading: {
    family: 'OpenSans',
    faces,
    steps: {
      $1: { size: 36, lineHeight: 48 },
      $2: { size: 26, lineHeight: 40 },
      $3: { size: 22, lineHeight: 32 },
      $4: { size: 18, lineHeight: 28 },
    } satisfies Record<string, FontStep>,
  },
} as const;

export type BodyStep = keyof typeof fonts.body.steps;
export type HeadingStep = keyof typeof fonts.heading.steps;

/** Fallback line height for font sizes that don't define one. */
export const lineHeightFor = (fontSize: number): number => Math.round(fontSize * 1.5);
