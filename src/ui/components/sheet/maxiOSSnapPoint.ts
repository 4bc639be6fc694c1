import { Dimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

const { height } = Dimensions.get('screen');
const insets = initialWindowMetrics?.insets;

/** Percentage of the screen height below the status bar. */
export const maxiOSSnapPoint = insets ? ((height - insets.top) / height) * 100 : 94;
