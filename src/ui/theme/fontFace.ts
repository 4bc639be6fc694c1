import type { TextStyle } from 'react-native';

import type { FontFace } from './fonts';

/** Android resolves each embedded face by name; also setting `fontWeight` would add synthetic bold. */
export const fontFace = (face: FontFace): TextStyle => ({ fontFamily: face });

/** Native applies the system font scale automatically. */
export const textLength = (points: number): number => points;
