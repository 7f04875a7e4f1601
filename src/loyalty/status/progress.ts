import type { ProfileTracker } from '@/member/tiers/ProfileTracker';
import { SpanishTiers, TypeGraph } from '@/member/tiers/tiers';

/** Points or flights: how many the member has, and how many the goal takes where there is one. */
export interface Progress {
  reached: number;
  goal?: number;
  /** How much of the way is done. */
  percentage: number;
}

/** Whether the tier is one of the two highest, which have no next one to reach and are only to be kept. */
export const isHighestTier = (tier?: string): boolean =>
  tier === SpanishTiers.TITANIUM || tier === SpanishTiers.PALADIN_HALCON;

/** What this year's flying has come to, the same on every screen that tells it. Only for a tracker that `hasProgress`. */
export function progressOf(tracker: ProfileTracker): Record<'points' | 'flights', Progress> {
  const progress = (type: string, reached = 0, percentage = 0, next?: number, kept?: number): Progress => {
    if (type === TypeGraph.KEEP) return { reached, goal: kept, percentage };
    const goal = type === TypeGraph.GO_UP && !isHighestTier(tracker.tier) ? next : undefined;
    return { reached, goal, percentage };
  };
  return {
    points: progress(
      tracker.typeGraphPoints,
      tracker.qualifyingTierPoints,
      tracker.graphPercentagePoints,
      tracker.nextTierPoints,
      tracker.tierPoints,
    ),
    flights: progress(
      tracker.typeGraphSegm,
      tracker.qualifyingTierFlights,
      tracker.graphPercentageSegm,
      tracker.nextTierSegments,
      tracker.tierSegments,
    ),
  };
}
