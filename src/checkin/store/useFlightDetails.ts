/*
 * Reads a leg's flight details through a query that either polls or only watches the cache,
 * depending on the caller. Screens that pass the same leg share one entry, so one that fetches
 * feeds those that don't.
 */
import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { FlightDetails } from '../models/FlightDetails';
import { fetchFLightDetails, flightDetailsTransformer } from '../services/flightDetails';
import { flightDetailsKey } from './checkinKeys';
import { callAbout, useCheckinLeg } from './useCheckinLeg';

/**
 * In milliseconds: 180,000 is three minutes between two requests.
 */
const POLLING = 180_000;

interface FlightDetailsOptions {
  /** Asks, and goes on asking; without it the hook reads what another has fetched. */
  automaticFetch?: boolean;
  legCode: string;
  withHiddenStops?: boolean;
}

/** The check-in status and seat counts of a leg of the flow's trip. */
export function useFlightDetails({
  automaticFetch = false,
  legCode,
  withHiddenStops = true,
}: FlightDetailsOptions) {
  const leg = useCheckinLeg({ currentLegCode: legCode });
  const { data, isError, isFetching, isSuccess, refetch } = useQuery({
    queryKey: flightDetailsKey(leg),
    meta: { of: 'trip' },
    // The call's surroundings are gathered when the request runs, not at render, so each poll
    // reads the cache and session as they are then.
    queryFn: () =>
      fetchFLightDetails({
        ...callAbout(leg),
        body: flightDetailsTransformer(leg.currentFlight, legCode, withHiddenStops),
      }),
    enabled: automaticFetch && legCode !== '' && leg.currentPnrCode !== '',
    gcTime: LIFETIMES.untilTheAppCloses,
    refetchInterval: automaticFetch && POLLING,
    staleTime: LIFETIMES.tenSeconds,
  });
  // An answer with warnings counts as an error though its data is still handed out, so check the
  // data as well as the flag.
  return {
    flightDetailsData: data,
    flightDetailsModel: new FlightDetails(data),
    flightDetailsRefetch: refetch,
    flightDetailsResolve: isSuccess || isError,
    isErrorFlightDetails: isError || Boolean(data?.warnings?.length),
    isLoadingFlightDetails: isFetching,
  };
}
