import type { TextStyle } from 'react-native';

import type { FontFace } from './fonts';

/** iOS identifies a font face by the name embedded in the font file. */
export const fontFace = (face: FontFace): TextStyle => ({
  fontFamily: face === 'OpenSans' ? 'OpenSans-Regular' : face,
});

export const textLength = (points: number): number => points;
