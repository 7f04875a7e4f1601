import { THEME_VALUES } from './GlobalThemeContext';
import { CORNER_RADIUS } from './looks';
import type { ThemeName } from './themeSlice';

const STYLE_ID = 'zenqora-theme';

/** Gives the browser's own controls the theme, and everything that is reached by keyboard a visible frame. */
export function dressPage(name: ThemeName): void {
  const { colors } = THEME_VALUES[name].currentTheme;
  // The page's own ground and the browser's bars, see public/index.html.
  document.documentElement.dataset.theme = name;
  document.querySelector('meta[name="theme-color"]')?.setAttribute('content', colors.Background.Background0);
  const style = document.getElementById(STYLE_ID) ?? document.createElement('style');
  style.id = STYLE_ID;
  // Inputs show their focus by their own border; corners and distance are for whatever has none of its own.
  style.textContent = `
    :root { color-scheme: ${name}; }
    :focus-visible:not(input, textarea) { outline: 2px solid ${colors.Elements.BoarderFormSelected}; }
    :where(:focus-visible) { outline-offset: 2px; border-radius: ${CORNER_RADIUS}px; }
  `;
  document.head.append(style);
}
