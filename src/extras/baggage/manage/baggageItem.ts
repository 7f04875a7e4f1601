/*
 * Turns one bag into the icon and copy ids of its row, and says whether that row can be opened.
 * getBaggageItemData builds the answer in layers: general words by code and status, then the
 * special words of the carry-on, then those of a redeemed bag. A later layer replaces the fields
 * it names and leaves the others.
 */
import type { CopyId } from '@/core/copy/dictionary';
import { CarryOnCode, CodeBags, codeSpecialBags, Status } from '@/core/reservation/bagCodes';
import { getCopyIdByCodeBag } from '@/core/reservation/bagNames';
import { Redemption } from '@/core/reservation/redemption';
import type { IconName } from '@/icons/iconNames';
import type { Passenger } from '@/reservation/model/reservationPassenger';
import { isCarryOn } from '../../cart/cartBags';
import type { BagEntry } from '../TripBaggage';

interface BaggageItem {
  icon: IconName;
  titleItem: CopyId;
  description?: CopyId;
  statusCopy: CopyId;
  /** It can be added, redeemed or changed. What is included or paid for can't. */
  isOpenable: boolean;
}

/**
 * Statuses missing here, PAID among them, fall back to TH_BAGS_PAID in getBaggageItemData.
 */
const STATES: Record<string, CopyId | undefined> = {
  [Status.BENEFITSCORE]: 'TH_BAGS_REDEEM_BAG',
  [Status.OFFER]: 'TH_BAGS_ADD_EXTRA_CARRYON',
  [Status.ADDED]: 'TH_BAGS_IN_CART',
  [Status.BENEFIT]: 'TH_BAGS_FARE_INCLUDED',
};

/** The carry-on itself has words of its own for each of its states. */
const CARRY_ON: Record<string, Partial<BaggageItem> | undefined> = {
  [Status.OFFER]: {
    titleItem: 'TH_MANAGE_BAGGAGE_CARRY_ON_TITLE_COMPONENTE',
    description: 'TH_MANAGE_BAGGAGE_MAIN_LIGHT_CARRY_ON_NOT_INCLUDED_ALERT_INLINE',
    statusCopy: 'TH_MANAGE_BAGGAGE_CARRY_ON_MAIN_LIGHT_ADD_BOTON',
  },
  [Status.ADDED]: {
    titleItem: 'TH_MANAGE_BAGGAGE_CARRY_ON_TITLE_COMPONENTE',
    description: 'TH_MANAGE_BAGGAGE_CARRY_ON_BASIC_FARE_REMOVAL_WEIGHT_INLINE',
  },
  [Status.PAID]: {
    titleItem: 'TH_MANAGE_BAGGAGE_MAIN_LIGHT_CARRY_ON_PAID_TITLE',
    description: 'TH_MANAGE_BAGGAGE_MAIN_LIGHT_CARRY_ON_PAID_WEIGHT_INLINE',
    statusCopy: 'TH_MANAGE_BAGGAGE_MAIN_LIGHT_CARRY_ON_PAID_CHECK_INLINE',
  },
};

/**
 * The first match wins: a passenger on one of the two named tier levels gets that name even when
 * the card paid for the bag. Only redeemed bags get here, so the last case is left for the tier
 * benefit.
 */
function redeemedBadge(bag: BagEntry, passenger: Passenger): CopyId {
  const level = passenger.getSkyTierLevel();
  if (level === Redemption.ELT) return 'TH_TIER_ELITE';
  if (level === Redemption.ELP) return 'TH_TIER_ELITE_PLUS';
  if (bag.isRedemptionCobrand) return 'TH_BAGS_FARE_REDEEMED_CO';
  return bag.isRedemptionFF
    ? 'TH_F&F_MANAGE_BAGGAGE_REDEEMED_COMPLETE_FF_BENEFIT_DESCRIPTION'
    : 'TH_F&F_MANAGE_BAGGAGE_REDEEMED_COMPLETE_TIER_BENEFIT_DESCRIPTION';
}

function lookOf(bag: BagEntry): Pick<BaggageItem, 'icon' | 'titleItem'> {
  const icon = 'SystemBookedCarryOn24';
  // Tested before the general carry-on check, so that this code keeps a title of its own.
  if (bag.code === CodeBags.CIB)
    return { icon, titleItem: 'TH_MANAGE_BAGGAGE_CARRY_ON_BASIC_FARE_REMOVAL_TITLE' };
  if (isCarryOn(bag)) return { icon, titleItem: 'TH_BAGS_ADDON_FIVE_KG_TITLE' };
  return {
    icon: codeSpecialBags.includes(bag.code) ? 'SystemBookedSports24' : 'SystemBookedCheckedBag24',
    titleItem: 'TH_BAGS_CHECKED_BAG',
  };
}

/** The words of a bag's row. */
export function getBaggageItemData(bag: BagEntry, passenger: Passenger): BaggageItem {
  // The order of the spreads below decides the outcome. An ADDED carry-on takes title and
  // description from CARRY_ON but keeps TH_BAGS_IN_CART, since that entry has no statusCopy. A
  // PAID carry-on that was also redeemed shows the redeemed title and badge, with the description
  // still from CARRY_ON. A status without an entry, or a false flag, spreads to nothing.
  const { code, status } = bag;
  const isRedeemed = bag.isRedemptionCobrand || bag.isRedemptionTier || bag.isRedemptionFF;
  return {
    ...lookOf(bag),
    description: code === CodeBags.CIB ? 'TH_BAGS_BAG_WEIGHT_INCLUDED' : getCopyIdByCodeBag(code),
    statusCopy: STATES[status] ?? 'TH_BAGS_PAID',
    isOpenable: status === Status.BENEFITSCORE || bag.item !== undefined,
    ...(code === CarryOnCode.CARRY_ON && CARRY_ON[status]),
    ...(isRedeemed && {
      titleItem: 'TH_F&F_MANAGE_BAGGAGE_REDEEMED_BAG_TITLE',
      statusCopy: redeemedBadge(bag, passenger),
    }),
  };
}
