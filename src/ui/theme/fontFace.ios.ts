import type { TextStyle } from 'react-native';

import type { FontFace } from './fonts';

/** iOS knows a face by the name inside its file. */
export const fontFace = (face: FontFace): TextStyle => ({
  fontFamily: face === 'OpenSans' ? 'OpenSans-Regular' : face,
});

export const textLength = (points: number): number => points;
