import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';

/** What has been marked as a direct sale. */
const slice = createSlice({
  name: 'directSaleList',
  initialState: {} as Record<string, true>,
  reducers: {
    addToDirectSaleList: (state, { payload: key }: PayloadAction<string>) => {
      state[key] = true;
    },
  },
});

/** Marks one as sold by the airline itself. */
// Kept, though nothing uses it yet.
export const { addToDirectSaleList } = slice.actions;
export const directSaleList = slice.reducer;
