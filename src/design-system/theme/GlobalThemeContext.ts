import { createContext, useContext } from 'react';
import type { ThemeName } from './themeSlice';
import type { ThemeTree } from './themes';
import { DarkTheme, LightTheme } from './themes';

interface ThemeContextValue {
  currentTheme: ThemeTree;
  isDarkTheme: boolean;
  currentThemeString: ThemeName;
}

export const THEME_VALUES: Record<ThemeName, ThemeContextValue> = {
  dark: { currentTheme: DarkTheme, isDarkTheme: true, currentThemeString: 'dark' },
  light: { currentTheme: LightTheme, isDarkTheme: false, currentThemeString: 'light' },
};

/** The app's theme for views and hooks; styled parts receive the same tree as `theme`. */
export const GlobalThemeContext = createContext(THEME_VALUES.dark);

/** The current tree and its name. */
export function useTheme(): { theme: ThemeTree; currentThemeString: ThemeName } {
  const { currentTheme, currentThemeString } = useContext(GlobalThemeContext);
  return { theme: currentTheme, currentThemeString };
}
