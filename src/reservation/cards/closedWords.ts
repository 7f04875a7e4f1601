import type { CopyId } from '@/core/copy/dictionary';
import type { Closed } from '../model/offers';

/** What the traveller reads where something can't be had for a flight. */
export const CLOSED_WORDS: Record<Closed, CopyId> = {
  refunded: 'TH_CLOSED_REFUNDED',
  unpaid: 'TH_CLOSED_UNPAID',
  tickets: 'TH_CLOSED_TICKETS',
  flown: 'TH_CLOSED_FLOWN',
  canceled: 'TH_CLOSED_CANCELED',
  missed: 'TH_CLOSED_MISSED',
  unreachable: 'TH_CLOSED_UNREACHABLE',
  changed: 'TH_CLOSED_CHANGED',
  moved: 'TH_CLOSED_MOVED',
  partner: 'TH_CLOSED_PARTNER',
  onHold: 'TH_CLOSED_ON_HOLD',
  standby: 'TH_CLOSED_STANDBY',
  checkedIn: 'TH_CLOSED_CHECKED_IN',
  atAirport: 'TH_CLOSED_AT_AIRPORT',
  late: 'TH_CLOSED_LATE',
};
