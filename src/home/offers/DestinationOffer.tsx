import styled from 'styled-components/native';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { navigateCheckinToBooking } from '@/core/navigation/navigateCheckin';
import { useNavigation } from '@/core/navigation/navigation';
import { ViewNames } from '@/core/navigation/viewEvents';
import { TextBase } from '@/design-system/components/text/TextBase';
import { fetchMetricPerso } from '@/member/personalisation/personalisation';
import { usePersonalisedMember } from '@/member/personalisation/useCampaigns';
import type { ExperiencePerso } from '../perso/ExperiencePerso';
import type { OfferItem } from '../perso/usePerso';
import type { OfferKind } from './logPromotionPERSO';
import { logPromotionPERSO } from './logPromotionPERSO';
import { OfferCard } from './OfferCard';
import { clickOf, offerOf, offerUrl } from './offer';
import { TrackVisibility } from './TrackVisibility';
import { useLeaveApp } from './useLeaveApp';

interface DestinationOfferProps {
  item: OfferItem;
  data: ExperiencePerso;
  kind: OfferKind;
  width: number;
}

/** A destination on offer: large at the head of the page, or one of several side by side. */
export function DestinationOffer({ kind, width, ...what }: DestinationOfferProps) {
  const { handleOnPromotionPress, logView, offer } = useItemPromotionController({ kind, ...what });
  const { item } = what;
  const { counterPromotion: days, discountAmount, promotionPrice, promotionPriceMax } = offer;
  const isLarge = kind === 'header';
  return (
    <TrackVisibility onVisible={logView}>
      <OfferCard
        width={width}
        isLarge={isLarge}
        picture={item.imageApp || item.image?.src || ''}
        airport={item.iata}
        badge={discountAmount}
        title={item.title}
        onPress={handleOnPromotionPress}
      >
        {promotionPriceMax !== '' ? (
          <Line>
            <TextBase fontColor="TextSeconday">{item.textFrom}</TextBase>
            <TextBase fontColor="TextSeconday" textDecorationLine="line-through">
              {promotionPriceMax}
            </TextBase>
            <TextBase textType={isLarge ? 'title4' : 'headline'} maxFontScaling={1.5}>
              {promotionPrice}
            </TextBase>
          </Line>
        ) : (
          promotionPrice !== '' && (
            <TextBase copyID="CKI_PERSO_PRICE_FROM" copyIDOptions={{ price: promotionPrice }} />
          )
        )}
        {isLarge && days !== undefined && (
          <TextBase
            copyID={days === 0 ? 'HOME_OFFER_LAST_DAY' : 'HOME_OFFER_DAYS_LEFT'}
            copyIDOptions={{ count: days }}
            fontColor="TextSeconday"
          />
        )}
      </OfferCard>
    </TrackVisibility>
  );
}

function useItemPromotionController({ data, item, kind }: Omit<DestinationOfferProps, 'width'>) {
  const navigation = useNavigation();
  const leaveApp = useLeaveApp();
  const { email } = usePersonalisedMember();
  const { isBookingFlowEnabled, languageCode, redirectPersoWeb } = useStorefront();
  const offer = offerOf(useMinute(), item, languageCode);

  const handleOnPromotionPress = (): void => {
    if (!item.iata) return;
    const eventData = clickOf(item, data);
    // Whether the click was counted is none of the traveller's business.
    if (eventData && email)
      fetchMetricPerso({ email, eventData, viewName: ViewNames.VIEW_HOME }).catch(() => undefined);
    logPromotionPERSO('press', item, offer, kind);
    if (redirectPersoWeb) leaveApp(item.buttonUrlApp || offerUrl(item, languageCode));
    else if (isBookingFlowEnabled) navigateCheckinToBooking(navigation, undefined, item.iata);
  };
  return {
    handleOnPromotionPress,
    logView: () => logPromotionPERSO('view', item, offer, kind),
    offer,
  };
}

const Line = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: baseline;
  column-gap: 6px;
`;
