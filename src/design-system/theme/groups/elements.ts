import { ColorPalette } from '../ColorPalette';
import { twoThemes } from '../twoThemes';

/** Borders, dividers and controls at rest. */
export const Elements = twoThemes({
  BoarderForm: [ColorPalette.Slate___120_Sd_Tx_Dm, ColorPalette.Slate___110],
  BoarderFormSelected: [ColorPalette.White___0, ColorPalette.Blue___240],
  ControlsDefault: ColorPalette.Slate___120_Sd_Tx_Dm,
  DivideInPage: [ColorPalette.Slate___200, ColorPalette.Neutral___20],
  DividerNavBar: [ColorPalette.Slate___200, ColorPalette.Neutral___20],
  Toast: ColorPalette.Gray__Toast,
  ToastSnackbars: [ColorPalette.Slate___140, ColorPalette.Neutral___20],
  UIRoseAX: ColorPalette.Rose__90_SS,
});
