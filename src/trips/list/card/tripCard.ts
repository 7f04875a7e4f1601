import type { useTranslate } from '@/core/copy/translate';
import { formatArrivalDepartureDates } from '@/core/dates/tripLabels';
import { copyIdByFareFamily, MIXED } from '@/core/reservation/fareFamilyNames';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { legFactsOf } from '@/reservation/leg-card/legFacts';
import { noticesOf } from '@/reservation/leg-card/legNotices';
import { boardingWordsOf, legWordsOf } from '@/reservation/leg-card/legWords';
import { legStatusOf } from '@/reservation/leg-card/useSimpleReravoZozController';
import { localTimeAt } from '@/reservation/model/airportTime';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegUIModel } from '@/reservation/model/LegUIModel';
import { isDated, legOfCard, tripNotesOf } from './tripNotes';

type Translate = ReturnType<typeof useTranslate>;

interface Surroundings {
  translateNow: Translate;
  /** The present minute. */
  now: number;
  /** The storefront treats trips on several tickets as such. */
  showMultiplesTickets: boolean;
}

/** What can't be flown stands before what has moved, and that before what the day says. */
function statusOf(now: number, flight: FlightDetail, leg?: LegUIModel): string {
  if (flight.isPastReservation(now)) return FLIGHT_STATUS.FLOWN;
  if (flight.isOnHold() || !isDated(leg)) return '';
  if (flight.hasActiveDeniedBoarding()) return FLIGHT_STATUS.UNAVAILABLE;
  return legStatusOf(now, flight, leg) || FLIGHT_STATUS.SCHEDULED;
}

const DAY = 24 * 60 * 60_000;

/** The day of departure by the airport's calendar; "today" and "tomorrow" say more than a date. */
function dateOf(
  flight: FlightDetail,
  leg: LegUIModel | undefined,
  { now, translateNow }: Surroundings,
): string {
  const segment = leg?.getAvailableSegment(now);
  const day = segment?.departureDateTime.slice(0, 10);
  const isOn = (moment: number): boolean =>
    day === localTimeAt(moment, segment?.departureAirportTimeZoneId).slice(0, 10);
  if (segment && isOn(now)) return translateNow('TH_MY_TRIPS_TODAY');
  if (segment && isOn(now + DAY)) return translateNow('TH_MY_TRIPS_TOMORROW');
  return formatArrivalDepartureDates(
    flight.getInitialDepartureDate() || flight.getFirstLeg()?.scheduledDepartureTime,
    flight.getLastLeg()?.getFirstSegment()?.departureDateTime,
    flight.tripType,
  );
}

/** What the card of a trip shows, in the current language. */
export function tripCardOf(flight: FlightDetail, surroundings: Surroundings) {
  const { now, showMultiplesTickets, translateNow } = surroundings;
  const leg = legOfCard(now, flight);
  const facts = leg && isDated(leg) ? legFactsOf(now, flight, leg) : null;
  const status = statusOf(now, flight, leg);
  // As on the trip's own screen, an infant on a lap counts; `passengerNumbers` counts seats.
  const passengers = flight.getPassengers2().length;
  const fares = flight.getAllFareFamilyOfLeg(leg?.legCode);
  const fare = copyIdByFareFamily(fares.length > 1 ? MIXED : fares[0]);
  const dates = dateOf(flight, leg, surroundings);
  return {
    /** Where the trip goes: the picture and the name of the card. */
    arrivalAirport: flight.getFirstLeg()?.getEnds().destination ?? '',
    dates,
    /** "Tomorrow · 2 passengers · Classic" */
    summary: [
      dates,
      passengers > 0 && translateNow('TH_MY_TRIPS_PASSENGERS', { count: passengers }),
      fare && translateNow(fare),
    ]
      .filter(Boolean)
      .join(' · '),
    status,
    isCancelled: status === FLIGHT_STATUS.CANCELLED || status === FLIGHT_STATUS.UNAVAILABLE,
    departureDifferenceInMinutes: facts?.movedBy ?? 0,
    /** So close to departure that terminal and gate count. */
    isLive: leg?.getAvailableSegment(now)?.getIsInOperatingWindow(now) ?? false,
    /** The flight that the traveller is on or takes next. */
    next: facts && legWordsOf(facts, translateNow),
    boarding: facts && boardingWordsOf(facts.boarding, translateNow),
    notes: [
      ...tripNotesOf(now, flight),
      ...(facts ? noticesOf({ facts, flight, showMultiplesTickets }) : []),
    ],
  };
}

export type TripCard = ReturnType<typeof tripCardOf>;
