import type { CopyId } from '../copy/dictionary';

/** The extras that the app has words for. */
export const ExtrasCodes = {
  /** Travel insurance. */
  ZQS: 'ZQS',
  /** Concierge. */
  ZQK: 'ZQK',
  /** The green flight, bought flight by flight. */
  _09T: '09T',
  /** The bridge across the border, bought leg by leg. */
  _029: '029',
} as const;

/** Short names of the extras that are listed with their routes. */
export const extraCodes = {
  [ExtrasCodes._029]: 'TH_MANAGE_EXTRAS_029_SHORT',
  [ExtrasCodes._09T]: 'TH_MANAGE_EXTRAS_09T_SHORT',
} as const;

/** The name of each. */
export const extrasCodesCopyId: Readonly<Record<string, CopyId | undefined>> = {
  [ExtrasCodes.ZQS]: 'TH_MANAGE_EXTRAS_ZQS',
  [ExtrasCodes.ZQK]: 'TH_MANAGE_EXTRAS_ZQK',
  ...extraCodes,
};
