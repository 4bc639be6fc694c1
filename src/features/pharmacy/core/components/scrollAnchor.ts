import type { ViewStyle } from 'react-native';

/** Native scroll views keep their offset when content changes height. */
export const noScrollAnchor: ViewStyle = {};
