import { useQuery, useQueryClient } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { untilItArrives } from '@/core/cms/untilItArrives';
import { ServicesCMS } from '@/core/config/urls';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useFailureAlert } from '@/loyalty/common/useFailureAlert';
import { useSessionToken } from '@/member/session/useSessionToken';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { fetchRedemptions } from './fetchRedemptions';
import { Redemptions } from './Redemptions';

/** What the member's points can buy; every loyalty screen shares one answer. */
export function useRedemptionsViewModel() {
  const languageCode = useLanguageCode();
  const { account } = useSessionToken();
  const tracker = useProfileTrackerViewModel();
  const client = useQueryClient();
  const queryKey = ['redemptionsapp', languageCode];
  const { data, error, failureCount, isError, isFetching, isSuccess, refetch } = useQuery({
    queryKey,
    meta: { of: 'member' },
    queryFn: () => fetchRedemptions(languageCode),
    enabled: account !== '',
    retry: 3,
    retryDelay: 30_000,
    staleTime: LIFETIMES.aDay,
    gcTime: LIFETIMES.untilTheAppCloses,
    ...untilItArrives,
  });
  useFailureAlert(error, SubFunnels.REDEMPTIONS, ServicesCMS.REDEMPTIONS);

  const record = data?.[0];
  return {
    /** Nothing until there is content, whatever the tracker says. */
    redemptionsUiModel: record
      ? new Redemptions(record, tracker.profileTrackerUiModel?.accountBalance ?? 0)
      : undefined,
    getRedemptionsData: () => record,
    isError: tracker.isError || isError,
    error,
    isLoadingRedemtions: isFetching,
    /** There is nothing to show, and a first try has failed: the others may take minutes, so no screen waits for them. */
    isUnavailable: !record && failureCount > 0,
    isSuccess,
    isProfileTrackerCacheData: tracker.isCacheData,
    /** Asks at once, where the query would wait for its next try. */
    refetch: () => client.cancelQueries({ queryKey }).then(() => refetch()),
  };
}
