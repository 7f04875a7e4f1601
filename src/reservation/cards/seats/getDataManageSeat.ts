import type { FlightDetail } from '../../model/FlightDetail';
import { listSegments } from '../../model/hiddenStops';
import { seatData } from '../../model/normalisers';
import type { Closed, SalesRules } from '../../model/offers';
import { whyClosed } from '../../model/offers';
import type { Passenger } from '../../model/reservationPassenger';
import { isHeld } from '../../model/reservationPassenger';
import type { SegmentUIModel } from '../../model/SegmentUIModel';

/** Stands for a seat that nobody has, or that is held and not paid. */
export const NO_SEAT = 'NA';

export interface SeatSegment {
  segment: SegmentUIModel;
  arrivalAirport: string;
  departureAirport: string;
  fareFamily: string;
  segmentCode: string;
  legCode: string;
  departureDateTime: string;
  operatingCarrier: string;
  operatingFlightCode: string;
  hasPassengersInCKI: boolean;
  /** The same seats with who has them, and the flight as it was booked. */
  seatsAssociated: { passenger: Passenger; seatNumber: string; segmentCode: string }[];
  /** One for each listed passenger: the seat as travellers know it, or `NO_SEAT`. */
  seats: string[];
  /** The flight is still to leave. */
  segmentIsAvailableToSeats: boolean;
  /** Why no seat can be chosen on it. */
  closed?: Closed;
}

export interface SeatLeg {
  cityArrival: string;
  cityDeparture: string;
  legCode: string;
  title: string;
  data: SeatSegment[];
}

interface SeatsOf {
  now: number;
  reservation: FlightDetail;
  /** Name of a city by its airport. */
  city: (airport: string) => string;
  /** One passenger; everybody who flies without it. */
  nameNumber?: string;
  /** False leaves out the legs that are past a choice. */
  byPassValidateRemaining?: boolean;
  /** Minutes before departure at which the choice ends. */
  remainingTimeToSeats?: number;
  /** With them each flight says whether a seat can be chosen. */
  rules?: SalesRules;
  /** A flight with a stop at which the travellers stay on board is listed as its two parts. */
  showHiddenSegments?: boolean;
}

/** The seats of a trip, leg by leg and flight by flight. */
export function getDataManageSeat({
  byPassValidateRemaining = true,
  city,
  nameNumber,
  now,
  remainingTimeToSeats = 0,
  reservation,
  rules,
  showHiddenSegments = false,
}: SeatsOf): {
  dataTransformedLegs: SeatLeg[];
} {
  const passengers = reservation.passengers2.filter((passenger) =>
    nameNumber ? passenger.passengerNameNumber === nameNumber : !passenger.isRefunded(),
  );

  const entryOf = (segment: SegmentUIModel, legCode: string): SeatSegment => {
    const { arrivalAirport, departureAirport, segmentCode } = segment;
    const booked = segment.originalSegmentCode ?? segmentCode;
    // Its seats are kept under the booked flight; a schedule change may have set another one in its place.
    const { departureDateTime, operatingCarrier, operatingFlightCode } =
      (booked === segmentCode && reservation.getSegmentBySegmentCode(booked)?.getFlightToday()) || segment;
    const seatsAssociated = passengers.map((passenger) => {
      const [seat] = passenger.getSeatsBySegmentCode(booked);
      return {
        passenger,
        seatNumber: (seat && !isHeld(seat) && seatData(seat).seatCode) || NO_SEAT,
        segmentCode: booked,
      };
    });
    return {
      segment,
      arrivalAirport,
      departureAirport,
      departureDateTime,
      fareFamily: segment.getFareFamily(),
      hasPassengersInCKI: reservation.somePaxHasCKINBySegment(booked),
      legCode,
      operatingCarrier,
      operatingFlightCode,
      segmentCode,
      seats: seatsAssociated.map(({ seatNumber }) => seatNumber),
      seatsAssociated,
      segmentIsAvailableToSeats: segment.getSegmentWithRemainingTimeToSeats(now, remainingTimeToSeats),
      closed: rules && whyClosed(now, reservation, 'seat', segment, rules),
    };
  };

  return {
    dataTransformedLegs: reservation.legCollection
      .filter((leg) => byPassValidateRemaining || leg.getLastSegment()?.getSegmentAvailableForManage(now))
      .map((leg) => {
        const cityArrival = city(leg.getLastSegment()?.arrivalAirport ?? '');
        const cityDeparture = city(leg.getFirstSegment()?.departureAirport ?? '');
        const segments = showHiddenSegments ? listSegments(leg.segments) : leg.segments;
        return {
          cityArrival,
          cityDeparture,
          legCode: leg.legCode,
          title: `${cityDeparture} to ${cityArrival}`,
          data: segments.map((segment) => entryOf(segment, leg.legCode)),
        };
      }),
  };
}
