/*
 * Turns the tiers' record from the CMS into the shapes that the benefit views draw: a comparison
 * of levels, a carousel of present and upcoming benefits, and a full list of tiers. The
 * constructor files the record under the keys of `TIERS` once, and the methods read from there,
 * joining the content with colours and titles from `LOOKS`. `LOOKS` also names the tier that
 * follows, which is how the carousel finds the next level. A tier without content counts as one
 * that asks for nothing and gives nothing, so the methods need no null checks.
 */
import type { CopyId } from '@/core/copy/dictionary';
import type { ColorToken } from '@/design-system/theme/themes';
import { tierLevelCopiesID } from '@/member/tiers/tierLevels';
import type { Tier } from '@/member/tiers/tiers';
import { EnglishTiers, SpanishTiers, TIERS, tierFacts } from '@/member/tiers/tiers';
import { getIcon } from '../redeem/vocabulary';
import type { BenefitRecord, EarningRecord, TierRecord, TiersRecord } from './fetchTiersCMS';

type Token = ColorToken<'Loyalty'>;

interface TierLook {
  title: CopyId;
  progress: Token;
  /** In the comparison of levels, which leaves the top tier out. */
  compared?: Token;
  background: Token;
  text: Token;
  /**
   * Absent for titanium as well as for the top tier, so the carousel of either shows its own
   * benefits alone.
   */
  next?: Tier;
}

const LOOKS: Readonly<Record<Tier, TierLook>> = {
  CLASSIC: {
    title: 'ZQR_TIER_BENEFIT_CLASSIC',
    progress: 'BaseClasico',
    compared: 'ElementsClasico',
    background: 'BackgroundClassic',
    text: 'TextClassic',
    next: 'SILVER',
  },
  SILVER: {
    title: 'ZQR_TIER_BENEFIT_SILVER',
    progress: 'BasePlata',
    compared: 'ElementsPlata',
    background: 'BackgroundSilver',
    text: 'TextSilver',
    next: 'GOLD',
  },
  GOLD: {
    title: 'ZQR_TIER_BENEFIT_GOLD',
    progress: 'BaseOro',
    compared: 'ElementsOro',
    background: 'BackgroundGold',
    text: 'TextGold',
    next: 'PLATINUM',
  },
  PLATINUM: {
    title: 'ZQR_TIER_BENEFIT_PLATINUM',
    progress: 'BasePlatino',
    compared: 'ElementsPlatino',
    background: 'BackgroundPlatinum',
    text: 'TextPlatinum',
    next: 'TITANIUM',
  },
  TITANIUM: {
    title: 'ZQR_TIER_BENEFIT_TITANIUM',
    progress: 'BaseTitanio',
    compared: 'ElementsTitanio',
    background: 'BackgroundTitaniumC2',
    text: 'TextTitanium',
  },
  PALADIN_HALCON: {
    title: 'ZQR_TIER_BENEFIT_PALADIN HALCON',
    progress: 'BasePaladin',
    background: 'BackgroundPaladinC2',
    text: 'TextPaladin',
  },
};

/**
 * The order of the keys in `TIERS` becomes the order of the levels in the comparison and the full
 * list. `timelineOf` counts on it running from the lowest up, as it treats every level before the
 * active one as reached.
 */
const KEYS = Object.keys(TIERS) as Tier[];

/** Classic begins below the silver threshold, and says so by this many points less. */
const BELOW_SILVER = 1000;

/** What a tier gives, with the action that makes use of it. */
export class Benefit {
  readonly buttonLink: string;
  readonly buttonText: string;
  readonly buttonType: string;
  readonly description: string;
  readonly title: string;
  readonly iconKey: string;
  readonly iconRaw: string;
  /**
   * Takes the place of `iconRaw` in the carousel while the benefit belongs to the next tier.
   */
  readonly iconDisabledRaw: string;
  readonly carousell: boolean;
  readonly showPreviousCarrousel: boolean;
  readonly ancillaryType: string;

  constructor(record: BenefitRecord) {
    this.buttonLink = record.ctaButton;
    this.buttonText = record.textButton;
    this.buttonType = record.actionType;
    this.description = record.description;
    this.title = record.title;
    this.iconKey = record.iconKey;
    this.iconRaw = record.icon;
    this.iconDisabledRaw = record.iconDisabled;
    this.carousell = record.carousell;
    this.showPreviousCarrousel = record.showPreviousCarrousel;
    this.ancillaryType = record.ancillaryType;
  }

  get icon() {
    return getIcon(this.iconRaw);
  }
}

/** A way to earn points. */
export class Earnings {
  readonly eventButton: string;
  readonly description: string;
  readonly title: string;
  private readonly iconKey: string;

  constructor(record: EarningRecord) {
    this.eventButton = record.actionable;
    this.description = record.description;
    this.title = record.title;
    this.iconKey = record.icon;
  }

  get icon() {
    return getIcon(this.iconKey);
  }
}

/**
 * Stands in for a tier that the record lacks and for an unknown key. It is one shared object, so
 * its lists must not be changed in place.
 */
const NOTHING: TierRecord = { icon: '', points: 0, segments: 0, revamp: [], benefits: [], earnings: [] };

/** The tiers' content as the benefit views need it. Colours are names of the theme's `Loyalty` group. */
export class TiersBenefitsList {
  private readonly tiers: Readonly<Record<Tier, TierRecord>>;

  constructor(record: TiersRecord) {
    // `TIERS` maps each key to the record's own name for that tier. A level that is null or
    // missing becomes `NOTHING`, so every key has an entry afterwards.
    const entries = KEYS.map((key) => [key, record[TIERS[key]] ?? NOTHING]);
    this.tiers = Object.fromEntries(entries) as Record<Tier, TierRecord>;
  }

  /** The levels to compare, from the lowest. */
  getCarruselBenefits() {
    // `flatMap` lets a tier drop out by returning an empty list, which is what happens to one
    // without a `compared` colour.
    return KEYS.flatMap((key) => {
      const { compared: colorText } = LOOKS[key];
      if (!colorText) return [];
      const { icon, points, revamp } = this.tiers[key];
      // With silver at 6000 points classic shows 5000. If silver has no content, 0 - 1000 would be
      // negative, and the `Math.max` below lifts it to 0.
      const shown = key === 'CLASSIC' ? this.tiers.SILVER.points - BELOW_SILVER : points;
      return [
        {
          benefits: revamp
            .map(({ content, isBlocked, title }) => ({ description: content, isBlocked, title }))
            .filter(({ description, title }) => title || description),
          colorText,
          tierText: tierLevelCopiesID[key],
          tier: EnglishTiers[key],
          icon,
          points: Math.max(shown, 0),
        },
      ];
    });
  }

  /** What the member's tier gives, then what the next one would add. */
  getTierBenefitsForCarousel(englishTier: string) {
    // A name that `tierFacts` does not know gives an empty carousel, not an error.
    const key = tierFacts(englishTier)?.key;
    if (!key) return [];
    // The progress colour is that of the member's own tier, for upcoming benefits too.
    const { next, progress } = LOOKS[key];
    // The tier that a benefit comes from decides its picture, label and points. For a silver
    // member a gold benefit gets the disabled picture, gold's label and gold's points.
    const shown = (benefit: Benefit, of: Tier) => ({
      ancillaryType: benefit.ancillaryType,
      buttonLink: benefit.buttonLink,
      buttonText: benefit.buttonText,
      buttonType: benefit.buttonType,
      carousell: benefit.carousell,
      description: benefit.description,
      icon: of === key ? benefit.iconRaw : benefit.iconDisabledRaw,
      isFromCurrentTier: of === key,
      showPreviousCarrousel: benefit.showPreviousCarrousel,
      tierLabel: tierLevelCopiesID[of],
      tierPoints: this.tiers[of].points,
      tierProgressBarColor: progress,
      title: benefit.title,
    });
    // The member's own benefits need the flag, a button text and a link to show. Upcoming ones
    // need just their flag, so one without a link still appears.
    const current = this.getBenefits(key)
      .filter((benefit) => benefit.carousell && benefit.buttonText && benefit.buttonLink)
      .map((benefit) => shown(benefit, key));
    // The flag is read from the next tier's benefits, not from the member's: a silver member sees
    // those of gold that carry it.
    const upcoming = next
      ? this.getBenefits(next)
          .filter(({ showPreviousCarrousel }) => showPreviousCarrousel)
          .map((benefit) => shown(benefit, next))
      : [];
    // Both texts are required here, whereas a row of the level comparison gets by with one of
    // them.
    return [...current, ...upcoming].filter(({ description, title }) => title && description);
  }

  /** Every tier with all that it gives; classic asks for nothing. */
  getFullBenefits(englishTier?: string) {
    // The top tier is included, and `timelineOf` decides whether to show it. If the name given
    // matches no tier, no entry is active, and `timelineOf` then marks no level as reached.
    return KEYS.map((key) => {
      const { points, segments: flights } = this.tiers[key];
      const { background, text, title } = LOOKS[key];
      // Classic goes without `points` and `flights` even if the CMS sends some; `timelineOf` reads
      // both as 0.
      return {
        backgroundColor: background,
        textColor: text,
        benefits: this.getBenefits(key),
        isActive: englishTier === EnglishTiers[key],
        tier: EnglishTiers[key],
        tierSpanish: SpanishTiers[key],
        title,
        ...(key === 'CLASSIC' ? {} : { points, flights }),
      };
    });
  }

  /** The ground on which a tier's name stands; that of the lowest for an unknown tier. */
  getBackgroundColorTier(englishTier?: string): Token {
    return LOOKS[tierFacts(englishTier)?.key ?? 'CLASSIC'].background;
  }

  /** The ink that can be read on `getBackgroundColorTier`. */
  // Kept, though nothing uses it yet.
  getTextColorTier(englishTier?: string): Token {
    return LOOKS[tierFacts(englishTier)?.key ?? 'CLASSIC'].text;
  }

  /** By a key of `TIERS`: "PALADIN_HALCON", where the English name has a blank. */
  getBenefits(key: string): Benefit[] {
    // Builds new objects on each call, so a caller that compares by identity has to hold on to the
    // result.
    return this.entryOf(key).benefits.map((benefit) => new Benefit(benefit));
  }

  getEarnings(key: string): Earnings[] {
    return this.entryOf(key).earnings.map((earning) => new Earnings(earning));
  }

  private entryOf(key: string): TierRecord {
    // Asks for own keys only: a plain lookup of a word such as "constructor" would find an
    // inherited member, which has no lists to map over.
    return Object.hasOwn(this.tiers, key) ? this.tiers[key as Tier] : NOTHING;
  }
}

/**
 * These types follow from what the methods return, so a field added or renamed there reaches the
 * views at once.
 */
export type CarouselBenefit = ReturnType<TiersBenefitsList['getTierBenefitsForCarousel']>[number];
export type ComparedLevel = ReturnType<TiersBenefitsList['getCarruselBenefits']>[number];
export type FullBenefits = ReturnType<TiersBenefitsList['getFullBenefits']>[number];
