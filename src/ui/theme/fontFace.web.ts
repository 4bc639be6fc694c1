import type { TextStyle } from 'react-native';

import type { FontFace } from './fonts';

/** One family with several weights, so the fallback font is also bold while Open Sans loads. */
export const fontFace = (face: FontFace): TextStyle => ({
  fontFamily: 'OpenSans, system-ui, sans-serif',
  fontWeight: face.includes('Bold') ? '700' : face.includes('Light') ? '300' : '400',
  fontStyle: face.endsWith('Italic') ? 'italic' : 'normal',
});

/** Scales with the browser's font size setting. The style types only allow numbers. */
export const textLength = (points: number): number => `${points / 16}rem` as unknown as number;
