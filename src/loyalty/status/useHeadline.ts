import { useTranslate } from '@/core/copy/translate';
import type { ProfileTracker } from '@/member/tiers/ProfileTracker';
import { TypeGraph } from '@/member/tiers/tiers';

/** In words: what the member's flying is about, and what is still missing. */
export function useHeadline(tracker: ProfileTracker) {
  const translateNow = useTranslate();
  const { copy, nextTierCopy } = tracker.dataToNewGraph;
  const { copy: missing, points, segments } = tracker.dataToGraph;
  const nextTier = nextTierCopy ? translateNow(nextTierCopy) : '';
  // Points or flights: either of the two is enough for a level.
  const isReached = points === '0' || segments === 0;
  const hasGoal = tracker.typeGraphPoints === TypeGraph.GO_UP || tracker.typeGraphPoints === TypeGraph.KEEP;
  return {
    title: translateNow(copy, { nextTier }),
    detail: hasGoal
      ? translateNow(isReached ? 'ZQR_REWARDS_LEVEL_REACHED' : missing, {
          count: segments,
          nextTier,
          points,
          segments,
        })
      : '',
  };
}
