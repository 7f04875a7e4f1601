import { useDigitalCardViewModel } from '@/member/card/useDigitalCardViewModel';
import { useProfileData } from '@/member/profile/useProfileData';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';

/** Asks for all of the member anew, but only waits for the tracker: the card may go on trying for minutes. */
export function useRefreshMember(): () => Promise<unknown> {
  const tracker = useProfileTrackerViewModel();
  const card = useDigitalCardViewModel();
  const profile = useProfileData();
  return () => {
    const figures = tracker.refetch();
    card.restart();
    if (!profile.isCacheData) profile.refetch();
    return figures;
  };
}
