/*
 * Builds the press handler and the loading flag of the button that takes the offered flight. A
 * press goes one of two ways: an assigned flight is confirmed, stored as the exchange outcome and
 * followed by the confirmation screen, while any other is selected and followed by the summary
 * screen. Both ways share one lock, and both navigate only while the screen still has the focus.
 */
import { useRef } from 'react';
import { IropsScreens } from '@/core/navigation/iropsScreens';
import { useNavigation } from '@/core/navigation/navigation';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { getStore } from '@/core/store/access';
import { useStayingToast } from '@/design-system/components/toasts/useStayingToast';
import { reloadTrip } from '@/payments/checkout/reloadTrip';
import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { setExchangeOutcome } from '@/reservation/store/reserveFlowSlice';
import { pressButtonIropsMetrics } from '@/telemetry/trips/pressButtonIropsMetrics';
import { useFlightConfirmation } from '../banner/useFlightConfirmation';
import { useSelectFlightViewModel } from '../exchange/useSelectFlightViewModel';
import type { IropsParams } from '../routes';
import type { Disruption } from '../rules/disruption';
import { showOutdatedTrip } from '../shell/showOutdatedTrip';

interface Offer {
  trip: FlightDetail;
  disruption: Disruption;
  proposed?: LegEntry;
  /** The airline has booked the proposed flight already: the traveller only has to agree. */
  isAssigned: boolean;
}

/**
 * A disruption of another kind has no entry here, so its label is reported as undefined.
 */
const BUTTON_LABELS: Partial<Record<string, string>> = {
  [FLIGHT_STATUS.DELAYED]: 'bestMatchUnderstood',
  [FLIGHT_STATUS.EARLY]: 'bestMatchAcceptProposedFlight',
};

/** For a flight that the airline has booked itself: seats, bags and extras are where they belong. */
const NOTHING_LOST = {
  hasPaidBaggage: false,
  hasPaidExtras: false,
  hasSameNumberOfSegments: true,
  hasSeatsUnavailable: false,
  isAncillariesError: false,
  isSeatsError: false,
  wasSeatsServiceCalled: false,
};

/** Takes the flight that the airline offers. */
export function useFooterBestMatchAction({ disruption, trip, isAssigned, proposed }: Offer) {
  const navigation = useNavigation<IropsParams>();
  const { isLoading, selectFlight } = useSelectFlightViewModel();
  const { confirm, isConfirming } = useFlightConfirmation(IropsScreens.BEST_MATCH);
  const failure = useStayingToast();
  // A ref changes at once, so a second press is stopped even before the loading state has
  // rendered.
  const isAtWork = useRef(false);
  const { isCommercial, typeDisclaimerEffect } = disruption;
  const { lastName, reservationCode, transactionId } = trip;

  const takeAssigned = async (): Promise<void> => {
    // A failed confirmation has shown its own toast already, so there is nothing more to say here.
    if (!(await confirm(trip, disruption))) return;
    const legCodes = [trip.getLegCodeBySegment(disruption.segmentCode)];
    getStore().dispatch(
      setExchangeOutcome({
        exchangeType: 'involuntary',
        lastName,
        legCodes,
        reattachment: NOTHING_LOST,
        reservationCode,
      }),
    );
    // The outcome is stored before this check: the airline has the acceptance even if the
    // traveller has left the screen meanwhile.
    if (!navigation.isFocused()) return;
    navigation.navigate(IropsScreens.CONFIRMATION, { isElegibleForBonus: false, isVoluntaryFlow: false });
  };

  /** Somebody who travels along may have taken another flight meanwhile: then leads to the trip as it is now. */
  const lookAgain = async (): Promise<void> => {
    const reloaded = await reloadTrip(trip);
    // While the trip still has the disrupted segment, the selection failed for some other reason,
    // and the toast asking to retry stays.
    if (reloaded.getSegmentBySegmentCode(disruption.segmentCode) || !navigation.isFocused()) return;
    failure.hide();
    void showOutdatedTrip(reloaded, navigation);
  };

  const select = async (leg: LegEntry['leg']): Promise<void> => {
    const isSelected = await selectFlight(leg);
    if (!navigation.isFocused()) return;
    if (isSelected) return navigation.navigate(IropsScreens.FLIGHT_SUMMARY);
    failure.show({ text2: 'IROPS_FLIGHT_SELECTION_RETRY' });
    // Not awaited, so the button is free for another try while the trip reloads. If the reload
    // fails, the toast simply stays.
    void lookAgain().catch(() => undefined);
  };

  return {
    isLoadingAcceptFlight: isLoading || isConfirming,
    onPressSelectionFlight: async (): Promise<void> => {
      if (isAtWork.current || !proposed) return;
      isAtWork.current = true;
      failure.hide();
      // Sent before the outcome is known and not awaited: failed attempts are counted too, and
      // slow statistics don't hold up the traveller.
      void pressButtonIropsMetrics({
        buttonLabel: isCommercial ? BUTTON_LABELS[typeDisclaimerEffect] : undefined,
        exchanges: 'involuntary',
        flow: 'Irops',
        isCommercialWindow: isCommercial,
        isDelayed: typeDisclaimerEffect === FLIGHT_STATUS.DELAYED,
        isEarly: typeDisclaimerEffect === FLIGHT_STATUS.EARLY,
        lastName,
        reservationCode,
        screen: IropsScreens.BEST_MATCH,
        transactionId,
      });
      // The lock opens on rejection as well; otherwise one error would leave the button dead until
      // the screen is mounted anew.
      await (isAssigned ? takeAssigned() : select(proposed.leg)).finally(() => {
        isAtWork.current = false;
      });
    },
  };
}
