/*
 * Finds out what the corporate account of the current trip grants and hands a screen the answer
 * with its loading and error flags. The trip and the current minute make up the request, while the
 * caller's wish, a storefront switch and a non-empty `clid` together decide whether it is sent.
 */
import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { inShell } from '@/core/requests/shells';
import { useFlightDetail } from '../data/useFlightDetail';
import type { FlightDetail } from '../model/FlightDetail';
import type { CorporateAnswer, TripCorporateRequest } from './corporateBenefits';
import { fetchTripCorporateBenefits } from './corporateBenefits';

/**
 * Booking class and region come from the leg that is still available at `now`. When there is none,
 * the last leg stands in with its last segment, and a trip without legs sends empty strings.
 */
function benefitsCorporateTransformer(now: number, trip: FlightDetail): TripCorporateRequest {
  const next = trip.getFirstLegAvailable(now);
  const last = trip.getLastLeg();
  return {
    bookingClass: (next?.getFirstSegment() ?? last?.getLastSegment())?.bookingClass ?? '',
    corporateAccount: trip.getCorporateNumber(),
    lastName: trip.lastName,
    region: (next ?? last)?.legEntity ?? '',
    reservationCode: trip.reservationCode,
    transactionId: trip.transactionId,
  };
}

export const hasCorporateBenefitsAvailable = (answer?: CorporateAnswer): boolean =>
  Boolean(answer?.corporateBenefits?.baggage || answer?.corporateBenefits?.seats);

/** What the company of the current trip grants. Unless it `isWanted`, this only reads what is known. */
export function useTripCorporateBenefits(isWanted: boolean) {
  const { currentFlight } = useFlightDetail();
  const { showCorporateRedemption } = useStorefront();
  const request = benefitsCorporateTransformer(useMinute(), currentFlight);
  const isAsked = isWanted && showCorporateRedemption && currentFlight.clid !== '';
  // The key leaves out the minute, so a tick of the clock alone starts no new request.
  const { data, isError, isLoading, refetch } = useQuery({
    queryKey: ['benefitsCorporate', currentFlight.reservationCode, currentFlight.clid],
    queryFn: () => fetchTripCorporateBenefits(request),
    enabled: isAsked,
    ...inShell('benefitsCore', LIFETIMES.aMinute, 'trip'),
  });
  return {
    data,
    isAsked,
    isError: isAsked && isError,
    isLoading: isAsked && isLoading,
    // `refetch` ignores `enabled`, so the condition has to be repeated here.
    retry: (): void => {
      if (isAsked && isError) refetch();
    },
  };
}
