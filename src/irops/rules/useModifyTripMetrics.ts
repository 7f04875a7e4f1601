/*
 * Sends button presses to monitoring with the trip and its disruption added, so that a screen
 * passes only what was pressed. The hook reads the current trip, takes its disruption from
 * useIropsViewModel and returns two senders; the one for form fields looks up a label and goes
 * through the other.
 */
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { pressButtonIropsMetrics } from '@/telemetry/trips/pressButtonIropsMetrics';
import { readExchange } from '../exchange/session';
import { useIropsViewModel } from './useIropsViewModel';

/** What monitoring calls a change of each field of the form. */
const FIELD_LABELS = {
  arrivalForm: 'toModifyTrip',
  departureDateForm: 'dateModifyTrip',
  departureForm: 'fromModifyTrip',
};

interface Press {
  buttonLabel: string;
  changeFareFamily?: boolean;
  newFareFamily?: string;
  screen?: string;
}

/** Records what a traveller presses on the way to a change by choice. */
export function useModifyTripMetrics() {
  const { lastName, reservationCode, transactionId } = useFlightDetail().currentFlight;
  // A press counts as commercial while the view model leaves isCommercial undefined.
  const { isCommercial = true, typeDisclaimerEffect } = useIropsViewModel({
    currentPnrCode: reservationCode,
    lastName,
  });
  // press is spread first, so the fixed fields win over it. An empty transactionId on the trip
  // gives way to the one from the exchange session.
  const sendMetrics = ({ screen = 'ModifyTrips', ...press }: Press): void => {
    pressButtonIropsMetrics({
      ...press,
      exchanges: 'voluntary',
      flow: 'Irops',
      isCanceled: typeDisclaimerEffect === FLIGHT_STATUS.CANCELLED,
      isDelayed: typeDisclaimerEffect === FLIGHT_STATUS.DELAYED,
      isEarly: typeDisclaimerEffect === FLIGHT_STATUS.EARLY,
      isCommercialWindow: isCommercial,
      lastName,
      reservationCode,
      screen,
      transactionId: transactionId || readExchange().transactionId,
    });
  };
  return {
    sendMetrics,
    handleTripChangeSendMetrics: (inputChange: keyof typeof FIELD_LABELS): void =>
      sendMetrics({ buttonLabel: FIELD_LABELS[inputChange] }),
  };
}
