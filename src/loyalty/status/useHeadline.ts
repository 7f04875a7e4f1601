import { useTranslate } from '@/core/copy/translate';
import type { ProfileTracker } from '@/member/tiers/ProfileTracker';
import { isHighestTier } from './progress';

/** In words: what the member's flying is about, and what is still missing. */
export function useHeadline(tracker: ProfileTracker) {
  const translateNow = useTranslate();
  const { copy, nextTierCopy } = tracker.dataToNewGraph;
  const { copy: missing, points, segments } = tracker.dataToGraph;
  if (!nextTierCopy) {
    // Only the highest levels have nothing ahead; of any other the goal was not told.
    const tierCopy = tracker.getCopyTier();
    const name = tierCopy ? translateNow(tierCopy) : tracker.getTier();
    return { title: isHighestTier(tracker.tier) ? translateNow(copy) : name, detail: '' };
  }
  const nextTier = translateNow(nextTierCopy);
  // Points or flights: either of the two is enough for a level.
  const isReached = points === '0' || segments === 0;
  const isTold = isReached || (points !== '' && segments !== undefined);
  return {
    title: translateNow(copy, { nextTier }),
    detail: isTold
      ? translateNow(isReached ? 'ZQR_REWARDS_LEVEL_REACHED' : missing, {
          count: segments,
          nextTier,
          points,
          segments,
        })
      : '',
  };
}
