/*
 * Keeps the number of bags by passenger and leg in a Redux slice wrapped by `resetAtLogout`; one
 * action writes a single count, the other empties the whole map.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { resetAtLogout } from '@/member/store/resetAtLogout';

/** Bag counts by passenger name number, then by leg code. */
type TotalBaggagePassengersState = Record<string, Record<string, number>>;

interface BagCount {
  passengerNameNumber: string;
  counterBaggage: number;
  legCode: string;
}

const slice = createSlice({
  name: 'TotalBaggagePassengers',
  initialState: {} as TotalBaggagePassengersState,
  reducers: {
    addCountBaggage: (state, { payload }: PayloadAction<BagCount>) => {
      const { counterBaggage, legCode, passengerNameNumber } = payload;
      // Replaces the count of this leg rather than adding to it: 1 and then 2 leaves 2. The spread
      // keeps the passenger's other legs.
      state[passengerNameNumber] = { ...state[passengerNameNumber], [legCode]: counterBaggage };
    },
    deleteCountBaggage: () => ({}),
  },
});

export const {
  addCountBaggage,
  // Kept, though nothing uses it yet.
  deleteCountBaggage,
} = slice.actions;
export const totalBaggagePassengersSlice = resetAtLogout(slice.reducer);
