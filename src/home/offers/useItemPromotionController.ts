/*
 * Works out what an offer's card says and does. One offer, made for the current minute and
 * language, feeds the card, the view report and the press report, so what is logged matches what
 * is shown. A press reports first and then leaves for the website or opens the search in the app.
 */
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { navigateCheckinToBooking } from '@/core/navigation/navigateCheckin';
import { useNavigation } from '@/core/navigation/navigation';
import { ViewNames } from '@/core/navigation/viewEvents';
import { fetchMetricPerso } from '@/member/personalisation/personalisation';
import { usePersonalisedMember } from '@/member/personalisation/useCampaigns';
import type { ExperiencePerso } from '../perso/ExperiencePerso';
import type { OfferedDestination } from '../perso/usePerso';
import type { OfferKind } from './logPromotionPERSO';
import { logPromotionPERSO } from './logPromotionPERSO';
import { clickOf, isForSale, offerOf, offerUrl } from './offer';
import { useLeaveApp } from './useLeaveApp';

export interface ItemPromotion {
  item: OfferedDestination;
  data: ExperiencePerso;
  kind: OfferKind;
}

/** What an offer says, and where a press on it leads: to the search in the app, or to the website. */
export function useItemPromotionController({ data, item, kind }: ItemPromotion) {
  const navigation = useNavigation();
  const leaveApp = useLeaveApp();
  const { email } = usePersonalisedMember();
  const storefront = useStorefront();
  const { isBookingFlowEnabled, languageCode, redirectPersoWeb } = storefront;
  const offer = offerOf(useMinute(), item, languageCode);

  const handleOnPromotionPress = (): void => {
    if (!item.iata) return;
    // Without a campaign behind the offer, or without an email, the metric is skipped, but
    // analytics still gets the press.
    const eventData = clickOf(item, data);
    // Whether the click was counted is none of the traveller's business.
    if (eventData && email)
      fetchMetricPerso({ email, eventData, viewName: ViewNames.VIEW_HOME }).catch(() => undefined);
    logPromotionPERSO('press', item, offer, kind);
    // The website wins when both switches are on, and the item's own address goes before the built
    // one.
    if (redirectPersoWeb) leaveApp(item.buttonUrlApp || offerUrl(item, languageCode));
    else if (isBookingFlowEnabled) navigateCheckinToBooking(navigation, undefined, item.iata);
  };
  return {
    isOpen: isForSale(item, storefront),
    handleOnPromotionPress,
    logView: () => logPromotionPERSO('view', item, offer, kind),
    offer,
  };
}
