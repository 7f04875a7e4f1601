import type { Dispatch } from '@reduxjs/toolkit';
import { isBeforeDateTimeByDays } from '@/core/dates/calendar';
import type { WatchedFlight, WatchList } from './flightStatusSlice';
import { addFlightToWatchList, hasPassed, removeFlighFromWatchList } from './flightStatusSlice';

/** Marks the flights that came from the traveller's own trips. */
export const MY_TRIPS = 'myTrips';

/** Like `isFlightInWatchlist`, with the arguments the other way round; undefined for a flight that is not listed. */
// Kept, though nothing uses it yet.
export const isFlightAddedInWatchList = (watchList: WatchList, flight: WatchedFlight): boolean | undefined =>
  watchList[flight.segmentCode]?.added;

/** Whether the traveller follows a flight; the list also holds those that were taken off it. */
export const isFlightInWatchlist = (segmentCode: string, watchList: WatchList): boolean =>
  watchList[segmentCode]?.added ?? false;

/** Follows a flight of a trip, unless the list knows it already: the traveller may have taken it off. */
export function addToWatchlistFromMyTrips(
  flight: WatchedFlight | undefined,
  watchList: WatchList,
  dispatch: Dispatch,
): void {
  if (!flight?.segmentCode || !flight.estimatedDepartureTime || flight.segmentCode in watchList) return;
  if (!hasPassed(Date.now(), flight)) dispatch(addFlightToWatchList({ added: true, flight }));
}

export function removePassedFlightsFromWatchlist(watchList: WatchList, dispatch: Dispatch): void {
  for (const entry of Object.values(watchList)) {
    if (hasPassed(Date.now(), entry)) dispatch(removeFlighFromWatchList(entry));
  }
}

/** The booked segments that leave today or later. */
// Kept, though nothing uses it yet.
export const activeFlightsBeforeExpired = <Segment extends { departureDateTime?: string }>(
  now: number,
  segments: readonly Segment[],
): Segment[] => segments.filter(({ departureDateTime }) => !isBeforeDateTimeByDays(now, departureDateTime));

/** Every booked segment of the trips, in their order. */
// Kept, though nothing uses it yet.
export const filterFlightsFromMyTrips = <Segment extends object>(
  _watchList: unknown,
  reservations: readonly { bookedLegCollection: readonly { segments: readonly Segment[] }[] }[],
) =>
  reservations
    .flatMap(({ bookedLegCollection }) => bookedLegCollection.flatMap(({ segments }) => segments))
    .map((segment) => ({ ...segment, added: true, flow: MY_TRIPS }));
