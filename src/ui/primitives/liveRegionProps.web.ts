import type { TextProps } from 'react-native';

export const liveRegionProps = (_props: TextProps): TextProps | undefined => undefined;
