import { PassengerType } from '@/core/reservation/passengerType';
import { routeLabel } from '@/core/text/signs';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { hasUsedCoupon } from '@/reservation/model/PassengerQueries';
import type { Passenger } from '@/reservation/model/reservationPassenger';
import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';

// Who is checked in where. The coupons of the reservation decide, never the answer of a check-in.

interface ReadySegments {
  /** Check-in runs for the whole leg at once. */
  isCKINByLeg: boolean;
  segmentsCodeReadyForCKIN: string[];
  /** "GDL – MEX, MEX – ORD" */
  segmentsNameReadyForCKIN: string;
}

export interface AirportRoute {
  departureAirport: string;
  arrivalAirport: string;
}

/** Everybody who still flies in a seat of their own; an infant checks in with its adult. */
export const seatedPassengers = (trip: FlightDetail): string[] =>
  trip
    .getPassengersToFly()
    .flatMap(({ passengerInfo, passengerNameNumber }) =>
      passengerInfo.type === PassengerType.INFANT ? [] : passengerNameNumber,
    );

/** The given adults, each followed by the infant on their lap. */
export const withInfants = (trip: FlightDetail, nameNumbers: readonly string[]): string[] => [
  ...new Set(nameNumbers.flatMap((each) => [each, trip.getInfantByNameNumber(each)]).filter(Boolean)),
];

export function isCheckedInOn(trip: FlightDetail, nameNumber: string, segmentCode: string): boolean {
  const ticket = trip.getPaxByNameNumber(nameNumber)?.ticketInfo;
  return ticket !== undefined && hasUsedCoupon(ticket, trip.getCodesOfFlight(segmentCode));
}

/** The flights that a check-in for the whole leg covers: those still to leave. On standby it goes flight by flight. */
function flightsAhead(now: number, trip: FlightDetail, legCode: string): SegmentUIModel[] {
  const segments = trip.getSegmentsByLegCode(legCode);
  const ahead = segments.filter((segment) => segment.isBeforeDepartureDate(now));
  return trip.isCKIBySegment() || ahead.length === 0 ? segments : ahead;
}

/** The flights of the leg, each under the code of its passes. Another way has passes of its own, not the booked ones. */
function flightsByPass(trip: FlightDetail, legCode: string): SegmentUIModel[] {
  const booked = trip.getSegmentsByLegCode(legCode);
  const flights = trip.getLegByCode(legCode)?.getFlights() ?? [];
  return flights.map(
    (flight) =>
      booked.find((each) => !each.isRerouted() && flight.bookedCodes.includes(each.segmentCode)) ?? flight,
  );
}

/** The flights of the leg whose passes are of use: a flown one gives way while another is to be flown. */
export function flightsToBoard(now: number, trip: FlightDetail, legCode: string): SegmentUIModel[] {
  const segments = flightsByPass(trip, legCode);
  const left = segments.filter((segment) => !segment.hasArrived(now));
  return left.length > 0 ? left : segments;
}

/** Who is checked in for one of those flights, without infants. */
export function passHolders(now: number, trip: FlightDetail, legCode: string): string[] {
  const flights = flightsToBoard(now, trip, legCode);
  return seatedPassengers(trip).filter((nameNumber) =>
    flights.some(({ segmentCode }) => isCheckedInOn(trip, nameNumber, segmentCode)),
  );
}

interface LegCheckin {
  /** Codes of the flights that the passenger is checked in for. */
  done: string[];
  /** Codes of the flights that the passenger still lacks. Nobody lacks a cancelled one. */
  left: string[];
}

/** How far a passenger's check-in for a leg has come. Whatever calls somebody checked in asks here. */
export function checkinOf(trip: FlightDetail, legCode: string, nameNumber: string): LegCheckin {
  const progress: LegCheckin = { done: [], left: [] };
  for (const segment of trip.getSegmentsByLegCode(legCode)) {
    if (isCheckedInOn(trip, nameNumber, segment.segmentCode)) progress.done.push(segment.segmentCode);
    else if (!segment.isCancelled()) progress.left.push(segment.segmentCode);
  }
  return progress;
}

export const segmentsWithCheckin = (trip: FlightDetail, legCode: string): SegmentUIModel[] =>
  trip.getSegmentsByLegCode(legCode).filter(({ segmentCode }) => trip.somePaxHasCKINBySegment(segmentCode));

const openSegments = (now: number, trip: FlightDetail, legCode: string): SegmentUIModel[] =>
  trip.getSegmentsByLegCode(legCode).filter((segment) => segment.isCheckinWindow(now));

/** Who lacks a flight of what is left of the leg; on standby who lacks all of them, or one that is open. */
export function pendingPassengers(now: number, trip: FlightDetail, legCode: string): string[] {
  const segments = flightsAhead(now, trip, legCode);
  const open = openSegments(now, trip, legCode);
  return seatedPassengers(trip).filter((nameNumber) => {
    const lacks = ({ segmentCode }: SegmentUIModel) => !isCheckedInOn(trip, nameNumber, segmentCode);
    return trip.isCKIBySegment() ? segments.every(lacks) || open.some(lacks) : segments.some(lacks);
  });
}

export interface FlightWithGap extends AirportRoute {
  segmentCode: string;
  lacking: Passenger[];
}

/**
 * The flights ahead that some lack while somebody has a pass for one of them. On standby that is the rule, not a gap; and
 * of whom check-in has closed without a pass for the next flight, `leftBehindOf` tells.
 */
export function flightsWithGap(now: number, trip: FlightDetail, legCode: string): FlightWithGap[] {
  const flights = trip.isCKIBySegment() ? [] : trip.getFlightsToFly(now, legCode);
  const { holders, lacking } = trip.getPassesFor(now, legCode);
  const isOpen = trip.getLegByCode(legCode)?.isCheckingWindow(now) === true;
  const party = isOpen ? [...holders, ...lacking] : holders;
  const gaps = flights.map(({ arrivalAirport, departureAirport, segmentCode }) => ({
    arrivalAirport,
    departureAirport,
    segmentCode,
    lacking: party.filter((each) => !isCheckedInOn(trip, each.passengerNameNumber, segmentCode)),
  }));
  return gaps.some((each) => each.lacking.length < party.length)
    ? gaps.filter((each) => each.lacking.length > 0)
    : [];
}

const routeOf = (first?: SegmentUIModel, last = first): AirportRoute => ({
  departureAirport: first?.departureAirport ?? '',
  arrivalAirport: last?.arrivalAirport ?? '',
});

const nameOf = ({ arrivalAirport, departureAirport }: AirportRoute): string =>
  departureAirport && routeLabel(departureAirport, arrivalAirport);

function routeOfLeg(now: number, trip: FlightDetail, legCode: string): AirportRoute {
  const segments = flightsAhead(now, trip, legCode);
  return routeOf(segments[0], segments.at(-1));
}

/** The flights that a check-in would cover now. A whole leg goes by the name of `namedLegCode`. */
export function readySegments(
  now: number,
  trip: FlightDetail,
  legCode: string,
  namedLegCode = legCode,
): ReadySegments {
  const all = flightsAhead(now, trip, legCode);
  const ready = openSegments(now, trip, legCode).filter(({ segmentCode }) =>
    seatedPassengers(trip).some((nameNumber) => !isCheckedInOn(trip, nameNumber, segmentCode)),
  );
  const isCKINByLeg = trip.isCKIBySegment()
    ? ready.length === all.length
    : trip.isCKIAvailableByLeg(now, legCode) && pendingPassengers(now, trip, legCode).length > 0;
  return {
    isCKINByLeg,
    segmentsCodeReadyForCKIN: (isCKINByLeg ? all : ready).map(({ segmentCode }) => segmentCode),
    segmentsNameReadyForCKIN: isCKINByLeg
      ? nameOf(routeOfLeg(now, trip, namedLegCode))
      : ready.map(nameOf).join(', '),
  };
}

/** From where to where the boarding passes of the leg go. */
export function boardingPassRoute(now: number, trip: FlightDetail, legCode: string): AirportRoute {
  const segments = flightsToBoard(now, trip, legCode);
  const withPass = segments.filter(({ segmentCode }) =>
    trip.passengers.some((each) => isCheckedInOn(trip, each.passengerNameNumber, segmentCode)),
  );
  return routeOf(withPass[0], withPass.at(-1));
}

/** The route over the check-in's screens: the leg's, or on standby that of the flight whose turn it is. */
export function checkinHeaderRoute(now: number, trip: FlightDetail, legCode: string): AirportRoute {
  const segments = trip.getSegmentsByLegCode(legCode);
  const done = segmentsWithCheckin(trip, legCode);
  const open = trip.numSegmentsReadyForCKINByTimeAndLeg(now, legCode);
  const isPartly = done.length === 0 ? open !== segments.length : open > done.length;
  return trip.isStandBy && segments.length !== 1 && isPartly
    ? routeOf(segments.find((segment) => !done.includes(segment)))
    : routeOfLeg(now, trip, legCode);
}

const CARRY_ON_CODES: readonly string[] = ['0CZ', '07X'];

/** The passenger has paid for a carry-on on one of the flights. */
export const hasOwnCarryOnPaid = (passenger: Passenger, segmentCodes: readonly string[]): boolean =>
  passenger.getAllPaidBaggageByLegCode(segmentCodes).some(({ code }) => CARRY_ON_CODES.includes(code));

/** Somebody has paid for a carry-on on the leg. */
export const hasCarryOnPaid = (trip: FlightDetail, legCode: string): boolean =>
  trip.passengers2.some((passenger) => hasOwnCarryOnPaid(passenger, trip.getSegmentsIdSByLegCode(legCode)));
