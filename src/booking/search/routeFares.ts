import { skipToken, useQuery } from '@tanstack/react-query';
import { useAppSelector } from '@/core/store/hooks';

interface RouteFare {
  fareFamily: string;
  isRevenueFare: boolean;
}

interface RouteCabin {
  /** Key of the cabin: "MAIN", "ECONOMY", "ZQ_PLUS" or "BUSINESS". */
  cabinName: string;
  brandedFares: RouteFare[];
}

/** The fare families that are sold on a route. */
interface RouteFares {
  isNewBF: boolean;
  cabins: RouteCabin[];
}

/** What the search has learnt of the fares on its route; nothing until it has. Asks nobody for them. */
export function useODBrandedFare(): { data: Partial<RouteFares> } {
  const tripType = useAppSelector((state) => state.bookingForm.tripType);
  const route = useAppSelector((state) => state.bookingForm.itineraryList[0]);
  const { data } = useQuery<RouteFares>({
    queryKey: [
      'ODBrandedFare',
      route?.arrival,
      route?.departure,
      tripType,
      route?.departureDate,
      route?.returnDate,
    ],
    queryFn: skipToken,
  });
  if (!data) return { data: {} };
  const cabins = data.cabins?.map((cabin) => ({
    ...cabin,
    // Rewards and corporate fares are not for sale here.
    brandedFares: cabin.brandedFares.filter(({ isRevenueFare }) => isRevenueFare),
  }));
  return { data: { ...data, cabins } };
}
