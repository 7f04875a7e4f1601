/*
 * Asks the service which of the given trips can take a benefit, and keeps the answer in the query
 * cache per account, benefit and set of trips. The transformer builds the request first; where it
 * gives null, the query stays disabled.
 */
import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { transformAccountNumber } from '@/member/session/accountNumber';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { RedemptionBenefit } from '../common/redemptionBenefit';
import { eligibilityBenefitsTransformer, fetchEligibilityBenefits } from './eligibilityBenefits';

interface Question {
  accountNumber?: string;
  redemptionBenefit: RedemptionBenefit;
  reservations?: readonly FlightDetail[];
}

/** Asks anew whenever the screen comes to the front: the benefit may have been used in between. */
export function useEligibilityBenefits({
  accountNumber: account = '',
  redemptionBenefit,
  reservations = [],
}: Question) {
  const bodyRQ = eligibilityBenefitsTransformer.toApiModel({
    accountNumber: transformAccountNumber(account),
    redemptionBenefit,
    reservations,
  });
  // Sorted so that the order of the trips doesn't matter to the cache: B, A and A, B share one
  // entry. The map has made a new array, so the caller's list keeps its order.
  const codes = reservations.map(({ reservationCode }) => reservationCode).sort();
  const { data, error, isError, isLoading, refetch } = useQuery({
    queryKey: ['EligibilityBenefits', { account, redemptionBenefit, reservations: codes }],
    meta: { of: 'member' },
    // The null branch is still needed beside enabled, because refetch runs a disabled query too.
    queryFn: () => (bodyRQ ? fetchEligibilityBenefits({ bodyRQ }) : null),
    enabled: bodyRQ !== null,
    subscribed: useIsFocused(),
  });
  return { data, error, isError, isLoading, refetch };
}
