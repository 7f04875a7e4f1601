import { useQuery } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';
import { followQueries } from '@/core/cache/followQueries';
import { CheckinStep } from '../models/CheckinStep';
import { withInfants } from '../models/checkinProgress';
import { reprintPasses } from './checkinCalls';
import { CONFIRM_PASSENGERS } from './checkinKeys';
import { readCheckin } from './heldCheckins';
import type { LegNames } from './useCheckinLeg';
import { useCheckinLeg } from './useCheckinLeg';

const followCheckins = followQueries(CONFIRM_PASSENGERS);

interface ConfirmPassengersOptions extends LegNames {
  /** Fetches the passes anew whenever the screen opens; without it the hook only reads what is held. */
  isReprintBP?: boolean;
  /** The adults whose passes are fetched, with their infants'; everybody who is checked in without it. */
  nameNumbers?: readonly string[];
}

/** The check-in of a leg with its boarding passes, from the device at once. A reprint that fails takes nothing away. */
export function useConfirmPassengers({
  isReprintBP = false,
  nameNumbers,
  ...names
}: ConfirmPassengersOptions) {
  const leg = useCheckinLeg(names);
  const { cacheKeyByLegCode, currentFlight, currentLegCode, currentPnrCode } = leg;
  const record = useSyncExternalStore(followCheckins, () => readCheckin(leg));

  const checkedIn = currentFlight
    .getPaxesWithCheckinByLeg(currentLegCode)
    .map(({ nameNumber }) => nameNumber);
  const wanted = withInfants(
    currentFlight,
    checkedIn.filter((nameNumber) => !nameNumbers?.length || nameNumbers.includes(nameNumber)),
  );
  const { data, error, isError, isFetching, isSuccess, refetch } = useQuery({
    queryKey: ['reprintBoardingPass', currentPnrCode, currentLegCode, cacheKeyByLegCode, wanted],
    meta: { of: 'trip' },
    queryFn: () => reprintPasses(leg, wanted),
    enabled: isReprintBP && wanted.length > 0,
    gcTime: 0,
  });

  return {
    /** An empty model while nothing is held. */
    confirmPassengersUIModel: new CheckinStep(record),
    /** The last reprint that succeeded, as monitoring may see it. */
    boardingPassRequest: data?.request,
    boardingPassResponse: data?.response,
    isLoadingReprint: isFetching,
    isSuccessReprint: isSuccess,
    isErrorReprint: isError,
    reprintError: error,
    /** Fetches the passes again; never rejects, the result's `isError` tells. */
    reprint: refetch,
  };
}
