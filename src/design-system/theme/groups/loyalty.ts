import { ColorPalette } from '../ColorPalette';
import { twoThemes } from '../twoThemes';

/** Colours of the loyalty tiers. */
export const Loyalty = twoThemes({
  // Backgrounds
  BackgroundPaladin0: ColorPalette.Paladin___700_,
  BackgroundPaladinC: ColorPalette.Paladin___400_,
  BackgroundPaladinC2: ColorPalette.Paladin___100_,
  BackgroundClassic: [ColorPalette.Classic_100_, ColorPalette.Classic_400_],
  BackgroundGold: [ColorPalette.Gold___100_, ColorPalette.Gold___400_],
  BackgroundPlatinum: [ColorPalette.Platinum___100_, ColorPalette.Platinum___400_],
  BackgroundSilver: [ColorPalette.Silver___100_, ColorPalette.Silver___400_],
  BackgroundTitanium0: ColorPalette.Titanium___700_,
  BackgroundTitaniumC: ColorPalette.Titanium___400_,
  BackgroundTitaniumC2: ColorPalette.Titanium___100_,
  // Bases
  BasePaladin: [ColorPalette.Paladin___100_, ColorPalette.Paladin___700_],
  BaseClasico: [ColorPalette.Classic_100_, ColorPalette.Classic_400_],
  BaseOro: [ColorPalette.Gold___100_, ColorPalette.Gold___400_],
  BasePlata: [ColorPalette.Silver___100_, ColorPalette.Silver_400],
  BasePlatino: [ColorPalette.Platinum___100_, ColorPalette.Platinum___400_],
  BaseTitanio: [ColorPalette.Titanium___100_, ColorPalette.Titanium___700_],
  // Elements
  ElementsClasico: [ColorPalette.Classic___Tier___dark, ColorPalette.Classic___Tier_Elements],
  ElementsOro: [ColorPalette.Gold___Tier___dark, ColorPalette.Gold___Tier],
  ElementsPlata: [ColorPalette.Silver___Tier___dark, ColorPalette.Silver___Tier_Elements],
  ElementsPlatino: [ColorPalette.Platinum___Tier___dark, ColorPalette.Platinum___Tier],
  ElementsTitanio: [ColorPalette.Titanium___Tier___dark, ColorPalette.Titanium___Tier_Elements],
  // Icons
  IconPaladin: [ColorPalette.Paladin___100_, ColorPalette.Paladin___700_],
  IconClassic: [ColorPalette.Classic_100_, ColorPalette.Classic_400_],
  IconClassicInverted: [ColorPalette.Classic_400_, ColorPalette.Classic_100_],
  IconGold: [ColorPalette.Gold___100_, ColorPalette.Gold___400_],
  IconPlatinum: [ColorPalette.Platinum___100_, ColorPalette.Platinum___400_],
  IconReversed: ColorPalette.Blue___240,
  IconSilver: [ColorPalette.Silver___100_, ColorPalette.Silver___400_],
  IconTitanium: [ColorPalette.Titanium___100_, ColorPalette.Titanium___700_],
  IconTitaniumReversed: ColorPalette.Titanium___800_,
  IconVisaVerse: [ColorPalette.Blue___240, ColorPalette.White___0],
  // Texts
  TextPaladin: [ColorPalette.Paladin___100_, ColorPalette.Paladin___700_],
  TextClassic: [ColorPalette.Classic_100_, ColorPalette.Blue___230],
  TextGold: [ColorPalette.Gold___100_, ColorPalette.Gold___400_],
  TextGoldInverted: [ColorPalette.Gold___400_, ColorPalette.Gold___100_],
  TextPlatinum: [ColorPalette.Platinum___100_, ColorPalette.Platinum___400_],
  TextPlatinumInverted: [ColorPalette.Platinum___400_, ColorPalette.Platinum___100_],
  TextSilver: [ColorPalette.Silver___100_, ColorPalette.Silver___400_],
  TextSilverInverted: [ColorPalette.Silver___400_, ColorPalette.Silver___100_],
  TextTitanium: [ColorPalette.Titanium___100_, ColorPalette.Titanium___700_],
  TextVisaVerse: [ColorPalette.Blue___240, ColorPalette.White___0],
  // Headers
  PaladinHeader: [ColorPalette.Dark__Tiers___Header, ColorPalette.Paladin___Header],
  ClasicHeader: [ColorPalette.Dark__Tiers___Header, ColorPalette.Classic___Header],
  GoldHeader: [ColorPalette.Dark__Tiers___Header, ColorPalette.Gold___Header],
  PlatinumHeader: [ColorPalette.Dark__Tiers___Header, ColorPalette.Platinum___Header],
  SilverHeader: [ColorPalette.Dark__Tiers___Header, ColorPalette.Silver___Header],
  TitaniumHeader: [ColorPalette.Dark__Tiers___Header, ColorPalette.Titanium___Header],
  // Tier colours
  PaladinTierColor: [ColorPalette.Paladin___Tier___dark, ColorPalette.Paladin___Tier],
  ClasicTierColor: [ColorPalette.Classic___Tier___dark, ColorPalette.Classic___Tier],
  GoldTierColor: [ColorPalette.Gold___Tier___dark, ColorPalette.Gold___Tier],
  PlatinumTierColor: [ColorPalette.Platinum___Tier___dark, ColorPalette.Platinum___Tier],
  SilverTierColor: [ColorPalette.Silver___Tier___dark, ColorPalette.Silver___Tier],
  TitaniumTierColor: [ColorPalette.Titanium___Tier___dark, ColorPalette.Titanium___Tier],
  // Others
  CTAReward: [ColorPalette.Classic_100_, ColorPalette.Classic_400_],
  TierBg: [ColorPalette.Success___Shade_Tint, ColorPalette.Tier___Name_Bg],
});
