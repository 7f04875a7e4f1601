import { ColorPalette } from '../ColorPalette';
import { twoThemes } from '../twoThemes';

/** Icon colours. */
export const IconsNew = twoThemes({
  IconInverse: ColorPalette.White___0,
  IconPrimary: [ColorPalette.White___0, ColorPalette.Blue___240],
  IconReversed: ColorPalette.Blue___240,
  IconRose: ColorPalette.Rose___80,
  IconSecondary: [ColorPalette.Slate___120_Sd_Tx_Dm, ColorPalette.Slate___140],
});
