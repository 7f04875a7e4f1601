import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { isBeforeDateTimeByDays } from '@/core/dates/calendar';
import { storeFields } from '@/core/store/stored';
import { isRecord } from '@/core/validation/recordSchema';

/** What the watch list needs to know of a flight; an entry keeps every field of the record it was given. */
interface WatchedFlight {
  segmentCode: string;
  estimatedDepartureTime?: string | null;
}

/** `added` is false for a flight that the traveller has stopped following. */
export type WatchListEntry = WatchedFlight & { added: boolean };

export type WatchList = Record<string, WatchListEntry>;

interface FlightStatusState {
  /** Flights by segment code. */
  watchList: WatchList;
}

type FlagPayload = PayloadAction<{ flight: WatchedFlight; added: boolean }>;

const initialState: FlightStatusState = { watchList: {} };

const hasPassed = ({ estimatedDepartureTime }: WatchedFlight): boolean =>
  isBeforeDateTimeByDays(Date.now(), estimatedDepartureTime);

const follow = ({ watchList }: FlightStatusState, flight: WatchedFlight, added: boolean): void => {
  watchList[flight.segmentCode] = { ...flight, added };
};

const slice = createSlice({
  name: 'flightStatusSlice',
  initialState,
  reducers: {
    addFlightToWatchList: (state, { payload: { added, flight } }: FlagPayload) => {
      if (!hasPassed(flight)) follow(state, flight, added);
    },
    addFlightCollectionToWatchList: (state, { payload }: PayloadAction<{ flights: WatchedFlight[] }>) => {
      for (const flight of payload.flights) if (!hasPassed(flight)) follow(state, flight, true);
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
  addFlightCollectionToWatchList,
  setAddedFlagToFlight,
  removeFlighFromWatchList,
} = slice.actions;

export const flightStatusSlice = slice.reducer;
export const flightStatusStored = storeFields<FlightStatusState>('flightStatusSlice', ['watchList'], {
  isEntry: isRecord,
});
