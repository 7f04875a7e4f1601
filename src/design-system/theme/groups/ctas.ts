import { ColorPalette } from '../ColorPalette';
import { twoThemes } from '../twoThemes';

/** Buttons and links. */
export const CTAs = twoThemes({
  CTADisable: [ColorPalette.Slate___140, ColorPalette.Neutral___20],
  CTAFilled: ColorPalette.Blue___40_CTA_Zq_,
  CTAFilledPressed: ColorPalette.Blue___100,
  CTAIcons: [ColorPalette.White___0, ColorPalette.Blue___40_CTA_Zq_],
  CTAOutlined: [ColorPalette.White___0, ColorPalette.Blue___240],
  CTARose: ColorPalette.Rose___80,
  CTATextLinks: [ColorPalette.White___0, ColorPalette.Blue___40_CTA_Zq_],
});
