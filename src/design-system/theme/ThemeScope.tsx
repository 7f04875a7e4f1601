import type { PropsWithChildren } from 'react';
import { ThemeProvider } from 'styled-components/native';
import { GlobalThemeContext, THEME_VALUES } from './GlobalThemeContext';
import type { ThemeName } from './themeSlice';

/** Draws its content in the named theme, whatever the traveller has chosen. */
export function ThemeScope({ name, children }: PropsWithChildren<{ name: ThemeName }>) {
  const value = THEME_VALUES[name];
  return (
    <GlobalThemeContext.Provider value={value}>
      <ThemeProvider theme={value.currentTheme}>{children}</ThemeProvider>
    </GlobalThemeContext.Provider>
  );
}
