import type { CartSeat, CartSegment } from '@/booking/model/cartAnswer';
import type { SeatMapBody, SeatsUpdateAnswer, SeatsUpdateBody } from '@/booking/seats/seatServices';
import { CARRIER } from '../fixtures/parts';
import { maySit, SeatReason } from '../seats/assignSeat';
import type { SeatFlight } from '../seats/seatMap';
import { seatMapAnswer, seatOf, seatPriceOf, takenSeats } from '../seats/seatMap';
import type { Endpoint } from '../service';
import { answer, fieldsOf, refuse } from '../service';
import type { Session } from './session';
import { inSession } from './session';

const ownSegments = ({ legs }: Session): CartSegment[] =>
  legs.flatMap(({ segments }) => segments).filter(({ operatingCarrier }) => operatingCarrier === CARRIER);

/** A seat map names a flight as a reservation does, not as the cart. */
function flightOf(segment: CartSegment): SeatFlight {
  const { arrivalAirport, departureAirport, departureDateTime } = segment;
  const operatingFlightCode = String(segment.operatingFlightCode).padStart(4, '0');
  const segmentCode = [
    departureAirport,
    arrivalAirport,
    CARRIER,
    departureDateTime,
    operatingFlightCode,
  ].join('_');
  return { ...segment, operatingFlightCode, segmentCode };
}

const seatmap: Endpoint = {
  service: 'seatmap',
  family: 'ANCILLARIES',
  method: 'POST',
  path: 'ac/seatmap/dc/get',
  handle: inSession((call, session) => {
    const asked = (fieldsOf<SeatMapBody>(call).legs ?? []).flatMap(({ segments }) => segments);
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
    const segment = ownSegments(session).find(
      (each) => each.departureAirport === origin && each.departureDateTime === departure,
    );
    const passenger = session.passengers.find(
      (each) => each.passengerIndex === seatOperation?.passengerIndex,
    );
    if (!seatOperation || !segment || !passenger) return refuse(400, 'ERR.AC.SEATS.BAD_REQUEST');

    const { segmentCode } = segment;
    const chosen: CartSeat[] = [];
    if (seatOperation.seatCode) {
      const flight = flightOf(segment);
      const seat = seatOf(flight, seatOperation.seatCode);
      const price = seatPriceOf(flight, seatOperation.seatCode);
      const who = { hasInfant: passenger.passengerInfant !== '', type: passenger.passengerInfo.type };
      if (!seat || !price || !maySit(flight, seat, who)) return refuse(409, SeatReason.REJECTED);
      const isCompanions = session.passengers
        .filter((other) => other !== passenger)
        .some((other) =>
          other.seat.some((held) => held.segmentCode === segmentCode && held.seatLabel === seat.code),
        );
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
    passenger.seat = [...passenger.seat.filter((held) => held.segmentCode !== segmentCode), ...chosen];
    return answer({ seatOperationResults: [{ seatOperation }] } satisfies SeatsUpdateAnswer);
  }),
};

export const bookingSeatEndpoints = [seatmap, seatsUpdate];
