/*
 * Draws one offered destination as a pressable card. The controller hook works out the prices, the
 * days left and both handlers; this component only decides which of them to show and passes the
 * rest to OfferCard. The kind sets the size, and TrackVisibility calls the hook's logView when the
 * card comes into view.
 */
import styled from 'styled-components/native';
import { TextBase } from '@/design-system/components/text/TextBase';
import { OfferCard } from './OfferCard';
import { TrackVisibility } from './TrackVisibility';
import type { ItemPromotion } from './useItemPromotionController';
import { useItemPromotionController } from './useItemPromotionController';

interface DestinationOfferProps extends ItemPromotion {
  width: number;
}

/** A destination on offer: large at the head of the page, or one of several side by side. */
export function DestinationOffer({ kind, width, ...what }: DestinationOfferProps) {
  // Width is split off above because it only matters for layout; the hook gets the kind and the
  // offer's own data.
  const { handleOnPromotionPress, logView, offer } = useItemPromotionController({ kind, ...what });
  const { item } = what;
  // An empty promotionPriceMax means there is no higher price to strike through, so the current
  // price stands alone, and with both empty no price is drawn. Days may be 0, which picks the
  // last-day text, so it is compared with undefined and not tested for truth.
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
        icon={offer.showPromotion ? item.iconDiscount : undefined}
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

const Line = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: baseline;
  column-gap: 6px;
`;
