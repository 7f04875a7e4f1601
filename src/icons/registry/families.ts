import { BadgesIcons } from '../rows/badges';
import { BrandedIcons } from '../rows/branded';
import { ExtrasIcons } from '../rows/extras';
import { ImageBasedIcons } from '../rows/imageBased';
import { InfographicIcons } from '../rows/infographic';
import { LineArtIcons } from '../rows/lineArt';
import { LoyaltyIcons } from '../rows/loyalty';
import { PaymentIcons } from '../rows/payment';
import { SystemIcons } from '../rows/system';

/** Every family of named icons; one object serves both themes. */
export const families = [
  BadgesIcons,
  BrandedIcons,
  ExtrasIcons,
  ImageBasedIcons,
  LineArtIcons,
  LoyaltyIcons,
  PaymentIcons,
  SystemIcons,
  InfographicIcons,
] as const;
