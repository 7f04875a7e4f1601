import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { storeSlice } from '@/core/store/stored';

/**
 * A booking's card that was sent to be charged, until the answer comes. The driver's lock ends with its session; this
 * outlives a new search, a logout and a restart, so that the next booking can warn of paying twice.
 */
interface UnansweredPayment {
  /** "MEX - CUN" */
  route: string;
  sentAt: number;
}

const initialState: UnansweredPayment = { route: '', sentAt: 0 };

/** By then the traveller has had the e-mail, or no charge. */
const MATTERS_MS = 24 * 3_600_000;

/** Empty where there is nothing to warn of. */
export const unansweredRouteOf = (now: number, { route, sentAt }: UnansweredPayment): string =>
  now - sentAt < MATTERS_MS ? route : '';

const slice = createSlice({
  name: 'unansweredPayment',
  initialState,
  reducers: {
    paymentSent: (_state, { payload }: PayloadAction<UnansweredPayment>) => payload,
    paymentAnswered: () => initialState,
  },
});

export const { paymentAnswered, paymentSent } = slice.actions;
export const unansweredPayment = slice.reducer;
export const unansweredPaymentStored = storeSlice<UnansweredPayment>('unansweredPayment');
