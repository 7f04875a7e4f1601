import type { CopyId } from '@/core/copy/dictionary';
import type { Copy } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { capitalize } from '../../../model/vocabulary';
import type { CardIconName } from '../CardIcon';
import type { BoughtExtra } from './ManageExtras';

/** The green-flight extra, bought flight by flight. */
export const GREEN_FLIGHT = '09T';
/** The bridge across the border, bought leg by leg. */
export const CROSS_BORDER = '029';

interface ExtraLook {
  copyID: CopyId;
  iconName: CardIconName;
}

const LOOKS = new Map<string, ExtraLook>([
  ['ZQS', { copyID: 'TH_MANAGE_EXTRAS_ZQS', iconName: 'insurance' }],
  ['ZQK', { copyID: 'TH_MANAGE_EXTRAS_ZQK', iconName: 'concierge' }],
  [CROSS_BORDER, { copyID: 'TH_MANAGE_EXTRAS_029_SHORT', iconName: 'crossBorder' }],
  [GREEN_FLIGHT, { copyID: 'TH_MANAGE_EXTRAS_09T_SHORT', iconName: 'greenFlight' }],
]);

/** Name and icon of an extra; one that the app has no words for keeps the airline's. */
export function lookOf({ code, name }: BoughtExtra): { labelCopyID: Copy; iconName: CardIconName } {
  const look = LOOKS.get(code);
  return { labelCopyID: look?.copyID ?? asIs(capitalize(name) || code), iconName: look?.iconName ?? 'extra' };
}
