import type { ByLanguage } from '@/core/copy/languages';
import { inLanguage } from '@/core/copy/languages';
import { capitalize } from '@/core/text/text';
import type { ColorToken } from '@/design-system/theme/themes';
import { tierLevelCopiesID } from './tierLevels';

// Each source spells the six tiers in its own way, and every comparison is exact. Convert here and nowhere else.

/** The tiers by the names of the content service. */
export const TIERS = {
  CLASSIC: 'classic',
  SILVER: 'silver',
  GOLD: 'gold',
  PLATINUM: 'platinum',
  TITANIUM: 'titanium',
  PALADIN_HALCON: 'paladinHalcon',
} as const;

export type Tier = keyof typeof TIERS;

/** The tiers as the content service names them, the lowest first. */
// Kept, though nothing uses it yet.
export const tiersByPriority = Object.values(TIERS);

/** The `englishTier` of the loyalty services. */
export const EnglishTiers = {
  CLASSIC: 'CLASSIC',
  SILVER: 'SILVER',
  GOLD: 'GOLD',
  PLATINUM: 'PLATINUM',
  TITANIUM: 'TITANIUM',
  PALADIN_HALCON: 'PALADIN HALCON',
} as const;

/** The two highest tiers, for what only their members are offered. */
// Kept, though nothing uses it yet.
export const ENGLISH_TIERS = {
  TITANIUM: EnglishTiers.TITANIUM,
  PALADIN_HALCON: EnglishTiers.PALADIN_HALCON,
} as const;

/** The `tier` of the loyalty services. */
export const SpanishTiers = {
  CLASSIC: 'CLASICO',
  SILVER: 'PLATA',
  GOLD: 'ORO',
  PLATINUM: 'PLATINO',
  TITANIUM: 'TITANIO',
  PALADIN_HALCON: 'PALADIN HALCON',
} as const;

/** What `getTier()` gives without a language. */
export const VALID_TIERS = {
  CLASSIC: 'Clasico',
  SILVER: 'Plata',
  GOLD: 'Oro',
  PLATINUM: 'Platino',
  TITANIUM: 'Titanio',
  HALCON_PALADIN: 'Paladin halcon',
} as const;

/** What a progress measures: the way to the next tier, keeping the present one, or just what was earned. */
export const TypeGraph = { GO_UP: 'GO_UP', KEEP: 'KEEP', ACUMMULATED_POINTS: 'ACUMMULATED_POINTS' } as const;

export const TierTextColors = { VISEVERSA: 'TextVisaVerse', REVERSED: 'TextReversed' } as const;

type Token = ColorToken<'Loyalty'>;

interface TierLook {
  /** Behind the hub's header. */
  header: Token;
  background: Token;
  icon: Token;
  accent: Token;
  /** The tier's word mark. */
  logos: ByLanguage<string>;
}

const LOOKS = {
  CLASSIC: {
    header: 'ClasicHeader',
    background: 'BackgroundClassic',
    icon: 'IconClassic',
    accent: 'ClasicTierColor',
    logos: { en: 'LoyaltyClassicTier', es: 'LoyaltyClasicoTier' },
  },
  SILVER: {
    header: 'SilverHeader',
    background: 'BackgroundSilver',
    icon: 'IconSilver',
    accent: 'SilverTierColor',
    logos: { en: 'LoyaltySilverTier', es: 'LoyaltyPlataTier' },
  },
  GOLD: {
    header: 'GoldHeader',
    background: 'BackgroundGold',
    icon: 'IconGold',
    accent: 'GoldTierColor',
    logos: { en: 'LoyaltyGoldTier', es: 'LoyaltyOroTier' },
  },
  PLATINUM: {
    header: 'PlatinumHeader',
    background: 'BackgroundPlatinum',
    icon: 'IconPlatinum',
    accent: 'PlatinumTierColor',
    logos: { en: 'LoyaltyPlatinumTier', es: 'LoyaltyPlatinoTier' },
  },
  TITANIUM: {
    header: 'TitaniumHeader',
    background: 'BackgroundTitaniumC2',
    icon: 'IconTitanium',
    accent: 'TitaniumTierColor',
    logos: { en: 'LoyaltyTitaniumTier', es: 'LoyaltyTitanioTier' },
  },
  PALADIN_HALCON: {
    header: 'PaladinHeader',
    background: 'BackgroundPaladinC2',
    icon: 'IconPaladin',
    accent: 'PaladinTierColor',
    logos: { en: 'LoyaltyPaladinHalconIcon', es: 'LoyaltyPaladinHalconTier' },
  },
} as const satisfies Record<Tier, TierLook>;

/** All about the tier that a loyalty service names, in Spanish or English; nothing for one that the app does not know. */
export function tierFacts(name?: string | null) {
  const key = (Object.keys(TIERS) as Tier[]).find((tier) =>
    [SpanishTiers[tier], EnglishTiers[tier]].some((known) => known === name),
  );
  return (
    key && { key, cms: TIERS[key], english: EnglishTiers[key], copyId: tierLevelCopiesID[key], ...LOOKS[key] }
  );
}

/** What the tracker and the digital card both tell of their tier. */
export abstract class HasTier {
  abstract readonly tier: string;
  abstract readonly englishTier?: string;

  protected get facts() {
    return tierFacts(this.tier);
  }

  /** "Oro", or "Gold" for "en". */
  getTier(language = 'es'): string {
    return capitalize(inLanguage(language, { en: this.englishTier, es: this.tier }));
  }

  /** The icon that spells the tier in the language; the programme's own for a tier that the app does not know. */
  // Kept, though nothing uses it yet.
  getIconTier(language = 'es') {
    return this.facts ? inLanguage(language, this.facts.logos) : 'LoyaltyZQRewardsIcon';
  }

  getBackgroundColorTier(): Token | undefined {
    return this.facts?.background;
  }

  getNewBackgroundColorTier(): Token | undefined {
    return this.facts?.accent;
  }

  getCopyTier() {
    return this.facts?.copyId;
  }
}
