import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { resetAtLogout } from '@/member/store/resetAtLogout';
import type { SavedPassenger } from '../model/cartAnswer';

/** What is known of somebody who flies: only what was entered, and nothing that stands in. */
export interface KnownPassenger extends SavedPassenger {
  /** The airline was told, or would have been. Otherwise it is the profile's, and counts where that cannot be asked. */
  isTold: boolean;
}

/**
 * Beside the airline's cart, which ends with its search. It holds birth dates and documents: never store it on the
 * device, nor hand it to a route. Read and written through `passengers/known.ts`.
 */
const initialState: { passengers: KnownPassenger[] } = { passengers: [] };

const slice = createSlice({
  name: 'knownPassengers',
  initialState,
  reducers: {
    setKnownPassengers: (state, { payload }: PayloadAction<KnownPassenger[]>) => {
      state.passengers = payload;
    },
  },
});

export const { setKnownPassengers } = slice.actions;
export const knownPassengers = resetAtLogout(slice.reducer);
