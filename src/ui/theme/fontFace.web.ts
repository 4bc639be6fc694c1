import type { TextStyle } from 'react-native';

import type { FontFace } from './fonts';

/** One family with weights, so that the stand-in font is bold too while Open Sans loads. */
export const fontFace = (face: FontFace): TextStyle => ({
  fontFamily: 'OpenSans, system-ui, sans-serif',
  fontWeight: face.includes('Bold') ? '700' : face.includes('Light') ? '300' : '400',
  fontStyle: face.endsWith('Italic') ? 'italic' : 'normal',
});

/** Follows the text size that the member has set in the browser. The style types know numbers only. */
export const textLength = (points: number): number => `${points / 16}rem` as unknown as number;
