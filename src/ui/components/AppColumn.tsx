import type { ReactNode } from 'react';
import { View } from 'react-native';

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

/** Keeps the app in a centered column on laptops and tablets. */
export const AppColumn = ({ children }: { children: ReactNode }) => {
  const styles = useStyles();
  return (
    <View style={useIsDarkMode() ? styles.dark : styles.light}>
      <View style={styles.column}>{children}</View>
    </View>
  );
};
