import { ColorPalette } from '../ColorPalette';
import { twoThemes } from '../twoThemes';

/** Surfaces from the screen upwards: `Background0` is the screen, `Background1` a card on it. */
export const Background = twoThemes({
  Background0: [ColorPalette.Blue___240, ColorPalette.Neutral___10],
  Background1: [ColorPalette.Blue___230, ColorPalette.White___0],
  Background2: [ColorPalette.Titanium___400_, ColorPalette.White___0],
  Background2A: ColorPalette.Blue___150,
  Background3: [ColorPalette.Background3___dark, ColorPalette.Background3],
  Background4: ColorPalette.Neutral___10_Platinum,
  Background5: [ColorPalette.Blue___150, ColorPalette.Blue___10_Light],
});
