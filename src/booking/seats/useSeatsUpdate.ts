/*
 * Sends a seat change to the booking service and settles what became of it: saved, taken or
 * failed. A clear answer is used directly, while an unclear one is checked against a freshly
 * fetched cart. On a confirmed change the cached cart is patched at once and refetched in the
 * background. The count of failures and the error mark live in the query cache, so separate users
 * of this hook share them.
 */
import { skipToken, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { isRefusal } from '@/core/requests/failure';
import { getSeat } from '@/seatmap/model/bookingSeats';
import type { SeatmapSeat } from '@/seatmap/model/seatMapResponse';
import { plainSeatCode } from '@/seatmap/model/seatMapResponse';
import { Products } from '../cart/Products';
import type { PassengerProduct, SegmentProduct } from '../cart/productItems';
import { updateSeats } from '../cart/updaters';
import { useProducts } from '../cart/useProducts';
import type { CartAnswer } from '../model/cartAnswer';
import { useBookingSession } from '../search/searchSession';
import { getBodySeatUpdate, SEAT_TAKEN, seatsUpdate } from './seatServices';

const SEATS_UPDATE_RETRY_COUNT = 'seatUpdateRetryCount';
/** Query key of the mark that a seat could not be saved. It stays until another flight is selected. */
const SEAT_ERROR = ['hasSeatError'];
const FAILURES_TO_GO_ON = 3;

interface SeatChange {
  passenger: PassengerProduct;
  segment: SegmentProduct;
  /** Without one the passenger's seat is given back. */
  seat?: SeatmapSeat;
}

type Outcome = 'saved' | 'taken' | 'failed';

/**
 * An error that is not a refusal leaves open whether the service made the change, hence "unclear"
 * rather than "failed".
 */
const refusalOf = (error: unknown) => {
  if (!isRefusal(error)) return 'unclear';
  return error.reason === SEAT_TAKEN ? 'taken' : 'failed';
};

/** Saves a seat of the booking, and keeps count of the saves that fail. */
export function useSeatsUpdate() {
  const session = useBookingSession();
  const queryClient = useQueryClient();
  const { queryKey, refetch } = useProducts();
  const { isPending, mutateAsync } = useMutation({ mutationFn: seatsUpdate });
  const countKey = [SEATS_UPDATE_RETRY_COUNT, queryKey];
  // skipToken means these queries fetch nothing; their values come from setQueryData. The long
  // gcTime keeps them while no component is reading them.
  const kept = { queryFn: skipToken, gcTime: LIFETIMES.untilTheAppCloses } as const;
  // The cart's query key is part of this key, so each cart has its own count, whereas the error
  // mark has one key for all.
  const { data: failures = 0 } = useQuery<number>({ queryKey: countKey, ...kept });
  const { data: hasSeatError = false } = useQuery<boolean>({ queryKey: SEAT_ERROR, ...kept });

  async function save({ passenger, seat, segment }: SeatChange): Promise<Outcome> {
    // Without both tracking values no request is sent, yet setSeats still counts the attempt as a
    // failure.
    if (!session.trackCookie || !session.trackId) return 'failed';
    const seatCode = seat?.code ?? '';
    const body = getBodySeatUpdate(segment, passenger.passengerIndex, seatCode);
    // Both outcomes of the request become a word here. An answer naming another seat than the one
    // asked for is "unclear", not a success.
    const answer = await mutateAsync({ ...session, body }).then(
      ({ seatOperationResults: [result] }) =>
        plainSeatCode(result?.seatOperation.seatCode) === seatCode ? 'yes' : 'unclear',
      refusalOf,
    );
    if (answer === 'taken' || answer === 'failed') return answer;
    if (answer === 'unclear') {
      const cart = await refetch();
      const held = new Products(cart.data).getPaxByNameNumber2(passenger.passengerNameNumber)?.seat;
      // After a failed refetch the query can still hold older cart data, so isSuccess is checked
      // as well as the seat.
      return cart.isSuccess && getSeat(held, segment) === seatCode ? 'saved' : 'failed';
    }
    const { total, totalTax } = seat?.choice?.currency ?? {};
    const saved = {
      body,
      currentSegmentCode: segment.segmentCode,
      seat: { currency: { total, totalTaxes: totalTax } },
    };
    refetch();
    // The patch shows the new seat before the refetch started above has answered; the fetched cart
    // then replaces it.
    queryClient.setQueryData<Partial<CartAnswer>>(queryKey, (oldData) =>
      updateSeats({ body: saved, oldData }),
    );
    return 'saved';
  }

  return {
    /** After so many failures in a row nobody is held to choosing a seat. */
    continueWithSeatUpdateError: failures >= FAILURES_TO_GO_ON,
    hasSeatError,
    isLoading: isPending,
    /** "saved" when the cart has the change; never rejects. */
    setSeats: async (change: SeatChange): Promise<Outcome> => {
      const outcome = await save(change);
      const isSaved = outcome === 'saved';
      // A taken seat counts too: three unsaved attempts take the count from 0 to 3 and set
      // continueWithSeatUpdateError, and one saved seat returns it to 0.
      queryClient.setQueryData<number>(countKey, (count) => (isSaved ? 0 : (count ?? 0) + 1));
      if (!isSaved) queryClient.setQueryData(SEAT_ERROR, true);
      return outcome;
    },
  };
}
