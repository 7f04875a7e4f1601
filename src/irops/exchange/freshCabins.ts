import type { RouteFaresBody } from '@/booking/search/routeFares';
import { ODBrandedFare } from '@/booking/search/routeFares';
import { queryClient } from '@/core/cache/queryClient';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { VoluntaryChange } from '@/reservation/store/reserveFlowSlice';

interface ChangedLegs extends Pick<VoluntaryChange, 'flightsInfo'> {
  currentFlight: FlightDetail;
}

/** The legs of the trip that keep their airports, as the service of the cabin names wants them. */
const getLegCollection = ({ currentFlight, flightsInfo }: ChangedLegs) =>
  flightsInfo.flatMap(({ arrival, departure, departureDate }): RouteFaresBody['legCollection'] => {
    const leg = currentFlight.getLegByAirports(departure, arrival);
    const first = leg?.getFirstSegment();
    const last = leg?.getLastSegment();
    if (!first || !last) return [];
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

/** The names under which cabins are sold on these legs; asked for once. */
export function getFreshCabins(legs: ChangedLegs) {
  const legCollection = getLegCollection(legs);
  return queryClient.fetchQuery({
    queryKey: ['CabinNames', JSON.stringify(legCollection)],
    queryFn: () => ODBrandedFare({ legCollection }),
    staleTime: Number.POSITIVE_INFINITY,
  });
}
