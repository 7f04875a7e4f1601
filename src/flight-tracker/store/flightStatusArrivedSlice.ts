import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';

/** The flights that have arrived, by reservation code, in the order in which they were added. Nobody adds any yet. */
type FlightStatusArrivedState = Record<string, unknown[]>;

const slice = createSlice({
  name: 'flightStatusArrived',
  initialState: {} as FlightStatusArrivedState,
  reducers: {
    addFlightStatusArrived: (
      state,
      { payload }: PayloadAction<{ reservationCode: string; flightStatusArrived: unknown }>,
    ) => {
      const { flightStatusArrived: arrived, reservationCode } = payload;
      state[reservationCode] = [...(state[reservationCode] ?? []), arrived];
    },
  },
});

// Kept, though nothing uses it yet.
export const { addFlightStatusArrived } = slice.actions;
export const flightStatusArrived = slice.reducer;
