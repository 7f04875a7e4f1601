import { useQuery } from '@tanstack/react-query';
import { queryClient } from '@/core/cache/queryClient';
import { toFailureOfStep } from '@/core/cms/bookingFailure';
import { retryDelay } from '@/core/requests/conventions';
import { isRefusal } from '@/core/requests/failure';
import { aNumber, aRecord, aText, maybe } from '@/core/validation/expected';
import type { Shape } from '@/core/validation/recordSchema';
import { schema } from '@/core/validation/recordSchema';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import type { CartAnswer } from '../model/cartAnswer';
import type { BookingSession } from '../search/bookingHeaders';
import { bookingHeaders } from '../search/bookingHeaders';
import { bookingService } from '../search/bookingService';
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

// What the screens draw and add up may be absent or null, but nothing else than what it is: a cart with one such field
// would bring down the step that it is shown on, and the booking with it.
const text = schema.string().nullable();
const amount = schema.number().nullable();
const listOf = <Fields extends Shape>(fields: Fields) =>
  schema.array().nullable().of(schema.object().nullable().shape(fields));
const recordOf = <Fields extends Shape>(fields: Fields) => schema.object().nullable().shape(fields);
const price = { base: amount, total: amount, totalTaxes: amount };

const cart = aRecord({
  currencyTotal: aRecord({ total: aNumber, totalTaxes: amount, currencyCode: maybe(aText, 'MXN') }),
  currencyAirFlight: recordOf({}),
  legCollection: listOf({
    legCode: text,
    fare: recordOf({ cabinClass: text, fareFamily: text }),
    segments: listOf({
      arrivalAirport: text,
      arrivalDateTime: text,
      departureAirport: text,
      departureDateTime: text,
      segmentCode: text,
    }),
  }),
  passengers: listOf({
    passengerIndex: amount,
    passengerNameNumber: text,
    passengerDetails: recordOf({ firstName: text, lastName: text, middleName: text }),
    passengerInfo: recordOf({ dateOfBirth: text, gender: text, type: text }),
    seat: listOf({ currency: recordOf(price), seatLabel: text, segmentCode: text }),
    ancillaries: listOf({
      ancillaryCode: text,
      quantity: amount,
      currencyPerLeg: listOf(price),
      currencyPerItinerary: listOf(price),
    }),
  }),
  passengerFareBreakdowns: listOf({ base: amount, totalSurcharges: amount, totalTaxes: amount, type: text }),
});

/** Flights are chosen anew and passengers renamed, but neither leave a cart that has them. */
const isHalfOf = (held: Partial<CartAnswer>, answer: Partial<CartAnswer>): boolean =>
  (['legCollection', 'passengers'] as const).some(
    (list) => (held[list] ?? []).length > 0 && (answer[list] ?? []).length === 0,
  );

/** The cart of a booking session. */
export const products = bookingService<ProductsRequest, Partial<CartAnswer>>({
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
  expects: { validateSync: (body) => cart.validateSync(body) as object },
  failure: (reply, thrown, { subFunnel }) => toFailureOfStep(subFunnel, reply, thrown),
  event: { recorder: 'booking', eventType: 'mobileRequestEventsBKN' },
});

queryClient.setQueryDefaults(['product'], { meta: { of: 'flow' } });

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
    queryFn: async ({ client }) => {
      const answer = await products({
        ...session,
        isNewBF,
        legRegion,
        subFunnel: subFunnel ?? SubFunnels.BOOKING,
      });
      if (isHalfOf(client.getQueryData<Partial<CartAnswer>>(queryKey) ?? NO_ANSWER, answer))
        throw new Error('The answer is half a cart');
      return answer;
    },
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
