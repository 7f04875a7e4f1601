/*
 * Shows the chosen flight with its passengers and seats, and lets the traveller confirm it or ask
 * for a refund. The controller supplies the flight, the seats and the actions, and `useLiveOffer`
 * turns the flight into what the card shows. The screen keeps no state of its own.
 */
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { FareFamilyIconText } from '@/reservation/leg-card/fare-family/FareFamilyIconText';
import { ReravoZozComponent } from '@/reservation/leg-card/ReravoZozComponent';
import { IROPS } from '@/telemetry/screens/boundaries';
import { OriginalFlight } from '../change/OriginalFlightModal';
import { ButtonRefund } from '../refund/ButtonRefund';
import { IropsBoundary } from '../shell/IropsBoundary';
import { OfferHeader } from './OfferHeader';
import { PassengersBestMatch } from './PassengersBestMatch';
import { useFlightSummaryController } from './useFlightSummaryController';
import { useLiveOffer } from './useLiveOffer';

/** The flight that was chosen in place of a disrupted one, before it is booked. */
export const FlightSummary = () => (
  <IropsBoundary boundaryType={IROPS.FLIGHT_SUMMARY}>
    <OfferHeader hiddeContact />
    <Summary />
  </IropsBoundary>
);

/**
 * While the confirmation is loading, the passenger list gets no `onPress`, so a seat cannot be
 * changed from here under a booking in progress.
 */
function Summary() {
  const summary = useFlightSummaryController();
  // Without a flight the card is left out altogether, unlike on the best match screen, where it
  // shows a loading state. The passengers and the original flight appear either way.
  const { flight, isSoon } = useLiveOffer(summary.newFlight);
  return (
    <FlowScreen
      heading="IROPS_FLIGHTSUMMARY_TITLE"
      detail="IROPS_FLIGHTSUMMARY_FREE"
      footer={
        <>
          <AppButton
            copyID="IROPS_FLIGHTSUMMARY_CONFIRM_BUTTON"
            isDisabled={summary.disableConfirm}
            isLoading={summary.isLoading}
            onPress={summary.onPressConfirmNewflight}
          />
          <ButtonRefund screen={IROPS.FLIGHT_SUMMARY} />
        </>
      }
    >
      {flight && (
        <ReravoZozComponent
          legInfo={flight}
          indexOfLeg={0}
          disableIropsCurrenFlight
          showBasicInfo={!isSoon}
          underlineDetails
        >
          <FareFamilyIconText fareFamily={flight.leg.fareFamily} modalStackBehavior="push" underlineFares />
        </ReravoZozComponent>
      )}
      <PassengersBestMatch
        passengers={summary.passengers}
        seatOf={summary.seatOf}
        onPress={summary.isLoading ? undefined : summary.choosePassengerSeat}
      />
      <OriginalFlight />
    </FlowScreen>
  );
}
