/*
 * Checks how a charge that got no answer is remembered by its route until a matching trip arrives
 * or a day has passed, and what is told when the same flight is booked again. The steps write
 * charges and trips through the real data functions, while mounted hooks match the two and give
 * the text to compare. Charges are held both in memory and in storage, so a restart is played by
 * emptying openCharges and reading it back.
 */
import { buildReservation } from '@backend/fixtures/trips';
import { act, waitFor } from '@testing-library/react-native';
import { localTimeAt } from '@/core/dates/airportTime';
import { storage } from '@/platform/storage';
import { noteCharge, noteTrip } from '@/reservation/data/noteCharge';
import { openCharges, readCharges } from '@/reservation/data/openCharges';
import { removeAllTrips } from '@/reservation/data/removing/removeTrips';
import { readReservation, storeReservation } from '@/reservation/data/reservationCache';
import { settle } from '@/testing/lifecycle';
import { renderAppHook } from '@/testing/render';
import { Products } from '../cart/Products';
import { useBookedBefore, useTripsAsAnswers, useUnansweredRoute } from './unansweredBookings';

const MINUTE = 60_000;
const MERIDA = 'MEX – MID';

/** The airline tells of a trip to Mérida that was booked so many minutes ago. */
const comes =
  (reservationCode: string, minutesAgo = 0, typeReservation = 'PAID') =>
  async () => {
    // The age decides whether a trip can answer a charge: one created 0 minutes ago, after the
    // charge was sent, does, and one created 1 or 60 minutes ago is older than the charge and
    // leaves it open.
    const creationDate = localTimeAt(Date.now() - minutesAgo * MINUTE);
    // All trips are built from the same fixture, so they share route and flight and differ by
    // code, creation time and type.
    await storeReservation({ ...buildReservation('VOLU17'), reservationCode, creationDate, typeReservation });
  };

/** A card is charged for a booking, and nothing is heard of it, or a refusal. */
const sends =
  (route = MERIDA, isRefused = false) =>
  async () => {
    // A charge that is sent but not settled stays open; settling it with false takes it out, as a
    // refused card leaves nothing to wait for.
    const note = noteCharge({ route });
    await note.send();
    if (isRefused) note.settle(false);
  };

const open = () =>
  renderAppHook(() => {
    // Has to be mounted beside the route hook: it is what lets arriving trips answer the open
    // charges.
    useTripsAsAnswers();
    return useUnansweredRoute();
  }).result;

// One trip answers one charge: after two charges, BOUGHT alone still leaves Mérida open, and
// SECOND clears it. A trip that was already noted as the answer to another booking clears nothing.
// Open routes are joined in the order they were sent.
test.each<[string, (() => Promise<void>)[], string]>([
  ['nothing has come of it', [sends()], MERIDA],
  ['its trip is there', [sends(), comes('BOUGHT')], ''],
  ['an older trip is added', [sends(), comes('BEFORE', 60)], MERIDA],
  ['a trip that was bought a minute before is there', [comes('BEFORE', 1), sends()], MERIDA],
  ['two, and one trip has come', [sends(), sends(), comes('BOUGHT')], MERIDA],
  ['two, and both trips have come', [sends(), sends(), comes('BOUGHT'), comes('SECOND')], ''],
  ['two on different routes', [sends('MEX – CUN'), sends()], 'MEX – CUN, MEX – MID'],
  ['a later one was refused', [sends('MEX – CUN'), sends(MERIDA, true)], 'MEX – CUN'],
  [
    'the trip has come of another one',
    [sends(), () => noteTrip('answered', 'BOUGHT'), comes('BOUGHT')],
    MERIDA,
  ],
])('a booking without an answer: %s', async (_name, steps, expected) => {
  // Mounted before the first step, so that the hook sees the trips arrive. The result is a live
  // reference and is read again after each change.
  const route = open();
  for (const step of steps) await act(step);
  await settle();
  expect(route.current).toBe(expected);
  // It stays so without the trips and after a restart, until a day has passed.
  await act(removeAllTrips);
  const restart = () =>
    act(async () => {
      // Memory is emptied first, so what shows afterwards can come from storage alone. With the
      // trips gone as well, an answered charge must have been kept as answered.
      openCharges.replace(new Map());
      await readCharges();
    });
  await restart();
  expect(route.current).toBe(expected);
  // 24 * 60 minutes from now is at least a full day after any of the charges was sent, since they
  // were sent before this line.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 24 * 60 * MINUTE);
  await restart();
  expect(route.current).toBe('');
});

// The expected texts are, in order, with the trip at hand, after trips and memory were emptied,
// and 25 hours later. The trip's code is lost with the trip, but the route is still told until the
// day is over.
test.each([
  ['the same day', 0, 'PAID', [`${MERIDA} · BOUGHT`, MERIDA, '']],
  ['the same day, of a trip on hold', 0, 'ONHOLD', [`${MERIDA} · BOUGHT`, MERIDA, '']],
  ['another day', 1, 'PAID', ['', '', '']],
  ['the same day, as the trip was refunded', 0, 'REFUNDED', ['']],
])('a booking had no answer and its trip has come; then %s is booked', async (_day, days, type, told) => {
  open();
  for (const step of [sends(), comes('BOUGHT', 0, type)]) await act(step);
  await settle();
  // The cart gets the leg of the same fixture, moved by whole days: with 0 it is the flight
  // already booked, with 1 it leaves a day later and nothing is told.
  const [leg] = buildReservation('VOLU17', Date.now() + days * 24 * 60 * MINUTE).bookedLegCollection;
  const cart = new Products({ legCollection: [leg] });
  // Renders the hook afresh at each call, so each text reflects the trips, charges and clock of
  // that moment.
  const trip = () => renderAppHook(() => useBookedBefore(cart, MERIDA, Date.now()).trip).result.current;
  if (type === 'REFUNDED') {
    const record = readReservation({ lastName: '', pnr: 'BOUGHT' });
    if (record) await act(() => storeReservation({ ...record, isRefunded: true }));
  }
  const seen = [trip()];
  // Out of the app, and read back by another window.
  await act(removeAllTrips);
  openCharges.replace(new Map());
  await readCharges();
  seen.push(trip());
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 25 * 60 * MINUTE);
  seen.push(trip());
  // Cut to the number of expected texts, as the refunded case states just the first.
  expect(seen.slice(0, told.length)).toEqual(told);
});

test('what an earlier release has kept still counts', async () => {
  // Sent a minute ago, so it is well within the day for which a charge counts.
  const payments = [{ route: MERIDA, sentAt: Date.now() - MINUTE }];
  await storage.setItem(
    'store/unansweredPayment',
    JSON.stringify({ version: 1, data: { payments, bookedSince: [] } }),
  );
  const route = open();
  // The old entry is read asynchronously, so the route appears some time after mounting. Once
  // taken over, its key is gone from storage.
  await waitFor(() => expect(route.current).toBe(MERIDA));
  expect(await storage.getItem('store/unansweredPayment')).toBeNull();
});

test('a booking that has come on hold may be paid for, until it shows so', async () => {
  const route = open();
  const sentAt = () => readReservation({ lastName: '', pnr: 'BOUGHT' })?.chargeSentAt;
  for (const step of [sends(), comes('BOUGHT', 0, 'ONHOLD')]) await act(step);
  await settle();
  // The trip on hold answers the charge, so no route is open, but its record keeps the time of the
  // charge. When the same code comes back as paid, that time is dropped.
  expect([route.current, sentAt()]).toEqual(['', expect.any(Number)]);
  await act(comes('BOUGHT'));
  expect(sentAt()).toBeUndefined();
});
