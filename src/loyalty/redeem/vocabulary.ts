/*
 * Turns loyalty icon keys and amounts into what a screen can draw. An icon key is looked up in one
 * fixed table, and the requested size then decides between the two drawings of its entry; a
 * missing or unknown key ends in one shared fallback. Number formatting is independent of the
 * table and gives an empty string for null or undefined.
 */
import type { IconName } from '@/icons/iconNames';

/** The small drawing, the size that selects it, and the large one. */
type Drawings = readonly [IconName, 24 | 32, IconName];

/**
 * The large drawing of LOYALTY_BAG as well; it is returned whatever size was asked for.
 */
const UNKNOWN = 'LineArtLoyaltyPallycheckedbags60';

const DRAWINGS: Readonly<Record<string, Drawings>> = {
  LOYALTY_BAG: ['LineArtLoyaltyTitaniumcheckedbags32', 32, 'LineArtLoyaltyPallycheckedbags60'],
  LOYALTY_MONEY: ['LineArtLoyaltyPallymoney32', 32, 'LineArtLoyaltyPallymoney60'],
  LOYALTY_VACATIONS: ['LineArtLoyaltyPallyvacation32', 32, 'LineArtLoyaltyPallyvacation60'],
  LOYALTY_PARTNERSHIP: ['LineArtLoyaltyPallypartnership32', 32, 'LineArtLoyaltyPallypartnership60'],
  LOYALTY_FLIGHTS: ['LineArtLoyaltyPallyflights32', 32, 'LineArtLoyaltyPallyflights60'],
  LOYALTY_BOARDING: ['LineArtLoyaltyPallyboarding32', 32, 'LineArtLoyaltyPallyboarding60'],
  LOYALTY_PURCHASE: ['LineArtLoyaltyPallypurchase32', 32, 'LineArtLoyaltyPallypurchase60'],
  LOYALTY_CARD: ['LineArtLoyaltyPallycredit32', 32, 'LineArtLoyaltyPallycredit60'],
  LOYALTY_LOUNGE: ['LineArtLoyaltyPallylounge32', 32, 'LineArtLoyaltyPallylounge60'],
  LOYALTY_PLUS: ['LineArtLoyaltyPallyzqplus32', 32, 'LineArtLoyaltyPallyzqplus60'],
  LOYALTY_PROFILE: ['LineArtLoyaltyPallyprofile32', 32, 'LineArtLoyaltyPallyprofile60'],
  COBRAND_DISCOUNT: ['LoyaltyCobrandDiscount24', 24, 'LoyaltyCobrandDiscount60'],
  COBRAND_BAGGAGE: ['LoyaltyCobrandBaggage24', 24, 'LoyaltyCobrandBaggage60'],
  COBRAND_EXCLUDEARROW: ['LoyaltyCobrandUpgrade24', 24, 'LoyaltyCobrandUpgrade60'],
  COBRAND_WEEKEND: ['LoyaltyCobrandLounge24', 24, 'LoyaltyCobrandLounge60'],
  COBRAND_STARS: ['LoyaltyCobrandStar24', 24, 'LoyaltyCobrandStar60'],
};

/** The name of the drawing that a loyalty icon key of the CMS stands for, for `CustomIcon`. */
export function getIcon(key?: string | null, size?: number): IconName {
  // Object.hasOwn keeps inherited names such as "constructor" from passing as keys. Null,
  // undefined and an empty key stop at the first test.
  const drawings = key && Object.hasOwn(DRAWINGS, key) ? DRAWINGS[key] : undefined;
  if (!drawings) return UNKNOWN;
  const [small, smallSize, large] = drawings;
  // Only an exact match gives the small drawing: LOYALTY_CARD at 32 gives the one ending in 32,
  // while 24, 40 or no size at all gives the one ending in 60.
  return size === smallSize ? small : large;
}

/** "1,234.5", with at most three decimals in every language. */
export const formatNumber = (value?: number | null): string => value?.toLocaleString('en-US') ?? '';
