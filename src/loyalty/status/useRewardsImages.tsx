import type { ByLanguage } from '@/core/copy/languages';
import { inLanguage } from '@/core/copy/languages';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import CustomIcon from '@/icons/CustomIcon';
import type { Tier } from '@/member/tiers/tiers';
import { tierFacts } from '@/member/tiers/tiers';

const LOGOS = {
  CLASSIC: { en: 'LoyaltyClassicEN', es: 'LoyaltyClassicES' },
  SILVER: { en: 'LoyaltySilverEN', es: 'LoyaltySilverES' },
  GOLD: { en: 'LoyaltyGoldEN', es: 'LoyaltyGoldES' },
  PLATINUM: { en: 'LoyaltyPlatinumEN', es: 'LoyaltyPlatinumES' },
  TITANIUM: { en: 'LoyaltyTitaniumEN', es: 'LoyaltyTitaniumES' },
  PALADIN_HALCON: { en: 'LoyaltyPaladinHalconEN', es: 'LoyaltyPaladinHalconES' },
} as const satisfies Record<Tier, ByLanguage<string>>;

/** The alliance knows three levels. */
const BADGES = {
  CLASSIC: 'LoyaltySkyTeamIcon',
  SILVER: 'LoyaltySkyTeamEliteIcon',
  GOLD: 'LoyaltySkyTeamEliteIcon',
  PLATINUM: 'LoyaltySkyTeamElitePlusIcon',
  TITANIUM: 'LoyaltySkyTeamElitePlusIcon',
  PALADIN_HALCON: 'LoyaltySkyTeamElitePlusIcon',
} as const satisfies Record<Tier, string>;

interface ImagesProps {
  /** The tier's Spanish name, in any case. */
  tier?: string;
  color?: string;
}

/** The word mark of a tier and its badge of the alliance; those of the lowest for an unknown tier. */
export default function useRewardsImages({ color, tier }: ImagesProps) {
  const key = tierFacts(tier?.toUpperCase())?.key ?? 'CLASSIC';
  const logo = inLanguage(useLanguageCode(), LOGOS[key]);
  return {
    tierSVG: <CustomIcon name={logo} color={color} />,
    skyTeamSVG: <CustomIcon name={BADGES[key]} color={color} />,
  };
}
