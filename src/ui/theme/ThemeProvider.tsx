import { createContext, type PropsWithChildren, useContext } from 'react';
import { type TextStyle, useColorScheme } from 'react-native';

import { installFonts } from './installFonts';
import { quillon, quillonDark, type Theme } from './themes';

interface ActiveTheme {
  colors: Theme;
  isDark: boolean;
  /** Styles that components have already worked out in this theme, by what they were made of. */
  styles: Map<string, TextStyle>;
}

installFonts();

const light: ActiveTheme = { colors: quillon, isDark: false, styles: new Map() };
const dark: ActiveTheme = { colors: quillonDark, isDark: true, styles: new Map() };

const ThemeContext = createContext(light);

interface ThemeProviderProps {
  /** Holds a part of the screen to one scheme; without it the theme follows the system. */
  scheme?: 'light' | 'dark';
}

export const ThemeProvider = ({ scheme, children }: PropsWithChildren<ThemeProviderProps>) => {
  const systemScheme = useColorScheme();
  return <ThemeContext value={(scheme ?? systemScheme) === 'dark' ? dark : light}>{children}</ThemeContext>;
};

export const useActiveTheme = (): ActiveTheme => useContext(ThemeContext);

/** The colours of the active theme, for what takes a plain colour: `useTheme().buttonColor`. */
export const useTheme = (): Theme => useContext(ThemeContext).colors;

/** For pictures and colours that a theme key doesn't cover. */
export const useIsDarkMode = (): boolean => useContext(ThemeContext).isDark;
