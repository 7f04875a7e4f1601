import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { RedemptionBadges } from '@/core/reservation/redemptionBadges';
import { Badge } from '@/design-system/components/badges/Badge';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { ColorToken } from '@/design-system/theme/themes';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';
import { BenefitRedeemedIcon } from './BenefitRedeemedIcon';

interface RedemptionOption {
  icon: IconName;
  titleCopy: CopyId;
  badgeColor?: ColorToken<'REWARDS'>;
  badgeCopy?: CopyId;
}

const REWARDS: RedemptionOption = { icon: 'LoyaltyRewardsIcon', titleCopy: 'TH_BAGS_ZQ_REWARDS' };
const ELITE: RedemptionOption = { icon: 'LoyaltySkyTeamEliteIcon', titleCopy: 'TH_TIER_ELITE' };
const ELITE_PLUS: RedemptionOption = { icon: 'LoyaltySkyTeamElitePlusIcon', titleCopy: 'TH_TIER_ELITE_PLUS' };

/** How each card, tier and alliance level looks. Any other code is shown as the programme itself, without a badge. */
export const redemptionOptions: Readonly<Record<string, RedemptionOption | undefined>> = {
  ZQXPLT: { icon: 'PaymentAmericanExpressLogo', titleCopy: 'TH_BAGS_AMERICAN_EXPRESS' },
  SEIFNT: { icon: 'PaymentSantanderLogo', titleCopy: 'TH_BAGS_SANTANDER_INFINITE' },
  SILVER: { ...REWARDS, badgeColor: 'SILVER', badgeCopy: RedemptionBadges.SILVER },
  GOLD: { ...REWARDS, badgeColor: 'GOLD', badgeCopy: RedemptionBadges.GOLD },
  PLATINUM: { ...REWARDS, badgeColor: 'PLATINUM', badgeCopy: RedemptionBadges.PLATINUM },
  TITANIUM: { ...REWARDS, badgeColor: 'TITANIUM', badgeCopy: RedemptionBadges.TITANIUM },
  PH: { ...REWARDS, badgeColor: 'PALADIN HALCON', badgeCopy: RedemptionBadges.PALADIN_HALCON },
  ELT: ELITE,
  ELITE,
  ELP: ELITE_PLUS,
  'ELITE PLUS': ELITE_PLUS,
};

/** A card or a tier by its code: its mark, and below it its name with the tier's badge. */
export function RedemptionType({ code }: { code: string }) {
  const { badgeColor, badgeCopy, icon, titleCopy } = redemptionOptions[code] ?? REWARDS;
  return (
    <Block>
      <CustomIcon name={icon} />
      <Line>
        <Title copyID={titleCopy} textType="body2" />
        {badgeCopy && <Badge copyID={badgeCopy} backgroundColor={badgeColor} fontColor="TextReversed" />}
      </Line>
    </Block>
  );
}

/** The mark and the words of a benefit that a companion shares. */
export const FriendsAndFamily = () => (
  <Block>
    <CustomIcon name={REWARDS.icon} />
    <BenefitRedeemedIcon isSharedBeneficiary />
  </Block>
);

const Block = styled.View`
  flex: 1;
  align-items: flex-start;
  gap: 8px;
`;

const Line = styled.View`
  align-self: stretch;
  flex-direction: row;
  align-items: center;
  gap: 8px;
`;

const Title = styled(TextBase)`
  flex: 1;
`;
