/*
 * Holds the fare family that a modal shows and whether it is open. Opening replaces both fields at
 * once, so a second opening swaps the code; closing lowers the flag alone.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';

interface BrandedFareModalState {
  /** Code of the fare family; it stays while the modal slides away. */
  brandedFare: string;
  isOpen: boolean;
}

const initialState: BrandedFareModalState = { brandedFare: '', isOpen: false };

const slice = createSlice({
  name: 'brandedFareModal',
  initialState,
  reducers: {
    openbrandedFareModal: (_state, { payload: brandedFare }: PayloadAction<string>) => ({
      brandedFare,
      isOpen: true,
    }),
    closebrandedFareModal: (state) => {
      state.isOpen = false;
    },
  },
});

export const { openbrandedFareModal, closebrandedFareModal } = slice.actions;
export const brandedFareModalSlice = slice.reducer;
