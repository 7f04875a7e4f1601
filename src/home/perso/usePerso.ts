import { useQuery } from '@tanstack/react-query';
import { queryClient } from '@/core/cache/queryClient';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { useAccountNumber } from '@/member/profile/asMember';
import { profileQuery } from '@/member/profile/heldProfile';
import { useSessionToken } from '@/member/session/useSessionToken';
import type { HeaderKind } from '../trip/headerState';
import { useNearestHeader } from '../trip/useNearestHeader';
import type { CmsItem } from './cmsPerso';
import { useCMSPersoViewModel } from './cmsPerso';
import { getPersoDepartureStatus } from './departureStatus';
import type { DestinationPromotion } from './ExperiencePerso';
import { hasExpired } from './expiry';
import { isPersoActive } from './isPersoActive';
import { useExperiencePersoViewModel } from './useExperiencePersoViewModel';

/** A destination on offer, with the marketing cloud's price for it if there is one. */
export interface OfferedDestination extends CmsItem {
  promotion?: DestinationPromotion;
}

const FAR_OFF: readonly string[] = ['MORE_THAN_30_DAYS', 'BETWEEN_29_AND_18_DAYS'];

/** The states of a trip that leave room for an offer, as nothing else is to be told. */
const CALM: readonly HeaderKind[] = ['manage', 'checkin'];

/** Asks for the offers anew: on a new day, whose prices may be others, and after a failure. */
export function renewOffers(): void {
  for (const name of ['experiencePersoService', 'cmsPersoService', 'homePromotions'])
    queryClient.invalidateQueries({ queryKey: [name] });
}

/** The offers that Home has for this member. */
export function usePerso() {
  const storefront = useStorefront();
  const { isLoggedIn } = useSessionToken();
  const profile = useQuery(profileQuery(useAccountNumber()));
  const now = useMinute();
  const nearest = useNearestHeader();
  const experience = useExperiencePersoViewModel();
  const { data } = experience;
  const isActive = isPersoActive(storefront);
  const isWanted = isLoggedIn && isActive;
  const content = useCMSPersoViewModel(data.iatas, isWanted && !profile.isLoading && !experience.isLoading);

  const withPromotion = (item: CmsItem): OfferedDestination => ({
    ...item,
    promotion: data.getPromotion(item.iata),
  });
  const items = isWanted
    ? content.items.filter((item) => !hasExpired(now, item.expirationdate)).map(withPromotion)
    : [];
  const minutes = nearest?.trip.leg.getFirstSegment()?.minutesToDeparture(now);
  // An offer is no news for whoever is about to fly, or has to mend a trip.
  const hasHeader =
    !nearest || (CALM.includes(nearest.header.kind) && FAR_OFF.includes(getPersoDepartureStatus(minutes)));
  const itemHeader = hasHeader ? (items.find(({ iata }) => iata === data.iata) ?? items[0]) : undefined;
  const isWaiting = [profile, experience, content].some(({ isLoading }) => isLoading);
  return {
    data,
    /** The offer that stands out at the head of the page. */
    itemHeader,
    itemsCarousel:
      items.length > 0
        ? [...items.filter((item) => item !== itemHeader), ...content.moreDestinations.map(withPromotion)]
        : [],
    hasHeader,
    isError: [profile, experience, content].some(({ isError }) => isError),
    isLoading: isLoggedIn && (isActive ? isWaiting : storefront.isLoading && !storefront.isSuccess),
  };
}
