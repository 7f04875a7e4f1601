/*
 * Gathers the fare families, region, route and trip type of a booking from the search form and the
 * cart, and rewords the trip type for the backend.
 */
import { BookingTripType } from '@/core/reservation/bookingTripType';
import { useProducts } from '../cart/useProducts';
import { routeOf } from '../model/searchForm';
import { useRegion } from '../search/region';
import { useBookingForm } from '../store/bookingForm';

/** What the payment and monitoring are told of a booking. */
export type CoreAttributes = Record<'fareFamily' | 'legEntity' | 'route' | 'tripType', string>;

const TripTypeToBackend: Record<string, string> = { MC: 'Multi-City', OW: 'One-Way', RT: 'Round-Trip' };

/**
 * Apply it once, to the form's code: "RT" becomes "Round-Trip", but "Round-Trip" is no key of the
 * table and would fall back to "One-Way".
 */
export const toBackendAttributes = (attributes: CoreAttributes): CoreAttributes => ({
  ...attributes,
  tripType: TripTypeToBackend[attributes.tripType] ?? 'One-Way',
});

export function useCoreAttributesToNewRelic(): CoreAttributes {
  const form = useBookingForm();
  const { products } = useProducts();
  const { regionShortDescription } = useRegion().data;
  const { arrival, departure } = routeOf(form);
  // A round trip from MEX to CUN gives the route "MEX-CUN.CUN-MEX", other types just "MEX-CUN".
  return {
    fareFamily: products.legCollection.map(({ fare }) => fare.fareFamily).join('-'),
    legEntity: regionShortDescription || 'EMPTY',
    route: `${departure}-${arrival}${form.tripType === BookingTripType.RT ? `.${arrival}-${departure}` : ''}`,
    tripType: form.tripType,
  };
}
