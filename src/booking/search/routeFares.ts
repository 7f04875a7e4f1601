import { skipToken, useQuery } from '@tanstack/react-query';
import type { RootState } from '@/app/store/store';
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

/** Where the fares on the route in the form stand in the query cache. */
export const routeFaresKey = ({ itineraryList: [route], tripType }: RootState['bookingForm']) => [
  'ODBrandedFare',
  route?.arrival,
  route?.departure,
  tripType,
  route?.departureDate,
  route?.returnDate,
];

/** What the search has learnt of the fares on its route; nothing until it has. Asks nobody for them. */
export function useODBrandedFare(): { data: Partial<RouteFares> } {
  const form = useAppSelector((state) => state.bookingForm);
  const { data } = useQuery<RouteFares>({ queryKey: routeFaresKey(form), queryFn: skipToken });
  if (!data) return { data: {} };
  const cabins = data.cabins?.map((cabin) => ({
    ...cabin,
    // Rewards and corporate fares are not for sale here.
    brandedFares: cabin.brandedFares.filter(({ isRevenueFare }) => isRevenueFare),
  }));
  return { data: { ...data, cabins } };
}
