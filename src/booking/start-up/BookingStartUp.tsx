import { useNearAirports } from '@/core/cms/airports/useNearAirports';
import { useGetBrandedFares } from '@/core/cms/fares/brandedFares';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useBookerDestinations } from '../search/airports/useBookerDestinations';
import { useArrivalAirports } from './arrivalAirports';
import { useOriginAirports } from './originAirports';
import { usePromotions } from './promotions';
import { useGetPccInfo } from './salesPoint';

/** Fetches what a flight search stands on. The sales point is wanted even where the app sells no flights itself. */
export function useInitialBookingCalls(): void {
  const { isBookingFlowEnabled: automaticFetch } = useStorefront();
  const { data: origins } = useOriginAirports({ automaticFetch });
  const { getNearestAirport } = useNearAirports({ automaticFetch });
  const origin = getNearestAirport(origins)?.code ?? '';
  useArrivalAirports({ automaticFetch, origin });
  useGetPccInfo({ automaticFetch: true });
  usePromotions({ automaticFetch });
  useBookerDestinations({ automaticFetch });
}

/** Draws nothing: the roof mounts it once the first screen stands, so that booking does not delay the start. */
export default function BookingStartUp() {
  useInitialBookingCalls();
  useGetBrandedFares({ automaticFetch: true });
  return null;
}
