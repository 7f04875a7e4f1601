import type { CopyId } from '../copy/dictionary';

/** What the badge of a tier says. */
export const RedemptionBadges = {
  SILVER: 'ZQR_TIER_SILVER',
  GOLD: 'ZQR_TIER_GOLD',
  PLATINUM: 'ZQR_TIER_PLATINUM',
  TITANIUM: 'ZQR_TIER_TITANIUM',
  PALADIN_HALCON: 'ZQR_TIER_PALADIN_HALCON',
  SKY_TEAM: 'TH_F&F_MANAGE_BAGGAGE_BADGE_TIER_LEVEL_SKYTEAM_ELITE',
  SKY_TEAM_PLUS: 'TH_F&F_MANAGE_BAGGAGE_BADGE_TIER_LEVEL_SKYTEAM_ELITE_PLUS',
} as const satisfies Record<string, CopyId>;
