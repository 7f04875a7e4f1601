/*
 * Fetches the fare rules of the booking session without waiting for a call, and hands on a list
 * that is empty, never undefined, as long as there are no rules.
 */
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { useFareRulesViewModel } from './useFareRulesViewModel';

/** Heights of a heading and three rules, each with its text. */
const configSkeletons = [128, 48, 32, 48, 32, 48, 32];

export function useFareRulesController() {
  const { data, hasFailedAfterRetries, isLoading, refetch } = useFareRulesViewModel({
    automaticFetch: true,
    subFunnel: SubFunnels.BOOKING,
  });
  const fareRulesData = data.fareRules ?? [];
  return {
    configSkeletons,
    fareRulesData,
    hasFailedAfterRetries,
    isLoading,
    refetch,
    showFareRules: fareRulesData.length > 0,
  };
}
