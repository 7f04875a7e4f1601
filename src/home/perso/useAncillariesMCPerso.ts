import { LIFETIMES } from '@/core/cache/lifetimes';
import { ViewNames } from '@/core/navigation/viewEvents';
import { useCampaigns } from '@/member/personalisation/useCampaigns';

/** The extras that the marketing cloud recommends to the member. It is asked once, whatever trip is on show. */
export function useAncillariesMCPerso(reservationContext: { lastName: string; reservationCode: string }) {
  const { campaigns, isError, isLoading } = useCampaigns(
    'ancillariesPersoService',
    { viewName: ViewNames.VIEW_ANCILLARIES_HOME_PERSO, reservationContext },
    { staleTime: LIFETIMES.untilTheAppCloses },
  );
  return { products: campaigns[0]?.payload.products ?? [], isError, isLoading };
}
