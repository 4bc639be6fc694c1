import type { TextStyle } from 'react-native';

/** The frame shows the focus. A text field of several lines grows with its text, as on phones. */
export const inputStyle = { outlineStyle: 'none', fieldSizing: 'content' } as unknown as TextStyle;
