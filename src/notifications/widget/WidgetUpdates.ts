import { useEffect } from 'react';
import { useAllFlightsViewModel } from '@/reservation/data/AllFlightsProvider';
import { resetZQFlightWidget } from './nextTripOnWidget';

/** Keeps the home screen's widget on the traveller's next trip for as long as the app runs. */
export default function WidgetUpdates() {
  const { allFlights, hasLoaded } = useAllFlightsViewModel();
  useEffect(() => {
    if (hasLoaded) resetZQFlightWidget(allFlights);
  }, [allFlights, hasLoaded]);
  return null;
}
