import { formatNumberWithComma } from '@/core/money/money';
import { fill } from '@/core/validation/recordModel';
import { TIER_BOXES } from './boxes/boxes';
import { HasTier, SpanishTiers, TypeGraph, tierFacts } from './tiers';

const BLANK_TRACKER = {
  accountBalance: 0,
  codeTier: '',
  endTierDate: '',
  englishNextTier: '',
  englishTier: '',
  graphPercentagePoints: 0,
  graphPercentageSegm: 0,
  keepQualifyingPoints: 0,
  keepQualifyingSegments: 0,
  missPointsGoUp: 0,
  missSegmentsGoUp: 0,
  nextTier: '',
  nextTierPoints: 0,
  nextTierSegments: 0,
  qualifyingTierFlights: 0,
  qualifyingTierPoints: 0,
  tier: '',
  tierPoints: 0,
  tierSegments: 0,
  typeGraphPoints: '',
  typeGraphSegm: '',
};

type TrackerFields = typeof BLANK_TRACKER;

export type TrackerRecord = Partial<TrackerFields>;

type SnakeCase<Name> = Name extends `${infer First}${infer Rest}`
  ? `${First extends Lowercase<First> ? First : `_${Lowercase<First>}`}${SnakeCase<Rest>}`
  : '';

/** The service writes the same fields with underscores. */
export type TrackerAnswer = { [Name in keyof TrackerFields as SnakeCase<Name>]?: TrackerFields[Name] };

export const profileTrackerTransform = (answer: TrackerAnswer): TrackerRecord =>
  Object.fromEntries(
    Object.keys(BLANK_TRACKER).map((name) => [
      name,
      answer[name.replace(/[A-Z]/g, (capital) => `_${capital.toLowerCase()}`) as keyof TrackerAnswer],
    ]),
  );

const WithFields = HasTier as unknown as new () => HasTier & Readonly<TrackerFields>;

/** The member's tier, balance and progress. */
export class ProfileTracker extends WithFields {
  constructor(record?: TrackerRecord) {
    super();
    const fields = fill(this, BLANK_TRACKER, record);
    fields.accountBalance = Math.max(fields.accountBalance, 0);
  }

  /** The copy id of the tier's name, or of the next one's. */
  override getCopyTier(isNext = false) {
    return tierFacts(isNext ? this.nextTier : this.tier)?.copyId;
  }

  /** The tier as the content service names it, in small letters; empty for one that the app does not know. */
  getTierTypeCMS(): string {
    return tierFacts(this.tier)?.cms.toLowerCase() ?? '';
  }

  getBoxByTier() {
    return TIER_BOXES[tierFacts(this.tier)?.key ?? 'CLASSIC'];
  }

  /** The headline of the progress, with the figures that it speaks of. */
  get dataToGraph() {
    const told = <Copy extends string>(copy: Copy, points: number, segments: number) => ({
      copy,
      nextTierCopy: this.dataToNewGraph.nextTierCopy,
      points: formatNumberWithComma(points),
      segments,
    });
    if (this.typeGraphPoints === TypeGraph.GO_UP)
      return told('ZQR_TRACKERS_LEVEL_UP', this.missPointsGoUp, this.missSegmentsGoUp);
    if (this.typeGraphPoints === TypeGraph.KEEP)
      return told('ZQR_TRACKERS_KEEP_LEVEL', this.keepQualifyingPoints, this.keepQualifyingSegments);
    return told(this.maintainCopy, this.qualifyingTierPoints, this.qualifyingTierFlights);
  }

  get dataToNewGraph() {
    if (this.typeGraphPoints === TypeGraph.GO_UP)
      return { copy: 'ZQR_REWARDS_QUALIFYING_LEVEL_UP', nextTierCopy: this.getCopyTier(true) } as const;
    if (this.typeGraphPoints === TypeGraph.KEEP)
      return { copy: 'ZQR_REWARDS_QUALIFYING_KEEP_LEVEL', nextTierCopy: this.getCopyTier() } as const;
    return { copy: this.maintainCopy, nextTierCopy: null } as const;
  }

  private get maintainCopy() {
    return this.tier === SpanishTiers.TITANIUM ? 'ZQR_TRACKER_TITANIO_MAINTAIN' : 'ZQR_TRACKER_PAL_MAINTAIN';
  }
}
