import { useIsMutating } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { navigateHomeToReservationOnHold } from '@/core/navigation/navigateCheckin';
import { useNavigation } from '@/core/navigation/navigation';
import { CheckinScreens, RootStackScreens } from '@/core/navigation/routes';
import { dropRemindersOfLeg } from '@/notifications/service/NotificationManager';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { pressButtonIropsMetrics } from '@/telemetry/trips/pressButtonIropsMetrics';
import { seatedPassengers } from '../models/checkinProgress';
import { firstScreenOf } from '../navigation/entrances';
import { useBPDeepLinkHandler, useIsBPLinkPending } from '../navigation/useBPDeepLinkHandler';
import { useEnterFlow } from '../navigation/useEnterFlow';
import { CONFIRM_PASSENGERS } from '../store/checkinKeys';
import { getCKIButtonText, handleShowingButtons } from './buttonDecision';
import type { IropsType } from './CheckinFlightInfoBoardingButton';
import type { CheckinStatus, LegOfTrip } from './useCheckinStatus';
import { useCheckinStatus } from './useCheckinStatus';

export interface CheckinButtonsProps extends LegOfTrip {
  comesFromHome?: boolean;
  isTripDetail?: boolean;
  /** What the screen is opened for; that of a trip's own screen always is. */
  isMain?: boolean;
  /** The confirmation of new flights names itself. */
  screen?: string;
  isCommercial?: boolean;
  typeIROPSDisclaimer?: IropsType;
  /** Of the buttons together; where there are none, it takes no room. */
  style?: StyleProp<ViewStyle>;
}

export function useHandleCKIButtons(props: CheckinButtonsProps) {
  const { isTripDetail = false, lastName, legCode, reservationCode, screen } = props;
  const navigation = useNavigation();
  const checkinStatus = useCheckinStatus(props);
  const { currentFlight, elegibilityUIModel } = checkinStatus;
  const verifyingCheckin = useIsMutating({ mutationKey: [CONFIRM_PASSENGERS, reservationCode, legCode] }) > 0;
  const leg = { legCode, checkinStatus: { ...checkinStatus, verifyingCheckin } };
  const shown = handleShowingButtons(leg);
  const confirmationIrops = screen !== undefined;

  const enterFlow = useEnterFlow(props);

  useHandleLegCode({ checkinStatus, isTripDetail, legCode });
  useNotifications({ checkinStatus, legCode });
  useBPDeepLinkHandler({
    isLoading: useLoadForLink(checkinStatus, isTripDetail, shown.showBoardingPassButton),
    navigationToCKI: navigation,
    onOpen: enterFlow,
    reservationCode,
    showBoardingPassButton: shown.showBoardingPassButton,
  });

  return {
    checkinStatus,
    enterFlow,
    shown,
    label: getCKIButtonText({ ...leg, confirmationIrops }),
    handleCheckinPress: (): void => {
      if (confirmationIrops) {
        const { transactionId } = currentFlight;
        const names = { lastName, reservationCode, screen, transactionId };
        pressButtonIropsMetrics({ ...names, buttonLabel: 'CheckIn', isCommercialWindow: props.isCommercial });
      }
      // The list keeps of them who is ready.
      enterFlow(checkinStatus.getPaxIdsWithoutCheckinByLeg(legCode));
      const isNobodyEligible =
        elegibilityUIModel.existData() &&
        seatedPassengers(currentFlight).every((each) => elegibilityUIModel.isCheckinRefused(each, legCode));
      const screenName = firstScreenOf(currentFlight, legCode, isNobodyEligible);
      if (screenName === CheckinScreens.RESERVATION_ON_HOLD) navigateHomeToReservationOnHold(navigation);
      else navigation.navigate(RootStackScreens.CHECKIN_STACK, { screen: screenName });
    },
  };
}

interface Leg {
  legCode: string;
  checkinStatus: CheckinStatus;
}

/** The trip's screen names its leg in the flow; and whether the passes may be shown is asked if nobody has yet. */
function useHandleLegCode({ checkinStatus, isTripDetail, legCode }: Leg & { isTripDetail: boolean }): void {
  const { setSelectedLegCode } = useReservationFlow();
  const follow = useEffectEvent((code: string) => {
    const { currentFlight, elegibilityRefetch, elegibilityUIModel, isBPAvailable } = checkinStatus;
    if (isTripDetail) setSelectedLegCode(code);
    if (isBPAvailable && currentFlight.allPaxesAlreadyCheckinByLeg(code) && !elegibilityUIModel.existData())
      elegibilityRefetch({ cancelRefetch: false });
  });
  useEffect(() => follow(legCode), [legCode]);
}

/** Where everybody has checked in, here or elsewhere, nobody needs a reminder. */
function useNotifications({ checkinStatus, legCode }: Leg): void {
  const { currentFlight, now } = checkinStatus;
  const { reservationCode } = currentFlight;
  const isOpen = currentFlight.isCKIAvailableByLeg(now, legCode);
  const isDone =
    checkinStatus.paxesIdsWithCheckinByLeg.length > 0 &&
    checkinStatus.getPaxIdsWithoutCheckinByLeg(legCode).length === 0;
  useEffect(() => {
    if (isOpen && isDone) dropRemindersOfLeg({ legCode, reservationCode });
  }, [isDone, isOpen, legCode, reservationCode]);
}

/**
 * The loading that a link to a boarding pass waits for on the trip's screen: the traveller may have checked in
 * elsewhere. Who has a pass already does not wait for the airline.
 */
function useLoadForLink(
  { names, refetchAddTrip }: CheckinStatus,
  isTripDetail: boolean,
  hasPass: boolean,
): boolean {
  const isWanted = useIsBPLinkPending(names.currentPnrCode) && isTripDetail;
  const [isLoaded, setIsLoaded] = useState(false);
  const load = useEffectEvent(async () => hasPass || refetchAddTrip());
  useEffect(() => {
    if (!isWanted) return;
    let isCurrent = true;
    load().then(() => isCurrent && setIsLoaded(true));
    return () => {
      isCurrent = false;
      setIsLoaded(false);
    };
  }, [isWanted]);
  return isWanted && !isLoaded;
}
