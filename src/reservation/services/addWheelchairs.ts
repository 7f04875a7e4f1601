import { formatToRequestUTC } from '@/core/dates/requestDates';
import { service } from '@/core/requests/service';
import { recordsOf } from '@/core/validation/recordModel';
import type { FlightDetail } from '../model/FlightDetail';
import type { PassengerRecord, SpecialRequestRecord } from '../model/record';
import type { Passenger } from '../model/reservationPassenger';
import { confirmed, reservationUpdate } from './reservationUpdate';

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

/** What an update says of the wheelchairs of each passenger whom it changes. */
interface WheelchairUpdate {
  operation: string;
  passengers: {
    passengerNameNumber: string;
    wheelchair: { id?: string; isWheelchair: boolean; segmentCode?: string }[];
  }[];
}

/** The id of a wheelchair that the airline has taken, and whose own id the trip doesn't show yet. */
export const NO_ID_YET = '';

/** Sends an update of wheelchairs, and is done once they are as it says. */
export function changeWheelchairs<Update extends WheelchairUpdate>(
  trip: FlightDetail,
  update: Update,
  send: (update: Update) => Promise<unknown>,
): Promise<void> {
  const { operation, passengers } = update;
  const isAdded = operation === 'CREATE';
  return confirmed({
    trip,
    changes: `wheelchairs ${JSON.stringify(passengers)}`,
    send: () => send(update),
    shows: (now) =>
      passengers.every(
        ({ passengerNameNumber, wheelchair }) =>
          // Whoever has no flight left for which there is time asks for nothing.
          (isAdded && wheelchair.length === 0) ||
          now.getPaxByNameNumber2(passengerNameNumber)?.hasWheelChair() === isAdded,
      ),
    put: (passenger): PassengerRecord => {
      const entry = passengers.find(
        ({ passengerNameNumber }) => passengerNameNumber === passenger.passengerNameNumber,
      );
      if (!entry) return passenger;
      const { wheelchair } = entry;
      const added = wheelchair.map(({ segmentCode }) => ({ id: NO_ID_YET, code: 'WCHR', segmentCode }));
      const requests = recordsOf<SpecialRequestRecord>(passenger.ssrs);
      const others = requests.filter(({ id }) => !id || !wheelchair.some((removed) => removed.id === id));
      return {
        ...passenger,
        isWheelChair: isAdded && wheelchair.length > 0,
        ssrs: isAdded ? [...requests, ...added] : others,
      };
    },
  });
}
