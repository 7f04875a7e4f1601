/*
 * Shows the route of the chosen flight as the title of the list screen, and toggles the sheet in
 * which another flight can be chosen. Its controller joins the trip in progress with the standby
 * upgrade slice, which holds the chosen segment code and the open flag. `StanbySegmentModal` uses
 * the same controller, so a choice made there changes this title on the next render.
 */
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { useRoute } from '@/core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { routeLabel } from '@/core/text/signs';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { CheckinParams } from '../routes';
import { openModalSegmentUpgrade, selectedSegmentUpgrade } from '../store/standbyUpgradeSlice';

/** Names the flight whose lists are shown; a press opens the choice of the leg's flights. */
export function StandbyUpgradeHeader() {
  // The leg comes from the route's parameters, where `redirectUpgradeStandbyList` puts it, while
  // the flight comes from the store.
  const { legCode } = useRoute<CheckinParams, 'STAND_BY_UPGRADE_LIST'>().params;
  const {
    arrivalAirport,
    currentSegmentIndex,
    departureAirport,
    getIsOpenModalUpgrade,
    onPressHeader,
    segmentsLength,
  } = useStandbyUpgradeHeaderController(legCode);
  // With a single flight there is no position to tell, so the chevron and the "flight of" line are
  // left out.
  const isOneOfMany = segmentsLength > 1;
  return (
    <Title aria-expanded={getIsOpenModalUpgrade} onPress={onPressHeader}>
      <Row>
        <TextBase
          copyID={asIs(routeLabel(departureAirport, arrivalAirport))}
          textType="body2"
          align="center"
          maxFontScaling={1.5}
        />
        {isOneOfMany && (
          <CustomIcon
            name={getIsOpenModalUpgrade ? 'SystemControlsChevronup16' : 'SystemControlsChevrondown16'}
          />
        )}
      </Row>
      {isOneOfMany && (
        <TextBase
          copyID="CKI_BOARDINGPASS_FLIGHT_OF"
          copyIDOptions={{ num: currentSegmentIndex, total: segmentsLength }}
          fontColor="TextSeconday"
          align="center"
          maxFontScaling={1.5}
        />
      )}
    </Title>
  );
}

/** The chosen flight among those of the leg; one with a stop on the way counts as two. */
export function useStandbyUpgradeHeaderController(legCode: string) {
  const dispatch = useAppDispatch();
  const { currentFlight } = useFlightDetail();
  const { isOpenModalSegmentUpgrade, selectedSegment } = useAppSelector((state) => state.standbyUpgradeSlice);
  const codes = currentFlight.getHiddenStopSegmentCodesByLegCode(legCode);
  // No segment is found for an unknown or empty code; both airports then become empty strings.
  const segment = currentFlight.getHiddenSegmentInfoBySegmentCode(selectedSegment);
  // The index is made to count from one: with codes A and B and B chosen, `indexOf` gives 1 and
  // the header shows 2 of 2. A code that is not among them gives -1 + 1 = 0.
  return {
    departureAirport: segment?.departureAirport ?? '',
    arrivalAirport: segment?.arrivalAirport ?? '',
    segmentsLength: codes.length,
    currentSegmentIndex: codes.indexOf(selectedSegment) + 1,
    getIsOpenModalUpgrade: isOpenModalSegmentUpgrade,
    getSelectedSegmentUpgrade: selectedSegment,
    // Flips the flag as it was at the last render. The sheet closes itself with an explicit
    // `false` instead.
    onPressHeader: (): void => void dispatch(openModalSegmentUpgrade(!isOpenModalSegmentUpgrade)),
    setSelectedSegment: (segmentCode: string): void => void dispatch(selectedSegmentUpgrade(segmentCode)),
  };
}

const Title = styled(Touchable)`
  align-items: center;
  justify-content: center;
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 4px;
`;
