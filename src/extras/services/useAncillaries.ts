import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { OfferAnswer } from '../model/Ancillaries';
import { Ancillaries } from '../model/Ancillaries';
import type { OfferRequest } from './ancillariesOffer';
import { fetchAncillariesOffer, toApiModel } from './ancillariesOffer';

/** Where the plain answer stands in the query cache. */
const offerKey = (reservationCode: string) => ['ancillariesOffer', reservationCode] as const;

/** An offer holds for these legs, windows, fares and travellers only. */
const subjectOf = ({ legs, travelerInfo }: OfferRequest): string =>
  JSON.stringify([
    legs.map(({ legCode, segments, windowLegStatus }) => [
      legCode,
      windowLegStatus,
      segments.map(({ fareFamily }) => fareFamily),
    ]),
    travelerInfo.map(({ nameNumber }) => nameNumber),
  ]);

/** How a trip's offer is asked for and kept; `queryClient.fetchQuery` takes it too. */
export const offerQuery = (request: OfferRequest) => ({
  queryKey: offerKey(request.reservationCode),
  meta: { of: 'trip' as const },
  queryFn: async (): Promise<OfferAnswer & { subject?: string }> => ({
    ...(await fetchAncillariesOffer(request)),
    subject: subjectOf(request),
  }),
  staleTime: LIFETIMES.anHour,
  gcTime: LIFETIMES.aDay,
});

/** The bags on offer for the current trip. Of another reservation it only reads what is known. */
export function useAncillaries({
  reservationCode: named,
  startFetching = true,
}: {
  reservationCode?: string;
  startFetching?: boolean;
} = {}) {
  const client = useQueryClient();
  const { currentFlight } = useFlightDetail();
  const { isCarryOnEnabled } = useStorefront();
  const now = useMinute();
  const request = toApiModel(currentFlight);
  const code = named ?? request.reservationCode;
  const isCurrent = code !== '' && code === request.reservationCode;
  const enabled = startFetching && isCurrent;
  const { data, dataUpdatedAt, error, isError, isLoading, isSuccess, refetch } = useQuery({
    ...offerQuery(request),
    queryKey: offerKey(code),
    enabled,
  });

  const isOfOtherTrip = isCurrent && data?.subject !== subjectOf(request);
  const isOutdated =
    data !== undefined && (isOfOtherTrip || (!enabled && now - dataUpdatedAt > LIFETIMES.aDay));
  useEffect(() => {
    if (isOutdated) client.resetQueries({ queryKey: offerKey(code) });
  }, [client, code, isOutdated]);

  return {
    /** An empty model while there is no answer. */
    ancillariesOffer: new Ancillaries(isOutdated ? undefined : data, isCarryOnEnabled),
    error,
    isError,
    isLoading: isLoading || (enabled && isOutdated),
    isSuccess: isSuccess && !isOutdated,
    refetch: async (): Promise<unknown> => (isCurrent ? refetch() : undefined),
  };
}
