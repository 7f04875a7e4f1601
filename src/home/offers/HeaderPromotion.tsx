import { useEffect, useEffectEvent, useState } from 'react';
import styled from 'styled-components/native';
import { useAirports } from '@/core/cms/airports/useAirports';
import { asIs } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Card } from '@/design-system/components/flow/cards';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { ExperiencePerso } from '../perso/ExperiencePerso';
import { useDeviceDateChange } from '../perso/useDeviceDateChange';
import type { OfferedDestination } from '../perso/usePerso';
import { renewOffers } from '../perso/usePerso';
import { DiscountBadge } from './DiscountBadge';
import { HeaderPrice } from './HeaderPrice';
import { TrackVisibility } from './TrackVisibility';
import { useItemPromotionController } from './useItemPromotionController';

interface HeaderPromotionProps {
  data: ExperiencePerso;
  item: OfferedDestination;
  /** The price of the offer is still being asked for. */
  isLoading: boolean;
}

/** The one offer that stands out, under the picture of where it leads. */
export function HeaderPromotion({ data, isLoading, item }: HeaderPromotionProps) {
  const { city } = useAirports();
  const { handleOnPromotionPress, isOpen, logView, offer } = useItemPromotionController({
    data,
    item,
    kind: 'header',
  });
  useDeviceDateChange(renewOffers);

  // An offer that was seen is reported once its price is there, as the report names it.
  const [isSeen, setIsSeen] = useState(false);
  const tell = useEffectEvent(logView);
  const shown = isSeen && !isLoading && item.iata;
  useEffect(() => {
    if (shown) tell();
  }, [shown]);

  const { counterPromotion: days, discountAmount, promotionPrice, promotionPriceMax } = offer;
  return (
    <TrackVisibility onVisible={() => setIsSeen(true)}>
      <Offer>
        <Row>
          <Title copyID={asIs(item.title)} textType="title3" role="heading" maxFontScaling={1.5} />
          {!!discountAmount && <DiscountBadge>{discountAmount}</DiscountBadge>}
        </Row>
        {(isLoading || promotionPrice !== '' || days !== undefined) && (
          <Row $isLow>
            <HeaderPrice
              item={item}
              appPrice={promotionPriceMax}
              minimAppPrice={promotionPrice}
              iconPromotion={item.iconDiscount}
              isLoading={isLoading}
            />
            {days !== undefined && (
              <TextBase
                copyID={days === 0 ? 'HOME_OFFER_LAST_DAY' : 'HOME_OFFER_DAYS_LEFT'}
                copyIDOptions={{ count: days }}
                fontColor="TextSeconday"
              />
            )}
          </Row>
        )}
        {isOpen && (
          <AppButton
            copyID="HOME_OFFER_FLY"
            copyIDOptions={{ destination: city(item.iata) || item.title }}
            onPress={handleOnPromotionPress}
          />
        )}
      </Offer>
    </TrackVisibility>
  );
}

const Offer = styled(Card)`
  gap: 12px;
`;

const Row = styled.View<{ $isLow?: boolean }>`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: ${({ $isLow }) => ($isLow ? 'flex-end' : 'center')};
  justify-content: space-between;
  row-gap: 4px;
  column-gap: 12px;
`;

const Title = styled(TextBase)`
  flex-shrink: 1;
`;
