import { formatToRequestUTC } from '@/core/dates/requestDates';
import { service } from '@/core/requests/service';
import type { FlightDetail } from '../model/FlightDetail';
import type { Passenger } from '../model/reservationPassenger';
import { reservationUpdate } from './reservationUpdate';

/** Closer to departure than this many minutes, the airport can't be told any more. */
export const TOO_LATE = 120;

export interface WheelchairRequest {
  currentFlight: FlightDetail;
  /** The passengers who are to have one, by their id. */
  wheelChairConfig: Record<string, boolean>;
}

/** How an update names the passenger whose wheelchairs it changes. */
export const passengerEntry = (passenger: Passenger) => ({
  email: '',
  emailId: '',
  firstName: passenger.getFirstName(),
  lastName: passenger.getLastName(),
  passengerNameNumber: passenger.passengerNameNumber,
});

/** Asks for wheelchairs on every flight for which there is still time. */
export function toAddWheelChairApiModel({ currentFlight, wheelChairConfig }: WheelchairRequest) {
  const { lastUpdated, legCollection, reservationCode, transactionId } = currentFlight;
  const segments = legCollection
    .filter((leg) => !leg.getIsDepartureClose(Date.now(), lastUpdated, TOO_LATE))
    .flatMap((leg) => leg.segments);
  return {
    operation: 'CREATE',
    passengers: currentFlight.passengers2
      .filter(
        (passenger) =>
          wheelChairConfig[passenger.id] && !passenger.hasWheelChair() && !passenger.isRefunded(),
      )
      .map((passenger) => ({
        ...passengerEntry(passenger),
        wheelchair: segments.map(({ segmentCode }) => ({ isWheelchair: true, segmentCode })),
      })),
    reservationCode,
    segments: segments.map((segment) => ({
      arrivalAirport: segment.arrivalAirport,
      bookingClass: segment.bookingClass,
      departureAirport: segment.departureAirport,
      departureDate: formatToRequestUTC(segment.departureDateTime),
      operatingCarrier: segment.operatingCarrier,
      operatingFlightCode: segment.operatingFlightCode,
      segmentCode: segment.segmentCode,
      segmentStatusCode: segment.segmentStatusCode,
    })),
    transactionId,
  };
}

export const addWheelchairs = service<ReturnType<typeof toAddWheelChairApiModel>, unknown, true>({
  ...reservationUpdate,
  name: 'addWheelchair',
  answer: () => true,
  event: null,
});
