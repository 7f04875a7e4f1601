import type { CopyId } from '../copy/dictionary';

/** The extras that can be bought for a trip. */
export const ExtrasCodes = {
  /** Travel insurance. */
  ZQS: 'ZQS',
  /** Trip protection. */
  SVI: 'SVI',
  /** Cancellation protection. */
  SXC: 'SXC',
  /** Medical protection. */
  SXP: 'SXP',
  /** Baggage protection. */
  SDE: 'SDE',
  /** Baggage protection Plus. */
  SEP: 'SEP',
  /** The green flight, bought flight by flight. */
  _09T: '09T',
  /** The bridge across the border, bought leg by leg. */
  _029: '029',
  /** Concierge. */
  ZQK: 'ZQK',
  /** Travel assistance on domestic trips. */
  DPM: 'DPM',
  /** Travel assistance on international trips. */
  DPI: 'DPI',
  /** A pet carrier on domestic trips. */
  KEN: 'KEN',
  /** A pet carrier on international trips. */
  KEI: 'KEI',
  /** An extra of a promotion. */
  PRO: 'PRO',
} as const;

/** The extras that are bought for the whole trip at once: all but the green flight, the bridge and PRO. */
// Kept, though nothing uses it yet.
export const BASIC_ANCILLARIES: readonly string[] = [
  'ZQS',
  'SVI',
  'SXC',
  'SXP',
  'SDE',
  'SEP',
  'ZQK',
  'DPM',
  'DPI',
  'KEN',
  'KEI',
];

/** Short names of the extras that are listed with their routes. */
export const extraCodes = {
  [ExtrasCodes._029]: 'TH_MANAGE_EXTRAS_029_SHORT',
  [ExtrasCodes._09T]: 'TH_MANAGE_EXTRAS_09T_SHORT',
} as const;

/** Copy ids of the extras' names, by code. */
export const extrasCodesCopyId: Readonly<Record<string, CopyId | undefined>> = {
  [ExtrasCodes.ZQS]: 'TH_MANAGE_EXTRAS_ZQS',
  [ExtrasCodes.ZQK]: 'TH_MANAGE_EXTRAS_ZQK',
  [ExtrasCodes.SVI]: 'TH_MANAGE_EXTRAS_SVI',
  [ExtrasCodes.SXC]: 'TH_MANAGE_EXTRAS_SXC',
  [ExtrasCodes.SXP]: 'TH_MANAGE_EXTRAS_SXP',
  [ExtrasCodes.SDE]: 'TH_MANAGE_EXTRAS_SDE',
  [ExtrasCodes.SEP]: 'TH_MANAGE_EXTRAS_SEP',
  [ExtrasCodes.DPM]: 'TH_MANAGE_EXTRAS_DPM',
  [ExtrasCodes.DPI]: 'TH_MANAGE_EXTRAS_DPI',
  [ExtrasCodes.KEN]: 'TH_MANAGE_EXTRAS_KEN',
  [ExtrasCodes.KEI]: 'TH_MANAGE_EXTRAS_KEI',
  [ExtrasCodes.PRO]: 'TH_MANAGE_EXTRAS_PRO',
  ...extraCodes,
};
