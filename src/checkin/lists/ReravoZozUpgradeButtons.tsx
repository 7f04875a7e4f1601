/*
 * Shows a link to a leg's upgrade and standby lists, and holds the logic that decides whether the
 * link appears and what a press does. The hook reads the trip and the passengers' check-in status
 * to get its flags. A press picks one flight of the leg, stores the leg and the flight, and then
 * navigates. The list screen reads both from shared state, so they are stored first.
 */
import styled from 'styled-components/native';
import { navigateToStandByUpgradeListFromCKI } from '@/core/navigation/navigateCheckin';
import { useNavigation } from '@/core/navigation/navigation';
import { CheckinScreens } from '@/core/navigation/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import type { CheckinParams } from '../routes';
import { selectedSegmentUpgrade } from '../store/standbyUpgradeSlice';
import { usePassengerCKIStatus } from '../store/usePassengerCKIStatus';

/** The way to a leg's upgrade and standby lists, for a trip with somebody on one of them. */
export function ReravoZozUpgradeButtons({ legCode, screenName }: { legCode: string; screenName?: string }) {
  const { redirectUpgradeStandbyList, showActionableUpgradeStandby } = useReravoZozHeaderController(
    legCode,
    screenName,
  );
  // The hook has to run above this return, because React needs the same hooks in the same order on
  // each render.
  if (!showActionableUpgradeStandby) return null;
  return (
    <Link role="link" onPress={() => redirectUpgradeStandbyList(legCode)}>
      <Words copyID="TH_TRAVEL_HUB_UPG_STDB_LIST" textType="footnote" fontColor="CTATextLinks" />
      <CustomIcon name="SystemControlsChevronright16" />
    </Link>
  );
}

/**
 * One shared object keeps the default argument identical between renders, where an inline `{}`
 * would be new each time.
 */
const NO_NAMES: Names = {};

interface Names {
  lastName?: string;
  pnr?: string;
}

/** Opens the lists of the trip in progress, or of the one that is named, which then becomes the current one. */
export function useReravoZozHeaderController(legCode: string, prevScreen?: string, trip: Names = NO_NAMES) {
  const navigation = useNavigation<CheckinParams>();
  const dispatch = useAppDispatch();
  const { currentFlight } = useFlightDetail(trip);
  const { setSelectedLegCode } = useReservationFlow();
  const { getPaxesOnTheListByLeg, getPaxesWithCheckinByLeg } = usePassengerCKIStatus({
    ...trip,
    legCode,
  });
  const isUpgradeList = currentFlight.isUpgradeListByLegCode(legCode);
  // Passengers on the list are enough by themselves; the second count matters just for a standby
  // trip.
  const isWaiting =
    getPaxesOnTheListByLeg(legCode).length > 0 ||
    (currentFlight.isStandBy && getPaxesWithCheckinByLeg(legCode, false, false).length > 0);

  return {
    isWaiting,
    showActionableUpgradeStandby: isUpgradeList || isWaiting,
    /** Both lists are of the next flight; they begin with the upgrades unless the button has named the other one. */
    redirectUpgradeStandbyList: (leg: string, isStandby = false): void => {
      // Picks the flight to open with. If the leg's flights are A and B and the next departure's
      // `bookedCodes` hold B, B is taken; with no match it falls back to A.
      const next = currentFlight.getLegByCode(leg)?.getNextDeparture(Date.now());
      const flights = currentFlight.getSegmentsByLegCode(leg);
      const flight = flights.find(({ segmentCode }) => next?.bookedCodes.includes(segmentCode)) ?? flights[0];
      setSelectedLegCode(leg);
      // For a flight with a hidden stop, the code of its departure segment is stored instead of
      // its own. A leg without flights stores an empty string.
      dispatch(selectedSegmentUpgrade(flight?.hiddenStop?.departureSegment ?? flight?.segmentCode ?? ''));
      const lists = { legCode: leg, isStandby };
      if (prevScreen === CheckinScreens.CHECKING_REVIEW) {
        navigation.navigate(CheckinScreens.STAND_BY_UPGRADE_LIST, lists);
      } else {
        navigateToStandByUpgradeListFromCKI(navigation, lists);
      }
    },
  };
}

/**
 * The width limit here and the shrinking text below let a long translation give way, so the
 * chevron stays inside the row.
 */
const Link = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: 4px;
  max-width: 100%;
`;

const Words = styled(TextBase)`
  flex-shrink: 1;
`;
