import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { momentAt } from '@/core/dates/airportTime';
import { storeSlice } from '@/core/store/stored';
import { routeLabel } from '@/core/text/signs';
import { isRecord } from '@/core/validation/recordSchema';
import type { FlightDetail } from '@/reservation/model/FlightDetail';

/** A booking that was sent off, with a card to be charged or to be held unpaid. */
interface SentBooking {
  /** "MEX – CUN" */
  route: string;
  /** Also names the booking. */
  sentAt: number;
}

/**
 * Bookings whose payment has had no answer. The driver's lock ends with its session; this outlives a new search, a
 * logout and a restart, so that the next booking can warn of paying twice.
 */
interface UnansweredPayment {
  payments: SentBooking[];
  /** What was booked since: those trips come from none of these payments. Without their codes, as this outlives a logout. */
  bookedSince: SentBooking[];
}

const initialState: UnansweredPayment = { payments: [], bookedSince: [] };

/** By then the traveller has had the e-mail, or no charge. */
const MATTERS_MS = 24 * 3_600_000;

/** The phone's clock may run ahead of the one that dates the bookings. */
const CLOCKS_APART_MS = 10 * 60_000;

type Trips = readonly FlightDetail[];

/** The payments, each with whether one of the trips has come of it. */
export function tripsOfPayments({ bookedSince, payments }: UnansweredPayment, trips: Trips) {
  const left = trips
    .map((trip) => {
      const { destination, origin } = trip.getFirstLeg()?.getEnds() ?? {};
      return { route: routeLabel(origin ?? '', destination ?? ''), bookedAt: momentAt(trip.creationDate) };
    })
    .sort((one, other) => one.bookedAt - other.bookedAt);
  const takeTripOf = ({ route, sentAt }: SentBooking): boolean => {
    const own = left.findIndex((trip) => trip.route === route && trip.bookedAt > sentAt - CLOCKS_APART_MS);
    return own >= 0 && left.splice(own, 1).length > 0;
  };
  bookedSince.forEach(takeTripOf);
  return payments.map((payment) => ({ payment, hasTrip: takeTripOf(payment) }));
}

/** The routes of the payments that none of the trips answers; empty where there is nothing to warn of. */
export function unansweredRouteOf(now: number, state: UnansweredPayment, trips: Trips): string {
  const open = tripsOfPayments(state, trips).filter(
    ({ hasTrip, payment }) => !hasTrip && now - payment.sentAt < MATTERS_MS,
  );
  return [...new Set(open.map(({ payment }) => payment.route))].join(', ');
}

const slice = createSlice({
  name: 'unansweredPayment',
  initialState,
  reducers: {
    paymentSent: ({ bookedSince, payments }, { payload }: PayloadAction<SentBooking>) => {
      const recent = payments.filter(({ sentAt }) => payload.sentAt - sentAt < MATTERS_MS);
      return { payments: [...recent, payload], bookedSince: recent.length > 0 ? bookedSince : [] };
    },
    bookingAnswered: (
      { bookedSince, payments },
      { payload: { booking, isMade } }: PayloadAction<{ booking: SentBooking; isMade: boolean }>,
    ) => {
      const open = payments.filter(({ sentAt }) => sentAt !== booking.sentAt);
      if (open.length === 0) return initialState;
      return { payments: open, bookedSince: isMade ? [...bookedSince, booking] : bookedSince };
    },
  },
});

export const { bookingAnswered, paymentSent } = slice.actions;
export const unansweredPayment = slice.reducer;
export const unansweredPaymentStored = storeSlice<UnansweredPayment>('unansweredPayment', {
  isEntry: isRecord,
});
