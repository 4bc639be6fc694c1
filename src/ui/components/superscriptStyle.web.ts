import type { ViewStyle } from 'react-native';

/** Web aligns inline text by its baseline, so it needs `super`, which the style types don't include. */
export const superscriptStyle = { alignSelf: 'flex-end', verticalAlign: 'super' } as ViewStyle;
