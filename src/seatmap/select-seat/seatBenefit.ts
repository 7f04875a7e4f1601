import type { CopyId } from '@/core/copy/dictionary';
import type { RedemptionType } from '@/core/reservation/redemption';
import { RedemptionTypes } from '@/core/reservation/redemption';
import { RedemptionBadges } from '@/core/reservation/redemptionBadges';
import type { BenefitsCore, FreeSeats } from '@/extras/benefits/benefitsCore';

/** The name that benefits have for each section. None reaches the front cabin. */
export const benefitsSections: Partial<Record<string, keyof FreeSeats>> = {
  ZQ_PLUS: 'zqPlus',
  COACH: 'tourist',
  EXIT_ROW: 'exitRow',
  PREFERRED: 'preferent',
};

const tierLevels: Partial<Record<string, CopyId>> = {
  SILVER: RedemptionBadges.SILVER,
  GOLD: RedemptionBadges.GOLD,
  PLATINUM: RedemptionBadges.PLATINUM,
  TITANIUM: RedemptionBadges.TITANIUM,
  'PALADIN HALCON': RedemptionBadges.PALADIN_HALCON,
  PH: RedemptionBadges.PALADIN_HALCON,
  ELP: RedemptionBadges.SKY_TEAM_PLUS,
  ELT: RedemptionBadges.SKY_TEAM,
};

/** The benefit of a passenger that pays for the seats of a section: their own before a companion's. */
export function seatBenefitOf(
  core: BenefitsCore,
  sectionCode: string,
): { redemptionType: RedemptionType; name: CopyId } | undefined {
  const key = benefitsSections[sectionCode];
  if (!key) return undefined;
  if (core.tierBenefits?.seats?.[key])
    return {
      redemptionType: RedemptionTypes.TIER,
      name: tierLevels[core.tier ?? ''] ?? 'TH_SELECT_SEAT_BY_LEVEL',
    };
  if (core.cobrandBenefits?.seats?.[key])
    return { redemptionType: RedemptionTypes.COBRAND, name: 'TH_SELECT_SEAT_BY_CARD' };
  if (!core.friendsFamilyBenefits?.seats?.[key]) return undefined;
  return { redemptionType: RedemptionTypes.FRIENDS_AND_FAMILY, name: 'TH_SELECT_SEAT_BY_COMPANION' };
}

const LABELS: Partial<Record<string, string>> = { FIRST_CLASS: 'SUMMIT', COACH: 'STANDARD' };

/** A section as analytics calls it. */
export const convertSectionCodeToLabel = (sectionCode = ''): string =>
  LABELS[sectionCode] ?? sectionCode.replaceAll('_', '');
