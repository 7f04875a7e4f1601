import type { PropsWithChildren } from 'react';
import { useLayoutEffect } from 'react';
import { useColorScheme } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { dressPage } from './dressPage';
import { THEME_VALUES } from './GlobalThemeContext';
import { ThemeScope } from './ThemeScope';
import type { ThemeName } from './themeSlice';
import { changeTheme } from './themeSlice';

/** What the display choices of the profile mean; every other one is dark. */
const SYSTEM = 1;
const LIGHT = 3;

/** Gives the whole app the theme that the traveller chose: dark unless told otherwise. */
export function ThemeContextProvider({ children }: PropsWithChildren) {
  const name = useChosenTheme();
  return <ThemeScope name={name}>{children}</ThemeScope>;
}

function useChosenTheme(): ThemeName {
  const choice = useAppSelector((state) => state.profileSlice.displaySettingsIndex);
  const scheme = useColorScheme();
  const dispatch = useAppDispatch();

  const isSystemMode = choice === SYSTEM;
  const isLight = isSystemMode ? scheme === 'light' : choice === LIGHT;
  const name = isLight ? 'light' : 'dark';

  // Before the screen is painted, so that nobody sees the store and the context disagree.
  useLayoutEffect(() => {
    dispatch(changeTheme({ ...THEME_VALUES[name], isSystemMode }));
    dressPage(name);
  }, [dispatch, isSystemMode, name]);

  return name;
}
