import { StatusBar } from 'react-native';

import { useIsDarkMode } from './ThemeProvider';

/** Android draws the clock and the battery in white, on a light screen too, unless it is told. */
export const StatusBarStyle = () => (
  <StatusBar barStyle={useIsDarkMode() ? 'light-content' : 'dark-content'} />
);
