import type { ViewStyle } from 'react-native';

/** Phones stand a box among words on their baseline, which lifts the small text in it. */
export const raised: ViewStyle = { alignSelf: 'flex-end' };
