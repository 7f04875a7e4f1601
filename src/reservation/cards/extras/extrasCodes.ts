import type { CopyId } from '@/core/copy/dictionary';
import type { Copy } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import type { IconName } from '@/icons/iconNames';
import { capitalize } from '../../model/vocabulary';
import type { BoughtExtra } from './ManageExtras';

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

interface ExtraLook {
  copyID: CopyId;
  iconName: IconName;
}

const LOOKS = new Map<string, ExtraLook>([
  [ExtrasCodes.ZQS, { copyID: 'TH_MANAGE_EXTRAS_ZQS', iconName: 'SystemBookedInsurance24' }],
  [ExtrasCodes.ZQK, { copyID: 'TH_MANAGE_EXTRAS_ZQK', iconName: 'SystemBookedConcierge24' }],
  [ExtrasCodes._029, { copyID: extraCodes[ExtrasCodes._029], iconName: 'SystemBookedCrossBorder24' }],
  [ExtrasCodes._09T, { copyID: extraCodes[ExtrasCodes._09T], iconName: 'SystemBookedGreenFlight24' }],
]);

/** Name and icon of an extra; one that the app has no words for keeps the airline's. */
export function lookOf({ code, name }: BoughtExtra): { labelCopyID: Copy; iconName: IconName } {
  const look = LOOKS.get(code);
  return {
    labelCopyID: look?.copyID ?? asIs(capitalize(name) || code),
    iconName: look?.iconName ?? 'SystemManageExtras24',
  };
}
