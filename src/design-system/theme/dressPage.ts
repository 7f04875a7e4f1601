import type { ThemeName } from './themeSlice';

/** Phones have no page around the app. */
export const dressPage = (_name: ThemeName): void => undefined;
