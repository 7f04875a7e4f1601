import type { LegNotice } from '@/reservation/leg-card/legNotices';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegUIModel } from '@/reservation/model/LegUIModel';

/** The airline has found another flight for the traveller of a disrupted one. */
export const isNewFlightAssigned = (flight: FlightDetail): boolean =>
  !flight.isRefunded && flight.remarks.some((remark) => /\bIROPS APP\b/.test(remark?.text ?? ''));

/** The leg that a card shows: the one that the traveller is on or takes next, else the last. */
export const legOfCard = (now: number, flight: FlightDetail): LegUIModel | undefined =>
  flight.getFirstLegAvailable(now) ?? flight.getLastLeg();

/** The leg has a flight, and it is known when that leaves. */
export const isDated = (leg?: LegUIModel): boolean =>
  Number.isFinite(leg?.getFirstSegment()?.scheduledDepartureAt());

const isStopped = (now: number, flight: FlightDetail): boolean =>
  flight.isOnHold() || flight.isCanceledReservation(now) || flight.hasActiveDeniedBoarding();

const NOTES: (LegNotice & { isTrue: (flight: FlightDetail, now: number) => boolean })[] = [
  {
    text: 'TH_MY_TRIPS_BOARDING_DENIED',
    icon: 'SystemControlsWarningfilled16',
    isUrgent: true,
    isTrue: (flight) => flight.hasActiveDeniedBoarding(),
  },
  {
    text: 'TH_MY_TRIPS_CANCELED',
    icon: 'SystemControlsAlert16',
    isTrue: (flight, now) => flight.isCanceledReservation(now),
  },
  {
    text: 'TH_MY_TRIPS_REFUNDED',
    icon: 'SystemControlsCheckcircleGreen16',
    isTrue: ({ isRefunded }) => isRefunded,
  },
  {
    text: 'IROPS_NEW_FLIGHT_SUCCESS',
    icon: 'SystemControlsCheckcircleGreen16',
    isTrue: isNewFlightAssigned,
  },
  {
    text: 'TH_MY_TRIPS_CHECKIN_OPEN',
    icon: 'SystemControlsCheckcircleGreen16',
    isTrue: (flight, now) => !isStopped(now, flight) && flight.legExistWithCheckinWindow(now),
  },
  {
    text: 'TH_MY_TRIPS_NO_FLIGHTS',
    icon: 'SystemControlsInfo16',
    isTrue: (flight, now) => flight.hasErrorItinerary === true || !isDated(legOfCard(now, flight)),
  },
  {
    text: 'TH_MY_TRIPS_NO_PASSENGERS',
    icon: 'SystemControlsInfo16',
    isTrue: (flight) => flight.getPassengers2().length === 0,
  },
];

/** What there is to know about a trip as a whole, the most urgent first. */
export const tripNotesOf = (now: number, flight: FlightDetail): LegNotice[] =>
  NOTES.filter(({ isTrue }) => isTrue(flight, now));
