import { Dimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

const { height } = Dimensions.get('screen');
const insets = initialWindowMetrics?.insets;

/** The share of the screen, in per cent, that lies below the status bar. */
export const maxiOSSnapPoint = insets ? ((height - insets.top) / height) * 100 : 94;
