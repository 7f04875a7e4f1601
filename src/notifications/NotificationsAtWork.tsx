import { useEffect } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { useAllFlightsViewModel } from '@/reservation/data/AllFlightsProvider';
import { useNotificationEvents } from './centre/useNotificationEvents';
import { recordUnsentConsents } from './preferences/recordPushConsents';
import { useReminders } from './reminders/useReminders';
import { receiveTestPushes } from './service/testPushes';
import { resetZQFlightWidget } from './widget/nextTripOnWidget';

/** Reminders, taps and the home screen's widget, for as long as the app runs. All need to know the trips. */
export default function NotificationsAtWork() {
  return useAllFlightsViewModel().hasLoaded && <WithTrips />;
}

function WithTrips() {
  const { allFlights } = useAllFlightsViewModel();
  const isKnown = useAppSelector(
    ({ profileSlice }) => !profileSlice.isLogeedIn || profileSlice.profileData !== null,
  );
  useReminders();
  useNotificationEvents();
  useEffect(() => resetZQFlightWidget(allFlights), [allFlights]);
  useEffect(receiveTestPushes, []);
  // The records name the member, whom nobody knows at the start.
  useEffect(() => {
    if (isKnown) recordUnsentConsents();
  }, [isKnown]);
  return null;
}
