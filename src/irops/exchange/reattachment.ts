import { service } from '@/core/requests/service';
import { aRecord, aSuccess, aText, maybe } from '@/core/validation/expected';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { findOnRoute } from '@/reservation/model/LegQueries';
import type { LegUIModel } from '@/reservation/model/LegUIModel';
import type { SeatRecord } from '@/reservation/model/record';
import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';
import type { ExchangeSeat } from '@/reservation/store/reserveFlowSlice';
import type { ExchangeStep } from './exchangeCall';
import { exchangeEvent, exchangeHeaders, withSession } from './exchangeCall';
import type { RenewedSession } from './session';

export interface SeatInfo {
  newSegment: { arrival: string; departure: string; departureDate: string };
  /** The paid seats of the old flights that belong on this one. */
  seats: SeatRecord[];
}

interface ReassignedSeats extends RenewedSession {
  status: string;
  reason?: string;
}

/** Puts the paid seats of the old flights on the new ones. */
export const fetchReassignSeats = service<ExchangeStep & { seatInfo: SeatInfo[] }, ReassignedSeats>({
  name: 'reassignSeatsIrops',
  family: 'ANCILLARIES',
  method: 'POST',
  path: 'ac/reassign/seat',
  headers: (step) => exchangeHeaders(step),
  body: ({ seatInfo }) => ({ seatInfo }),
  expects: aRecord({ status: aText, reason: maybe(aText) }),
  answer: withSession,
  event: exchangeEvent,
});

/** Nobody could be given their seat, as others have them all. */
export const hasSeatsUnavailable = ({ reason, status }: ReassignedSeats): boolean =>
  status === 'unsuccess' && reason === 'no seats available';

/** Puts the paid bags and extras of the old flights on the new ones. */
export const fetchReassignAncillaries = service<ExchangeStep, object, RenewedSession>({
  name: 'reassignAncillariesIrops',
  family: 'ANCILLARIES',
  method: 'GET',
  path: 'ac/ancillaries/exchange/reassociation',
  headers: (step) => exchangeHeaders(step, 'mx'),
  expects: aSuccess,
  answer: withSession,
  event: exchangeEvent,
});

interface Move {
  /** The reservation as it was. */
  originalFlight: FlightDetail;
  /** The new legs, in travel order, and the booked ones in whose places they come. */
  newLegs: readonly LegUIModel[];
  affectedLegs: readonly LegUIModel[];
  /** Whoever has chosen a seat on the new flight keeps that one. */
  selectedSeats?: readonly ExchangeSeat[];
}

/**
 * Which paid seats go with which new flight. A flight on another route gets those of the whole leg that it replaces, but
 * none of another cabin.
 */
export function toApiModel({ affectedLegs, newLegs, originalFlight, selectedSeats = [] }: Move): SeatInfo[] {
  // Who has had the money back flies no more, though the seat may still be on record.
  const refunded = originalFlight.passengers2.flatMap((each) => (each.isRefunded() ? each.id : []));
  const paidOn = ({ segmentCode }: SegmentUIModel): SeatRecord[] =>
    originalFlight
      .getSeatsPaidBySegmentCode(segmentCode)
      .filter(({ passengerId }) => !refunded.includes(passengerId));
  const hasChosen = ({ passengerId }: SeatRecord): boolean =>
    selectedSeats.some(
      ({ passenger, seatCode }) =>
        seatCode !== '' && originalFlight.passengers2[passenger - 1]?.id === passengerId,
    );

  return newLegs.flatMap((leg, place) =>
    leg.segments.map((segment, flight) => {
      // Other legs may fly the same route: their seats stay there.
      const replaced = (affectedLegs[place]?.segments ?? []).filter(
        (old) => old.getCabinClassCode() === segment.getCabinClassCode(),
      );
      const sameRoute = findOnRoute(replaced, segment);
      const own = sameRoute ? paidOn(sameRoute) : [];
      const seats = own.length > 0 ? own : replaced.flatMap(paidOn);
      return {
        newSegment: {
          arrival: segment.arrivalAirport,
          departure: segment.departureAirport,
          departureDate: segment.departureDateTime,
        },
        // Seats are chosen on the first new flight alone.
        seats: place === 0 && flight === 0 ? seats.filter((seat) => !hasChosen(seat)) : seats,
      };
    }),
  );
}
