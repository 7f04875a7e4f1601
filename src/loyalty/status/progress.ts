import type { ProfileTracker } from '@/member/tiers/ProfileTracker';
import { SpanishTiers, TypeGraph } from '@/member/tiers/tiers';

/** Points or flights: how many the member has, and how many the goal takes where there is one. */
export interface Progress {
  reached: number;
  goal?: number;
  /** How much of the way is done. */
  percentage: number;
}

/** Whoever holds one of the two highest levels moves no higher, and has only that to keep. */
const isHighestTier = (tier?: string): boolean =>
  tier === SpanishTiers.TITANIUM || tier === SpanishTiers.PALADIN_HALCON;

/** What this year's flying has come to, the same on every screen that tells it. */
export function progressOf(tracker: ProfileTracker): Record<'points' | 'flights', Progress> {
  const goalOf = (next: number, kept: number, type: string): number | undefined => {
    if (type === TypeGraph.KEEP) return kept;
    return type === TypeGraph.GO_UP && !isHighestTier(tracker.tier) ? next : undefined;
  };
  return {
    points: {
      reached: tracker.qualifyingTierPoints,
      goal: goalOf(tracker.nextTierPoints, tracker.tierPoints, tracker.typeGraphPoints),
      percentage: tracker.graphPercentagePoints,
    },
    flights: {
      reached: tracker.qualifyingTierFlights,
      goal: goalOf(tracker.nextTierSegments, tracker.tierSegments, tracker.typeGraphSegm),
      percentage: tracker.graphPercentageSegm,
    },
  };
}
