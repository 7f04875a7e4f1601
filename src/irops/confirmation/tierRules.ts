import { EnglishTiers } from '@/member/tiers/tiers';

const POINTS = new Map<string, number>([
  [EnglishTiers.SILVER, 500],
  [EnglishTiers.GOLD, 1000],
  [EnglishTiers.PLATINUM, 2000],
  [EnglishTiers.TITANIUM, 4000],
  [EnglishTiers.PALADIN_HALCON, 4700],
]);

/** The points that a member gets for the trouble of a disruption. */
export const pointsForTier = (englishTier = ''): number => POINTS.get(englishTier) ?? 0;

/** The lines on a member's card. The two highest tiers have their own. */
export function getTierIcon(englishTier = '') {
  if (englishTier === EnglishTiers.TITANIUM) return 'LoyaltyTitaniumDigitalCardLinesIcon';
  return englishTier === EnglishTiers.PALADIN_HALCON
    ? 'LoyaltyPaladinHalconDigitalCardLinesIcon'
    : 'LoyaltyDigitalCardLinesIcon';
}
