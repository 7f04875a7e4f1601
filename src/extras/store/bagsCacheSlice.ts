import { createSlice } from '@reduxjs/toolkit';
import type { RequestCache } from '@/core/store/requestCache';
import { cacheAnswer } from '@/core/store/requestCache';
import { resetAtLogout } from '@/member/store/resetAtLogout';

/** The last baggage answer for each request; in memory only, as the answers name the passengers. */
const slice = createSlice({
  name: 'bagsCacheSlice',
  initialState: {} as RequestCache<unknown>,
  reducers: { addToCache: cacheAnswer<unknown> },
});

export const { addToCache } = slice.actions;
export const bagsCacheSlice = resetAtLogout(slice.reducer);
