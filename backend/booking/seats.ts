/*
 * Serves the seat map and the choice of seats for a cart, and takes seats out again that can no
 * longer be kept. Seats live in each passenger's `seat` list under the cart's segment code,
 * whereas the seat map helpers want the flight as `flightOf` renames it. Both endpoints run within
 * a session and look at flights operated by `CARRIER` alone. Choosing a seat doesn't mark it as
 * booked, which is why `releaseTakenSeats` can later find it gone.
 */
import type { CartPassengerRecord, CartSeatRecord, CartSegment } from '@/booking/model/cartAnswer';
import type { SeatMapBody, SeatsUpdateAnswer, SeatsUpdateBody } from '@/booking/seats/seatServices';
import { CARRIER } from '../fixtures/parts';
import { maySit, SeatReason } from '../seats/assignSeat';
import type { CabinSeat } from '../seats/cabins';
import type { SeatFlight } from '../seats/seatMap';
import { seatMapAnswer, seatOf, seatPriceOf, takenSeats } from '../seats/seatMap';
import type { Endpoint } from '../service';
import { answer, fieldsOf, refuse } from '../service';
import type { World } from '../world';
import type { Session } from './session';
import { inSession } from './session';

/**
 * Flights of other operators have no seats to choose here, so they are neither shown nor changed.
 */
const ownSegments = ({ legs }: Session): CartSegment[] =>
  legs.flatMap(({ segments }) => segments).filter(({ operatingCarrier }) => operatingCarrier === CARRIER);

/** A seat map names a flight as a reservation does, not as the cart. */
function flightOf(segment: CartSegment): SeatFlight {
  const { arrivalAirport, departureAirport, departureDateTime } = segment;
  // The operating number, padded: 58 becomes '0058'.
  const operatingFlightCode = String(segment.operatingFlightCode).padStart(4, '0');
  const segmentCode = [
    departureAirport,
    arrivalAirport,
    CARRIER,
    departureDateTime,
    operatingFlightCode,
  ].join('_');
  // The two names come after the spread to replace the cart's own; put before it, they would be
  // lost.
  return { ...segment, operatingFlightCode, segmentCode };
}

/**
 * The traits by which `maySit` judges a passenger; an empty `passengerInfant` means that no infant
 * travels along.
 */
const whoIs = ({ passengerInfant, passengerInfo }: CartPassengerRecord) => ({
  hasInfant: passengerInfant !== '',
  hasWheelChair: passengerInfo.isWheelChair,
  type: passengerInfo.type,
});

/** Takes the seats out of the cart that fail a test; true where there were any. */
function releaseSeats(
  session: Session,
  isLost: (flight: SeatFlight, seat: CabinSeat, passenger: CartPassengerRecord) => boolean,
): boolean {
  // Counted anew at each call, since the loop replaces the lists; fewer seats afterwards means
  // that some were released.
  const count = () => session.passengers.flatMap(({ seat }) => seat).length;
  const before = count();
  for (const segment of ownSegments(session)) {
    const flight = flightOf(segment);
    for (const passenger of session.passengers)
      passenger.seat = passenger.seat.filter(({ seatLabel, segmentCode }) => {
        // False for a seat on another flight and empty for a label that the cabin doesn't know;
        // both are kept, since the test applies to found seats of this flight.
        const seat = segmentCode === segment.segmentCode && seatOf(flight, seatLabel);
        return !seat || !isLost(flight, seat, passenger);
      });
  }
  return count() < before;
}

/** A wheelchair can be asked for after the seat was chosen. */
export const releaseBarredSeats = (session: Session): boolean =>
  releaseSeats(session, (flight, seat, passenger) => !maySit(flight, seat, whoIs(passenger)));

/** Those that somebody else has booked since they went into the cart. */
export const releaseTakenSeats = (session: Session, world: World): boolean =>
  releaseSeats(session, (flight, { code }) => takenSeats(flight, world).has(code));

const seatmap: Endpoint = {
  service: 'seatmap',
  family: 'ANCILLARIES',
  method: 'POST',
  path: 'ac/seatmap/dc/get',
  handle: inSession((call, session) => {
    const asked = (fieldsOf<SeatMapBody>(call).legs ?? []).flatMap(({ segments }) => segments);
    // Starts from the session's flights, so a code that the request makes up adds nothing, and the
    // answer follows the travel order.
    const segments = ownSegments(session).filter((own) =>
      asked.some(({ segmentCode }) => segmentCode === own.segmentCode),
    );
    if (segments.length === 0) return refuse(400, 'ERR.AC.SEATMAP.BAD_REQUEST');
    return answer(seatMapAnswer(segments.map(flightOf), call.world));
  }),
};

/** A seat in a cart is kept from the rest of the party; to strangers it is free until the booking is made. */
const seatsUpdate: Endpoint = {
  service: 'seatsUpdate',
  family: 'ANCILLARIES',
  method: 'PUT',
  path: 'ac/seats/dc/update',
  handle: inSession((call, session) => {
    const [seatOperation] = fieldsOf<SeatsUpdateBody>(call).seatOperations ?? [];
    const { departure, origin } = seatOperation?.selectedSegment ?? {};
    // The request names the flight by origin and local departure time, not by its code.
    const segment = ownSegments(session).find(
      (each) => each.departureAirport === origin && each.departureDateTime === departure,
    );
    const passenger = session.passengers.find(
      (each) => each.passengerIndex === seatOperation?.passengerIndex,
    );
    if (!seatOperation || !segment || !passenger) return refuse(400, 'ERR.AC.SEATS.BAD_REQUEST');

    const { segmentCode } = segment;
    const chosen: CartSeatRecord[] = [];
    // An empty seat code skips the checks and leaves `chosen` empty, which gives up the present
    // seat.
    if (seatOperation.seatCode) {
      const flight = flightOf(segment);
      const seat = seatOf(flight, seatOperation.seatCode);
      const price = seatPriceOf(flight, seatOperation.seatCode);
      if (!seat || !price || !maySit(flight, seat, whoIs(passenger))) return refuse(409, SeatReason.REJECTED);
      // The passenger's own seat is left out, so choosing the same one again is accepted.
      const isCompanions = session.passengers
        .filter((other) => other !== passenger)
        .some((other) =>
          other.seat.some((held) => held.segmentCode === segmentCode && held.seatLabel === seat.code),
        );
      // Companions' seats are in the cart and not yet among the booked ones, so both places have
      // to be asked.
      if (isCompanions || takenSeats(flight, call.world).has(seat.code)) return refuse(409, SeatReason.TAKEN);
      chosen.push({
        currency: { total: price.total, totalTaxes: price.totalTax },
        isPassengerDefault: false,
        passengerId: passenger.idPassenger,
        seat: seat.code,
        seatLabel: seat.code,
        segmentCode,
      });
    }
    // Replaces the seat of this flight and keeps those of the others. A refusal returns before
    // this point, so the earlier seat then stays.
    passenger.seat = [...passenger.seat.filter((held) => held.segmentCode !== segmentCode), ...chosen];
    return answer({ seatOperationResults: [{ seatOperation }] } satisfies SeatsUpdateAnswer);
  }),
};

export const bookingSeatEndpoints = [seatmap, seatsUpdate];
