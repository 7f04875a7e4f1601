import { twoThemes } from '../twoThemes';

/** What cannot be used. */
export const DISABLED = twoThemes({
  DISABLED: ['#666665', '#999997'],
});
