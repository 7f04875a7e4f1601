import type { rewardsEn } from './rewards.en';

export const rewardsEs: Record<keyof typeof rewardsEn, string> = {
  // What each level gives
  ZQR_TIER_BENEFIT_CLASSIC: 'Beneficios Clásico',
  ZQR_TIER_BENEFIT_SILVER: 'Beneficios Plata',
  ZQR_TIER_BENEFIT_GOLD: 'Beneficios Oro',
  ZQR_TIER_BENEFIT_PLATINUM: 'Beneficios Platino',
  ZQR_TIER_BENEFIT_TITANIUM: 'Beneficios Titanio',
  ZQR_TIER_BENEFIT_PALADIN_HALCON: 'Beneficios Paladín Halcón',
  'ZQR_TIER_BENEFIT_PALADIN HALCON': 'Beneficios Paladín Halcón',
};
