import { ColorPalette } from '../ColorPalette';
import { twoThemes } from '../twoThemes';

/** Seats by cabin. */
export const Seats = twoThemes({
  ZqPlus: ColorPalette.Blue___40_CTA_Zq_,
  Basic: [ColorPalette.Basic___31, ColorPalette.Brown___80_Basic],
  Classic: ColorPalette.Cyan___80_Classic,
  NonRevenue: ColorPalette.Blue___100,
  Summit: ColorPalette.Blue___60_Summit,
  SummitLight: ColorPalette.Red___60,
  SelectedSeat: ColorPalette.Rose__90_SS,
});
