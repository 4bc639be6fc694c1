import { StatusBar } from 'react-native';

import { useIsDarkMode } from './ThemeProvider';

/** Android's status bar icons default to white, even on a light background. */
export const StatusBarStyle = () => (
  <StatusBar barStyle={useIsDarkMode() ? 'light-content' : 'dark-content'} />
);
