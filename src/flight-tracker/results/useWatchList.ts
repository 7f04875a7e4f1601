import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { momentAt } from '@/core/dates/airportTime';
import { useMinute } from '@/core/dates/useMinute';
import { getStore, readState } from '@/core/store/access';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useAllFlightsViewModel } from '@/reservation/data/AllFlightsProvider';
import { flightStatusEvent } from '@/reservation/data/status/flightStatusEvent';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { Events, SubFunnels } from '@/telemetry/analytics/vocabulary';
import type { FlightStatusRecord } from '../model/flightRecords';
import { flightsOfTrips } from '../model/tripFlights';
import { findAgain } from '../services/findFlights';
import type { WatchList } from '../store/flightStatusSlice';
import {
  addFlightToWatchList,
  hasPassed,
  removeFlighFromWatchList,
  setAddedFlagToFlight,
  updateWatchedFlights,
} from '../store/flightStatusSlice';
import {
  addToWatchlistFromMyTrips,
  isFlightInWatchlist,
  MY_TRIPS,
  removePassedFlightsFromWatchlist,
} from '../store/watchList';

const readWatchList = (): WatchList => readState().flightStatusSlice.watchList;

const useWatchListEntries = (): WatchList => useAppSelector((state) => state.flightStatusSlice.watchList);

const followedOf = (watchList: WatchList): FlightStatusRecord[] =>
  Object.values(watchList)
    .filter(({ added }) => added)
    .sort((one, other) => momentAt(one.estimatedDepartureTime) - momentAt(other.estimatedDepartureTime));

/** The flights that the traveller follows, in order of departure. */
export const useFollowedFlights = (): FlightStatusRecord[] => followedOf(useWatchListEntries());

/** Has the list follow the trips: their flights come with what the trip knows of them, and go with it. */
function followTrips(trips: readonly FlightDetail[]): void {
  const { dispatch } = getStore();
  const booked = flightsOfTrips(Date.now(), trips);
  for (const entry of Object.values(readWatchList())) {
    const isBooked = booked.some(({ flight }) => flight.segmentCode === entry.segmentCode);
    if (entry.flow === MY_TRIPS && !isBooked) dispatch(removeFlighFromWatchList(entry));
  }
  for (const { flight, hasNews } of booked) {
    const entry = readWatchList()[flight.segmentCode];
    if (!entry) addToWatchlistFromMyTrips(flight, readWatchList(), dispatch);
    // A mere plan does not replace what the status service has said.
    else if (hasNews || !entry.lastUpdated)
      dispatch(updateWatchedFlights({ flights: [{ ...flight, flow: entry.flow }] }));
  }
}

/** Whether every followed flight could be asked for. One that could not keeps its last word. */
async function renewWatchList(trips?: readonly FlightDetail[]): Promise<boolean> {
  removePassedFlightsFromWatchlist(readWatchList(), getStore().dispatch);
  if (trips) followTrips(trips);
  const answers = await Promise.allSettled(followedOf(readWatchList()).map(findAgain));
  return answers.every(({ status }) => status === 'fulfilled');
}

/** Brings the watch list up to date whenever the traveller turns to it. */
export function useWatchList(withTrips: boolean, isActive: boolean) {
  const { allFlights, hasLoaded } = useAllFlightsViewModel();
  const isFocused = useIsFocused();
  const isOnShow = isActive && isFocused && hasLoaded;
  // Trips also come and change under the open list: after a login, for one.
  useEffect(() => {
    if (withTrips && isOnShow) followTrips(allFlights);
  }, [allFlights, isOnShow, withTrips]);
  const { data, isLoading } = useQuery({
    queryKey: ['flightTracker', 'watchList'],
    queryFn: () => renewWatchList(withTrips ? allFlights : undefined),
    enabled: isOnShow,
    gcTime: 0,
    refetchOnWindowFocus: true,
    refetchOnReconnect: true,
  });
  return {
    // Once there are cards, they stay while they are renewed.
    isFetching: isLoading,
    isLoading: isActive && data === undefined,
    isStale: data === false,
    watchListLenght: useFollowedFlights().length,
  };
}

export function useWatchListController(withTrips = false, isActive = false) {
  return useWatchList(withTrips, isActive);
}

/** Whether a flight is followed, and the press that changes it; none for a flight that has passed. */
export function useWatchAction(flight: FlightStatusRecord) {
  const dispatch = useAppDispatch();
  const { allFlights } = useAllFlightsViewModel();
  const now = useMinute();
  const isWatched = isFlightInWatchlist(flight.segmentCode, useWatchListEntries());

  const add = (): void => {
    dispatch(addFlightToWatchList({ added: true, flight }));
    flightStatusEvent({
      event: Events.TRACK_FLIGHT,
      flightStatus: flight,
      subFunnelName: SubFunnels.FLIGHT_STATUS,
    });
  };
  const remove = (): void => {
    // A trip would bring its flight back, had the list forgotten it.
    const isBooked = flightsOfTrips(now, allFlights).some(
      (each) => each.flight.segmentCode === flight.segmentCode,
    );
    dispatch(isBooked ? setAddedFlagToFlight({ added: false, flight }) : removeFlighFromWatchList(flight));
  };

  if (isWatched) return { isWatched, toggle: remove };
  return { isWatched, toggle: hasPassed(now, flight) ? undefined : add };
}
