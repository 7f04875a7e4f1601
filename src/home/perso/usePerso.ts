import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { useSessionToken } from '@/member/session/useSessionToken';
import type { HeaderKind } from '../trip/headerState';
import { useNearestHeader } from '../trip/useNearestHeader';
import type { CmsItem } from './cmsPerso';
import { useCMSPersoViewModel } from './cmsPerso';
import { getPersoDepartureStatus } from './departureStatus';
import type { DestinationPromotion } from './ExperiencePerso';
import { hasExpired } from './expiry';
import { useExperiencePersoViewModel } from './useExperiencePersoViewModel';

/** A destination on offer, with the marketing cloud's price for it if there is one. */
export interface OfferItem extends CmsItem {
  promotion?: DestinationPromotion;
}

const FAR_OFF: readonly string[] = ['MORE_THAN_30_DAYS', 'BETWEEN_29_AND_18_DAYS'];

/** There is nothing else to tell of the trip. */
const CALM: readonly HeaderKind[] = ['manage', 'checkin'];

/** The offers that Home has for this member. */
export function usePerso() {
  const { isPersoENactive, isPersoESactive, languageCode } = useStorefront();
  const { isLoggedIn } = useSessionToken();
  const now = useMinute();
  const nearest = useNearestHeader();
  const experience = useExperiencePersoViewModel();
  const { data } = experience;
  const isWanted = isLoggedIn && (languageCode === 'en' ? isPersoENactive : isPersoESactive);
  const content = useCMSPersoViewModel(data.iatas, isWanted && !experience.isLoading);

  const withPromotion = (item: CmsItem): OfferItem => ({ ...item, promotion: data.getPromotion(item.iata) });
  const items = isWanted
    ? content.items.filter((item) => !hasExpired(now, item.expirationdate)).map(withPromotion)
    : [];
  const isOn = items.length > 0;
  const minutes = nearest?.trip.leg.getFirstSegment()?.minutesToDeparture(now);
  const showPerson = isOn && !nearest;
  // An offer is no news for whoever is about to fly, or has to mend a trip.
  const showHeaderPerson =
    isOn &&
    nearest !== null &&
    CALM.includes(nearest.header.kind) &&
    FAR_OFF.includes(getPersoDepartureStatus(minutes));
  const itemHeader =
    showPerson || showHeaderPerson ? (items.find(({ iata }) => iata === data.iata) ?? items[0]) : undefined;
  const itemsCarousel = isOn
    ? [...items.filter((item) => item !== itemHeader), ...content.moreDestinations.map(withPromotion)]
    : [];
  return {
    data,
    itemHeader,
    itemsCarousel,
    showPerson,
    showCarouselPerson: itemsCarousel.length > 0,
    isLoading: isWanted && (experience.isLoading || content.isLoading),
  };
}
