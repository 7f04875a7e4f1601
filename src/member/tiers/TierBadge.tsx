import type { ComponentProps } from 'react';
import { useState } from 'react';
import { RedemptionBadges } from '@/core/reservation/redemptionBadges';
import { Badge } from '@/design-system/components/badges/Badge';
import type { Passenger } from '@/reservation/model/reservationPassenger';
import { tierLevelCopiesID } from './tierLevels';
import { TierTextColors } from './tiers';

type BadgeProps = ComponentProps<typeof Badge>;

interface TierBadgeLook {
  badgeColor?: BadgeProps['backgroundColor'];
  badgeCopy?: BadgeProps['copyID'];
  badgeFontColor?: (typeof TierTextColors)[keyof typeof TierTextColors];
  badgeIcon?: string;
}

const { REVERSED, VISEVERSA } = TierTextColors;

const BADGES = new Map<string, TierBadgeLook>([
  ['CLASSIC', { badgeColor: 'CLASSIC', badgeCopy: tierLevelCopiesID.CLASSIC, badgeFontColor: REVERSED }],
  ['SILVER', { badgeColor: 'SILVER', badgeCopy: RedemptionBadges.SILVER, badgeFontColor: REVERSED }],
  ['GOLD', { badgeColor: 'GOLD', badgeCopy: RedemptionBadges.GOLD, badgeFontColor: VISEVERSA }],
  ['PLATINUM', { badgeColor: 'PLATINUM', badgeCopy: RedemptionBadges.PLATINUM, badgeFontColor: VISEVERSA }],
  ['TITANIUM', { badgeColor: 'TITANIUM', badgeCopy: RedemptionBadges.TITANIUM, badgeFontColor: REVERSED }],
  [
    'PALADIN HALCON',
    { badgeColor: 'PALADIN HALCON', badgeCopy: RedemptionBadges.PALADIN_HALCON, badgeFontColor: REVERSED },
  ],
  ['ELP', { badgeIcon: 'LoyaltySkyTeamElitePlusIcon' }],
  ['ELT', { badgeIcon: 'LoyaltySkyTeamEliteIcon' }],
]);

/** The tier beside a passenger's name; nothing for one without. */
export function TierBadge({ passenger }: { passenger?: Passenger }) {
  const { badgeColor, badgeCopy, badgeIcon, showBadge } = useTierBadgeController(passenger);
  if (!showBadge) return null;
  // Every fill is pale in both themes, so the ink stays dark; an icon alone stands on the screen itself.
  const ink = badgeColor ? REVERSED : 'TextPrimary';
  return <Badge backgroundColor={badgeColor} copyID={badgeCopy} fontColor={ink} iconName={badgeIcon} />;
}

/** The badge stays that of the passenger whom it was first drawn for. */
export function useTierBadgeController(passenger?: Passenger) {
  const [look] = useState(() =>
    BADGES.get(passenger?.getSkyTierLevel() ?? passenger?.passengerInfo.ffName ?? ''),
  );
  return { ...look, showBadge: look !== undefined };
}
