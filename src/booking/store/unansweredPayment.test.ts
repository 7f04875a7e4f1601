/*
 * Replays payment actions through the reducer without a store, then asks which routes still lack a
 * trip at a given moment. Trips are real FlightDetail objects, so route and booking time are
 * matched as in the app. Each row is read twice: an hour after SENT with its trips, and 25 hours
 * after with none.
 */
import { buildReservation } from '@backend/fixtures/trips';
import { localTimeAt } from '@/core/dates/airportTime';
import { setSession } from '@/member/store/profileSlice';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { bookingAnswered, paymentSent, unansweredPayment, unansweredRouteOf } from './unansweredPaymentSlice';

const MINUTE = 60_000;
const SENT = Date.parse('2027-03-04T16:00:00Z');
const CANCUN = { route: 'MEX – CUN', sentAt: SENT };
const MERIDA = { route: 'MEX – MID', sentAt: SENT + 20 * MINUTE };

/** A trip from Mexico City to Mérida. */
const trip = (reservationCode: string, bookedAt: number) =>
  new FlightDetail({
    ...buildReservation('VOLU17'),
    reservationCode,
    creationDate: localTimeAt(bookedAt),
  });

const bought = trip('BOUGHT', MERIDA.sentAt + MINUTE);
/**
 * Sent at minute 25, yet `bought`, dated minute 21, may still answer it: ten minutes of clock
 * difference are allowed, so the bound is minute 15.
 */
const again = paymentSent({ ...MERIDA, sentAt: MERIDA.sentAt + 5 * MINUTE });

test.each([
  ['no answer, no trip', [paymentSent(MERIDA)], [], 'MEX – MID'],
  ['the trip is there', [paymentSent(MERIDA)], [bought], ''],
  ['an older trip on the route', [paymentSent(MERIDA)], [trip('BEFORE', SENT - 60 * MINUTE)], 'MEX – MID'],
  ['two payments, one trip', [paymentSent(MERIDA), again], [bought], 'MEX – MID'],
  ['two payments, two trips', [paymentSent(MERIDA), again], [bought, trip('SECOND', MERIDA.sentAt)], ''],
  ['two routes', [paymentSent(CANCUN), paymentSent(MERIDA)], [], 'MEX – CUN, MEX – MID'],
  [
    'a later payment was refused',
    [paymentSent(CANCUN), paymentSent(MERIDA), bookingAnswered({ booking: MERIDA, isMade: false })],
    [],
    'MEX – CUN',
  ],
  [
    'the same route was booked again, before a logout',
    [
      paymentSent(MERIDA),
      again,
      bookingAnswered({ booking: again.payload, isMade: true }),
      setSession(false),
    ],
    [bought],
    'MEX – MID',
  ],
  [
    'the same route was put on hold',
    [paymentSent(MERIDA), bookingAnswered({ booking: again.payload, isMade: true })],
    [bought],
    'MEX – MID',
  ],
])('%s', (_name, actions, trips, expected) => {
  const state = actions.reduce(unansweredPayment, unansweredPayment(undefined, { type: 'start' }));
  expect(unansweredRouteOf(SENT + 60 * MINUTE, state, trips)).toBe(expected);
  // The Mérida payment is 24 h 40 min old by then and its repeat 24 h 35 min, both past the
  // 24-hour limit, so age alone must silence the warning.
  expect(unansweredRouteOf(SENT + 25 * 60 * MINUTE, state, [])).toBe('');
});
