import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { storeSlice } from '@/core/store/stored';
import { isRecord } from '@/core/validation/recordSchema';

/** When a member has last removed a trip, by account number, then by reservation code. */
type RemovedTripsState = Record<string, Record<string, number>>;

interface TripOfMember {
  accountNumber: string;
  reservationCode: string;
}

/**
 * The airline lists a member's reservations at every login, also those that the member wants to see no more. A removal
 * counts until the same member adds the trip again.
 */
const slice = createSlice({
  name: 'removedTrips',
  initialState: {} as RemovedTripsState,
  reducers: {
    rememberRemoval: {
      reducer: (state, { payload }: PayloadAction<TripOfMember & { at: number }>) => {
        const { accountNumber, at, reservationCode } = payload;
        state[accountNumber] = { ...state[accountNumber], [reservationCode]: at };
      },
      prepare: (trip: TripOfMember) => ({ payload: { ...trip, at: Date.now() } }),
    },
    forgetRemoval: (state, { payload }: PayloadAction<TripOfMember>) => {
      delete state[payload.accountNumber]?.[payload.reservationCode];
    },
  },
});

export const { forgetRemoval, rememberRemoval } = slice.actions;
export const removedTrips = slice.reducer;
export const removedTripsStored = storeSlice<RemovedTripsState>('removedTrips', { isEntry: isRecord });
