import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useMinute } from '@/core/dates/useMinute';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { getStore, readState } from '@/core/store/access';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useAllFlightsViewModel } from '@/reservation/data/AllFlightsProvider';
import { flightStatusEvent } from '@/reservation/data/status/flightStatusEvent';
import { momentAt } from '@/reservation/model/airportTime';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { Events, SubFunnels } from '@/telemetry/analytics/vocabulary';
import type { FlightStatusRecord } from '../model/flightRecords';
import { flightSegmentToFlightStatusTransformer } from '../model/flightRecords';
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
  filterFlightsFromMyTrips,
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

const segmentsOf = (trips: readonly FlightDetail[]) =>
  filterFlightsFromMyTrips(
    null,
    trips.filter(({ isRefunded }) => !isRefunded),
  );

/** Has the list follow the trips: their flights come with what the trip knows of them, and go with it. */
function followTrips(trips: readonly FlightDetail[]): void {
  const { dispatch } = getStore();
  const segments = segmentsOf(trips);
  for (const entry of Object.values(readWatchList())) {
    const isBooked = segments.some(({ segmentCode }) => segmentCode === entry.segmentCode);
    if (entry.flow === MY_TRIPS && !isBooked) dispatch(removeFlighFromWatchList(entry));
  }
  for (const segment of segments) {
    const segmentFlightStatus = { status: segment.status || FLIGHT_STATUS.SCHEDULED };
    const booked = flightSegmentToFlightStatusTransformer({ ...segment, segmentFlightStatus }, MY_TRIPS);
    const live = { ...segment.flightStatus, segmentCode: segment.segmentCode } as FlightStatusRecord;
    addToWatchlistFromMyTrips({ ...booked, ...live }, readWatchList(), dispatch);
    dispatch(updateWatchedFlights({ flights: [live] }));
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
  const { data, isLoading } = useQuery({
    queryKey: ['flightTracker', 'watchList'],
    queryFn: () => renewWatchList(withTrips ? allFlights : undefined),
    enabled: isActive && isFocused && hasLoaded,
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
    const isBooked = segmentsOf(allFlights).some(({ segmentCode }) => segmentCode === flight.segmentCode);
    dispatch(isBooked ? setAddedFlagToFlight({ added: false, flight }) : removeFlighFromWatchList(flight));
  };

  if (isWatched) return { isWatched, toggle: remove };
  return { isWatched, toggle: hasPassed(now, flight) ? undefined : add };
}
