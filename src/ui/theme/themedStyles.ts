import { StyleSheet, type TextStyle } from 'react-native';

import { useActiveTheme } from './ThemeProvider';
import { resolveStyle } from './resolveStyle';
import type { ThemedStyle } from './styleReferences';
import type { Theme } from './themes';

/**
 * Creates a hook that returns plain styles for the active theme, resolved once per theme:
 *
 *   const useStyles = themedStyles({ card: { backgroundColor: '$cardBackground', p: '$3' } });
 *   const styles = useStyles();
 *   <View style={styles.card} />
 */
export const themedStyles = <Name extends string>(styles: Record<Name, ThemedStyle>) => {
  const byTheme = new Map<Theme, Record<Name, TextStyle>>();

  return (): Record<Name, TextStyle> => {
    const { colors } = useActiveTheme();
    const known = byTheme.get(colors);
    if (known) return known;
    const entries = Object.entries<ThemedStyle>(styles).map(([name, style]) => [
      name,
      resolveStyle(style, colors),
    ]);
    const resolved = StyleSheet.create(Object.fromEntries(entries) as Record<Name, TextStyle>);
    byTheme.set(colors, resolved);
    return resolved;
  };
};
