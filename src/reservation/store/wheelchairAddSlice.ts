/*
 * Remembers reservations by their code, as keys of a plain record, so adding one twice leaves a
 * single entry.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { storeSlice } from '@/core/store/stored';

/** The reservations that already have a wheelchair request. */
type WheelchairAddState = Record<string, true>;

const slice = createSlice({
  name: 'wheelchairAddSlice',
  initialState: {} as WheelchairAddState,
  reducers: {
    // Takes an object, whereas `forgetReservation` takes the bare code.
    addReservation: (state, { payload }: PayloadAction<{ reservationCode: string }>) => {
      state[payload.reservationCode] = true;
    },
    // Deletes the key, since the type admits no `false`; an unknown code changes nothing.
    forgetReservation: (state, { payload: reservationCode }: PayloadAction<string>) => {
      delete state[reservationCode];
    },
  },
});

export const { addReservation, forgetReservation } = slice.actions;
export const wheelchairAddSlice = slice.reducer;
export const wheelchairAddStored = storeSlice<WheelchairAddState>('wheelchairAddSlice');
