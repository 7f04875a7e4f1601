import { queryClient } from '@/core/cache/queryClient';
import { getStore } from '@/core/store/access';
import { reloadTrip } from '@/payments/checkout/reloadTrip';
import type { Charged } from '@/payments/checkout/rows';
import { exchangesOf } from '@/reservation/data/paidTrips';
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
  /** The service has said yes, if no more than that. */
  isGranted?: boolean;
  /** What was paid on the old flights, on its way to the new ones. It is sent after them once. */
  following?: ReturnType<typeof sendAfter>;
}

const newLegsOf = (before: FlightDetail, after: FlightDetail): LegUIModel[] => {
  const known = before.getAllLegCodes();
  return after.legCollection.filter(({ legCode }) => !known.includes(legCode));
};

/** After a yes new flights are those of the exchange, with or without its note. Else somebody else may have set them. */
export const isExchanged = ({ before, isGranted }: Replacement, after: FlightDetail): boolean =>
  exchangesOf(after) > exchangesOf(before) || (isGranted === true && newLegsOf(before, after).length > 0);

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

/** Has the paid seats, bags and extras come along. */
async function sendAfter({ affectedLegs, before, exchange }: Replacement) {
  let session = exchange;
  let isHeard = false;
  const carryOver = async <Answer extends RenewedSession>(
    send: (step: { exchange: IropsPnr }) => Promise<Answer>,
  ): Promise<Answer | undefined> => {
    const answer = await send({ exchange: session }).catch(() => undefined);
    if (!answer) return undefined;
    isHeard = true;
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
  const paid = {
    hasPaidBaggage: before.hasAncillariesPaidByLegCode(segmentCodes),
    hasPaidExtras: before.hasExtrasPaidByLegCode(segmentCodes),
  };
  const areAncillariesLeft =
    (paid.hasPaidBaggage || paid.hasPaidExtras) && !(await carryOver(fetchReassignAncillaries));
  return { areAncillariesLeft, isHeard, newLegs, seatInfo, seats, told: { ...paid, wasSeatsServiceCalled } };
}

/**
 * What follows once the service has booked the new flights. It never rejects, as nothing in here undoes the booking: what
 * did not come along is told by the confirmation. Gives nothing while the trip does not show the new flights; `found` is
 * the trip that does, for when it can't be fetched again.
 */
export async function concludeExchange(
  replacement: Replacement,
  found?: FlightDetail,
): Promise<ExchangeOutcome | undefined> {
  const { affectedLegs, before, charged, exchange } = replacement;
  replacement.following ??= sendAfter(replacement);
  const { areAncillariesLeft, isHeard, newLegs, seatInfo, seats, told } = await replacement.following;

  // What the trip shows counts for more than an answer, or the lack of one.
  const reloaded = await reloadTrip(before).catch(() => undefined);
  const after = [reloaded, found].find((trip) => trip && isExchanged(replacement, trip));
  if (!after) {
    // Nothing can follow to flights that are not booked yet: it is sent again once they are.
    if (!isHeard) replacement.following = undefined;
    return undefined;
  }
  const bookedLegs = newLegsOf(before, after);
  // The new flight may run late, or have a gate already.
  void queryClient.prefetchQuery({ ...flightStatusQuery(after), staleTime: 0 });
  const haveSeatsFollowed = areSeated(after, seatInfo);
  const haveAncillariesFollowed =
    paidBagsAndExtras(after, segmentCodesOf(bookedLegs)) >=
    paidBagsAndExtras(before, segmentCodesOf(affectedLegs));
  const outcome: ExchangeOutcome = {
    exchangeType: exchange.exchangeType ?? 'involuntary',
    reservationCode: before.reservationCode,
    lastName: before.lastName,
    legCodes: bookedLegs.map(({ legCode }) => legCode),
    reattachment: {
      ...told,
      hasSameNumberOfSegments:
        haveSeatsFollowed ||
        affectedLegs.every((leg, place) => leg.segments.length === newLegs[place]?.segments.length),
      hasSeatsUnavailable: !haveSeatsFollowed && Boolean(seats && hasSeatsUnavailable(seats)),
      isAncillariesError: areAncillariesLeft && !haveAncillariesFollowed,
      isSeatsError: told.wasSeatsServiceCalled && !haveSeatsFollowed && seats?.status !== 'success',
    },
    charged,
  };
  getStore().dispatch(setExchangeOutcome(outcome));
  return outcome;
}
