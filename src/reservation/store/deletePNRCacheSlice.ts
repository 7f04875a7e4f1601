import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { requestKey } from '@/core/store/requestCache';
import { storeSlice } from '@/core/store/stored';
import { isRecord } from '@/core/validation/recordSchema';

/** A removal of a saved trip that did not reach the account of the member who asked for it. */
interface PendingRemoval {
  data: string;
  accountNumber: string;
}

/** Pending removals by the JSON text of the reservation code, oldest first. */
type DeletePNRCacheState = Record<string, PendingRemoval>;

const slice = createSlice({
  name: 'deletePNRCacheSlice',
  initialState: {} as DeletePNRCacheState,
  reducers: {
    addToCache: (state, { payload }: PayloadAction<PendingRemoval & { params: string }>) => {
      const { accountNumber, data, params } = payload;
      state[requestKey(params)] = { accountNumber, data };
    },
    deleteToCache: (state, { payload }: PayloadAction<{ reservationCode: string }>) => {
      delete state[requestKey(payload.reservationCode)];
    },
  },
});

export const { addToCache, deleteToCache } = slice.actions;
export const deletePNRCacheSlice = slice.reducer;
export const deletePNRCacheStored = storeSlice<DeletePNRCacheState>('deletePNRCacheSlice', {
  isEntry: (removal, key) => isRecord(removal) && /^"\w+"$/.test(key),
});

/** The codes that wait for this member; another member on the same phone may have saved the same trip. */
export const pendingRemovalsOf = (state: DeletePNRCacheState, accountNumber: string): string[] =>
  Object.entries(state)
    .filter(([, removal]) => removal.accountNumber === accountNumber)
    .map(([key]) => JSON.parse(key) as string);
