import { useWindowDimensions } from 'react-native';

/** The font scale from the device settings. */
export const useTextScale = (): number => useWindowDimensions().fontScale;
