/*
 * Holds in Redux a flag and the one leg of a reservation noted last, each with its own setter, and
 * a reducer that puts both back to the start.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { setterOf } from '@/core/store/setter';

interface MealPreselectModalState {
  hasBeenOpen: boolean;
  /** Reservation code and leg code, joined by "_". */
  reservationLeg: string | null;
}

const initialState: MealPreselectModalState = { hasBeenOpen: false, reservationLeg: null };

const slice = createSlice({
  name: 'mealPreselectModalSlice',
  initialState,
  reducers: {
    setHasBeenOpen: setterOf<MealPreselectModalState>()('hasBeenOpen'),
    setReservationLeg: (state, { payload }: PayloadAction<{ reservationCode: string; legCode: string }>) => {
      // Codes "ABC123" and "L1" become "ABC123_L1", so whoever compares with it must join them in
      // the same order.
      state.reservationLeg = `${payload.reservationCode}_${payload.legCode}`;
    },
    // Returning the initial object replaces both fields at once.
    resetReservation: () => initialState,
  },
});

export const {
  setHasBeenOpen,
  setReservationLeg,
  // Kept, though nothing uses it yet.
  resetReservation,
} = slice.actions;
export const mealPreselectModalSlice = slice.reducer;
