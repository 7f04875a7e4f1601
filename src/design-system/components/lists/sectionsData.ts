import type { CopyId } from '@/core/copy/dictionary';
import { CABIN_SEATMAP } from '@/design-system/theme/groups/shared/cabinSeatmap';
import { REWARDS } from '@/design-system/theme/groups/shared/rewards';

interface SectionData {
  color: string;
  text: CopyId;
  /** The fields of a seat map's summary that hold the section's lowest price. */
  lowestPriceField: string;
  lowestPointsField: string;
}

const section = (color: string, text: CopyId, field: string): SectionData => ({
  color,
  text,
  lowestPriceField: `lowestPrice${field}`,
  lowestPointsField: `lowestPoints${field}`,
});

/** The sections of a seat map by their code. */
export const sectionsData: Partial<Record<string, SectionData>> = {
  FIRST_CLASS: section(CABIN_SEATMAP.SUMMIT, 'TH_SEATMAP_INFO_SUMMIT', 'FirstClass'),
  SUMMIT_LIGHT: section(CABIN_SEATMAP.SUMMIT_LITE, 'TH_MANAGESEATS_SUMMITLIGHT_FARE', 'FirstClass'),
  ZQ_PLUS: section(CABIN_SEATMAP.ZQ_PLUS, 'TH_SEATMAP_INFO_ZQ_PLUS', 'ZqPlus'),
  EXIT_ROW: section(CABIN_SEATMAP.ZQ_PLUS, 'TH_SEATMAP_INFO_EXIT_ROW', 'ExitRow'),
  PREFERRED: section(CABIN_SEATMAP.CLASSIC, 'TH_SEATMAP_INFO_PREFERRED', 'Preferred'),
  // The seat map's own brown is lost on a dark card.
  COACH: section(REWARDS.CABIN_BG_BASIC, 'TH_SEATMAP_INFO_MAIN', 'Coach'),
};
