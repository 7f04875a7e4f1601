import type { CopyId } from '@/core/copy/dictionary';

/** The tiers that a passenger can hold: the airline's own, and the alliance's Elite and Elite Plus. */
export const TIER_LEVELS = {
  CLASSIC: 'CLASSIC',
  SILVER: 'SILVER',
  GOLD: 'GOLD',
  PLATINUM: 'PLATINUM',
  TITANIUM: 'TITANIUM',
  PALADIN_HALCON: 'PALADIN_HALCON',
  ELT: 'ELT',
  ELP: 'ELP',
} as const;

export type TierLevel = keyof typeof TIER_LEVELS;

/** Frequent-flyer programmes as a reservation names them. */
export const FFPROGRAM = { ZQ: 'ZQ' } as const;

export const SKYTEAM_FF_NAMES = { ELITE: 'ELITE', ELITE_PLUS: 'ELITEPLUS' } as const;

export const tierLevelCopiesID = {
  CLASSIC: 'ZQR_TIER_CLASSIC',
  SILVER: 'ZQR_TIER_SILVER',
  GOLD: 'ZQR_TIER_GOLD',
  PLATINUM: 'ZQR_TIER_PLATINUM',
  TITANIUM: 'ZQR_TIER_TITANIUM',
  PALADIN_HALCON: 'ZQR_TIER_PALADIN_HALCON',
  ELT: 'TH_F&F_MANAGE_BAGGAGE_BADGE_TIER_LEVEL_SKYTEAM_ELITE',
  ELP: 'TH_F&F_MANAGE_BAGGAGE_BADGE_TIER_LEVEL_SKYTEAM_ELITE_PLUS',
} as const satisfies Record<TierLevel, CopyId>;

/** In English and Spanish, without blanks and accents. */
const NAMES: [TierLevel, string[]][] = [
  ['CLASSIC', ['CLASSIC', 'CLASICO', 'CLASICA']],
  ['SILVER', ['SILVER', 'PLATA']],
  ['GOLD', ['GOLD', 'ORO']],
  ['PLATINUM', ['PLATINUM', 'PLATINO']],
  ['TITANIUM', ['TITANIUM', 'TITANIO']],
  ['PALADIN_HALCON', ['PALADINHALCON', 'PH']],
];

/** The tier of a name as reservations spell it; the alliance's tiers count only in another airline's programme. */
export function getTierLevel(tierName?: string | null, program?: string | null): TierLevel | undefined {
  if (!tierName) return undefined;
  const name = tierName
    .normalize('NFD')
    .toUpperCase()
    .replace(/[^A-Z]/g, '');
  if ((program || FFPROGRAM.ZQ) !== FFPROGRAM.ZQ) {
    if (name === SKYTEAM_FF_NAMES.ELITE || name.includes(TIER_LEVELS.ELT)) return TIER_LEVELS.ELT;
    if (name === SKYTEAM_FF_NAMES.ELITE_PLUS || name.includes(TIER_LEVELS.ELP)) return TIER_LEVELS.ELP;
  }
  return NAMES.find(([, names]) => names.includes(name))?.[0];
}

const WITHOUT_EXTRAS: readonly (TierLevel | undefined)[] = [
  TIER_LEVELS.CLASSIC,
  TIER_LEVELS.SILVER,
  undefined,
];

/** Whether the tier of that name gives seats and bags on a trip. */
export const hasExtras = (tierName?: string | null): boolean =>
  !WITHOUT_EXTRAS.includes(getTierLevel(tierName));
