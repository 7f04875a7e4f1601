import { focusFrameStyle } from '@/design-system/components/keyboard/focusFrame';
import { THEME_VALUES } from './GlobalThemeContext';
import type { ThemeName } from './themeSlice';

const STYLE_ID = 'zenqora-theme';

/** Gives the browser's own controls the theme, and everything that is reached by keyboard a visible frame. */
export function dressPage(name: ThemeName): void {
  const { currentTheme } = THEME_VALUES[name];
  const { colors } = currentTheme;
  // The page's own ground and the browser's bars, see public/index.html.
  document.documentElement.dataset.theme = name;
  document.querySelector('meta[name="theme-color"]')?.setAttribute('content', colors.Background.Background0);
  const style = document.getElementById(STYLE_ID) ?? document.createElement('style');
  style.id = STYLE_ID;
  style.textContent = `:root { color-scheme: ${name}; } ${focusFrameStyle(currentTheme)}`;
  document.head.append(style);
}
