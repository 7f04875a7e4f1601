import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';

interface DeleteReservationsState {
  /** The reservations marked for removal. */
  deleteRef: Record<string, true>;
}

const initialState: DeleteReservationsState = { deleteRef: {} };

const slice = createSlice({
  name: 'deleteReservations',
  initialState,
  reducers: {
    updateDeleteRef: (state, { payload: reservationCode }: PayloadAction<string>) => {
      state.deleteRef[reservationCode] = true;
    },
    cleanDeleteRef: () => initialState,
  },
});

/** Marks a reservation for removal; forgets all marks. */
// Kept, though nothing uses it yet.
export const { updateDeleteRef, cleanDeleteRef } = slice.actions;
export const deleteReservationsSlice = slice.reducer;
