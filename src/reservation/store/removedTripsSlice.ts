import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { storeSlice } from '@/core/store/stored';
import { isRecord } from '@/core/validation/recordSchema';
import type { TripOfMember } from './tripMark';
import { markOf } from './tripMark';

/** When a member has last removed a trip, by the mark of both. */
type RemovedTripsState = Record<string, number>;

/**
 * The airline lists a member's reservations at every login, also those that the member wants to see no more. A removal
 * counts until the same member adds the trip again.
 */
const slice = createSlice({
  name: 'removedTrips',
  initialState: {} as RemovedTripsState,
  reducers: {
    rememberRemoval: {
      reducer: (state, { payload }: PayloadAction<{ at: number; mark: string }>) => {
        state[payload.mark] = payload.at;
      },
      prepare: (trip: TripOfMember) => ({ payload: { at: Date.now(), mark: markOf(trip) } }),
    },
    forgetRemoval: {
      reducer: (state, { payload }: PayloadAction<string>) => {
        delete state[payload];
      },
      prepare: (trip: TripOfMember) => ({ payload: markOf(trip) }),
    },
  },
});

export const { forgetRemoval, rememberRemoval } = slice.actions;
export const removedTrips = slice.reducer;

/** When the member removed a trip, in ms; 0 for one that never was. */
export const removedAt = (state: RemovedTripsState, trip: TripOfMember): number => state[markOf(trip)] ?? 0;

/** The first releases kept the removals by account number and reservation code. */
const marked = ([key, value]: [string, unknown]): [string, number][] =>
  isRecord(value)
    ? Object.entries(value).map(([reservationCode, at]) => [
        markOf({ accountNumber: key, reservationCode }),
        Number(at),
      ])
    : [[key, Number(value)]];

export const removedTripsStored = {
  ...storeSlice<RemovedTripsState>('removedTrips', {
    isEntry: (removal) => isRecord(removal) || typeof removal === 'number',
  }),
  pick: (state: RemovedTripsState): RemovedTripsState =>
    Object.fromEntries(Object.entries(state).flatMap(marked)),
};
