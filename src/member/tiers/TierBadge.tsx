import type { ComponentProps } from 'react';
import { Badge } from '@/design-system/components/badges/Badge';
import type { TierLevel } from './tierLevels';
import { tierLevelCopiesID } from './tierLevels';
import { TierTextColors } from './tiers';

type BadgeProps = ComponentProps<typeof Badge>;

/** The alliance's tiers have a mark in place of a name. */
const LOOKS: Readonly<Record<TierLevel, Pick<BadgeProps, 'backgroundColor' | 'iconName'>>> = {
  CLASSIC: { backgroundColor: 'CLASSIC' },
  SILVER: { backgroundColor: 'SILVER' },
  GOLD: { backgroundColor: 'GOLD' },
  PLATINUM: { backgroundColor: 'PLATINUM' },
  TITANIUM: { backgroundColor: 'TITANIUM' },
  PALADIN_HALCON: { backgroundColor: 'PALADIN HALCON' },
  ELP: { iconName: 'LoyaltySkyTeamElitePlusIcon' },
  ELT: { iconName: 'LoyaltySkyTeamEliteIcon' },
};

/** The tier beside a passenger's name, or that they are a minor; nothing for one without. */
export function TierBadge({ isMinor = false, level }: { isMinor?: boolean; level?: TierLevel }) {
  const { backgroundColor, iconName } = (level && LOOKS[level]) ?? {};
  if (isMinor)
    return (
      <Badge
        backgroundColor="BackgroundMinor"
        copyID="TH_F&F_SHARE_BENEFITS_PASSENGERS_BADGE_MINOR"
        fontColor="TextPrimary"
        iconName={iconName}
        withBorder
      />
    );
  if (!level) return null;
  // Every fill is pale in both themes, so the ink stays dark; an icon alone stands on the screen itself.
  return backgroundColor ? (
    <Badge
      backgroundColor={backgroundColor}
      copyID={tierLevelCopiesID[level]}
      fontColor={TierTextColors.REVERSED}
    />
  ) : (
    <Badge iconName={iconName} fontColor="TextPrimary" />
  );
}
