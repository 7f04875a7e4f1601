/*
 * Queries the bags on sale for the flights in the cart and returns them wrapped in a model that
 * picks them out by leg and kind. The body comes from the cart's legs and the region, and an
 * automatic fetch waits until that body and both ids of the session exist. The cache entry hangs
 * on the session's cookie, so screens of one session share a single answer.
 */
import { useQuery } from '@tanstack/react-query';
import { retryDelay } from '@/core/requests/conventions';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { useProducts } from '../../cart/useProducts';
import { useRegion } from '../../search/region';
import { useBookingSession } from '../../search/searchSession';
import { ancillaryBaggageBody } from './ancillaryBodies';
import { ancillaryBaggageOffers } from './ancillaryOffers';
import { AncillaryBaggageOffersUIModel } from './baggageOffers';

export interface OffersSettings {
  automaticFetch?: boolean;
  retry?: boolean | number;
  subFunnel?: string;
}

/** The bag offers of the booking session; without `automaticFetch`, what the cache holds of them. */
export function useAncillaryBaggage({
  automaticFetch = false,
  retry = false,
  subFunnel,
}: OffersSettings = {}) {
  const session = useBookingSession();
  const { products } = useProducts();
  const { data: region } = useRegion();
  const body = ancillaryBaggageBody(products.legCollection, region.subRegionFinal ?? '');
  const { data, isError, isFetching, isSuccess, refetch } = useQuery({
    queryKey: ['ancillaryBaggage', session.trackCookie],
    queryFn: () =>
      ancillaryBaggageOffers({ ...session, body, subFunnel: subFunnel ?? SubFunnels.MANAGE_BAGGAGE }),
    enabled: automaticFetch && body !== undefined && session.trackCookie !== '' && session.trackId !== '',
    retry,
    retryDelay,
  });
  // `refetch` runs even while `enabled` is false, so a screen without `automaticFetch` can still
  // ask on demand.
  return {
    ancillaryBaggageCall: refetch,
    data: new AncillaryBaggageOffersUIModel(data),
    /** An answer is held, even if asking again has failed. */
    hasOffers: data !== undefined,
    isError,
    isLoading: isFetching,
    isSuccess,
  };
}
