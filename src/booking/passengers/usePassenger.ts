import { useMutation, useQueryClient } from '@tanstack/react-query';
import { showGenericAlert } from '@/core/alerts/alerts';
import { toFailureOfStep } from '@/core/cms/bookingFailure';
import { translate } from '@/core/copy/translate';
import { retryDelay } from '@/core/requests/conventions';
import { isRefusal } from '@/core/requests/failure';
import { contains } from '@/core/validation/contains';
import { aSuccess } from '@/core/validation/expected';
import { useToast } from '@/design-system/components/toasts/useToast';
import { capitalize } from '@/reservation/model/vocabulary';
import { hasFailed } from '@/telemetry/requests/recordRequest';
import { Products } from '../cart/Products';
import { updatePassengers } from '../cart/updaters';
import { isSessionEnded, useProducts } from '../cart/useProducts';
import type { CartAnswer } from '../model/cartAnswer';
import type { BookingSession } from '../search/bookingHeaders';
import { bookingHeaders } from '../search/bookingHeaders';
import { bookingService } from '../search/bookingService';
import { useBookingSession } from '../search/searchSession';
import type { PartialPassenger } from './buildPassenger';
import { rememberPassengers } from './known';
import { heirsOf } from './ownPlaces';
import type { PassengersBody } from './passengerBodies';
import { displayNamePassenger } from './passengerDraft';

/** Warnings that the passengers are saved, but a loyalty number is not linked to its passenger. */
export const FFN_ERROR_MESSAGES: readonly unknown[] = ['FFN_NOT_ASSOCIATED'];

interface PassengersAnswer {
  warning?: unknown;
}

/** Writes all passengers into the booking session at once. */
export const savePassengers = bookingService<
  BookingSession & { body: PassengersBody; subFunnel: string },
  PassengersAnswer
>({
  name: 'passenger',
  family: 'BOOKING',
  method: 'PUT',
  path: 'bc/passenger',
  headers: bookingHeaders,
  body: ({ body }) => body,
  expects: aSuccess,
  failure: (reply, thrown, { subFunnel }) => toFailureOfStep(subFunnel, reply, thrown),
  event: { recorder: 'booking', eventType: 'mobileRequestEventsBKN', isError: hasFailed },
});

/** The service takes an exit-row seat away from a passenger who turns out to need a wheelchair. */
const wheelchairSeats = (cart: unknown): number =>
  new Products(cart).passengers.flatMap(({ passengerInfo, seat }) => (passengerInfo.isWheelChair ? seat : []))
    .length;

const holds = ({ passengers }: Partial<CartAnswer>, body: PassengersBody): boolean =>
  body.passengers.every(({ documentInfo, passengerDetails, passengerIndex, passengerInfo }) =>
    contains(
      passengers?.find((passenger) => passenger.passengerIndex === passengerIndex),
      { documentInfo, passengerDetails, passengerInfo },
    ),
  );

const nameOf = ({
  passengerDetails,
  passengerIndex,
}: Pick<PartialPassenger, 'passengerDetails' | 'passengerIndex'>) =>
  capitalize(displayNamePassenger(passengerDetails, passengerIndex, translate));

/**
 * Saves the passengers of the current search. The cart shows them at once, and is then fetched again. Nobody has to tell
 * of a failure by which `isSessionEnded`.
 */
export function usePassenger({ retry = 0, subFunnel }: { retry?: number; subFunnel: string }) {
  const client = useQueryClient();
  const session = useBookingSession();
  const { addToast } = useToast();
  const { queryKey, refetch } = useProducts({ subFunnel });
  const { data, isError, isPending, isSuccess, mutateAsync } = useMutation({
    mutationFn: async (body: PassengersBody): Promise<PassengersAnswer> => {
      if (!(session.language && session.trackCookie && session.trackId))
        throw new Error('Missing onSavePassengers required fields');
      return savePassengers({ ...session, body, subFunnel }).catch(async (failure) => {
        if (isRefusal(failure) && !isSessionEnded(failure)) throw failure;
        // Without a clear answer the cart tells whether it holds them, and whether there still is a session: by the cart
        // the session's clock learns that it has ended, and leads to a new search.
        const cart = await refetch();
        if (cart.isSuccess && holds(cart.data, body)) return {};
        if (isSessionEnded(cart.error)) throw cart.error;
        throw isSessionEnded(failure) ? new Error('The passengers were refused') : failure;
      });
    },
    onError: (failure, { passengers }) => {
      // Of what the service refuses nothing is kept, or it would be sent again and again.
      if (!isRefusal(failure) || isSessionEnded(failure)) rememberPassengers(passengers);
    },
    onSuccess: (_answer, body) => {
      rememberPassengers(body.passengers);
      const { passengers: held } = new Products(client.getQueryData(queryKey));
      for (const { before, heir } of heirsOf(body.passengers, held))
        addToast({
          iconType: 'info',
          text2: 'BKN_PASSENGER_EXTRAS_TAKEN_OVER',
          copyIDOptions: { before: nameOf(before), name: nameOf(heir) },
          visibilityTime: 10,
        });
      const patched = client.setQueryData<Partial<CartAnswer>>(queryKey, (oldData) =>
        updatePassengers({ body, oldData }),
      );
      refetch().then(({ data: cart }) => {
        if (wheelchairSeats(cart) >= wheelchairSeats(patched)) return;
        showGenericAlert({
          title: 'BKN_SEATS_LOST_TITLE',
          description: 'BKN_SEATS_LOST_EXIT_ROW',
          confirmText: translate('GENERAL_CLOSE'),
          hasSessionId: false,
        });
      });
    },
    retry,
    retryDelay,
  });
  return { data, isError, isLoading: isPending, isSuccess, onSavePassengers: mutateAsync };
}
