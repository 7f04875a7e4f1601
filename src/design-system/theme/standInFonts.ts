/** Phones carry the typeface with the app. */
export const standInFonts = (_families: string[]): void => undefined;
