import { StatusBar } from 'react-native';
import type { ThemeName } from './themeSlice';

/** Phones have no page around the app, only the status bar over it: time and battery have to be read there. */
export const dressPage = (name: ThemeName): void =>
  StatusBar.setBarStyle(name === 'dark' ? 'light-content' : 'dark-content');
