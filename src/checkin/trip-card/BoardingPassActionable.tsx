/*
 * Shows the button to a leg's boarding passes and decides what a press does: open the passes, or
 * explain why none are given. The hook reads the passes held on the device, compares them with the
 * trip and has them fetched again if some are missing or outdated. The refusals in the eligibility
 * answer then settle both the count on the button and the outcome of a press. Whether the button
 * is in sight is passed on too, for the bar of passes elsewhere.
 */
import { useRef, useState } from 'react';
import { formatDateReravoZoz } from '@/core/dates/tripLabels';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { useButtonInSight } from '../boarding-pass/bar/buttonInSight';
import type { PassRecord } from '../boarding-pass/passes';
import { passesOf, passesToOpen } from '../boarding-pass/passes';
import { useMostPasses } from '../boarding-pass/useMostPasses';
import { passScreenOf } from '../navigation/entrances';
import { useConfirmPassengers } from '../store/useConfirmPassengers';
import type { IropsType } from './CheckinFlightInfoBoardingButton';
import { CheckinFlightInfoBoardingButton, iropsTypeOf } from './CheckinFlightInfoBoardingButton';
import { useFareFamilyLook } from './fareFamilyLook';
import { CKIInelegibleBSModal } from './ineligible/CKIInelegibleBSModal';
import type { CheckinStatus } from './useCheckinStatus';
import { VisibilitySensor } from './VisibilitySensor';

interface BoardingPassActionableProps {
  checkinStatus: CheckinStatus;
  /** The screen's main button: the bar of the passes shows only while it can't be seen. */
  isMain: boolean;
  /** The leg's own status without it. */
  typeIROPSDisclaimer?: IropsType;
  /** Names trip and leg in the flow. */
  enterFlow: () => void;
}

/** The button to a leg's boarding passes; where the airline refuses them all, it says why instead. */
export function BoardingPassActionable(props: BoardingPassActionableProps) {
  const { checkinStatus, isMain, typeIROPSDisclaimer } = props;
  const { currentLastName, currentLegCode } = checkinStatus.names;
  const sheet = useRef<SheetModalControls>(null);
  // `onVisible` belongs to the sensor and is taken out before the rest is spread onto the button.
  // The sheet is looked up at the press, since its ref is still empty when this hook first runs.
  const { onVisible, ...button } = useBoardingPassActionable(props, () => sheet.current?.present());
  return (
    <VisibilitySensor disabled={!isMain} onChange={onVisible}>
      <CheckinFlightInfoBoardingButton
        {...button}
        hasBoardingPass
        isCancelled={checkinStatus.isCancelledIrops}
        typeIROPSDisclaimer={typeIROPSDisclaimer ?? iropsTypeOf(checkinStatus.legStatus)}
      />
      <CKIInelegibleBSModal
        ref={sheet}
        isBoardingPass
        currentLastName={currentLastName}
        currentLegCode={currentLegCode}
        subFunnelName={SubFunnels.TRIP_MANAGER}
        analyticsData={{ passenger_count: button.paxSize }}
      />
    </VisibilitySensor>
  );
}

/**
 * `explain` opens the sheet, which lets the hook decide on the outcome of a press without knowing
 * the component.
 */
function useBoardingPassActionable(
  { checkinStatus, enterFlow, isMain }: BoardingPassActionableProps,
  explain: () => void,
) {
  const { currentFlight, elegibilityUIModel, names } = checkinStatus;
  const { currentLegCode: legCode, currentPnrCode } = names;
  const navigation = useNavigation();
  const mostPasses = useMostPasses();
  // Only flights with a check-in count from here on; the first of them sets the fare family's
  // colour and title.
  const segments = checkinStatus.getAllSegmentsWithCKIByLeg(legCode);
  const { getFareFamilyColor, getFareFamilyTitle } = useFareFamilyLook(
    currentFlight,
    currentFlight.getFareFamilyByCode(legCode, segments[0]?.segmentCode),
  );

  // Passes from a check-in elsewhere, or from before another seat or a carry-on, come onto the device now: at the
  // airport there may be no connection.
  const held = useConfirmPassengers(names).confirmPassengersUIModel;
  // One list across all these flights, so a connection has the passes of both flights checked
  // together.
  const passes = segments.flatMap(({ segmentCode }) => passesOf(currentFlight, held, legCode, segmentCode));
  // A single missing or outdated pass makes the hook fetch for everybody checked in on the leg, as
  // no names are given. It is skipped above the device's limit: if `mostPasses` were 4, five
  // passengers would start no fetch.
  const isBehind = passes.some((pass) => pass.isPaxWithoutBoardingPass || pass.isOutdated);
  useConfirmPassengers({
    ...names,
    isReprintBP: isBehind && checkinStatus.paxesIdsWithCheckinByLeg.length <= mostPasses,
  });

  // Starts as visible, so the main button counts as in sight until the sensor says otherwise. A
  // button that is not the main one reports false throughout.
  const [isVisible, setIsVisible] = useState(true);
  useButtonInSight({ legCode, reservationCode: currentPnrCode }, isMain && isVisible);

  // A pass is withheld only if flight and passenger match within the same group. A passenger
  // refused on the second flight of a connection keeps the pass for the first.
  const refused = elegibilityUIModel.getAllIneligibleBoardingPassesByLeg(legCode);
  const isGiven = ({ passengerNameNumber, segmentCode }: PassRecord): boolean =>
    !refused.some(
      (group) =>
        group.segmentCode === segmentCode &&
        group.passengers.some((each) => each.passengerNameNumber === passengerNameNumber),
    );
  // Counts the passes to open at the current minute, less the refused ones, while a press looks at
  // all passes of the leg; the two lists need not be the same.
  const paxSize = passesToOpen(checkinStatus.now, currentFlight, held, legCode).filter(isGiven).length;
  const { arrivalAirport, departureAirport } = checkinStatus.getDepartureAndArrivalBPPreview(legCode);

  return {
    getFareFamilyColor,
    getFareFamilyTitle,
    paxSize,
    date: formatDateReravoZoz(checkinStatus.departure),
    legCodes: [departureAirport, arrivalAirport],
    onVisible: setIsVisible,
    onPress: (): void => {
      // Must come before the navigation, so that the flow already names this trip and leg when the
      // pass screen opens.
      enterFlow();
      // `some` is false for an empty list, so a leg without passes leads to the explanation as
      // well as one whose passes are all refused. One given pass is enough to open the screen.
      if (!passes.some(isGiven)) explain();
      else
        navigation.navigate(RootStackScreens.CHECKIN_STACK, {
          screen: passScreenOf(currentFlight, legCode, mostPasses),
        });
    },
  };
}
