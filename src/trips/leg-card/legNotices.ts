import type { CopyId } from '@/core/copy/dictionary';
import type { IconName } from '@/icons/iconNames';
import type { FlightDetail } from '../model/FlightDetail';
import type { LegFacts } from './legFacts';

export interface LegNotice {
  text: CopyId;
  icon: IconName;
  /** It can make the traveller miss a flight. */
  isUrgent?: boolean;
}

interface Situation {
  facts: LegFacts;
  flight: FlightDetail;
  /** The storefront treats trips on several tickets as such. */
  showMultiplesTickets: boolean;
}

const NOTICES: (LegNotice & { isTrue: (situation: Situation) => boolean })[] = [
  {
    text: 'TH_LEG_CONNECTION_AT_RISK',
    icon: 'SystemControlsWarningfilled16',
    isUrgent: true,
    isTrue: ({ facts }) => facts.stops.some(({ isAffected }) => isAffected),
  },
  {
    text: 'TH_LEG_NEW_SCHEDULE',
    icon: 'SystemControlsSchedule16',
    isTrue: ({ facts }) => facts.hasNewSchedule,
  },
  {
    text: 'TH_LEG_STANDBY',
    icon: 'SystemAmenitiesSeats16',
    isTrue: ({ flight }) => flight.isStandBy,
  },
  {
    text: 'TH_LEG_SEVERAL_TICKETS',
    icon: 'SystemControlsInfo16',
    isTrue: ({ flight, showMultiplesTickets }) => flight.isMultipleTickets && showMultiplesTickets,
  },
];

/** What a card says beside the times, the most urgent first. */
export const noticesOf = (situation: Situation): LegNotice[] =>
  NOTICES.filter(({ isTrue }) => isTrue(situation));
