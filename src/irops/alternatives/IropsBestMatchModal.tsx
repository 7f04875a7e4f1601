/*
 * Opens a sheet over Home when a flight has moved a little, and lets the traveller confirm the new
 * time or put the question off. The hook below gathers the trip, the disruption and an earlier
 * acceptance, and derives from them whether the sheet is open; nothing sets that directly.
 * Confirming sends two events and then the confirmation itself. Closing merely remembers the
 * change that was asked about.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { isEarlyOrDelayed } from '@/core/reservation/flightStatus';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { SheetBody } from '@/design-system/components/flow/SheetBody';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { FareFamilyIconText } from '@/reservation/leg-card/fare-family/FareFamilyIconText';
import { ReravoZozComponent } from '@/reservation/leg-card/ReravoZozComponent';
import { Screens } from '@/telemetry/screens/customEvents';
import { onEventTime } from '@/telemetry/trips/disruptionEvents';
import { pressButtonIropsMetrics } from '@/telemetry/trips/pressButtonIropsMetrics';
import { useIsAccepted } from '../banner/flightConfirmation';
import { movedFlight } from '../banner/movedFlight';
import { useFlightConfirmation } from '../banner/useFlightConfirmation';
import { headerDelayedText } from '../rules/disruptionTexts';
import { isSmallChange } from '../rules/isSmallChange';
import { useIropsViewModel } from '../rules/useIropsViewModel';
import { assignedFlight } from './assignedFlight';

/**
 * Both values are needed to find a reservation, and they go into the events as well.
 */
interface Trip {
  lastName: string;
  reservationCode: string;
}

/** Asks over Home whether a slightly moved flight still suits the traveller; nothing for any other trip. */
export default function IropsBestMatchModal(trip: Trip) {
  // While the confirmation is under way, `isConfirming` takes away the back action and disables
  // the close button. Dragging and pressing the backdrop are off at all times, so the sheet goes
  // away through its buttons, the back action or a change in the conditions behind `isOpen`.
  const { bestMatchFlight, close, confirm, disruption, isConfirming, isOpen } =
    useIropsBestMatchModalController(trip);
  const { iropsDisclaimerProps, typeDisclaimerEffect } = disruption;
  // Some effects may have no heading; the text is compared with an empty one below so that no
  // blank heading is rendered.
  const title = headerDelayedText(typeDisclaimerEffect, false, false);
  return (
    <CustomBottomSheetModal
      visible={isOpen}
      enableDynamicSizing
      disableBackdropPress
      enablePanDownToClose={false}
      onBack={isConfirming ? undefined : close}
      testID="smallChange"
    >
      <SheetBody>
        {title !== '' && <TextBase copyID={title} textType="title3" role="heading" />}
        <TextBase
          copyID="IROPS_RECOGNITION_DISCLAIMER_TWO"
          copyIDOptions={movedFlight(iropsDisclaimerProps.iropsSegment)}
          textType="body1"
        />
        <TextBase copyID="IROPS_BEST_MATCH_MODAL_MESSAGE_APOLOGIZE" fontColor="TextSeconday" />
        <TextBase copyID="IROPS_BEST_MATCH_MODAL_HEADER" textType="headline" role="heading" />
        {bestMatchFlight ? (
          <ReravoZozComponent
            legInfo={bestMatchFlight}
            indexOfLeg={0}
            disableIropsCurrenFlight
            hideBottomButtons
            showBasicInfo
          >
            <FareFamilyIconText fareFamily={bestMatchFlight.leg.fareFamily} modalStackBehavior="push" />
          </ReravoZozComponent>
        ) : (
          <TextBase copyID="IROPS_UNABLE_FLIGHTS" fontColor="TextSeconday" />
        )}
        <AppButton copyID="IROPS_BEST_MATCH_MODAL_BOTON_CONFIRM" isLoading={isConfirming} onPress={confirm} />
        <AppButton
          appearance="outline"
          copyID="IROPS_BEST_MATCH_MODAL_BOTON_CLOSE"
          isDisabled={isConfirming}
          onPress={close}
        />
      </SheetBody>
    </CustomBottomSheetModal>
  );
}

function useIropsBestMatchModalController({ lastName, reservationCode }: Trip) {
  // The same `now` goes into the test for a small change and into the search for the assigned
  // flight, so both judge the trip at one moment.
  const now = useMinute();
  const isFocused = useIsFocused();
  const { enableBestMatchModal } = useStorefront();
  const { currentFlight } = useFlightDetail({ lastName, pnr: reservationCode });
  const disruption = useIropsViewModel({ currentPnrCode: reservationCode, lastName });
  const { confirm, isConfirming } = useFlightConfirmation(Screens.HOME);
  const { isCommercial, iropsDisclaimerProps, segmentCode, typeDisclaimerEffect } = disruption;
  const isAccepted = useIsAccepted(currentFlight, disruption);
  // Identifies a change by segment and departure. If the sheet was closed for a departure at 10:00
  // and the flight then moves to 10:15, the text differs and the question returns. It is kept in
  // component state, so a new mount asks again.
  const change = `${segmentCode} ${iropsDisclaimerProps.iropsSegment.departureDateTime}`;
  // Whoever has closed the modal finds its question on the trip; it comes back only when the flight moves again.
  const [closedFor, setClosedFor] = useState('');

  // All four conditions must hold: the storefront has the modal switched on, the flight is early
  // or delayed, the change is small, and nobody has checked in for the segment. A single
  // checked-in passenger is enough to keep the question away.
  const isAsked =
    enableBestMatchModal &&
    isEarlyOrDelayed(typeDisclaimerEffect) &&
    isSmallChange(now, currentFlight, segmentCode) &&
    !currentFlight.somePaxHasCKINBySegment(segmentCode);

  // Leaving Home hides the sheet without counting as an answer, so it is back when the screen
  // regains focus. After a confirmation nothing closes it by hand either: it goes once
  // `isAccepted` turns true.
  const isOpen = isFocused && isAsked && !isAccepted && closedFor !== change;
  // A ref, because the time is needed for an event alone and setting it should not cause another
  // render.
  const shownAt = useRef(0);
  // Depends on `isOpen` alone, so renders while the sheet is up do not restart the clock, but each
  // new opening does.
  useEffect(() => {
    if (isOpen) shownAt.current = Date.now();
  }, [isOpen]);

  return {
    bestMatchFlight: assignedFlight(now, currentFlight, segmentCode),
    // Sends nothing: the change counts as put off, not as refused.
    close: () => setClosedFor(change),
    // None of the three calls is awaited, so the events do not hold up the confirmation; its
    // progress comes back through `isConfirming`.
    confirm: (): void => {
      void pressButtonIropsMetrics({
        buttonLabel: 'IROPS_BEST_MATCH_MODAL_BOTON_CONFIRM',
        flow: 'Irops',
        isCommercialWindow: isCommercial,
        isEarly: typeDisclaimerEffect === 'Early',
        isDelayed: typeDisclaimerEffect === 'Delayed',
        lastName,
        reservationCode,
        screen: Screens.HOME,
      });
      // Reports how long the sheet was open in whole seconds, as text: 12,400 ms gives '12' and
      // 12,500 ms gives '13'.
      void onEventTime({
        button: 'confirmBestMatchModal',
        time: String(Math.round((Date.now() - shownAt.current) / 1000)),
        isCanceled: false,
        isDelayed: typeDisclaimerEffect === 'Delayed',
        lastName,
        reservationCode,
        screen: Screens.HOME,
        transactionId: currentFlight.transactionId,
      });
      // This is the `confirm` from `useFlightConfirmation`, not the property being defined here; a
      // property name does not shadow the variable, so there is no recursion.
      void confirm(currentFlight, disruption);
    },
    disruption,
    isConfirming,
    isOpen,
  };
}
