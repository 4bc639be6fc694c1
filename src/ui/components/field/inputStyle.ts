import type { TextStyle } from 'react-native';

/** Phones mark the field with the cursor, and a text field of several lines grows with its text. */
export const inputStyle: TextStyle = {};
