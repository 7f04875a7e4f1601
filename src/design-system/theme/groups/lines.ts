import { ColorPalette } from '../ColorPalette';
import { twoThemes } from '../twoThemes';

/** Lines in the accent colours. */
export const Lines = twoThemes({
  LineGreen: ColorPalette.Green___70h,
  LineMuted: ColorPalette.Slate___140,
  LineRose: ColorPalette.Rose___80,
  LinesWhiteInverse: ColorPalette.White___0,
});
