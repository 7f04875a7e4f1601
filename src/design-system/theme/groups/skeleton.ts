import { twoThemes } from '../twoThemes';

/** Loading placeholders: the block and the shimmer that runs over it. */
export const SKELETON = twoThemes({
  BASE: ['#192252', '#BBBDC9'],
  PRIMARY: ['#3A416B', '#D9DBE5'],
});
