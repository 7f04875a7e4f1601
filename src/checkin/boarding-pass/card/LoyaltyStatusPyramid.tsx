/*
 * Shows a passenger's tier and member number on a pass. The hook turns the raw fields of the
 * membership into a tier level, the copy for its name and an icon, and the component draws
 * whichever of them it gets.
 */
import styled from 'styled-components/native';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';
import type { TierLevel } from '@/member/tiers/tierLevels';
import { FFPROGRAM, getTierLevel, tierLevelCopiesID } from '@/member/tiers/tierLevels';

interface Membership {
  ffName?: string;
  ffNumber?: string;
  ffProgram?: string;
  ffTierLevel?: string;
}

/**
 * Being a Record over TierLevel, this fails to compile until a newly added level has its icon.
 */
const ICONS: Record<TierLevel, IconName> = {
  CLASSIC: 'LoyaltyStatusPyramidClassic',
  SILVER: 'LoyaltyStatusPyramidSilver',
  GOLD: 'LoyaltyStatusPyramidGold',
  PLATINUM: 'LoyaltyStatusPyramidPlatinum',
  TITANIUM: 'LoyaltyStatusPyramidTitanium',
  PALADIN_HALCON: 'LoyaltyStatusPyramidPaladinHalcon',
  ELP: 'LoyaltyStatusPyramidELP',
  ELT: 'LoyaltyStatusPyramidELT',
};

/** A passenger's tier, from its name in the reservation or else from its level. */
export function useLoyaltyStatusPyramid({ ffName, ffNumber, ffProgram, ffTierLevel }: Membership) {
  // " Gold " becomes "GOLD" before the lookup. A name that is missing or only spaces ends up empty
  // or undefined, and `||` then takes the level instead; an empty programme likewise falls back to
  // `ZQ`.
  const tierLevel = getTierLevel(
    ffName?.replace(/\s/g, '').toUpperCase() || ffTierLevel,
    ffProgram || FFPROGRAM.ZQ,
  );
  // The icon needs a member number as well as a tier, so a tier without a number is shown by its
  // name alone.
  return {
    tierLevel,
    tierLevelCopyID: tierLevel && tierLevelCopiesID[tierLevel],
    iconName: tierLevel && ffNumber ? ICONS[tierLevel] : undefined,
  };
}

/** Tier and member number; nothing for a passenger who has neither. */
export function LoyaltyStatusPyramid({ testID, ...member }: Membership & { testID?: string }) {
  const { iconName, tierLevelCopyID } = useLoyaltyStatusPyramid(member);
  // One of the two is enough: a number whose tier isn't recognised is still shown, without icon or
  // tier name.
  if (!tierLevelCopyID && !member.ffNumber) return null;
  return (
    <Line testID={testID}>
      {iconName && <CustomIcon name={iconName} />}
      {tierLevelCopyID && <TextBase copyID={tierLevelCopyID} textType="footnote" />}
      {!!member.ffNumber && (
        <TextBase textType="callout1" fontColor="TextSeconday" numberOfLines={1} isMasked>
          {member.ffNumber}
        </TextBase>
      )}
    </Line>
  );
}

const Line = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  column-gap: 8px;
`;
