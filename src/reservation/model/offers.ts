import type { StorefrontFields } from '@/core/cms/storefront/record';
import { SEATS_CLOSE_HOURS } from '@/core/dates/calendar';
import { aircraftsData } from '@/core/reservation/aircraftsData';
import type { FlightDetail } from './FlightDetail';
import { getBlockedByGroundhandled } from './groundhandled';
import type { LegUIModel } from './LegUIModel';
import type { SegmentUIModel } from './SegmentUIModel';

const HOUR = 60 * 60_000;

/** What can be had for a flight of a booked trip. */
export type Errand = 'seat' | 'bag' | 'upgrade';

/** Why the traveller won't be on the flight. */
type Lost =
  | 'flown'
  | 'canceled'
  /** A connection that can't be made. */
  | 'missed'
  /** Refused, out of reach, or given up for another way. */
  | 'unreachable';

const LOST: readonly string[] = ['flown', 'canceled', 'missed', 'unreachable'] satisfies Lost[];

/** There is no flight left for which the traveller could ever have it. */
export const isLost = (reason?: Closed): reason is Lost => LOST.includes(reason ?? '');

/** Why something can't be had for a flight. `closedWords.ts` puts it into words. */
export type Closed =
  | 'refunded'
  | 'unpaid'
  | 'tickets'
  | Lost
  /** The traveller first has to say what becomes of the leg. */
  | 'changed'
  /** Of seats: the leg has moved. It opens again close to departure, or once the traveller has taken another way. */
  | 'moved'
  | 'partner'
  /** Of bags: an extra of the leg is put aside and not paid. */
  | 'onHold'
  | 'standby'
  /** Of seats: the storefront keeps them as they are once somebody has checked in. */
  | 'checkedIn'
  /** Of seats: the airport gives them out. */
  | 'atAirport'
  | 'late';

/** What the storefront says about it. */
export type SalesRules = Pick<
  StorefrontFields,
  | 'hideSeatsPostCheckin'
  | 'newSeatmapOn'
  | 'remainingTimeToBaggage'
  | 'remainingTimeToOfferUpg'
  | 'showMultiplesTickets'
  | 'timeOperatingWindow'
>;

/** Whether each traveller holds a ticket of their own; the app can change only a trip with one for all. */
export const hasSeveralTickets = (
  trip: Pick<FlightDetail, 'isMultipleTickets'>,
  { showMultiplesTickets }: Pick<SalesRules, 'showMultiplesTickets'>,
): boolean => trip.isMultipleTickets && showMultiplesTickets;

/**
 * Why this can't be had for the flight any more; nothing where it can. Whatever promises something asks here, and so does
 * the flow behind it, once more before it takes money. The flight is a booked one, under whose code seats and bags are kept.
 */
export function whyClosed(
  now: number,
  trip: FlightDetail,
  errand: Errand,
  flight: SegmentUIModel,
  rules: SalesRules,
): Closed | undefined {
  const segmentCode = flight.originalSegmentCode ?? flight.segmentCode;
  const leg = trip.getLegBySegmentCode(segmentCode);
  if (trip.isRefunded) return 'refunded';
  if (trip.isOnHold()) return 'unpaid';
  if (hasSeveralTickets(trip, rules)) return 'tickets';
  if (!leg) return 'unreachable';
  return errand === 'bag'
    ? whyNoBag(now, trip, leg, rules)
    : (whyNoSeat(now, trip, leg, segmentCode, rules) ??
        (errand === 'upgrade' ? whyNoUpgrade(now, trip, segmentCode, rules) : undefined));
}

/** The flights for which it can be had: of one leg, or of the trip. */
export const openFlights = (
  now: number,
  trip: FlightDetail,
  errand: Errand,
  rules: SalesRules,
  legCode?: string,
): SegmentUIModel[] =>
  trip.legCollection
    .filter((leg) => !legCode || leg.legCode === legCode)
    .flatMap(({ segments }) => segments.filter((flight) => !whyClosed(now, trip, errand, flight, rules)));

/** Why it can be had for no flight of the trip, or of one leg; nothing where there is one. What was flown gives no reason. */
export function whyAllClosed(
  now: number,
  trip: FlightDetail,
  errand: Errand,
  rules: SalesRules,
  legCode?: string,
): Closed | undefined {
  const reasons = trip.legCollection
    .filter((leg) => !legCode || leg.legCode === legCode)
    .flatMap(({ segments }) => segments.map((flight) => whyClosed(now, trip, errand, flight, rules)));
  if (reasons.includes(undefined)) return undefined;
  return reasons.find((reason) => !isLost(reason)) ?? reasons.find((reason) => reason !== 'flown') ?? 'flown';
}

/** What has become of a flight that the traveller won't board any more, or of the first such one of a leg. */
function whyLost(now: number, trip: FlightDetail, leg: LegUIModel, flight?: SegmentUIModel): Lost {
  const flights = flight ? [flight] : leg.getFlights();
  if (flights.length > 0 && flights.every((each) => trip.hasFlown(now, each))) return 'flown';
  if (flights.some((each) => each.isCancelled())) return 'canceled';
  return leg.hasMissedConnection() && trip.getLegDenied() !== leg ? 'missed' : 'unreachable';
}

/** Bags are checked through, so they need every flight of the leg. */
function whyNoBag(now: number, trip: FlightDetail, leg: LegUIModel, rules: SalesRules): Closed | undefined {
  const flights = leg.getFlights();
  const { legCode } = leg;
  const toFly = trip.getFlightsToFly(now, legCode).length;
  if (toFly === 0 || toFly < trip.getOpenFlights(now, legCode).length) return whyLost(now, trip, leg);
  if (toFly < flights.length) return 'late';
  if (!trip.isSomeOperatedByZq(legCode)) return 'partner';
  if (trip.getAncillariesONHOLD().ancillariesOnhold.some((held) => held.legCode === legCode)) return 'onHold';
  if (trip.isStandBy) return 'standby';
  const hasTime = flights[0]?.getSegmentWithRemainingTimeForBaggage(now, rules.remainingTimeToBaggage);
  return hasTime ? undefined : 'late';
}

function whyNoSeat(
  now: number,
  trip: FlightDetail,
  leg: LegUIModel,
  segmentCode: string,
  rules: SalesRules,
): Closed | undefined {
  const toFly = trip.getFlightsToFly(now, leg.legCode);
  const booked = leg.getSegmentByCode(segmentCode);
  const taken = trip.getFlightInPlaceOf(segmentCode);
  // Of a new way none of whose flights goes on the old route, nobody knows the seats.
  const isGivenUp = taken === booked && booked?.isReplaced();
  if (!taken || !booked || isGivenUp || !toFly.some((each) => each.segmentCode === taken.segmentCode))
    return whyLost(now, trip, leg, taken);
  // Whoever loses a later flight of the leg may be sent another way from its start.
  const isBroken = toFly.length < trip.getOpenFlights(now, leg.legCode).length;
  if (isBroken || leadsNowhere(trip, leg)) return 'changed';
  if (isLegDisrupted(now, trip, leg.legCode, rules.timeOperatingWindow)) return 'moved';
  if (!taken.isOperatedByZq()) return 'partner';
  if (trip.isStandBy) return 'standby';
  if (rules.hideSeatsPostCheckin && trip.somePaxHasCKINBySegment(segmentCode)) return 'checkedIn';
  const hasNoMap =
    rules.newSeatmapOn && aircraftsData[booked.getFlightToday().aircraftType]?.isDrawnInBookingOnly;
  if (hasNoMap || getBlockedByGroundhandled(now, trip, segmentCode)) return 'atAirport';
  // A delay leaves no more time: the choice ends by the timetable, and by the new departure where that comes first.
  const departs = Math.min(taken.scheduledDepartureAt(), taken.departsAt());
  return now < departs - SEATS_CLOSE_HOURS * HOUR ? undefined : 'late';
}

/** An upgrade takes the seat, so it is closed wherever a seat is, and then has a limit of its own. */
function whyNoUpgrade(
  now: number,
  trip: FlightDetail,
  segmentCode: string,
  { remainingTimeToOfferUpg }: SalesRules,
): Closed | undefined {
  const minutes = trip.getFlightInPlaceOf(segmentCode)?.minutesToDeparture(now) ?? Number.NaN;
  return minutes > remainingTimeToOfferUpg ? undefined : 'late';
}

const leadsNowhere = (trip: FlightDetail, leg: LegUIModel): boolean =>
  leg.getCancelledSegment() !== undefined || trip.getLegDenied() === leg;

/** Whether the traveller may lose or leave the flight; close to departure one that only moves is still theirs. */
export function isLegDisrupted(
  now: number,
  trip: FlightDetail,
  legCode: string,
  timeOperatingWindow?: number,
): boolean {
  const leg = trip.getLegByCode(legCode);
  if (leg && leadsNowhere(trip, leg)) return true;
  if (trip.isLegInOperatingWindow(now, legCode, timeOperatingWindow)) return false;
  return (
    leg?.getIropSegment(now) !== undefined || trip.isLegDelayed(now, legCode) || trip.isLegEarly(now, legCode)
  );
}
