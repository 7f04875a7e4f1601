import { ColorPalette } from '../ColorPalette';
import { twoThemes } from '../twoThemes';

/** Black and white whatever the theme. */
export const System = twoThemes({
  SystemBlack: ColorPalette.Black___100,
  SystemWhite: ColorPalette.White___0,
});
