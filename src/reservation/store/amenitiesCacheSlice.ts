import { createSlice } from '@reduxjs/toolkit';
import type { RequestCache } from '@/core/store/requestCache';
import { cacheAnswer } from '@/core/store/requestCache';
import { storeSlice } from '@/core/store/stored';
import { isRecord } from '@/core/validation/recordSchema';

/** The last amenities answer for each request; shown while a new one can't be had. */
const slice = createSlice({
  name: 'amenitiesCacheSlice',
  initialState: {} as RequestCache<unknown[]>,
  reducers: { addToCache: cacheAnswer<unknown[]> },
});

export const { addToCache } = slice.actions;
export const amenitiesCacheSlice = slice.reducer;
export const amenitiesCacheStored = storeSlice<RequestCache<unknown[]>>('amenitiesCacheSlice', {
  isEntry: (answer) => Array.isArray(answer) && answer.every(isRecord),
  isSpare: true,
});
