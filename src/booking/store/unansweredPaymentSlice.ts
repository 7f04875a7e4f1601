import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { storeSlice } from '@/core/store/stored';
import { resetAtLogout } from '@/member/store/resetAtLogout';
import { momentAt } from '@/reservation/model/airportTime';
import type { FlightDetail } from '@/reservation/model/FlightDetail';

/** A booking's card that was sent to be charged. */
interface SentPayment {
  /** "MEX - CUN" */
  route: string;
  /** Also names the payment. */
  sentAt: number;
}

/**
 * Bookings whose payment has had no answer. The driver's lock ends with its session; this outlives a new search, a
 * logout and a restart, so that the next booking can warn of paying twice.
 */
interface UnansweredPayment {
  payments: SentPayment[];
  /** Codes of what was booked since: those trips come from none of these payments. No code outlives a logout. */
  bookedSince: string[];
}

const initialState: UnansweredPayment = { payments: [], bookedSince: [] };

/** By then the traveller has had the e-mail, or no charge. */
const MATTERS_MS = 24 * 3_600_000;

/** The phone's clock may run ahead of the one that dates the bookings. */
const CLOCKS_APART_MS = 10 * 60_000;

type Trips = readonly FlightDetail[];

/** The payments, each with the code of the trip that has come of it, if any. */
export function tripsOfPayments({ bookedSince, payments }: UnansweredPayment, trips: Trips) {
  const taken = [...bookedSince];
  return payments.map(({ route, sentAt }) => {
    const code = trips.find((trip) => {
      const { destination, origin } = trip.getFirstLeg()?.getEnds() ?? {};
      const isNewer = momentAt(trip.creationDate) > sentAt - CLOCKS_APART_MS;
      return isNewer && `${origin} - ${destination}` === route && !taken.includes(trip.reservationCode);
    })?.reservationCode;
    if (code) taken.push(code);
    return { code, route, sentAt };
  });
}

/** The routes of the payments that none of the trips answers; empty where there is nothing to warn of. */
export function unansweredRouteOf(now: number, state: UnansweredPayment, trips: Trips): string {
  const open = tripsOfPayments(state, trips).filter(({ code, sentAt }) => !code && now - sentAt < MATTERS_MS);
  return [...new Set(open.map(({ route }) => route))].join(', ');
}

const slice = createSlice({
  name: 'unansweredPayment',
  initialState,
  reducers: {
    paymentSent: ({ bookedSince, payments }, { payload }: PayloadAction<SentPayment>) => {
      const recent = payments.filter(({ sentAt }) => payload.sentAt - sentAt < MATTERS_MS);
      return { payments: [...recent, payload], bookedSince: recent.length > 0 ? bookedSince : [] };
    },
    /** `sentAt` is that of the payment, if a card was sent; a booking that was made has a code. */
    paymentAnswered: (
      { bookedSince, payments },
      { payload: { reservationCode, sentAt } }: PayloadAction<{ sentAt?: number; reservationCode?: string }>,
    ) => {
      const open = payments.filter((payment) => payment.sentAt !== sentAt);
      if (open.length === 0) return initialState;
      return {
        payments: open,
        bookedSince: reservationCode ? [...bookedSince, reservationCode] : bookedSince,
      };
    },
  },
});

export const { paymentAnswered, paymentSent } = slice.actions;
export const unansweredPayment = resetAtLogout(slice.reducer, ['payments']);
export const unansweredPaymentStored = storeSlice<UnansweredPayment>('unansweredPayment');
