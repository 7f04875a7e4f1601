import type { PropsWithChildren } from 'react';
import { useEffect } from 'react';
import styled, { useTheme } from 'styled-components/native';
import { useAirports } from '@/core/cms/airports/useAirports';
import type { CopyId } from '@/core/copy/dictionary';
import { useTranslate } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { News } from '@/design-system/components/alerts/News';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Screen } from '@/design-system/components/containers/Screen';
import { Texts } from '@/design-system/components/flow/cards';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { useIsCramped } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { noteStep } from '@/platform/arrival';
import { isLeftWithoutSeat } from '@/seatmap/model/seatStates';
import { SeatMapProvider, useSeatMap } from '@/seatmap/screen/SeatMapProvider';
import { SeatmapView } from '@/seatmap/screen/SeatmapView';
import { CartAncillary } from '../extras/controls';
import type { SeatsParams } from '../extras/routes';
import { ManageSeatsBKNScreens } from '../extras/routes';
import { BookingHeader } from '../funnel/BookingHeader';
import { useSeatmapController } from './useSeatmapController';

type Controller = ReturnType<typeof useSeatmapController>;

export function BookingSeatmap() {
  return (
    <Screen testID="bknSeatmap_pnl_wrapper">
      <BookingHeader title="BKN_SEATS_MODAL_MANAGE_SEATS_TITLE" />
      <SeatmapView Flow={BookingSeatFlow} />
    </Screen>
  );
}

function BookingSeatFlow({ children }: PropsWithChildren) {
  const controller = useSeatmapController();
  const header = <SeatMapInfoSegment {...controller} />;
  const footer = <SeatMapInfoPassengerFooter {...controller} />;
  return <SeatMapProvider flow={{ ...controller.flow, header, footer }}>{children}</SeatMapProvider>;
}

/** Which flight this is, and the way to the others. */
function SeatMapInfoSegment({ segment, segmentIndex, showSegment, totalFlights }: Controller) {
  const { city } = useAirports();
  const translate = useTranslate();
  const { Text } = useTheme().colors;
  const isCramped = useIsCramped();
  // The screen's header names the way as well, and the cabin needs the room.
  if (!segment || (isCramped && totalFlights === 1)) return null;

  const arrow = (step: -1 | 1, label: CopyId) => {
    const isDisabled = segmentIndex + step < 0 || segmentIndex + step >= totalFlights;
    return (
      <Arrow
        aria-label={translate(label)}
        disabled={isDisabled}
        onPress={() => showSegment(segmentIndex + step)}
      >
        <Turned $isLeft={step < 0}>
          <CustomIcon
            name="SystemControlsArrowRight32"
            color={isDisabled ? Text.CTADisable : Text.TextLinks}
          />
        </Turned>
      </Arrow>
    );
  };

  return (
    <Bar testID="bknSeatmap_pnl_InfoSegment">
      <Texts>
        <News aria-live="polite" style={{ gap: 2 }}>
          <TextBase
            copyID="BKN_SEATMAP_FLIGHT_NUMBER_OF"
            copyIDOptions={{ number: segmentIndex + 1, totalflights: totalFlights }}
            fontColor="TextSeconday"
            maxFontScaling={1.5}
            idTest="bknSeatmap_lbl_InfoNumberFlight"
          />
          <TextBase
            textType="body2"
            numberOfLines={2}
            maxFontScaling={1.5}
            copyID="BKN_FLIGHTRESULTS_SEVENDAYCALENDAR_ORIGEN_DESTINATION"
            copyIDOptions={{
              destination: city(segment.arrivalAirport) || segment.arrivalAirport,
              origin: city(segment.departureAirport) || segment.departureAirport,
            }}
            idTest="bknSeatmap_lbl_InfoOriginDestination"
          />
        </News>
      </Texts>
      {totalFlights > 1 && arrow(-1, 'TH_SEATMAP_PREVIOUS_FLIGHT')}
      {totalFlights > 1 && arrow(1, 'TH_SEATMAP_NEXT_FLIGHT_ERROR_SCREEN')}
    </Bar>
  );
}

/** Leads through the passengers of a flight, then through the flights, then out. */
function SeatMapInfoPassengerFooter(controller: Controller) {
  const { nextPassenger, products, segmentIndex, showSegment, totalFlights } = controller;
  const navigation = useNavigation<SeatsParams>();
  const { isSaving, problem, selectPassenger, map, states } = useSeatMap();
  // The button stays, and leads on from somebody else.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each passenger and each flight is a step
  useEffect(noteStep, [nextPassenger, segmentIndex]);
  const isSeatDemanded = controller.isSeatDemanded && !(map && isLeftWithoutSeat(states));

  function nextStep(): [CopyId, () => void] {
    if (nextPassenger && !problem)
      return ['BKN_SEATMAP_NEXT_PASSENGER', () => selectPassenger(nextPassenger)];
    if (segmentIndex + 1 < totalFlights)
      return ['TH_SEATMAP_NEXT_FLIGHT_ERROR_SCREEN', () => showSegment(segmentIndex + 1)];
    return ['GENERAL_DONE_ALERT', () => navigation.goBack()];
  }
  const [label, onPress] = nextStep();

  if (problem) {
    return (
      <>
        {segmentIndex > 0 && (
          <AppButton
            testID="bknSeatmap_btn_FooterPreviousFlight"
            appearance="outline"
            copyID="TH_SEATMAP_PREVIOUS_FLIGHT"
            onPress={() => showSegment(segmentIndex - 1)}
          />
        )}
        <AppButton testID="bknSeatmap_btn_FooterNextFlight" copyID={label} onPress={onPress} />
      </>
    );
  }
  return (
    <CartAncillary
      testID="bknSeatmap_btn_Footer"
      totalIDs={{
        testID: 'bknSeatmap_btn_handlePress',
        labelTestID: 'bknSeatmap_lbl_subTotal',
        amountTestID: 'bknSeatmap_lbl_totalPrice',
        chevronTestID: 'bknSeatmap_icn_chevronright',
      }}
      title="TH_FLIGHT_DETAIL_SEATS_TITLE"
      amount={products.getTotalSeatsPrice()}
      currencyCode={products.currencyTotal.currencyCode ?? 'MXN'}
      copyID={isSeatDemanded ? 'BKN_SEATMAP_CHOOSE_TO_CONTINUE' : label}
      isDisabled={isSeatDemanded}
      isLoading={isSaving}
      onPressDetail={() => navigation.navigate(ManageSeatsBKNScreens.SEATS_DETAIL)}
      onPressSave={onPress}
    />
  );
}

const Bar = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 4px;
  padding: 12px 16px 0 ${HORIZONTAL_PADDING}px;
`;

const Arrow = styled(Touchable)`
  align-items: center;
  justify-content: center;
`;

const Turned = styled.View<{ $isLeft: boolean }>`
  transform: rotate(${({ $isLeft }) => ($isLeft ? 180 : 0)}deg);
`;
