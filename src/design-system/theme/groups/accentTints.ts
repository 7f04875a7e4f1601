import { twoThemes } from '../twoThemes';

/** The two accents. */
export const ACCENT_TINTS = twoThemes({
  ROSA_MEXICANO: '#FA0073',
  TURQUOISE: '#07E7CC',
});
