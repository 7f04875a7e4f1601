import { ColorPalette } from '../ColorPalette';
import { twoThemes } from '../twoThemes';
import { CTAs } from './ctas';
import { Lines } from './lines';
import { Loyalty } from './loyalty';

/** The text colours, and under the same names the buttons', lines' and tiers' colours, so that a text can take any of them. */
const own = twoThemes({
  TextAlert: ColorPalette.AlertBadge,
  // The red of marks is too dark for small letters on a dark card, and too pale on a light one.
  TextCanceled: ['#F3472C', ColorPalette.AlertBadge],
  TextInverse: ColorPalette.White___0,
  TextLinks: [ColorPalette.White___0, ColorPalette.Blue___40_CTA_Zq_],
  TextPrimary: [ColorPalette.White___0, ColorPalette.Blue___240],
  TextReversed: ColorPalette.Blue___240,
  TextSeconday: [ColorPalette.Slate___120_Sd_Tx_Dm, ColorPalette.Slate___140],
  TextSuccess: [ColorPalette.Green___60, ColorPalette.Green___40],
  TextTransfer: ColorPalette.Rose__90_SS,
});

/** All colours that a text can be given by name. */
export const Text = {
  dark: { ...own.dark, ...CTAs.dark, ...Lines.dark, ...Loyalty.dark },
  light: { ...own.light, ...CTAs.light, ...Lines.light, ...Loyalty.light },
};
