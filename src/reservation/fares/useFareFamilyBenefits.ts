import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { untilItArrives } from '@/core/cms/untilItArrives';
import { useMinute } from '@/core/dates/useMinute';
import { useFlightDetail } from '../data/useFlightDetail';
import type { BenefitsRequest, FareBenefits } from './fareFamilyBenefits';
import { fetchFareFamilyBenefits, toApiModel } from './fareFamilyBenefits';

const keyOf = ({ fareFamily, legRegion, route }: BenefitsRequest) =>
  ['fareFamilyBenefits', fareFamily, legRegion, route] as const;

export const fareBenefitsQuery = (request: BenefitsRequest, fetchThem = fetchFareFamilyBenefits) => ({
  queryKey: keyOf(request),
  queryFn: () => fetchThem(request),
  ...untilItArrives,
  staleTime: LIFETIMES.untilTheAppCloses,
  gcTime: LIFETIMES.untilTheAppCloses,
});

interface Settings {
  /** Asks by itself as soon as the leg is known. */
  automaticFetch?: boolean;
  legCode?: string;
}

/** What the fare of a leg of the trip in progress includes; the answer holds for as long as the app runs. */
export function useFareFamilyBenefits({ automaticFetch = false, legCode = '' }: Settings = {}) {
  const queryClient = useQueryClient();
  const { currentFlight } = useFlightDetail();
  const { timeOperatingWindow } = useStorefront();
  const now = useMinute();
  const [otherFare, setOtherFare] = useState<string>();
  const ownRequest = toApiModel(now, currentFlight, legCode, timeOperatingWindow);
  const request = otherFare ? { ...ownRequest, fareFamily: otherFare } : ownRequest;
  const isKnown = Boolean(request.fareFamily && request.legRegion && request.route);

  const { data, isError, isFetching, isSuccess, refetch } = useQuery({
    ...fareBenefitsQuery(request),
    enabled: automaticFetch && isKnown,
  });

  return {
    data,
    isError,
    isFetching,
    isSuccess,
    refetch,
    /** Asks what another fare would include on the leg. From then on `data` is about that fare. */
    refetchWithUpdatedBody: async (fareFamily: string): Promise<FareBenefits> => {
      const updated = { ...ownRequest, fareFamily };
      const benefits = await fetchFareFamilyBenefits(updated);
      // Each fare has its own place: the leg's own benefits stay what they are.
      queryClient.setQueryData(keyOf(updated), benefits);
      setOtherFare(fareFamily);
      return benefits;
    },
  };
}
