/*
 * Picks the prebuilt animation for the current theme, so the source object stays the same between
 * renders.
 */
import { useContext } from 'react';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import { loaderAnimation } from './loaderAnimation';

export function useGeneralLoaderController() {
  const { isDarkTheme } = useContext(GlobalThemeContext);
  return { animationSource: loaderAnimation[isDarkTheme ? 'dark' : 'light'] };
}
