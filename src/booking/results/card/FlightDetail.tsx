import styled from 'styled-components/native';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { useIsNarrow } from '@/design-system/components/layout/useBreakpoint';
import { cardFrame } from '@/design-system/components/selection/chosen';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import { TOUCH_SIZE } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import { DetailsCol } from './DetailsCol';
import { SeatsRemaining } from './SeatsRemaining';
import type { FlightDetailProps } from './useFlightDetailController';
import { useFlightDetailController } from './useFlightDetailController';

/** The card of one flight in one cabin. */
export function FlightDetail(props: FlightDetailProps) {
  const { handleDetails, isHighBreakpoint, isSelected, itinerary, openSelectFares, ribbon, total } =
    useFlightDetailController(props);
  const isNarrow = useIsNarrow();
  return (
    <Card $isSelected={isSelected}>
      <Touchable testID="bknFlightOptions_btn_selectFares" onPress={openSelectFares}>
        <SeatsRemaining {...ribbon} />
        <Way>
          <DetailsCol {...itinerary} />
        </Way>
        <Price>
          <TextBase copyID="BKN_FLIGHTRESULTS_FROM" fontColor="TextSeconday" maxFontScaling={1.7} />
          <TextBase
            idTest="bknFlightOptions_lbl_total"
            textType="title4"
            hasEqualFigures
            maxFontScaling={1.7}
          >
            {total}
          </TextBase>
          <TextBase idTest="bknFlightOptions_lbl_currencyCode" textType="caption1" maxFontScaling={1.7}>
            {props.currencyCode}
          </TextBase>
        </Price>
      </Touchable>
      <Details $isBelow={isHighBreakpoint || isNarrow} onPress={handleDetails}>
        <TextBase
          idTest="bknFlightOptions_lbl_flightDetails"
          copyID="BKN_FLIGHTRESULTS_FLIGHT_DETAILS"
          textType="callout1"
          fontColor="TextLinks"
          maxFontScaling={1.4}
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
