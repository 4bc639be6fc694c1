import { createContext, type PropsWithChildren, useContext } from 'react';
import { type TextStyle, useColorScheme } from 'react-native';

import { installKeyboardSupport } from '@ui/keyboard/keyboard';

import { installPageStyle } from './pageStyle';
import { useTextScale } from './textScale';
import { quillon, quillonDark, type Theme } from './themes';

interface ActiveTheme {
  colors: Theme;
  isDark: boolean;
  /**
   * The font scale is large enough that texts need another layout, such as rows that wrap. Where a size has to grow with
   * the text, use `useTextScale` instead.
   */
  isTextLarge: boolean;
  /** Cache of styles resolved for this theme, keyed by their style props. */
  styles: Map<string, TextStyle>;
}

installPageStyle();
installKeyboardSupport();

const activeTheme = (isDark: boolean) => {
  const colors = isDark ? quillonDark : quillon;
  const styles = new Map<string, TextStyle>();
  return {
    usual: { colors, isDark, styles, isTextLarge: false },
    large: { colors, isDark, styles, isTextLarge: true },
  };
};

const light = activeTheme(false);
const dark = activeTheme(true);

const largeTextScale = 1.2;

const ThemeContext = createContext<ActiveTheme>(light.usual);

interface ThemeProviderProps {
  /** Forces a color scheme for the subtree; defaults to the system scheme. */
  scheme?: 'light' | 'dark';
}

export const ThemeProvider = ({ scheme, children }: PropsWithChildren<ThemeProviderProps>) => {
  const systemScheme = useColorScheme();
  const theme = (scheme ?? systemScheme) === 'dark' ? dark : light;
  const size = useTextScale() >= largeTextScale ? 'large' : 'usual';
  return <ThemeContext value={theme[size]}>{children}</ThemeContext>;
};

export const useActiveTheme = (): ActiveTheme => useContext(ThemeContext);

/** The active theme's colors, for props that need a plain color: `useTheme().buttonColor`. */
export const useTheme = (): Theme => useContext(ThemeContext).colors;

/** For images and colors that no theme key covers. */
export const useIsDarkMode = (): boolean => useContext(ThemeContext).isDark;
