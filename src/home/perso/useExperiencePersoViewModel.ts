import { LIFETIMES } from '@/core/cache/lifetimes';
import { ViewNames } from '@/core/navigation/viewEvents';
import { useCampaigns } from '@/member/personalisation/useCampaigns';
import { ExperiencePerso } from './ExperiencePerso';

/** What the marketing cloud would show the member on the first screen; empty for a guest. */
export function useExperiencePersoViewModel() {
  const { campaigns, isError, isLoading } = useCampaigns(
    'experiencePersoService',
    { viewName: ViewNames.VIEW_HOME },
    // Several blocks of Home read it, each as it comes.
    { staleTime: LIFETIMES.fiveMinutes },
  );
  return { data: new ExperiencePerso(campaigns), isError, isLoading };
}
