import { useQuery } from '@tanstack/react-query';
import { toFailureOfStep } from '@/core/cms/bookingFailure';
import { retryDelay } from '@/core/requests/conventions';
import { isRefusal } from '@/core/requests/failure';
import { aSuccess } from '@/core/validation/expected';
import type { BookingSession } from '../../search/bookingHeaders';
import { bookingHeaders } from '../../search/bookingHeaders';
import { bookingService } from '../../search/bookingService';
import { useBookingSession } from '../../search/searchSession';

/** Keeps the session of a search alive. */
export const refreshSession = bookingService<BookingSession & { subFunnel: string }>({
  name: 'refreshSessionBooking',
  family: 'BOOKING',
  method: 'GET',
  path: 'bc/refresh/session',
  headers: bookingHeaders,
  expects: aSuccess,
  failure: (reply, thrown, { subFunnel }) => toFailureOfStep(subFunnel, reply, thrown),
  event: { recorder: 'booking', eventType: 'mobileRequestEventsBKN' },
});

interface Settings {
  automaticFetch?: boolean;
  /** The step of the booking under which analytics counts a failure. */
  subFunnel: string;
}

/** Call `refetch` to keep the current session. A lost connection is tried again: with the session goes the cart. */
export function useRefreshSession({ automaticFetch = false, subFunnel }: Settings) {
  const session = useBookingSession();
  const { data, dataUpdatedAt, isError, isFetching, isLoading, isSuccess, refetch } = useQuery({
    queryKey: ['refreshSession', session.trackId, session.trackCookie],
    queryFn: () => refreshSession({ ...session, subFunnel }),
    enabled: automaticFetch,
    retry: (failures, error) => failures < 2 && !isRefusal(error),
    retryDelay,
  });
  return { data, dataUpdatedAt, isError, isFetching, isLoading, isSuccess, refetch };
}
