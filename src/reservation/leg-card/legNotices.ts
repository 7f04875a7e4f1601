import type { CopyId } from '@/core/copy/dictionary';
import type { Copy } from '@/core/copy/translate';
import type { IconName } from '@/icons/iconNames';
import type { FlightDetail } from '../model/FlightDetail';
import type { LegFacts, LegStop } from '../model/legFacts';

export interface LegNotice {
  text: Copy;
  icon: IconName;
  /** It can make the traveller miss a flight. */
  isUrgent?: boolean;
}

/** What a moved flight has done to a connection; undefined while it can be made. */
export function connectionWarningOf({ isAffected, minutes }: LegStop): CopyId | undefined {
  if (!isAffected) return undefined;
  return minutes === null ? 'TH_LEG_CONNECTION_MISSED' : 'TH_LEG_CONNECTION_AT_RISK';
}

interface Situation {
  facts: LegFacts;
  trip: FlightDetail;
  /** The storefront treats trips on several tickets as such. */
  showMultiplesTickets: boolean;
}

type Flights = Pick<Situation, 'facts'>;

const warns =
  (text: CopyId) =>
  ({ facts }: Flights): boolean =>
    facts.stops.some((stop) => connectionWarningOf(stop) === text);

const AT_RISK: LegNotice & { isTrue: (flights: Flights) => boolean } = {
  text: 'TH_LEG_CONNECTION_AT_RISK',
  icon: 'SystemControlsWarningfilled16',
  isUrgent: true,
  isTrue: warns('TH_LEG_CONNECTION_AT_RISK'),
};

/** What the airline has changed since the flights were booked. */
const CHANGES: (typeof AT_RISK)[] = [
  {
    text: 'TH_LEG_CONNECTION_MOVED',
    icon: 'SystemControlsSchedule16',
    isTrue: ({ facts }) =>
      facts.hasMovedConnection && (!facts.hasNewSchedule || facts.hasNewFlight) && !facts.hasNewRoute,
  },
  {
    text: 'TH_LEG_NEW_FLIGHT',
    icon: 'SystemControlsSchedule16',
    isTrue: ({ facts }) => facts.hasNewFlight && !facts.hasNewRoute,
  },
  {
    text: 'TH_LEG_NEW_SCHEDULE',
    icon: 'SystemControlsSchedule16',
    isTrue: ({ facts }) =>
      facts.hasNewSchedule && !facts.hasNewFlight && !facts.hasNewRoute && !facts.departure.isOff,
  },
  {
    text: 'TH_LEG_NEW_ROUTE',
    icon: 'SystemControlsSchedule16',
    isTrue: ({ facts }) => facts.hasNewRoute,
  },
];

const NOTICES: (LegNotice & { isTrue: (situation: Situation) => boolean })[] = [
  {
    text: 'TH_MY_TRIPS_REFUNDED',
    icon: 'SystemControlsCheckcircleGreen16',
    isTrue: ({ facts, trip }) => trip.isRefunded && facts.arrival.isOff,
  },
  {
    text: 'TH_LEG_CONNECTION_MISSED',
    icon: 'SystemControlsWarningfilled16',
    isUrgent: true,
    isTrue: warns('TH_LEG_CONNECTION_MISSED'),
  },
  AT_RISK,
  ...CHANGES,
  {
    text: 'TH_LEG_STANDBY',
    icon: 'SystemAmenitiesSeats16',
    isTrue: ({ facts, trip }) => trip.isStandBy && facts.boarding !== null,
  },
  {
    text: 'TH_LEG_SEVERAL_TICKETS',
    icon: 'SystemControlsInfo16',
    isTrue: ({ trip, showMultiplesTickets }) => trip.isMultipleTickets && showMultiplesTickets,
  },
];

/** What has become of the booked flights, for whoever reads the word and the minutes of those that fly. */
export const changesOf = (facts: LegFacts): LegNotice[] => CHANGES.filter(({ isTrue }) => isTrue({ facts }));

/** A moved flight has left little time for the next one. */
export const isConnectionAtRisk = (facts: LegFacts): boolean => AT_RISK.isTrue({ facts });

/** The same, and before it what comes of a delay. */
export const newsOf = (facts: LegFacts): LegNotice[] =>
  [AT_RISK, ...CHANGES].filter(({ isTrue }) => isTrue({ facts }));

/** What a card says beside the times, the most urgent first. */
export const noticesOf = (situation: Situation): LegNotice[] =>
  NOTICES.filter(({ isTrue }) => isTrue(situation));
