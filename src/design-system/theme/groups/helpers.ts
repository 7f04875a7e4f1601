import { ColorPalette } from '../ColorPalette';
import { twoThemes } from '../twoThemes';

/** Colours that say how something stands: on time, delayed, cancelled. */
export const Helpers = twoThemes({
  Alert: ColorPalette.Red___90h,
  AlertBadge: ColorPalette.AlertBadge,
  Canceled: ColorPalette.Red___90h,
  Dalayed: ColorPalette.Yellow___40h,
  Neutral: [ColorPalette.Slate___140, ColorPalette.Neutral___20],
  OnTime: ColorPalette.Green___70h,
  Success: ColorPalette.Green___70h,
  SuccessBadge: ColorPalette.Green___40,
  Warning: ColorPalette.Yellow___40h,
});
