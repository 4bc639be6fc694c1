import type { ReactNode } from 'react';
import { View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider, type Metrics } from 'react-native-safe-area-context';

import { useIsDarkMode } from '@ui/theme/ThemeProvider';
import { themedStyles } from '@ui/theme/themedStyles';
import { maxAppWidth } from '@ui/theme/useAppDimensions';

const useStyles = themedStyles({
  light: { flex: 1, alignItems: 'center', backgroundColor: '#e6ebf1' },
  dark: { flex: 1, alignItems: 'center', backgroundColor: '#0d1117' },
  column: {
    flex: 1,
    width: '100%',
    maxWidth: maxAppWidth,
    overflow: 'hidden',
    backgroundColor: '$background',
    boxShadow: '0 0 0 1px #8080802e',
  },
});

/** A browser reports its insets after the first render, which shouldn't wait for them. */
const initialMetrics: Metrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/**
 * Keeps the app in a centered column on laptops and tablets, and provides the safe-area insets. A navigator would
 * provide them to its own screens only, not to the layers above them.
 */
export const AppColumn = ({ children }: { children: ReactNode }) => {
  const styles = useStyles();
  return (
    <View style={useIsDarkMode() ? styles.dark : styles.light}>
      <View style={styles.column}>
        <SafeAreaProvider initialMetrics={initialMetrics}>{children}</SafeAreaProvider>
      </View>
    </View>
  );
};
