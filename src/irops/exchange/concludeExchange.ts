import { queryClient } from '@/core/cache/queryClient';
import { getStore } from '@/core/store/access';
import { reloadTrip } from '@/payments/checkout/reloadTrip';
import type { Charged } from '@/payments/checkout/rows';
import { flightStatusQuery } from '@/reservation/data/status/flightStatusQuery';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegUIModel } from '@/reservation/model/LegUIModel';
import type { IropsPnr } from '@/reservation/store/reserveFlowSlice';
import { setExchangeOutcome } from '@/reservation/store/reserveFlowSlice';
import { segmentCodesOf } from './affectedLegs';
import type { ExchangeOutcome } from './exchangeOutcome';
import type { SeatInfo } from './reattachment';
import {
  fetchReassignAncillaries,
  fetchReassignSeats,
  hasSeatsUnavailable,
  toApiModel,
} from './reattachment';
import type { RenewedSession } from './session';
import { renewed, takeUp } from './session';

/** The new flights of an exchange, and what they come in place of. */
export interface Replacement {
  /** The trip with its old flights. */
  before: FlightDetail;
  exchange: IropsPnr;
  /** The booked legs that are given up. */
  affectedLegs: LegUIModel[];
  charged?: Charged;
}

/** The service's own note of an exchange that it has booked. */
const EXCHANGED = /(?:IROPS|EXCH).* APP \d{12}HRS/;
export const exchangesOf = ({ remarks }: FlightDetail): number =>
  remarks.filter(({ text }) => EXCHANGED.test(text)).length;

/** Everybody who had paid for a seat has one on each of the new flights. */
const areSeated = (trip: FlightDetail, seatInfo: readonly SeatInfo[]): boolean =>
  seatInfo.every(({ newSegment, seats }) => {
    const flight = trip.legCollection
      .flatMap(({ segments }) => segments)
      .find(
        ({ departureAirport, departureDateTime }) =>
          departureAirport === newSegment.departure && departureDateTime === newSegment.departureDate,
      );
    return seats.every(({ passengerId }) =>
      trip.passengers2.some(
        (passenger) =>
          passenger.id === passengerId &&
          passenger.getSeatsBySegmentCode(flight?.segmentCode ?? '').length > 0,
      ),
    );
  });

const paidBagsAndExtras = ({ passengers2 }: FlightDetail, segmentCodes: readonly string[]): number =>
  passengers2.flatMap((passenger) => [
    ...passenger.getAllPaidBaggageByLegCode(segmentCodes),
    ...passenger.getAllPaidExtrasByLegCode(segmentCodes),
  ]).length;

/**
 * What follows once the new flights are booked: has the paid seats, bags and extras come along, and fetches the trip
 * again. It never rejects, as nothing in here undoes the booking: what did not come along is told by the confirmation.
 */
export async function concludeExchange({
  affectedLegs,
  before,
  charged,
  exchange,
}: Replacement): Promise<ExchangeOutcome> {
  let session = exchange;
  const carryOver = async <Answer extends RenewedSession>(
    send: (step: { exchange: IropsPnr }) => Promise<Answer>,
  ): Promise<Answer | undefined> => {
    const answer = await send({ exchange: session }).catch(() => undefined);
    if (!answer) return undefined;
    session = renewed(session, answer);
    takeUp(exchange, answer);
    return answer;
  };

  const newLegs = [exchange.selectedAlternativeLeg ?? []]
    .flat()
    .flatMap((record) => new FlightDetail(record).legCollection);
  const seatInfo = toApiModel({
    affectedLegs,
    newLegs,
    originalFlight: before,
    selectedSeats: exchange.selectedSeats,
  });
  const wasSeatsServiceCalled = seatInfo.some(({ seats }) => seats.length > 0);
  const seats = wasSeatsServiceCalled
    ? await carryOver((step) => fetchReassignSeats({ ...step, seatInfo }))
    : undefined;

  const segmentCodes = segmentCodesOf(affectedLegs);
  const hasPaidBaggage = before.hasAncillariesPaidByLegCode(segmentCodes);
  const hasPaidExtras = before.hasExtrasPaidByLegCode(segmentCodes);
  const areAncillariesLeft =
    (hasPaidBaggage || hasPaidExtras) && !(await carryOver(fetchReassignAncillaries));

  // What the trip shows counts for more than an answer, or the lack of one.
  const after = await reloadTrip(before).catch(() => undefined);
  // The new flight may run late, or have a gate already.
  if (after) void queryClient.prefetchQuery({ ...flightStatusQuery(after), staleTime: 0 });
  const known = before.getAllLegCodes();
  const bookedLegs = (after?.legCollection ?? []).filter(({ legCode }) => !known.includes(legCode));
  const bookedSegments = segmentCodesOf(bookedLegs);
  const haveSeatsFollowed = after !== undefined && areSeated(after, seatInfo);
  const haveAncillariesFollowed =
    after !== undefined &&
    paidBagsAndExtras(after, bookedSegments) >= paidBagsAndExtras(before, segmentCodes);
  const outcome: ExchangeOutcome = {
    exchangeType: exchange.exchangeType ?? 'involuntary',
    reservationCode: before.reservationCode,
    lastName: before.lastName,
    legCodes: bookedLegs.map(({ legCode }) => legCode),
    isLate: after !== undefined && bookedLegs.length === 0 && exchangesOf(after) <= exchangesOf(before),
    reattachment: {
      hasPaidBaggage,
      hasPaidExtras,
      hasSameNumberOfSegments:
        haveSeatsFollowed ||
        affectedLegs.every((leg, place) => leg.segments.length === newLegs[place]?.segments.length),
      hasSeatsUnavailable: !haveSeatsFollowed && Boolean(seats && hasSeatsUnavailable(seats)),
      isAncillariesError: areAncillariesLeft && !haveAncillariesFollowed,
      isSeatsError: wasSeatsServiceCalled && !haveSeatsFollowed && seats?.status !== 'success',
      wasSeatsServiceCalled,
    },
    charged,
  };
  getStore().dispatch(setExchangeOutcome(outcome));
  return outcome;
}
