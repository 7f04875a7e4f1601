import { useEffect } from 'react';
import { useAllFlightsViewModel } from '@/reservation/data/AllFlightsProvider';
import { useNotificationEvents } from './centre/useNotificationEvents';
import { useReminders } from './reminders/useReminders';
import { receiveTestPushes } from './service/testPushes';
import { resetZQFlightWidget } from './widget/nextTripOnWidget';

/** Reminders, taps and the home screen's widget, for as long as the app runs. All need to know the trips. */
export default function NotificationsAtWork() {
  return useAllFlightsViewModel().hasLoaded && <WithTrips />;
}

function WithTrips() {
  const { allFlights } = useAllFlightsViewModel();
  useReminders();
  useNotificationEvents();
  useEffect(() => resetZQFlightWidget(allFlights), [allFlights]);
  useEffect(receiveTestPushes, []);
  return null;
}
