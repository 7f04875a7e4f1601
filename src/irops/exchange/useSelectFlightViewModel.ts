import { useMutation } from '@tanstack/react-query';
import { queryClient } from '@/core/cache/queryClient';
import { ServiceFailure } from '@/core/requests/failure';
import { readReservation } from '@/reservation/data/reservationCache';
import { lastTripFrom } from '@/reservation/data/tripFrom';
import type { LegInput } from '@/reservation/model/LegUIModel';
import { affectedLegsOf } from './affectedLegs';
import { chosenFlight } from './chosenFlight';
import { fetchSelectFlight } from './fetchSelectFlight';
import {
  exchangeProductsKey,
  isCurrent,
  readExchange,
  searchFlightIropsKey,
  takeUp,
  updateExchange,
} from './session';
import { searchExchangeAgain, searchFlightOf } from './useSearchFlightIrops';

/** The exchange was left alone for too long, and its fares went with it. */
export const hasExchangeExpired = (failure: unknown): boolean =>
  failure instanceof ServiceFailure && failure.status === 410;

/** The trip was refunded, or changed in another way, since the exchange began. */
export const isOutdated = (failure: unknown): boolean =>
  failure instanceof ServiceFailure && failure.reason.includes('ERR.SC.EXCHANGE.TRIP_CHANGED');

/** Puts a fare into the exchange in progress; false when the service will not have it. Rejects without an answer. */
async function select(fareId: string): Promise<boolean> {
  const exchange = readExchange();
  const answer = await fetchSelectFlight({ exchange, fareId });
  takeUp(exchange, answer);
  // The service may also refuse in an ordinary answer.
  if (answer.status !== 'success' || !isCurrent(exchange)) return false;
  // The seats and the price were those of the flight that was selected before.
  updateExchange({ selectedSeats: [] });
  queryClient.removeQueries({ queryKey: exchangeProductsKey(exchange.reservationCode) });
  return true;
}

/** An exchange that has ended is opened anew, with the same search: the fares of the old one are worth nothing. */
async function selectOrRenew(fareId: string): Promise<boolean> {
  try {
    return await select(fareId);
  } catch (failure) {
    if (hasExchangeExpired(failure)) {
      updateExchange({ cookie: '', execution: '' });
      await searchExchangeAgain();
    }
    throw failure;
  }
}

/** The fare with just these flights, as the last search has it. */
const fareIdOf = (leg: LegInput): string | undefined =>
  searchFlightOf(
    queryClient.getQueryData(searchFlightIropsKey(readExchange().reservationCode)),
  ).getFareIdBySegmentsCode((leg.segments ?? []).map(({ segmentCode = '' }) => segmentCode));

/** Takes a flight into the exchange in progress. Both calls resolve with whether it is in; neither rejects. */
export function useSelectFlightViewModel() {
  const { isPending, mutateAsync } = useMutation({ mutationFn: selectOrRenew });
  const refetchWithUpdatedBody = (fareId?: string): Promise<boolean> =>
    fareId ? mutateAsync(fareId).catch(() => false) : Promise.resolve(false);
  return {
    isLoading: isPending,
    /** Takes a flight by the id of its fare. */
    refetchWithUpdatedBody,
    /** Takes one of the found legs in place of a disrupted one; it then is the chosen flight. */
    selectFlight: async (leg: LegInput): Promise<boolean> => {
      const exchange = readExchange();
      const isSelected = await refetchWithUpdatedBody(fareIdOf(leg));
      if (!isSelected || !isCurrent(exchange)) return false;
      const trip = readReservation({ lastName: exchange.lastName, pnr: exchange.reservationCode });
      const [replaced] = affectedLegsOf(Date.now(), lastTripFrom(trip), exchange);
      const bookedLeg = trip?.bookedLegCollection.find(({ legCode }) => legCode === replaced?.legCode);
      const segments = bookedLeg?.segments.filter((each) => replaced?.getSegmentByCode(each.segmentCode));
      updateExchange(chosenFlight(leg, trip, bookedLeg && { ...bookedLeg, segments }));
      return true;
    },
  };
}
