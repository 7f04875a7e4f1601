/*
 * Prepares the telemetry of the notification centre, so that callers need not gather trip details
 * themselves. The trip in progress is looked up by its reservation code, and its details are
 * spread into both the button event and the event for an empty centre.
 */
import { useAllFlightsViewModel } from '@/reservation/data/AllFlightsProvider';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { CustomEvents, CustomEventsTypes } from '@/telemetry/screens/customEvents';
import { showComponentIrops } from '@/telemetry/trips/disruptionEvents';
import { pressButtonIropsMetrics } from '@/telemetry/trips/pressButtonIropsMetrics';

export function useNotificationCenterMetrics() {
  const { currentPnrCode } = useReservationFlow();
  const current = useAllFlightsViewModel().allFlights.find(
    ({ reservationCode }) => reservationCode === currentPnrCode,
  );
  // When no flight matches the current code, find gives undefined and the three fields become
  // empty strings, so an event can still be sent without a trip.
  const { lastName = '', reservationCode = '', transactionId = '' } = current ?? {};
  const trip = { flow: 'app', lastName, reservationCode, transactionId };

  return {
    sendMetrics: ({
      buttonLabel,
      screen = 'MoreAndPreferences',
    }: {
      buttonLabel?: string;
      screen?: string;
    }) => pressButtonIropsMetrics({ ...trip, buttonLabel, exchanges: '-', involuntaryExchange: '-', screen }),
    sendEmptyMetric: () =>
      showComponentIrops({
        ...trip,
        component: CustomEvents.EMPTY_NOTIFICATION_CENTER,
        customEventName: CustomEvents.EMPTY_NOTIFICATION_CENTER,
        customEventType: CustomEventsTypes.EMPTY_NOTIFICATION_CENTER_IROPS,
        screen: 'notificationCenter',
      }),
  };
}
