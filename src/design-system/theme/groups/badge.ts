import { ColorPalette } from '../ColorPalette';
import { twoThemes } from '../twoThemes';

/** Backgrounds of badges. */
export const Badge = twoThemes({
  BackgroundCorporate: ColorPalette.Silver___100_,
  BackgroundEmployee: ColorPalette.Blue___100,
  BackgroundMinor: ColorPalette.Gray__Toast,
  BackgroundRoseUiAx: ColorPalette.Rose__90_SS,
  BackgroundSuccess: [ColorPalette.Success___Shade_Tint, ColorPalette.Success___Shade],
  BackgroundToast: [ColorPalette.Slate___140, ColorPalette.Neutral___20],
});
