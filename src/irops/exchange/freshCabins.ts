/*
 * Looks up the names under which cabins are sold on the legs that a traveller wishes to change.
 * The wished routes are matched with the booked trip, and the matches become a leg collection that
 * is both the request's body and part of its cache key. A second call with an equal collection is
 * therefore answered from the cache, while a failed request leaves no names there, so that the
 * next call asks again.
 */
import type { RouteFaresBody } from '@/booking/search/routeFares';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { queryClient } from '@/core/cache/queryClient';
import { commonHeaders, getXTransactionId } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aSuccess } from '@/core/validation/expected';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { VoluntaryChange } from '@/reservation/store/reserveFlowSlice';
import { hasFailed } from '@/telemetry/requests/recordRequest';

interface ChangedLegs extends Pick<VoluntaryChange, 'flightsInfo'> {
  currentFlight: FlightDetail;
}

/** The legs of the trip that keep their airports, as the service of the cabin names wants them. */
const getLegCollection = ({ currentFlight, flightsInfo }: ChangedLegs) =>
  flightsInfo.flatMap(({ arrival, departure, departureDate }): RouteFaresBody['legCollection'] => {
    // Countries and regions are read from the booked flights, so a wish for a route without a
    // booked leg is left out.
    const leg = currentFlight.getLegByAirports(departure, arrival);
    const first = leg?.getFirstSegment();
    const last = leg?.getLastSegment();
    if (!first || !last) return [];
    // A connection counts as one leg from its first departure to its last arrival: GDL to MEX to
    // MID gives "GDL_MID".
    return [
      {
        arrivalAirportCountry: last.arrivalCountry,
        departureAirportCountry: first.departureCountry,
        departureDate: departureDate.slice(0, 10),
        leg: `${first.departureAirport}_${last.arrivalAirport}`,
        region: first.departureAirportRegion,
        subRegionDestination: last.arrivalAirportRegion,
        subRegionOrigin: first.departureAirportRegion,
      },
    ];
  });

const cabinNamesService = service<RouteFaresBody, object>({
  name: 'CabinNames',
  family: 'MYTRIPS',
  method: 'POST',
  path: 'tc/cabin/names/byRouteRegion',
  // A search waits for the names, and does without them after ten seconds.
  timeout: 10_000,
  headers: () => ({
    ...commonHeaders(),
    Accept: 'application/json',
    storefront: 'MX',
    'x-transactionId': getXTransactionId(),
  }),
  body: (body) => body,
  expects: aSuccess,
  event: {
    recorder: 'booking',
    eventType: 'mobileRequestEventsTH',
    isError: hasFailed,
    bodyRQ: () => undefined,
  },
});

/** The names under which cabins are sold on these legs; asked for once. */
export function getFreshCabins(legs: ChangedLegs) {
  const legCollection = getLegCollection(legs);
  // The day is part of the key, so the same route on another day is another request.
  return queryClient.fetchQuery({
    queryKey: ['CabinNames', JSON.stringify(legCollection)],
    queryFn: () => cabinNamesService({ legCollection }),
    staleTime: LIFETIMES.untilTheAppCloses,
  });
}
