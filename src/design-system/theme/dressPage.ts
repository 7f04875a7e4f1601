import { StatusBar } from 'react-native';
import type { ThemeName } from './themeSlice';

/** Sets the status bar in the ink that can be read on the theme; a phone has no page around the app. */
export const dressPage = (name: ThemeName): void =>
  StatusBar.setBarStyle(name === 'dark' ? 'light-content' : 'dark-content');
