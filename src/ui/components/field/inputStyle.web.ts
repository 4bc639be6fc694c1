import type { TextStyle } from 'react-native';

/** The frame renders the focus ring. Multiline inputs grow with their content, as on native. */
export const inputStyle = { outlineStyle: 'none', fieldSizing: 'content' } as unknown as TextStyle;

/** The input keeps its own size: Safari on an iPhone zooms in on a focused field with a text below 16px. */
export const placeholderSize = (fontSize: number) => ({ '--placeholder-size': `${fontSize}px` }) as TextStyle;
