import type { TextStyle } from 'react-native';

import type { FontFace } from './fonts';

/** Android finds each embedded face under its own name; a weight beside it would thicken the face again. */
export const fontFace = (face: FontFace): TextStyle => ({ fontFamily: face });

/** Phones scale texts by themselves. */
export const textLength = (points: number): number => points;
