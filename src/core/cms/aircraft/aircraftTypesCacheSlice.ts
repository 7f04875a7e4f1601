import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { storeSlice } from '../../store/stored';

interface AircraftTypesCacheState {
  /** The last catalogue that arrived; absent until one has. */
  aircraftTypes?: unknown[];
}

const slice = createSlice({
  name: 'aircraftTypesCacheSlice',
  initialState: {} as AircraftTypesCacheState,
  reducers: {
    addToCache: (state, { payload }: PayloadAction<{ data: unknown[] }>) => {
      state.aircraftTypes = payload.data;
    },
  },
});

export const { addToCache } = slice.actions;
export const aircraftTypesCacheSlice = slice.reducer;
export const aircraftTypesCacheStored = storeSlice<AircraftTypesCacheState>('aircraftTypesCacheSlice', {
  isEntry: Array.isArray,
  isSpare: true,
});
