import { twoThemes } from '../twoThemes';

/** Shadows. */
export const Shadowns = twoThemes({
  SHADOWN_1: '#00000014',
});
