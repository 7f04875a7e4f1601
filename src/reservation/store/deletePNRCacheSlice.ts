import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { requestKey } from '@/core/store/requestCache';
import { storeSlice } from '@/core/store/stored';
import { isRecord } from '@/core/validation/recordSchema';
import { markOf } from './tripMark';

/** A removal of a saved trip that did not reach the account of the member who asked for it. */
interface PendingRemoval {
  data: string;
  /** Of the trip and that member. */
  mark: string;
}

/** Pending removals by the JSON text of the reservation code, oldest first. */
type DeletePNRCacheState = Record<string, PendingRemoval>;

const slice = createSlice({
  name: 'deletePNRCacheSlice',
  initialState: {} as DeletePNRCacheState,
  reducers: {
    addToCache: {
      reducer: (state, { payload }: PayloadAction<PendingRemoval & { params: string }>) => {
        const { data, mark, params } = payload;
        state[requestKey(params)] = { data, mark };
      },
      prepare: ({
        accountNumber,
        data,
        params,
      }: {
        accountNumber: string;
        data: string;
        params: string;
      }) => ({
        payload: { data, mark: markOf({ accountNumber, reservationCode: params }), params },
      }),
    },
    deleteToCache: (state, { payload }: PayloadAction<{ reservationCode: string }>) => {
      delete state[requestKey(payload.reservationCode)];
    },
  },
});

export const { addToCache, deleteToCache } = slice.actions;
export const deletePNRCacheSlice = slice.reducer;

/** The first releases kept the member's number. */
const marked = ([key, removal]: [string, PendingRemoval & { accountNumber?: string }]) => {
  const { accountNumber, data, mark } = removal;
  const reservationCode: string = JSON.parse(key);
  return [key, { data, mark: accountNumber ? markOf({ accountNumber, reservationCode }) : mark }] as const;
};

export const deletePNRCacheStored = {
  ...storeSlice<DeletePNRCacheState>('deletePNRCacheSlice', {
    isEntry: (removal, key) => isRecord(removal) && /^"\w+"$/.test(key),
  }),
  pick: (state: DeletePNRCacheState): DeletePNRCacheState =>
    Object.fromEntries(Object.entries(state).map(marked)),
};

/** The codes that wait for this member; another member on the same phone may have saved the same trip. */
export const pendingRemovalsOf = (state: DeletePNRCacheState, accountNumber: string): string[] =>
  Object.entries(state).flatMap(([key, { mark }]) => {
    const reservationCode: string = JSON.parse(key);
    return mark === markOf({ accountNumber, reservationCode }) ? reservationCode : [];
  });
