/** The kinds of benefit through which a bag or a seat is free. */
export const RedemptionTypes = {
  /** Shared by a companion of a top tier. */
  FRIENDS_AND_FAMILY: 'friends_and_family',
  TIER: 'tier',
  COBRAND: 'cobrand',
  CORPORATE: 'corporate',
} as const;

export type RedemptionType = (typeof RedemptionTypes)[keyof typeof RedemptionTypes];

/** The flows under which monitoring counts a trip's requests. */
export const ReravoZozFlows = {
  COBRAND: 'cobrand',
  CORPORATE: 'corporate',
  FRIENDS_AND_FAMILY: 'friendsAndFamily',
  NO_COST_SEAT: 'noCostSeat',
  TIER: 'tier',
  UPGRADE: 'upgrade',
} as const;

/** Cards, tiers and alliance levels as the benefit services name them. */
export const Redemption = {
  SANTANDER: 'SEIFNT',
  AMEX: 'ZQXPLT',
  SILVER: 'SILVER',
  GOLD: 'GOLD',
  PLATINUM: 'PLATINUM',
  TITANIUM: 'TITANIUM',
  PALADIN_HALCON: 'PH',
  ELP: 'ELP',
  ELT: 'ELT',
  PLATINUM_LIGHT: 'PLATINUM_LIGHT',
  PLATINUM_DIGITAL_CARD: 'PLATINUM_DIGITAL_CARD',
} as const;

const FLOWS = new Map<unknown, string>([
  [RedemptionTypes.FRIENDS_AND_FAMILY, ReravoZozFlows.FRIENDS_AND_FAMILY],
  [RedemptionTypes.TIER, ReravoZozFlows.TIER],
  [RedemptionTypes.COBRAND, ReravoZozFlows.COBRAND],
  [RedemptionTypes.CORPORATE, ReravoZozFlows.CORPORATE],
]);

/** The flow of a kind of benefit; the empty text for anything else. */
export const getFlowByRedemptionType = (type?: string): string => FLOWS.get(type) ?? '';
