import type { TextStyle } from 'react-native';

/** No overrides on native: the caret indicates focus and multiline inputs grow automatically. */
export const inputStyle: TextStyle = {};
