/*
 * Draws a bottom sheet with the flights of one leg and stores the one that is pressed. Whether the
 * sheet is open and which flight is chosen both live in the standby upgrade slice, read through
 * the header's controller, so the header and the sheet agree. The rows come from the seat
 * management data of the trip in progress, narrowed to the leg. A press writes the new flight to
 * the slice and then closes the sheet, and whatever reads the slice follows.
 */
import styled from 'styled-components/native';
import { useAirports } from '@/core/cms/airports/useAirports';
import { asIs, useTranslate } from '@/core/copy/translate';
import { dateWithin } from '@/core/dates/tripLabels';
import { useMinute } from '@/core/dates/useMinute';
import { useAppDispatch } from '@/core/store/hooks';
import { SheetHeading } from '@/design-system/components/flow/SheetHeading';
import { HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';
import { PressedCard } from '@/design-system/components/sections/RowCard';
import { listAccess, optionAccess } from '@/design-system/components/selection/listAccess';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { getDataManageSeat } from '@/reservation/cards/seats/getDataManageSeat';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { flightNumberOf } from '@/reservation/model/LegUIModel';
import { openModalSegmentUpgrade } from '../store/standbyUpgradeSlice';
import { useStandbyUpgradeHeaderController } from './StandbyUpgradeHeader';

/** The sheet in which the traveller chooses whose lists to see, among the flights of a leg. */
export function StanbySegmentModal({ legCode }: { legCode: string }) {
  const {
    getIsOpenModalUpgrade,
    getSelectedSegmentUpgrade,
    handlePressSegment,
    onCloseModal,
    selectedSegments,
  } = useStandbySegmentModalController(legCode);
  // Turns an airport code into a city name; where that gives nothing, the row shows the code
  // itself.
  const { city } = useAirports();
  const translateNow = useTranslate();

  return (
    <CustomBottomSheetModal visible={getIsOpenModalUpgrade} enableDynamicSizing onClose={onCloseModal}>
      <Content>
        <SheetHeading title="TH_PRIORITYLIST_CHOOSE_FLIGHT" onClose={onCloseModal} />
        <Flights aria-label={translateNow('TH_PRIORITYLIST_CHOOSE_FLIGHT')} {...listAccess}>
          {selectedSegments.data.map(({ arrivalAirport, departureAirport, segment, segmentCode }) => {
            // Compared with the code in the store, so the tick follows the slice and the sheet
            // keeps no choice of its own. If the stored code matches no row, no row is ticked.
            const isChosen = segmentCode === getSelectedSegmentUpgrade;
            // The label uses the operating carrier and its flight number; the date of departure is
            // added after it below.
            const number = `${segment.operatingCarrier} ${flightNumberOf(segment.operatingFlightCode)}`;
            return (
              <PressedCard
                key={segmentCode}
                {...optionAccess({ isChosen, isStop: true })}
                onPress={() => handlePressSegment(segmentCode)}
              >
                <Grown>
                  <TextBase
                    copyID="CKI_FLIGHTSTATUS_FROM_TO"
                    copyIDOptions={{
                      from: city(departureAirport) || departureAirport,
                      to: city(arrivalAirport) || arrivalAirport,
                    }}
                    textType="body2"
                  />
                  <TextBase
                    copyID={asIs(`${number} · ${dateWithin(segment.departureDateTime)}`)}
                    fontColor="TextSeconday"
                  />
                </Grown>
                {isChosen && <CustomIcon name="SystemControlsCheck24" />}
              </PressedCard>
            );
          })}
        </Flights>
      </Content>
    </CustomBottomSheetModal>
  );
}

function useStandbySegmentModalController(legCode: string) {
  const dispatch = useAppDispatch();
  const { currentFlight: reservation } = useFlightDetail();
  const { city } = useAirports();
  const now = useMinute();
  const { getIsOpenModalUpgrade, getSelectedSegmentUpgrade, setSelectedSegment } =
    useStandbyUpgradeHeaderController(legCode);
  // Hidden segments are asked for so that the parts of a flight with a hidden stop can be chosen
  // separately, in line with the header, which counts them through
  // `getHiddenStopSegmentCodesByLegCode`.
  const { dataTransformedLegs } = getDataManageSeat({ city, now, reservation, showHiddenSegments: true });
  const setOpenModalSegmentUpgrade = (isOpen: boolean): void =>
    void dispatch(openModalSegmentUpgrade(isOpen));
  // Not the opposite of the flag: the sheet reports its closing once more when it is gone.
  const onCloseModal = (): void => setOpenModalSegmentUpgrade(false);

  // A leg that is not found yields an empty list, so the sheet can map over `data` without a
  // check.
  return {
    selectedSegments: dataTransformedLegs.find((leg) => leg.legCode === legCode) ?? { data: [], legCode: '' },
    getIsOpenModalUpgrade,
    getSelectedSegmentUpgrade,
    setSelectedSegment,
    setOpenModalSegmentUpgrade,
    onCloseModal,
    // With A chosen, a press on B stores B and then sets the open flag to false. A press on A
    // stores the same code again and simply closes the sheet.
    handlePressSegment: (segmentCode: string): void => {
      setSelectedSegment(segmentCode);
      onCloseModal();
    },
  };
}

const Content = styled.View`
  gap: 8px;
  padding: 0px ${HORIZONTAL_PADDING}px ${VERTICAL_PADDING}px;
`;

const Flights = styled.View`
  gap: 8px;
`;

/**
 * Takes the width left in the card, which keeps the tick at the far end and makes long city names
 * wrap before it.
 */
const Grown = styled.View`
  flex: 1;
`;
