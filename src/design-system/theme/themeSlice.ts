import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { useAppSelector } from '@/core/store/hooks';
import type { ThemeTree } from './themes';

export type ThemeName = 'dark' | 'light';

interface ThemeState {
  /** Nothing until the theme was set for the first time. */
  currentTheme: ThemeTree | null;
  currentThemeString: ThemeName;
  isDarkTheme: boolean;
  /** Whether the app follows the device's colour scheme. */
  isSystemMode: boolean;
}

const initialState: ThemeState = {
  currentTheme: null,
  currentThemeString: 'dark',
  isDarkTheme: true,
  isSystemMode: false,
};

/** The theme in use, for code outside components; never written to the device, or an update would run on old colours. */
export const themeSchemaSlice = createSlice({
  name: 'themeSchemaSlice',
  initialState,
  reducers: {
    /** Replaces the whole state: what the payload lacks is gone. */
    changeTheme: (_state, { payload }: PayloadAction<ThemeState>): ThemeState => ({
      currentTheme: payload.currentTheme,
      currentThemeString: payload.currentThemeString,
      isDarkTheme: payload.isDarkTheme,
      isSystemMode: payload.isSystemMode,
    }),
  },
});

export const { changeTheme } = themeSchemaSlice.actions;

/** The theme's whole state as the store has it. What a screen draws with comes from `useTheme`. */
// Kept, though nothing uses it yet.
export const useThemeSelector = (): ThemeState => useAppSelector((state) => state.themeSchemaSlice);
