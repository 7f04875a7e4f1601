/*
 * Loads the seat maps for the airline's own flights in the cart and finds the map of one of them.
 * The request is built from the cart and cached under the session and each flight with its fare,
 * so a new session, flight or fare loads new maps. It runs by itself only if the caller asks for
 * that, the cart holds an own flight, and the session has both trackCookie and trackId.
 */
import { useQuery } from '@tanstack/react-query';
import { formatLegCodeToProducts } from '@/seatmap/model/bookingSeats';
import type { SeatMap, SeatMapResponse } from '@/seatmap/model/seatMapResponse';
import { useProducts } from '../cart/useProducts';
import { useFareConfiguration } from '../fares/useFareConfiguration';
import { useBookingSession } from '../search/searchSession';
import { getSeatMapBody, seatmap } from './seatServices';

/** The map of one of the cart's flights. */
export const seatMapOfSegment = (
  answer: SeatMapResponse | undefined,
  segmentCode: string,
): SeatMap | undefined =>
  answer?.seatMap.find(
    ({ segment }) =>
      formatLegCodeToProducts(segment.segmentCode ?? '', segment.operatingFlightCode ?? '') === segmentCode,
  );

/** The seat maps of the flights in the cart that the airline operates. */
export function useBookingSeatMaps({ automaticFetch = false }: { automaticFetch?: boolean } = {}) {
  const session = useBookingSession();
  const { products } = useProducts();
  const { isNewBF } = useFareConfiguration();
  const body = getSeatMapBody(products, isNewBF);
  // Another flight or fare has other seats and prices.
  const flights = products.getFromSegments(({ fareFamily, segmentCode }) => `${segmentCode} ${fareFamily}`);
  const { data, isError, isFetching, refetch } = useQuery({
    queryKey: ['bookingSeatmap', session.trackId, session.trackCookie, ...flights],
    queryFn: () => seatmap({ ...session, body }),
    enabled: automaticFetch && body.legs.length > 0 && session.trackCookie !== '' && session.trackId !== '',
  });
  // While a request runs, isError is held back and isLoading is set, so a retry after a failure
  // shows as loading instead of the old error.
  return { data, isError: isError && !isFetching, isLoading: isFetching, refetch };
}
