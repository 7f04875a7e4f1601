/*
 * Turns the products of a personalisation campaign into a short list of airports to recommend,
 * along with the raw codes and the state of the request.
 */
import { filteredAirports, useAirports } from '@/core/cms/airports/useAirports';
import { ViewNames } from '@/core/navigation/viewEvents';
import { destinationOf } from '@/member/personalisation/campaigns';
import { useCampaigns } from '@/member/personalisation/useCampaigns';

const MOST = 4;

/** Where the marketing cloud thinks that the member would like to go; nowhere for a guest. */
export function useBookerDestinations({ automaticFetch = true }: { automaticFetch?: boolean } = {}) {
  const { data: airports } = useAirports();
  const { campaigns, isError, isLoading } = useCampaigns(
    'BookerDestination',
    { viewName: ViewNames.VIEW_BOOKING_BOOKER_DESTINATIONS },
    { enabled: automaticFetch, refetchOnMount: 'always' },
  );
  // Only the first campaign counts; without one there are no products and nothing is recommended.
  const products = campaigns[0]?.payload.products ?? [];
  // The Set drops repeated destinations, and the filter drops products that yield none.
  const iatas = [...new Set(products.map(destinationOf))].filter(Boolean);
  // Cut after the matching, so unknown codes take no place: six codes with one unknown leave five
  // airports, of which four stay.
  const recommendedAirports = filteredAirports(airports, iatas).slice(0, MOST);
  return { iatas, isError, isLoading, recommendedAirports, showRecommended: recommendedAirports.length > 0 };
}
