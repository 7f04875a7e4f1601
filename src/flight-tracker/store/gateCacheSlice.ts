import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { getStore } from '@/core/store/access';
import { storeSlice } from '@/core/store/stored';
import { isRecord } from '@/core/validation/recordSchema';
import { listenToTrips } from '@/reservation/data/tripListeners';

interface GateFacts {
  /** Carrier, a blank and the flight number without leading zeros. */
  flight: string;
  origin: string;
  destination: string;
  gate: string;
  terminal: string;
}

/** The last known gate of a segment, and the state of the toast that tells of its change. */
export type GateCacheEntry = Partial<GateFacts> & {
  /** The gate has not changed since it became known. */
  isFirstTime: boolean;
  /** The toast is to be shown. */
  isOpen: boolean;
};

/** Gates by leg code, then by segment code. */
type GateCacheState = Record<string, Record<string, GateCacheEntry>>;

interface SegmentKey {
  legCode: string;
  segmentCode: string;
}

const UNKNOWN_GATE = '-';
const notSeen: GateCacheEntry = { gate: UNKNOWN_GATE, isFirstTime: true, isOpen: false };

const slice = createSlice({
  name: 'gateCacheSlice',
  initialState: {} as GateCacheState,
  reducers: {
    updateGate: (state, { payload }: PayloadAction<SegmentKey & GateFacts>) => {
      const { legCode, segmentCode, ...facts } = payload;
      const cached = state[legCode]?.[segmentCode];
      // Closing a toast can leave an entry that has never seen a gate.
      const before = cached?.gate === undefined ? notSeen : cached;
      const isSameGate = facts.gate === before.gate;
      state[legCode] = {
        ...state[legCode],
        [segmentCode]: {
          ...facts,
          isFirstTime: before.gate === UNKNOWN_GATE || (before.isFirstTime && isSameGate),
          isOpen: !isSameGate || before.isOpen,
        },
      };
    },
    closeToast: (state, { payload: { legCode, segmentCode } }: PayloadAction<SegmentKey>) => {
      const leg = state[legCode];
      if (leg) leg[segmentCode] = { ...leg[segmentCode], isFirstTime: false, isOpen: false };
    },
    forgetGates: (state, { payload: legCodes }: PayloadAction<readonly string[]>) => {
      for (const legCode of legCodes) delete state[legCode];
    },
  },
});

export const { updateGate, closeToast, forgetGates } = slice.actions;
export const gateCacheSlice = slice.reducer;

// The gates of a trip tell where somebody has been, so they go when the trip is removed.
listenToTrips({
  name: 'Gates',
  onRemoved: ({ legCollection }) =>
    getStore().dispatch(forgetGates(legCollection.map(({ legCode }) => legCode))),
});

export const gateCacheStored = storeSlice<GateCacheState>('gateCacheSlice', { isEntry: isRecord });
