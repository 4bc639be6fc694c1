import type { TextStyle } from 'react-native';

/** No overrides on native: the caret indicates focus and multiline inputs grow automatically. */
export const inputStyle: TextStyle = {};

/** A font size for an empty input, whose placeholder wouldn't fit otherwise. */
export const placeholderSize = (fontSize: number): TextStyle => ({ fontSize });
