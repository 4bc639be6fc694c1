import type { ViewStyle } from 'react-native';

/** Browsers adjust the offset when content collapses, which would make the savings banners swap back and forth. */
export const noScrollAnchor = { overflowAnchor: 'none' } as ViewStyle;
