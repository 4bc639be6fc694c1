import { useWindowDimensions } from 'react-native';

/** How much larger than usual the member has set texts in the phone's settings. */
export const useTextScale = (): number => useWindowDimensions().fontScale;
