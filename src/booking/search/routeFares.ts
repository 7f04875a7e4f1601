import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { toBookingFailure } from '@/core/cms/bookingFailure';
import { getUserAgent, getXTransactionId } from '@/core/requests/conventions';
import { ServiceFailure } from '@/core/requests/failure';
import { service } from '@/core/requests/service';
import { BookingTripType } from '@/core/reservation/bookingTripType';
import { aFlag, aList, aNumber, aRecord, aText } from '@/core/validation/expected';
import { isRecord } from '@/core/validation/recordSchema';
import { hasFailed } from '@/telemetry/requests/recordRequest';
import type { Region, RouteFares } from '../model/searchAnswer';
import type { SearchForm } from '../model/searchForm';
import { isFilledIn, routeOf } from '../model/searchForm';
import { useBookingForm } from '../store/bookingForm';
import { builtInRouteFares } from './builtInRouteFares';
import { useRegion } from './region';

export interface RouteFaresBody {
  legCollection: {
    /** "MEX_CUN" */
    leg: string;
    departureDate: string;
    region: string;
    subRegionOrigin: string;
    subRegionDestination: string;
    departureAirportCountry: string;
    arrivalAirportCountry: string;
  }[];
}

const fare = aRecord({
  position: aNumber,
  brandId: aText,
  fareFamily: aText,
  isRevenueFare: aFlag,
  isRewardsFare: aFlag,
  isCorporateFare: aFlag,
});

const routeFares = aRecord({
  isNewBF: aFlag,
  cabins: aList(aRecord({ position: aNumber, cabinName: aText, brandedFares: aList(fare).min(1) })).min(3),
});

const requestRouteFares = service<RouteFaresBody, RouteFares>({
  name: 'ODBrandedFare',
  family: 'MYTRIPS',
  method: 'POST',
  path: 'tc/cabin/names/byRouteRegion',
  // The search waits for it, and has the built-in fares to go on with.
  timeout: 10_000,
  headers: () => ({
    Accept: 'application/json',
    'Content-Type': 'application/json',
    'User-Agent': getUserAgent(),
    channel: 'app',
    storefront: 'MX',
    'x-transactionId': getXTransactionId(),
  }),
  body: (body) => body,
  expects: routeFares,
  failure: toBookingFailure,
  event: {
    recorder: 'booking',
    eventType: 'mobileRequestEventsBKN',
    isError: hasFailed,
    customAttributes: (_body, reply) => ({
      failedFields: (reply.ok && routeFares.problemsOf(reply.body).join(', ')) || 'N/A',
    }),
  },
});

/** An answer that is no use otherwise may still name the generation; a refusal names none. */
const namesNewerFares = (failure: unknown): boolean =>
  failure instanceof ServiceFailure &&
  failure.kind === 'unreadable' &&
  isRecord(failure.body) &&
  failure.body.isNewBF === true;

/** The fares that are sold on a route; the built-in ones when the service has no good answer. Never rejects. */
export const ODBrandedFare = (body: RouteFaresBody): Promise<RouteFares> =>
  requestRouteFares(body).catch((failure) => builtInRouteFares(namesNewerFares(failure)));

function bodyOf(form: SearchForm, region: Partial<Region> = {}): RouteFaresBody {
  const { arrival, departure, departureDate, returnDate } = routeOf(form);
  // The service wants the outbound's regions and countries on the way back too.
  const places = {
    region: region.subRegionFinal ?? '',
    subRegionOrigin: region.subRegionOrigin ?? '',
    subRegionDestination: region.subRegionDestination ?? '',
    departureAirportCountry: region.departureAirportCountry ?? '',
    arrivalAirportCountry: region.arrivalAirportCountry ?? '',
  };
  const outbound = { leg: `${departure}_${arrival}`, departureDate, ...places };
  const inbound = { leg: `${arrival}_${departure}`, departureDate: returnDate, ...places };
  return { legCollection: form.tripType === BookingTripType.RT ? [outbound, inbound] : [outbound] };
}

/** Where the fares on the route in the form stand in the query cache. */
function routeFaresKey(form: SearchForm) {
  const { arrival, departure, departureDate, returnDate } = routeOf(form);
  return ['ODBrandedFare', arrival, departure, form.tripType, departureDate, returnDate];
}

export const routeFaresQuery = (form: SearchForm, region?: Partial<Region>) => ({
  queryKey: routeFaresKey(form),
  queryFn: () => ODBrandedFare(bodyOf(form, region)),
  staleTime: LIFETIMES.untilTheAppCloses,
});

/** Rewards and corporate fares are not for sale here. */
const forSale = (answer: RouteFares): RouteFares => ({
  ...answer,
  cabins: answer.cabins.map((cabin) => ({
    ...cabin,
    brandedFares: cabin.brandedFares.filter(({ isRevenueFare }) => isRevenueFare),
  })),
});

const NOTHING: Partial<RouteFares> = {};

interface Settings {
  automaticFetch?: boolean;
  region?: Partial<Region>;
}

/** The fares on the route in the form; an empty record until they are known. */
export function useODBrandedFare({ automaticFetch = false, region }: Settings = {}) {
  const form = useBookingForm();
  const { data, error, isError, isPending, isSuccess, refetch } = useQuery({
    ...routeFaresQuery(form, region),
    select: forSale,
    enabled: automaticFetch && isFilledIn(form),
  });
  return { data: (data ?? NOTHING) as Partial<RouteFares>, error, isError, isPending, isSuccess, refetch };
}

/**
 * Asks for what a search has to wait for: the region, then the route's fares. `isSuccess` says that the search may go
 * out; neither of the two stops it by failing.
 */
export function useRouteData() {
  const region = useRegion({ automaticFetch: true });
  const automaticFetch = region.isSuccess || region.isError;
  const { data, isSuccess } = useODBrandedFare({ automaticFetch, region: region.data });
  return { fares: data, isNewBF: data.isNewBF === true, isSuccess, region: region.data };
}
