/**
 * Names the benefits of each level in English. The last tier has two keys, one with a space, so
 * edit both.
 */
export const rewardsEn = {
  // What each level gives
  ZQR_TIER_BENEFIT_CLASSIC: 'Classic benefits',
  ZQR_TIER_BENEFIT_SILVER: 'Silver benefits',
  ZQR_TIER_BENEFIT_GOLD: 'Gold benefits',
  ZQR_TIER_BENEFIT_PLATINUM: 'Platinum benefits',
  ZQR_TIER_BENEFIT_TITANIUM: 'Titanium benefits',
  ZQR_TIER_BENEFIT_PALADIN_HALCON: 'Paladín Halcón benefits',
  'ZQR_TIER_BENEFIT_PALADIN HALCON': 'Paladín Halcón benefits',
} as const;
