import { useQuery, useQueryClient } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { useAppSelector } from '@/core/store/hooks';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import { useAccountNumber } from '../profile/asMember';
import { readTracker } from './fetchTracker';
import type { TrackerRecord } from './ProfileTracker';
import { addToHeld, ProfileTracker } from './ProfileTracker';
import { tierFacts } from './tiers';

/** The member's loyalty status; every screen shares one answer. The colours are empty until the tier is known. */
export function useProfileTrackerViewModel() {
  const accountNumber = useAccountNumber();
  const client = useQueryClient();
  const queryKey = ['tracker', accountNumber];
  const { Loyalty } = useTheme().theme.colors;
  const { data, dataUpdatedAt, isError, isFetched, isFetching, refetch } = useQuery({
    queryKey,
    meta: { of: 'member' },
    queryFn: async () => {
      const record = await readTracker(accountNumber);
      return addToHeld(client.getQueryData<TrackerRecord>(queryKey), record);
    },
    enabled: accountNumber !== '',
    staleTime: LIFETIMES.fiveMinutes,
    // Each failure opens the feedback form, so a screen that appears is no reason to try again.
    retryOnMount: false,
    refetchOnReconnect: true,
  });
  const tracker = data && new ProfileTracker(data);
  const knownTier = useAppSelector(({ profileSlice }) => profileSlice.tier);
  const spanishTier = tracker?.tier || knownTier;
  const facts = tierFacts(spanishTier);
  return {
    profileTrackerUiModel: tracker,
    isCacheData: data !== undefined,
    hasBalance: tracker?.accountBalance !== undefined,
    /** The service has answered and names no level: there is no way to the next one to tell of either. */
    hasNoLevel: tracker !== undefined && spanishTier === '',
    /** Also while figures are held and refreshed. */
    isLoadingProfileTracker: isFetching,
    isError,
    /** A failure counts too. */
    hasFetchedOnce: isFetched,
    refetch,
    dateUpdateAt: dataUpdatedAt,
    /** The one that was told last, while the tracker is away. */
    spanishTier,
    tierName: facts?.copyId,
    colorTier: facts ? Loyalty[facts.icon] : '',
    newColorTier: facts ? Loyalty[facts.accent] : '',
    colorBackgroundTier: facts ? Loyalty[facts.background] : '',
  };
}
