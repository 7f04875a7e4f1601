import type { ImageRequireSource } from 'react-native';
import type { Tier } from '../tiers';

/** A gift box in the colour of each tier. */
export const TIER_BOXES: Record<Tier, ImageRequireSource> = {
  CLASSIC: require('./ZQX_BOX_Clasico.png'),
  SILVER: require('./ZQX_BOX_Plata.png'),
  GOLD: require('./ZQX_BOX_Oro.png'),
  PLATINUM: require('./ZQX_BOX_Platino.png'),
  TITANIUM: require('./ZQX_BOX_Titanio.png'),
  PALADIN_HALCON: require('./ZQX_BOX_PH.png'),
};
