import { useIsMutating, useMutation } from '@tanstack/react-query';
import { queryClient } from '@/core/cache/queryClient';
import { toFailureOfStep } from '@/core/cms/bookingFailure';
import { isRefusal } from '@/core/requests/failure';
import { aSuccess } from '@/core/validation/expected';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { updateLegCollection } from '../cart/updaters';
import { useProducts } from '../cart/useProducts';
import type { CartAnswer } from '../model/cartAnswer';
import type { BookingSession } from '../search/bookingHeaders';
import { bookingHeaders } from '../search/bookingHeaders';
import { bookingService } from '../search/bookingService';
import { useBookingSession } from '../search/searchSession';
import type { Flight } from './Flight';

interface ChosenFares {
  fareId: number;
  fareFamily: string;
  /** Of the return of a round trip. */
  fareIdRT?: number;
  fareFamilyRT?: string;
}

/** The flights are only for the cached cart. */
interface FareSelection extends ChosenFares {
  flight: Flight;
  flightRT?: Flight;
}

const isFareId = (id = 0): boolean => id > 0;

/** Puts the fares into the session's cart, in place of those it holds. */
export const selectFlight = bookingService<ChosenFares & BookingSession>({
  name: 'selectFlight',
  family: 'BOOKING',
  method: 'PUT',
  path: 'bc/select/flight',
  headers: ({ fareFamily, fareFamilyRT, fareId, fareIdRT, ...session }) => ({
    ...bookingHeaders(session),
    fareFamily,
    fareId: String(fareId),
    fareIdRT: isFareId(fareIdRT) ? String(fareIdRT) : undefined,
    fareFamilyRT: fareFamilyRT || undefined,
  }),
  expects: aSuccess,
  failure: (reply, thrown) => toFailureOfStep(SubFunnels.SELECT_FARE, reply, thrown),
  event: { recorder: 'booking', eventType: 'mobileRequestEventsBKN' },
  // A call that hangs holds up every later selection.
  timeout: 30_000,
});

interface Settings {
  /** With it nothing is ever sent. */
  automaticFetch?: boolean;
  odMigrationCode?: boolean;
}

const SEAT_ERROR = ['hasSeatError'];
const mutationKey = ['selectFlight'];

/** Whether a selection is still to be answered, also one of a screen that was left: until then the cart is unknown. */
export const useIsSelecting = (): boolean => useIsMutating({ mutationKey }) > 0;

/** Sends selections one after the other, and shows each in the cached cart as soon as it has succeeded. */
export function useSelectFlight({ automaticFetch = false, odMigrationCode }: Settings = {}) {
  const session = useBookingSession();
  const { queryKey, refetch } = useProducts({ odMigrationCode, subFunnel: SubFunnels.SELECT_FARE });
  const { data, isError, isPending, isSuccess, mutateAsync } = useMutation({
    mutationKey,
    scope: { id: 'selectFlight' },
    mutationFn: ({ fareFamily, fareFamilyRT, fareId, fareIdRT }: FareSelection & { isFirstCall: boolean }) =>
      selectFlight({ ...session, fareFamily, fareFamilyRT, fareId, fareIdRT }),
    onSuccess: (answer, { fareId, fareIdRT, flight, flightRT, isFirstCall }) => {
      refetch();
      queryClient.setQueryData<Partial<CartAnswer>>(queryKey, (oldData) =>
        updateLegCollection({ fareId, fareIdRT, flight, flightRT, oldData }),
      );
      // These offers were made for the flights before, and their keys know only the session.
      for (const offers of ['ancillaryBaggage', 'othersAncillaries'])
        queryClient.removeQueries({ queryKey: [offers] });
      if (isFirstCall) queryClient.setQueryData(['selectFlight'], answer);
      if (queryClient.getQueryData(SEAT_ERROR)) queryClient.setQueryData(SEAT_ERROR, false);
    },
    onError: (error) => {
      // Without a clear no the cart may have changed all the same.
      if (!isRefusal(error)) refetch();
    },
  });

  /** Never rejects. A selection that lacks a fare, also that of its return, is not sent and has no `error`. */
  const saveSelectedFlight = async (
    selection?: FareSelection,
    isFirstCall = false,
  ): Promise<{ isSaved: boolean; error?: unknown }> => {
    const isComplete = isFareId(selection?.fareId) && (!selection?.flightRT || isFareId(selection.fareIdRT));
    if (!selection || !isComplete || automaticFetch || !session.trackCookie || !session.trackId)
      return { isSaved: false };
    return mutateAsync({ ...selection, isFirstCall }).then(
      () => ({ isSaved: true }),
      (error: unknown) => ({ isSaved: false, error }),
    );
  };

  return { data, isError, isFetching: isPending, isLoading: isPending, isSuccess, saveSelectedFlight };
}
