import type { TextProps } from 'react-native';

/** Phones know "aria-live" on boxes only; on a text Android wants its own word for it. */
export const liveText = ({ 'aria-live': live }: TextProps): TextProps | undefined =>
  live && { accessibilityLiveRegion: live === 'off' ? 'none' : live };
