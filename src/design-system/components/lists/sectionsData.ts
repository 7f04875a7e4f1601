import { CABIN_SEATMAP } from '@/design-system/theme/groups/shared/cabinSeatmap';
import { REWARDS } from '@/design-system/theme/groups/shared/rewards';

/** The sections of a seat map by their code. */
export const sectionsData: Partial<Record<string, { color: string }>> = {
  FIRST_CLASS: { color: CABIN_SEATMAP.SUMMIT },
  SUMMIT_LIGHT: { color: CABIN_SEATMAP.SUMMIT_LITE },
  ZQ_PLUS: { color: CABIN_SEATMAP.ZQ_PLUS },
  EXIT_ROW: { color: CABIN_SEATMAP.ZQ_PLUS },
  PREFERRED: { color: CABIN_SEATMAP.CLASSIC },
  // The seat map's own brown is lost on a dark card.
  COACH: { color: REWARDS.CABIN_BG_BASIC },
};
