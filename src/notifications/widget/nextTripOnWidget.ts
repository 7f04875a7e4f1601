import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { WidgetManager } from './WidgetManager';
import { WidgetManagerModels } from './widgetData';

/** The trip on the widget and the state that it shows; unknown until the app has spoken to it once. */
let shown: string | undefined;

/** Shows the first trip of the list that is still ahead, if the widget doesn't already. */
export function updateZQFlightWidget(trips: readonly FlightDetail[]): void {
  const next = trips.find((trip) => !trip.isPastReservation(Date.now()));
  if (!next) return;
  // Several trips may have been refreshed at the same moment.
  const state = `${next.reservationCode} ${next.lastUpdated}`;
  if (state === shown) return;
  shown = state;
  WidgetManager.update(WidgetManagerModels.UpdateFlight(next));
}

/** Brings the widget in line with a list that has lost a trip: the next one shows, or none. */
export function resetZQFlightWidget(trips: readonly FlightDetail[]): void {
  if (trips.some((trip) => !trip.isPastReservation(Date.now()))) updateZQFlightWidget(trips);
  else if (shown !== '') {
    shown = '';
    WidgetManager.reset();
  }
}
