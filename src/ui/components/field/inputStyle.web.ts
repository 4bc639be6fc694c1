import type { TextStyle } from 'react-native';

/** The frame renders the focus ring. Multiline inputs grow with their content, as on native. */
export const inputStyle = { outlineStyle: 'none', fieldSizing: 'content' } as unknown as TextStyle;
