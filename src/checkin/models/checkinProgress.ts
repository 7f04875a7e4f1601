import { PassengerType } from '@/core/reservation/passengerType';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';
import { USED_COUPON_STATUSES } from '@/reservation/model/vocabulary';

// Who is checked in where. The coupons of the reservation decide, never the answer of a check-in.

interface ReadySegments {
  /** Check-in runs for the whole leg at once. */
  isCKINByLeg: boolean;
  segmentsCodeReadyForCKIN: string[];
  /** "GDL - MEX, MEX - ORD" */
  segmentsNameReadyForCKIN: string;
}

export interface AirportRoute {
  departureAirport: string;
  arrivalAirport: string;
}

/** Everybody with a seat of their own; an infant checks in with its adult. */
export const seatedPassengers = (flight: FlightDetail): string[] =>
  flight.passengers.flatMap(({ passengerInfo, passengerNameNumber }) =>
    passengerInfo.type === PassengerType.INFANT ? [] : passengerNameNumber,
  );

/** The given adults, each followed by the infant on their lap. */
export const withInfants = (flight: FlightDetail, nameNumbers: readonly string[]): string[] => [
  ...new Set(nameNumbers.flatMap((each) => [each, flight.getInfantByNameNumber(each)]).filter(Boolean)),
];

export const isCheckedInOn = (flight: FlightDetail, nameNumber: string, segmentCode: string): boolean =>
  (flight.getPaxByNameNumber(nameNumber)?.ticketInfo.coupons ?? []).some(
    (coupon) => coupon.segmentCode === segmentCode && USED_COUPON_STATUSES.includes(coupon.couponStatus),
  );

interface LegCheckin {
  /** Codes of the flights that the passenger is checked in for. */
  done: string[];
  /** Of those that they still lack. Nobody lacks a cancelled one. */
  left: string[];
}

/** How far a passenger's check-in for a leg has come. Whatever calls somebody checked in asks here. */
export function checkinOf(flight: FlightDetail, legCode: string, nameNumber: string): LegCheckin {
  const progress: LegCheckin = { done: [], left: [] };
  for (const segment of flight.getSegmentsByLegCode(legCode)) {
    if (isCheckedInOn(flight, nameNumber, segment.segmentCode)) progress.done.push(segment.segmentCode);
    else if (!segment.isCancelled()) progress.left.push(segment.segmentCode);
  }
  return progress;
}

export const segmentsWithCheckin = (flight: FlightDetail, legCode: string): SegmentUIModel[] =>
  flight
    .getSegmentsByLegCode(legCode)
    .filter(({ segmentCode }) => flight.somePaxHasCKINBySegment(segmentCode));

const openSegments = (now: number, flight: FlightDetail, legCode: string): SegmentUIModel[] =>
  flight.getSegmentsByLegCode(legCode).filter((segment) => segment.isCheckinWindow(now));

/** Who has not checked in for the leg; where that goes flight by flight, also who lacks a flight that is open. */
export function pendingPassengers(now: number, flight: FlightDetail, legCode: string): string[] {
  const segments = flight.getSegmentsByLegCode(legCode);
  const open = flight.isCKIBySegment() ? openSegments(now, flight, legCode) : [];
  return seatedPassengers(flight).filter((nameNumber) => {
    const lacks = ({ segmentCode }: SegmentUIModel) => !isCheckedInOn(flight, nameNumber, segmentCode);
    return segments.every(lacks) || open.some(lacks);
  });
}

/** The flights ahead that somebody lacks who has checked in for others of the leg. On standby that is the rule, not a gap. */
export function flightsWithGap(now: number, flight: FlightDetail, legCode: string): SegmentUIModel[] {
  const flights = flight.isCKIBySegment() ? [] : (flight.getLegByCode(legCode)?.getFlights() ?? []);
  const begun = seatedPassengers(flight).filter((nameNumber) =>
    flights.some(({ segmentCode }) => isCheckedInOn(flight, nameNumber, segmentCode)),
  );
  return flights.filter(
    (segment) =>
      segment.isBeforeDepartureDate(now) &&
      !segment.isCancelled() &&
      begun.some((nameNumber) => !isCheckedInOn(flight, nameNumber, segment.segmentCode)),
  );
}

const routeOf = (first?: SegmentUIModel, last = first): AirportRoute => ({
  departureAirport: first?.departureAirport ?? '',
  arrivalAirport: last?.arrivalAirport ?? '',
});

const nameOf = ({ arrivalAirport, departureAirport }: AirportRoute): string =>
  departureAirport && `${departureAirport} - ${arrivalAirport}`;

function routeOfLeg(flight: FlightDetail, legCode: string): AirportRoute {
  const segments = flight.getSegmentsByLegCode(legCode);
  return routeOf(segments[0], segments.at(-1));
}

/** The flights that a check-in would cover now. A whole leg goes by the name of `namedLegCode`. */
export function readySegments(
  now: number,
  flight: FlightDetail,
  legCode: string,
  namedLegCode = legCode,
): ReadySegments {
  const all = flight.getSegmentsByLegCode(legCode);
  const ready = openSegments(now, flight, legCode).filter(({ segmentCode }) =>
    seatedPassengers(flight).some((nameNumber) => !isCheckedInOn(flight, nameNumber, segmentCode)),
  );
  const isCKINByLeg = flight.isCKIBySegment()
    ? ready.length === all.length
    : flight.isCKIAvailableByLeg(now, legCode) && pendingPassengers(now, flight, legCode).length > 0;
  return {
    isCKINByLeg,
    segmentsCodeReadyForCKIN: (isCKINByLeg ? all : ready).map(({ segmentCode }) => segmentCode),
    segmentsNameReadyForCKIN: isCKINByLeg
      ? nameOf(routeOfLeg(flight, namedLegCode))
      : ready.map(nameOf).join(', '),
  };
}

/** From where to where the boarding passes of the leg go. */
export function boardingPassRoute(flight: FlightDetail, legCode: string): AirportRoute {
  const segments = flight.getSegmentsByLegCode(legCode);
  const withPass = flight.passengers.flatMap(({ passengerNameNumber }) =>
    segments.filter(({ segmentCode }) => isCheckedInOn(flight, passengerNameNumber, segmentCode)),
  );
  const inOrder = [...new Set(withPass)];
  return routeOf(inOrder[0], inOrder.at(-1));
}

/** The route over the check-in's screens: the leg's, or on standby that of the flight whose turn it is. */
export function checkinHeaderRoute(now: number, flight: FlightDetail, legCode: string): AirportRoute {
  const segments = flight.getSegmentsByLegCode(legCode);
  const done = segmentsWithCheckin(flight, legCode);
  const open = flight.numSegmentsReadyForCKINByTimeAndLeg(now, legCode);
  const isPartly = done.length === 0 ? open !== segments.length : open > done.length;
  return flight.isStandBy && segments.length !== 1 && isPartly
    ? routeOf(segments.find((segment) => !done.includes(segment)))
    : routeOfLeg(flight, legCode);
}

const CARRY_ON_CODES: readonly string[] = ['0CZ', '07X'];

/** Somebody has paid for a carry-on on the leg. */
export const hasCarryOnPaid = (flight: FlightDetail, legCode: string): boolean =>
  flight
    .getPassengers2()
    .flatMap((passenger) => passenger.getAllPaidBaggageByLegCode(flight.getSegmentsIdSByLegCode(legCode)))
    .some(({ code }) => CARRY_ON_CODES.includes(code));
