import { formatNumberWithComma } from '@/core/money/money';
import { aNumber, aRecordWithAny, aText, maybe } from '@/core/validation/expected';
import { fill } from '@/core/validation/recordModel';
import type { Schema } from '@/core/validation/recordSchema';
import { TIER_BOXES } from './boxes/boxes';
import { HasTier, SpanishTiers, TypeGraph, tierFacts } from './tiers';

const TEXTS = {
  codeTier: '',
  endTierDate: '',
  englishNextTier: '',
  englishTier: '',
  nextTier: '',
  tier: '',
  typeGraphPoints: '',
  typeGraphSegm: '',
};

const FIGURES = [
  'accountBalance',
  'graphPercentagePoints',
  'graphPercentageSegm',
  'keepQualifyingPoints',
  'keepQualifyingSegments',
  'missPointsGoUp',
  'missSegmentsGoUp',
  'nextTierPoints',
  'nextTierSegments',
  'qualifyingTierFlights',
  'qualifyingTierPoints',
  'tierPoints',
  'tierSegments',
] as const;

/** A figure that nobody has told is absent, and no 0. */
type Figures = Partial<Record<(typeof FIGURES)[number], number>>;

export type TrackerRecord = Partial<typeof TEXTS> & Figures;

type SnakeCase<Name> = Name extends `${infer First}${infer Rest}`
  ? `${First extends Lowercase<First> ? First : `_${Lowercase<First>}`}${SnakeCase<Rest>}`
  : '';

/** The service writes the same fields with underscores. */
export type TrackerAnswer = {
  [Name in keyof TrackerRecord as SnakeCase<Name>]?: TrackerRecord[Name];
};

const inAnswer = (name: string): string => name.replace(/[A-Z]/g, (capital) => `_${capital.toLowerCase()}`);

const fieldsLike = <Value>(names: readonly string[], kind: Schema<Value>) =>
  Object.fromEntries(names.map((name) => [inAnswer(name), maybe(kind)]));

const TELLING = { tier: aText, account_balance: aNumber, qualifying_tier_points: aNumber };

/** What an answer about the member must hold. Some have no tier, and a balance all the same. */
export const aTracker = aRecordWithAny(TELLING, {
  ...fieldsLike(Object.keys(TEXTS), aText),
  ...fieldsLike(FIGURES, aNumber),
});

/** The fields that have come, under the app's names. */
export const profileTrackerTransform = (answer: TrackerAnswer): TrackerRecord =>
  Object.fromEntries(
    [...Object.keys(TEXTS), ...FIGURES]
      .map((name) => [name, answer[inAnswer(name) as keyof TrackerAnswer]])
      .filter(([, value]) => value !== undefined),
  );

/** The held record with an answer laid over it. After a change of tier only what does not depend on the tier stays. */
export function addToHeld(held: TrackerRecord | undefined, record: TrackerRecord): TrackerRecord {
  if (!held || !record.tier || held.tier === record.tier) return { ...held, ...record };
  const { accountBalance, qualifyingTierFlights, qualifyingTierPoints } = held;
  return { accountBalance, qualifyingTierFlights, qualifyingTierPoints, ...record };
}

const WithFields = HasTier as unknown as new () => HasTier & Readonly<typeof TEXTS & Figures>;

/** The member's tier, balance and progress. */
export class ProfileTracker extends WithFields {
  constructor(record: TrackerRecord = {}) {
    super();
    const fields: TrackerRecord = fill(this, TEXTS, record);
    fields.englishTier ||= this.facts?.english ?? '';
    if (fields.accountBalance !== undefined) fields.accountBalance = Math.max(fields.accountBalance, 0);
  }

  /** Whether it is known how far this year's flying has come. */
  get hasProgress(): boolean {
    return this.qualifyingTierPoints !== undefined && this.qualifyingTierFlights !== undefined;
  }

  /** The copy id of the tier's name, or of the next one's. */
  override getCopyTier(isNext = false) {
    return tierFacts(isNext ? this.nextTier : this.tier)?.copyId;
  }

  /** The tier as the content service names it, in small letters; empty for one that the app does not know. */
  // Kept, though nothing uses it yet.
  getTierTypeCMS(): string {
    return tierFacts(this.tier)?.cms.toLowerCase() ?? '';
  }

  getBoxByTier() {
    return TIER_BOXES[tierFacts(this.tier)?.key ?? 'CLASSIC'];
  }

  /** The headline of the progress, with the figures that it speaks of. */
  get dataToGraph() {
    const told = <Copy extends string>(copy: Copy, points?: number, segments?: number) => ({
      copy,
      nextTierCopy: this.dataToNewGraph.nextTierCopy,
      points: points === undefined ? '' : formatNumberWithComma(points),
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
