import { twoThemes } from '../twoThemes';

/** The plain divider. */
export const DIVIDER = twoThemes({
  GREY: ['#404870', '#D1D3DD'],
});
