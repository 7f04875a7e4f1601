import { useQuery } from '@tanstack/react-query';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { fetchIropsElegibility, toApiModel } from './elegibility';
import { useIropsViewModel } from './useIropsViewModel';

const ASKED_AGAIN_AFTER = 300_000;

interface Settings {
  currentPnrCode: string;
  lastName: string;
  /** The airline has caused the change; else the traveller wants it, and other rules hold. */
  involuntaryExchange: boolean;
  /** Asks by itself, and now and then again. */
  automaticFetch?: boolean;
}

/** Whether a trip may be changed in the app. */
export function useElegibilityIrops(settings: Settings) {
  const { automaticFetch = false, currentPnrCode, involuntaryExchange, lastName } = settings;
  const { currentFlight } = useFlightDetail({ lastName, pnr: currentPnrCode });
  const disruption = useIropsViewModel({ currentPnrCode, lastName });
  const { estimatedArrivalTime, estimatedDepartureTime, isCommercial, segmentCode, typeDisclaimerEffect } =
    disruption;
  const isLive = automaticFetch && currentFlight.reservationCode !== '';
  const { data, isError, isFetching, isSuccess, refetch } = useQuery({
    queryKey: [
      'iropsElegibility',
      `${currentPnrCode}_${involuntaryExchange}`,
      // The live times of a flight come later than the trip, and may change the answer.
      { estimatedArrivalTime, estimatedDepartureTime, segmentCode },
    ],
    meta: { of: 'flow' },
    queryFn: () =>
      fetchIropsElegibility({
        body: toApiModel(currentFlight, {
          ...disruption,
          // Who was refused at the gate, or may only change the trip, has a flight that goes.
          flightWasCancelled: currentFlight.getSegmentBySegmentCode(segmentCode)?.isCancelled(),
        }),
        involuntaryExchange,
        isCommercial,
        typeDisclaimerEffect,
      }),
    enabled: isLive,
    refetchInterval: isLive && ASKED_AGAIN_AFTER,
    retry: false,
  });
  return {
    data,
    reason: data?.reason,
    /** It need not be asked again: the last answer was a no. */
    disableEligibilityRefetch: data?.exchangesAllowed === false,
    isError,
    isLoading: isFetching,
    isSuccess,
    refetch,
  };
}
