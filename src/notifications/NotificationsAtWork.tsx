import { useEffect, useRef } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { useAllFlightsViewModel } from '@/reservation/data/AllFlightsProvider';
import { useNotificationEvents } from './centre/useNotificationEvents';
import { repeatUnsentConsents } from './preferences/recordPushConsents';
import { useReminders } from './reminders/useReminders';
import { receiveTestPushes } from './service/testPushes';
import { resetZQFlightWidget } from './widget/nextTripOnWidget';

/** Reminders, taps and the home screen's widget, for as long as the app runs. All need to know the trips. */
export default function NotificationsAtWork() {
  useUnsentConsents();
  return useAllFlightsViewModel().hasLoaded && <WithTrips />;
}

/** Once, when it is known who speaks: the records name the member. */
function useUnsentConsents(): void {
  const isKnown = useAppSelector(
    ({ profileSlice }) => !profileSlice.isLogeedIn || profileSlice.profileData !== null,
  );
  const isDue = useRef(true);
  useEffect(() => {
    if (!isKnown || !isDue.current) return;
    isDue.current = false;
    repeatUnsentConsents();
  }, [isKnown]);
}

function WithTrips() {
  const { allFlights } = useAllFlightsViewModel();
  useReminders();
  useNotificationEvents();
  useEffect(() => resetZQFlightWidget(allFlights), [allFlights]);
  useEffect(receiveTestPushes, []);
  return null;
}
