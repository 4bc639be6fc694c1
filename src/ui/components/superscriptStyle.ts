import type { ViewStyle } from 'react-native';

/** On native, an inline view sits on the text baseline, which raises the small text inside it. */
export const superscriptStyle: ViewStyle = { alignSelf: 'flex-end' };
