import { createContext, type PropsWithChildren, useContext } from 'react';
import { type TextStyle, useColorScheme } from 'react-native';

import { installPageStyle } from './pageStyle';
import { useTextScale } from './textScale';
import { quillon, quillonDark, type Theme } from './themes';

interface ActiveTheme {
  colors: Theme;
  isDark: boolean;
  /** Texts are so large that a limit on their lines would cut what usually fits. */
  isTextLarge: boolean;
  /** Styles that components have already worked out in this theme, by what they were made of. */
  styles: Map<string, TextStyle>;
}

installPageStyle();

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

const largeTextScale = 1.3;

const ThemeContext = createContext<ActiveTheme>(light.usual);

interface ThemeProviderProps {
  /** Holds a part of the screen to one scheme; without it the theme follows the system. */
  scheme?: 'light' | 'dark';
}

export const ThemeProvider = ({ scheme, children }: PropsWithChildren<ThemeProviderProps>) => {
  const systemScheme = useColorScheme();
  const theme = (scheme ?? systemScheme) === 'dark' ? dark : light;
  const size = useTextScale() >= largeTextScale ? 'large' : 'usual';
  return <ThemeContext value={theme[size]}>{children}</ThemeContext>;
};

export const useActiveTheme = (): ActiveTheme => useContext(ThemeContext);

/** The colours of the active theme, for what takes a plain colour: `useTheme().buttonColor`. */
export const useTheme = (): Theme => useContext(ThemeContext).colors;

/** For pictures and colours that a theme key doesn't cover. */
export const useIsDarkMode = (): boolean => useContext(ThemeContext).isDark;
