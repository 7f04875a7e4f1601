/*
 * Gives each NoSale reason its words; the Record type rejects a missing one.
 */
import type { CopyId } from '@/core/copy/dictionary';
import type { NoSale } from './TripBaggage';

export const NO_SALE: Record<NoSale, CopyId> = {
  closed: 'TH_BAGS_LEG_CLOSED',
  partner: 'TH_BAGS_LEG_PARTNER',
  onHold: 'TH_BAGS_LEG_ON_HOLD',
};
