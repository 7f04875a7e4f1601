/*
 * Asks whether the passengers of a leg may check in and wraps the answer in a model for the
 * screens. The request is built from the trip and from flight details that are already in the
 * cache, and it goes through the funnel, which reports its end. The answer is therefore written to
 * the cache twice: once by hand before the report, and once by the query itself.
 */
import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { queryClient } from '@/core/cache/queryClient';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { SERVICE_NAMES } from '@/telemetry/checkin/funnel';
import type { ElegibilityRecord } from '../models/Elegibility';
import { Elegibility } from '../models/Elegibility';
import { FlightDetails } from '../models/FlightDetails';
import { elegibilityTransformer, fetchElegibility } from '../services/eligibility';
import { elegibilityKey, flightDetailsKey } from './checkinKeys';
import type { CheckinLeg, LegNames } from './useCheckinLeg';
import { callAbout, useCheckinLeg } from './useCheckinLeg';
import { throughFunnel } from './useFunnelCheckin';

function askElegibility(leg: CheckinLeg, timeOperatingWindow: number): Promise<ElegibilityRecord> {
  // Flight details are only read here, not fetched; if none are held yet, the body is built from
  // an empty model.
  const body = elegibilityTransformer.toApiModel(Date.now(), {
    currentFlight: leg.currentFlight,
    flightDetailsModel: new FlightDetails(queryClient.getQueryData(flightDetailsKey(leg))),
    timeOperatingWindow,
  });
  // The cache write sits inside the promise that the funnel waits for, so it is done before the
  // report begins. Moved after `throughFunnel`, it could come too late for the rows.
  const asked = fetchElegibility({ ...callAbout(leg), body, url: SERVICE_NAMES.ELEGIBILITY }).then(
    (answer) => {
      // The funnel reads the cache, and may be quicker than the query.
      queryClient.setQueryData(elegibilityKey(leg), answer);
      return answer;
    },
  );
  return throughFunnel(leg, { bodyRQ: body, service: SERVICE_NAMES.ELEGIBILITY }, asked);
}

/** Who may check in on a leg and who gets a pass. It is asked from the opening of check-in until the leg is flown. */
export function useGetEligibilityViewModel(names: LegNames) {
  const leg = useCheckinLeg(names);
  const { currentFlight, currentLegCode } = leg;
  const { timeOperatingWindow } = useStorefront();
  const now = useMinute();
  // The clock ticks by the minute, so the query starts on an open screen once passes become
  // available, without a new visit. `refetch` does not look at `enabled` and asks even outside
  // that span.
  const { data, isError, isFetching, isSuccess, refetch } = useQuery({
    queryKey: elegibilityKey(leg),
    meta: { of: 'trip' },
    queryFn: () => askElegibility(leg, timeOperatingWindow),
    enabled:
      currentFlight.isBPAvailableByLeg(now, currentLegCode) && !currentFlight.isPastLeg(now, currentLegCode),
    staleTime: LIFETIMES.fiveMinutes,
  });
  // Before the first answer the model is built from undefined, so check `elegibilityIsResolve`
  // before reading a refusal into it.
  const elegibilityUIModel = new Elegibility(data);
  return {
    elegibilityUIModel,
    elegibilityRefetch: refetch,
    elegibilityIsResolve: isSuccess || isError,
    eligibilityInfoIsLoading: isFetching,
    isErrorElegibility: isError,
    /** With the flag, infants count too. */
    getElegiblesPaxIds: (legCode: string, withInfants?: boolean) =>
      elegibilityUIModel.getElegiblesPaxIds(legCode, withInfants),
    getAllIneligibleBoardingPassesByLeg: (legCode: string) =>
      elegibilityUIModel.getAllIneligibleBoardingPassesByLeg(legCode),
  };
}
