import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { isBeforeDateTimeByDays, isBeforeDateTimeToNow } from '@/core/dates/calendar';
import { storeFields } from '@/core/store/stored';
import { isRecord } from '@/core/validation/recordSchema';
import type { FlightStatusRecord } from '../model/flightRecords';

/** A flight of the watch list, with every field of the record that it was given. */
export type WatchedFlight = FlightStatusRecord;

/** `added` is false for a flight that the traveller has stopped following. */
export type WatchListEntry = WatchedFlight & { added: boolean };

export type WatchList = Record<string, WatchListEntry>;

interface FlightStatusState {
  /** Flights by segment code. */
  watchList: WatchList;
}

type FlagPayload = PayloadAction<{ flight: WatchedFlight; added: boolean }>;

const initialState: FlightStatusState = { watchList: {} };

/** The day of its departure is over, and it is in the air no more. */
export const hasPassed = (
  now: number,
  { estimatedArrivalTime, estimatedDepartureTime }: WatchedFlight,
): boolean =>
  isBeforeDateTimeByDays(now, estimatedDepartureTime) && !isBeforeDateTimeToNow(now, estimatedArrivalTime);

const follow = ({ watchList }: FlightStatusState, flight: WatchedFlight, added: boolean): void => {
  watchList[flight.segmentCode] = { ...flight, added };
};

const slice = createSlice({
  name: 'flightStatusSlice',
  initialState,
  reducers: {
    addFlightToWatchList: (state, { payload: { added, flight } }: FlagPayload) => {
      if (!hasPassed(Date.now(), flight)) follow(state, flight, added);
    },
    addFlightCollectionToWatchList: (state, { payload }: PayloadAction<{ flights: WatchedFlight[] }>) => {
      // One that the list knows stays as it is: the traveller may have taken it off.
      const unknown = payload.flights.filter(({ segmentCode }) => !(segmentCode in state.watchList));
      for (const flight of unknown) if (!hasPassed(Date.now(), flight)) follow(state, flight, true);
    },
    /** News of flights; those that the list does not hold are none of its business. */
    updateWatchedFlights: ({ watchList }, { payload }: PayloadAction<{ flights: WatchedFlight[] }>) => {
      for (const flight of payload.flights) {
        const entry = watchList[flight.segmentCode];
        if (entry) watchList[flight.segmentCode] = { ...entry, ...flight, added: entry.added };
      }
    },
    setAddedFlagToFlight: (state, { payload: { added, flight } }: FlagPayload) =>
      follow(state, flight, added),
    removeFlighFromWatchList: (state, { payload }: PayloadAction<{ segmentCode: string }>) => {
      delete state.watchList[payload.segmentCode];
    },
  },
});

export const {
  addFlightToWatchList,
  // Kept, though nothing uses it yet.
  addFlightCollectionToWatchList,
  updateWatchedFlights,
  setAddedFlagToFlight,
  removeFlighFromWatchList,
} = slice.actions;

export const flightStatusSlice = slice.reducer;
export const flightStatusStored = storeFields<FlightStatusState>('flightStatusSlice', ['watchList'], {
  isEntry: isRecord,
});
