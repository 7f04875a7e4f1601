import { useLanguageCode } from '@/core/copy/useLanguageCode';
import CustomIcon from '@/icons/CustomIcon';
import type { Tier } from '@/member/tiers/tiers';
import { tierFacts } from '@/member/tiers/tiers';

const LOGOS = {
  CLASSIC: ['LoyaltyClassicES', 'LoyaltyClassicEN'],
  SILVER: ['LoyaltySilverES', 'LoyaltySilverEN'],
  GOLD: ['LoyaltyGoldES', 'LoyaltyGoldEN'],
  PLATINUM: ['LoyaltyPlatinumES', 'LoyaltyPlatinumEN'],
  TITANIUM: ['LoyaltyTitaniumES', 'LoyaltyTitaniumEN'],
  PALADIN_HALCON: ['LoyaltyPaladinHalconES', 'LoyaltyPaladinHalconEN'],
} as const satisfies Record<Tier, readonly [string, string]>;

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
  const [spanish, english] = LOGOS[tierFacts(tier?.toUpperCase())?.key ?? 'CLASSIC'];
  const isSpanish = useLanguageCode() === 'es';
  return {
    tierSVG: <CustomIcon name={isSpanish ? spanish : english} color={color} />,
    skyTeamSVG: <CustomIcon name={BADGES[tierFacts(tier?.toUpperCase())?.key ?? 'CLASSIC']} color={color} />,
  };
}
