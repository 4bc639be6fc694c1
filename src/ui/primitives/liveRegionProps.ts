import type { TextProps } from 'react-native';

/** Native supports `aria-live` only on View; on Text, Android needs `accessibilityLiveRegion`. */
export const liveRegionProps = ({ 'aria-live': live }: TextProps): TextProps | undefined =>
  live && { accessibilityLiveRegion: live === 'off' ? 'none' : live };
