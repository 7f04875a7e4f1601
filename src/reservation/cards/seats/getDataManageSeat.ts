import type { FlightDetail } from '../../model/FlightDetail';
import { listSegments } from '../../model/hiddenStops';
import { seatData } from '../../model/normalisers';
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
  /** One for each listed passenger: the seat as travellers know it, or `NO_SEAT`. */
  seats: string[];
  /** There is still time to choose one. */
  segmentIsAvailableToSeats: boolean;
}

interface SeatLeg {
  cityArrival: string;
  cityDeparture: string;
  legCode: string;
  data: SeatSegment[];
}

interface SeatsOf {
  now: number;
  reservation: FlightDetail;
  /** Name of a city by its airport. */
  city: (airport: string) => string;
  /** One passenger; everybody without it. */
  nameNumber?: string;
  /** Minutes before departure at which the choice ends. */
  remainingTimeToSeats?: number;
  /** A flight with a stop at which the travellers stay on board is listed as its two parts. */
  showHiddenSegments?: boolean;
}

/** The seats of a trip, leg by leg and flight by flight. */
export function getDataManageSeat({
  city,
  nameNumber,
  now,
  remainingTimeToSeats = 0,
  reservation,
  showHiddenSegments = false,
}: SeatsOf): {
  dataTransformedLegs: SeatLeg[];
} {
  const passengers = reservation
    .getPassengers2()
    .filter(({ passengerNameNumber }) => !nameNumber || passengerNameNumber === nameNumber);
  return {
    dataTransformedLegs: reservation.legCollection.map((leg) => ({
      cityArrival: city(leg.getLastSegment()?.arrivalAirport ?? ''),
      cityDeparture: city(leg.getFirstSegment()?.departureAirport ?? ''),
      legCode: leg.legCode,
      data: (showHiddenSegments ? listSegments(leg.segments) : leg.segments).map((segment) => ({
        segment,
        arrivalAirport: segment.arrivalAirport,
        departureAirport: segment.departureAirport,
        fareFamily: segment.getFareFamily(),
        segmentCode: segment.segmentCode,
        seats: passengers.map((passenger) => {
          const [seat] = passenger.getSeatsBySegmentCode(segment.originalSegmentCode ?? segment.segmentCode);
          return (seat && !isHeld(seat) && seatData(seat).seatCode) || NO_SEAT;
        }),
        segmentIsAvailableToSeats: segment.getSegmentWithRemainingTimeToSeats(now, remainingTimeToSeats),
      })),
    })),
  };
}
