import { twoThemes } from '../twoThemes';

/** Borders of inputs. */
export const INPUT_COLORS = twoThemes({
  BLUE: '#035CF7',
  GREY: '#81859E',
  RED_ERROR: '#E93F19',
});
