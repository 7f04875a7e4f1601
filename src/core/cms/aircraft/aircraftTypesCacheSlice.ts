/*
 * Keeps the last aircraft catalogue in the Redux store, where `useAircraftTypes` writes each
 * answer and falls back on it when its query has no data.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { storeSlice } from '../../store/stored';
import { isRecord } from '../../validation/recordSchema';
import type { AircraftRecord } from './useAircraftTypes';

interface AircraftTypesCacheState {
  /** The last catalogue that arrived; absent until one has. */
  aircraftTypes?: AircraftRecord[];
}

const slice = createSlice({
  name: 'aircraftTypesCacheSlice',
  initialState: {} as AircraftTypesCacheState,
  reducers: {
    addToCache: (state, { payload }: PayloadAction<{ data: AircraftRecord[] }>) => {
      // Replaces the whole list. It is not kept by language, so an answer in another language
      // takes the place of the former one.
      state.aircraftTypes = payload.data;
    },
  },
});

export const { addToCache } = slice.actions;
export const aircraftTypesCacheSlice = slice.reducer;
export const aircraftTypesCacheStored = storeSlice<AircraftTypesCacheState>('aircraftTypesCacheSlice', {
  // Looks only at the outer shape, a list of records; the fields of each record go unchecked here.
  isEntry: (catalogue) => Array.isArray(catalogue) && catalogue.every(isRecord),
  isSpare: true,
});
