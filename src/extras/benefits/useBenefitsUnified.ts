import { useQuery } from '@tanstack/react-query';
import { useMinute } from '@/core/dates/useMinute';
import {
  hasCorporateBenefitsAvailable,
  useTripCorporateBenefits,
} from '@/reservation/benefits/useTripCorporateBenefits';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { BenefitQuestion, BenefitsCore } from './benefitsCore';
import {
  benefitsCoreQuery,
  hasHigherPriorityBenefits,
  hasVnBenefitsAvailable,
  shouldFetchCorporateAfterVn,
} from './benefitsCore';

const NONE: BenefitsCore = {};

/**
 * The free bag or seat of a passenger of the current trip: their own benefits first, then their company's. Without a
 * passenger it asks nobody, and tells what is already known of the company.
 */
export function useBenefitsUnified({
  startFetching = true,
  ...question
}: BenefitQuestion & { startFetching?: boolean } = {}) {
  const { currentFlight } = useFlightDetail();
  const now = useMinute();
  const hasPassenger = Boolean(question.passengerNameNumber);
  const options = benefitsCoreQuery(now, currentFlight, question, startFetching);
  const { data, isError, isLoading, refetch } = useQuery(options);
  const corporate = useTripCorporateBenefits(
    startFetching &&
      hasPassenger &&
      shouldFetchCorporateAfterVn(options.enabled, { data, isError, isLoading }),
  );

  const failures = [...(options.enabled ? [isError] : []), ...(corporate.isAsked ? [corporate.isError] : [])];
  const hasVnBenefits = hasVnBenefitsAvailable(data);
  const hasCorporateBenefits = hasCorporateBenefitsAvailable(corporate.data);
  const isWaiting = isLoading || corporate.isLoading;
  return {
    benefitScope: {
      hasPassengerScope: hasPassenger,
      hasSegmentScope: Boolean(question.segmentCode),
      isFlightLevel: !hasPassenger,
      isPassengerLevel: hasPassenger,
    },
    /** An empty record for a passenger without benefits, and until they are known. */
    benefitsCore: data ?? NONE,
    vnData: data,
    corporateData: corporate.data,
    dataBenefitsCorporate: corporate.data,
    hasVnBenefits,
    hasCorporateBenefits,
    shouldShowCorporate: hasCorporateBenefits && !hasHigherPriorityBenefits(data),
    isLoading: isWaiting,
    /** Every service that was asked has failed: nobody knows what is free. */
    isError: failures.length > 0 && failures.every(Boolean),
    isSuccess: !isWaiting && (hasVnBenefits || hasCorporateBenefits),
    /** Asks again what has failed. */
    refetch: (): void => {
      if (isError) refetch();
      corporate.retry();
    },
  };
}
