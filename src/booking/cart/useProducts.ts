import { useQuery } from '@tanstack/react-query';
import { toFailureOfStep } from '@/core/cms/bookingFailure';
import { retryDelay } from '@/core/requests/conventions';
import { isRefusal } from '@/core/requests/failure';
import { service } from '@/core/requests/service';
import { aNumber, aRecord } from '@/core/validation/expected';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import type { CartAnswer } from '../model/cartAnswer';
import type { BookingSession } from '../search/bookingHeaders';
import { bookingHeaders } from '../search/bookingHeaders';
import { useRegion } from '../search/region';
import { useODBrandedFare } from '../search/routeFares';
import { useBookingSession } from '../search/searchSession';
import { Products } from './Products';

interface ProductsRequest extends BookingSession {
  isNewBF: boolean;
  legRegion: string;
  /** The step of the booking under which analytics counts a failure. */
  subFunnel: string;
}

const cart = aRecord({ currencyTotal: aRecord({ total: aNumber }) });

/** The cart of a booking session. */
export const products = service<ProductsRequest, Partial<CartAnswer>>({
  name: 'productsBooking',
  family: 'BOOKING',
  method: 'GET',
  path: 'bc/products',
  headers: (request) => ({
    ...bookingHeaders(request),
    isNewBF: String(request.isNewBF),
    isSummitPoints: 'false',
    legRegion: request.legRegion,
  }),
  expects: { validateSync: (body) => cart.validateSync(body) as Partial<CartAnswer> },
  failure: (reply, thrown, { subFunnel }) => toFailureOfStep(subFunnel, reply, thrown),
  event: { recorder: 'booking', eventType: 'mobileRequestEventsBKN' },
});

/** Where the cart of a session stands in the query cache. The session is a credential: never store it. */
export const productsKey = ({ trackCookie, trackId }: Pick<BookingSession, 'trackCookie' | 'trackId'>) => [
  'product',
  trackId,
  trackCookie,
];

export const isSessionEnded = (failure: unknown): boolean => isRefusal(failure) && failure.status === 401;

interface Settings {
  automaticFetch?: boolean;
  /** Whether the route sells the newer fares; as the route's fares say, unless it is given. */
  odMigrationCode?: boolean;
  subFunnel?: string;
}

const NO_ANSWER: Partial<CartAnswer> = {};

/** The cart of the current search; empty until it has been fetched. Whoever changes it calls `refetch`. */
export function useProducts({ automaticFetch = false, odMigrationCode, subFunnel }: Settings = {}) {
  const session = useBookingSession();
  const legRegion = useRegion().data.subRegionFinal ?? '';
  const { data: routeFares } = useODBrandedFare();
  const isNewBF = odMigrationCode ?? routeFares.isNewBF ?? false;
  const queryKey = productsKey(session);
  const {
    data = NO_ANSWER,
    isError,
    isFetching,
    isSuccess,
    refetch,
  } = useQuery({
    queryKey,
    queryFn: () => products({ ...session, isNewBF, legRegion, subFunnel: subFunnel ?? SubFunnels.BOOKING }),
    enabled: automaticFetch && session.trackCookie !== '' && session.trackId !== '',
    refetchOnReconnect: false,
    retry: (failures, error) => failures < 3 && !isSessionEnded(error),
    retryDelay,
  });
  return {
    data,
    isError,
    isLoading: isFetching,
    isSuccess: isSuccess && !isFetching,
    products: new Products(data),
    queryKey,
    refetch,
  };
}
