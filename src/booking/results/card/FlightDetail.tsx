import styled from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { useLetterSize } from '@/design-system/components/layout/beside';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { cardFrame } from '@/design-system/components/selection/chosen';
import { widthOf } from '@/design-system/components/text/leastWidth';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import { TOUCH_SIZE } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import { useFrame } from '@/platform/frame';
import { DetailsCol } from './DetailsCol';
import { SeatsRemaining } from './SeatsRemaining';
import type { FlightDetailProps } from './useFlightDetailController';
import { useFlightDetailController } from './useFlightDetailController';

const PRICE_SCALE = 1.7;
const DETAILS_SCALE = 1.4;

/** All that is no letter in the line of the price: the card's sides, the arrow, and the gaps. */
const GAPS = 2 * 16 + 18 + 2 * 4 + 8;

/** `widthOf` has room for the widest words. A whole line has letters of all sorts, and takes so much of it. */
const OF_A_LINE = 0.88;

/** The card of one flight in one cabin. */
export function FlightDetail(props: FlightDetailProps) {
  const { handleDetails, isSelected, itinerary, openSelectFares, ribbon, total } =
    useFlightDetailController(props);
  const translate = useTranslate();
  const sizeOf = useLetterSize();
  const price =
    widthOf(translate('BKN_FLIGHTRESULTS_FROM')) * sizeOf('body3', PRICE_SCALE) +
    widthOf(total) * sizeOf('title4', PRICE_SCALE) +
    widthOf(props.currencyCode) * sizeOf('caption1', PRICE_SCALE);
  const details = widthOf(translate('BKN_FLIGHTRESULTS_FLIGHT_DETAILS')) * sizeOf('callout1', DETAILS_SCALE);
  const isBelow = OF_A_LINE * (price + details) + GAPS > useFrame().width - 2 * HORIZONTAL_PADDING;
  return (
    <Card $isSelected={isSelected}>
      <Touchable testID="bknFlightOptions_btn_selectFares" onPress={openSelectFares}>
        <SeatsRemaining {...ribbon} />
        <Way>
          <DetailsCol {...itinerary} />
        </Way>
        <Price>
          <TextBase copyID="BKN_FLIGHTRESULTS_FROM" fontColor="TextSeconday" maxFontScaling={PRICE_SCALE} />
          <TextBase
            idTest="bknFlightOptions_lbl_total"
            textType="title4"
            hasEqualFigures
            maxFontScaling={PRICE_SCALE}
          >
            {total}
          </TextBase>
          <TextBase
            idTest="bknFlightOptions_lbl_currencyCode"
            textType="caption1"
            maxFontScaling={PRICE_SCALE}
          >
            {props.currencyCode}
          </TextBase>
        </Price>
      </Touchable>
      <Details $isBelow={isBelow} onPress={handleDetails}>
        <TextBase
          idTest="bknFlightOptions_lbl_flightDetails"
          copyID="BKN_FLIGHTRESULTS_FLIGHT_DETAILS"
          textType="callout1"
          fontColor="TextLinks"
          maxFontScaling={DETAILS_SCALE}
        />
        <CustomIcon name="SystemControlsChevronright16" testID="bknFlightOptions_icn_chevronRight" />
      </Details>
    </Card>
  );
}

const FOOT = TOUCH_SIZE + 4;

const Card = styled.View<{ $isSelected: boolean }>`
  overflow: hidden;
  margin-bottom: 8px;
  ${cardGround}
  border-width: ${({ $isSelected }) => ($isSelected ? 2 : 0)}px;
  border-color: ${({ theme, $isSelected }) => cardFrame(theme, $isSelected)};
`;

const Way = styled.View`
  margin: 0 16px;
  padding: 14px 0 12px;
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;

const Price = styled.View`
  flex-direction: row;
  align-items: baseline;
  justify-content: flex-end;
  gap: 4px;
  min-height: ${FOOT}px;
  padding: 12px 16px;
`;

/* No button may stand inside another, so this one lies over the free end of the price's line. */
const Details = styled(Touchable)<{ $isBelow: boolean }>`
  flex-direction: row;
  align-items: center;
  align-self: flex-start;
  gap: 2px;
  height: ${FOOT}px;
  margin-top: ${({ $isBelow }) => ($isBelow ? 0 : -FOOT)}px;
  padding-left: 16px;
`;
