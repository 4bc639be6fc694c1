import type { TextProps } from 'react-native';

export const liveText = (_props: TextProps): TextProps | undefined => undefined;
