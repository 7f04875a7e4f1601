/*
 * Checks which answers about a reservation may change the trip that the phone holds. Most tests
 * store a trip, mount useFlightDetail on it, queue a damaged or changed answer with backend.next
 * and call refetchAddTrip; then they read the cache to see whether the answer was taken or the
 * held trip survived. A refused answer shows as an error of the refetch. The order matters: settle
 * lets the first loading finish, so that the queued answer goes to the refetch and not to the
 * mount. The last tests cover when a trip is asked for at all.
 */
import { changeTrip } from '@backend/control';
import { buildReservation } from '@backend/fixtures/trips';
import { act, waitFor } from '@testing-library/react-native';
import { queryClient } from '@/core/cache/queryClient';
import { backend } from '@/testing/backend';
import { settle } from '@/testing/lifecycle';
import { renderAppHook } from '@/testing/render';
import { addTrip } from '@/testing/trips';
import { withCoupons } from '../model/testing';
import { fetchGetReservation } from './adding/useMutationFlightDetail';
import { removeTripFromDevice } from './removing/removeTrips';
import { getFlightStatus, readReservations, storeReservation } from './reservationCache';
import { useAllFlightStatus } from './status/useAllFlightStatus';
import { tellTripNews } from './tripNews';
import { useFlightDetail } from './useFlightDetail';
import { useFreshTrips } from './useFreshTrips';

/**
 * Thirty days in milliseconds, 2,592,000,000, to match the unit of Date.now().
 */
const MONTH = 30 * 24 * 3_600_000;

test('a trip is held once under the airline’s names however it is typed, and stays removed', async () => {
  const { result } = renderAppHook(() => [
    useFlightDetail({ lastName: 'garcia', pnr: 'ckin02' }),
    useFlightDetail({ lastName: 'García', pnr: 'CKIN02' }),
  ]);
  // Both hooks have to end on the airline's spelling, though one was given lower case and the
  // other an accent.
  await waitFor(() =>
    expect(result.current.map(({ currentFlight }) => currentFlight.lastName)).toEqual(['GARCIA', 'GARCIA']),
  );
  await settle();
  // The keys under which the trip was typed must be gone too: one query is left for both hooks, or
  // the same trip would be held and refreshed twice.
  expect(queryClient.getQueriesData({ queryKey: ['flightDetail'] }).map(([key]) => key[1])).toEqual([
    { lastName: 'GARCIA', pnr: 'CKIN02' },
  ]);
  await act(() => removeTripFromDevice('CKIN02'));
  await settle();
  // The hook is still mounted with the code of the removed trip, so its refetch could bring the
  // trip back. The cache has to stay empty nevertheless.
  await act(async () => result.current[0]?.refetchAddTrip());
  expect(readReservations()).toEqual([]);
});

test('a trip that is added again keeps what only the app knows of it', async () => {
  const notes = { agencyReservationCode: 'AGEN07', isRefunded: true, totalRefunded: '2500' };
  // MENDOZA is a name that the answer will not have. Its change to GARCIA below proves that the
  // answer was written, so that the three surviving notes are not just an untouched old record.
  await storeReservation({ ...buildReservation('AGEN07'), ...notes, lastName: 'MENDOZA' });
  await fetchGetReservation({ lastName: 'GARCIA', reservationCode: 'XYZ789' });
  expect(readReservations()).toMatchObject([{ ...notes, lastName: 'GARCIA' }]);
});

test('an empty entry among the coupons of an answer keeps no news of the trip back', async () => {
  const held = { ...buildReservation('CKDL19'), lastName: 'GARCIA' };
  await storeReservation(held);
  const { result } = renderAppHook(() => useFlightDetail({ lastName: 'GARCIA', pnr: 'CKDL19' }));
  await settle();
  // The null goes in front of the real coupons, so that code which reads the first coupon, or
  // walks through them all, meets it at once.
  const passengers = held.passengers.map(({ ticketInfo, ...passenger }) => ({
    ...passenger,
    ticketInfo: { ...ticketInfo, coupons: [null, ...ticketInfo.coupons] },
  }));
  backend.next('reservation', { body: { ...held, passengers } });
  expect(await act(async () => result.current.refetchAddTrip())).toMatchObject({ error: null });
});

test.each([
  ['checked in', 'CKDL19', {}],
  ['checked in, with a leg that has lost its flights', 'CKDL19', { bookedLegCollection: [{}] }],
  ['not checked in', 'CKIN02', {}],
] as const)('half an answer about somebody who is %s', async (_case, code, half) => {
  await storeReservation({ ...buildReservation(code), lastName: 'GARCIA' });
  const { result } = renderAppHook(() => useFlightDetail({ lastName: 'GARCIA', pnr: code }));
  await settle();
  // Spreading the half last lets a row put back part of what was emptied: the second one answers
  // with a single leg that has no segments at all, the other two with no legs.
  const answer = { ...buildReservation(code), bookedLegCollection: [], passengers: [], ...half };
  backend.next('reservation', { status: 200, body: answer });
  await act(async () => result.current.refetchAddTrip());
  expect(result.current.currentFlight.passengers).not.toEqual([]);
  expect(readReservations()[0]?.bookedLegCollection[0]?.segments).not.toEqual([]);
});

// The last column tells whether the answer may replace what is held. Missing flights are believed
// only when the coupons explain them, as refunded ones do; with 'OK' or 'CKIN' they count as a gap
// in the answer.
test.each([
  ['of refunded tickets has no flights', 'RFND', { bookedLegCollection: [] }, true],
  ['has lost all flights', 'OK', { bookedLegCollection: [] }, false],
  ['has lost the flights of somebody who is checked in', 'CKIN', { bookedLegCollection: [] }, false],
  ['has lost the travelers', 'OK', { passengers: [] }, false],
])('an answer that %s', async (_case, couponStatus, lost, isTaken) => {
  const held = { ...buildReservation('CKDL19'), lastName: 'GARCIA' };
  await storeReservation(held);
  const { result } = renderAppHook(() => useFlightDetail({ lastName: 'GARCIA', pnr: 'CKDL19' }));
  await settle();
  // The coupon status is changed in the answer alone. The held trip keeps the coupons of the
  // fixture, so what decides here is what the new answer says of its tickets.
  const passengers = held.passengers.map((each) => ({ ...each, ...withCoupons(couponStatus)(each) }));
  const answer = { ...held, passengers, ...lost };
  backend.next('reservation', { status: 200, body: answer });
  const refetched = await act(async () => result.current.refetchAddTrip());
  expect(refetched.isError).toBe(!isTaken);
  // Nor does it get in by the trip being added once more.
  await storeReservation(answer);
  // Storing the same answer directly must come to the same result as the refetch: no legs for the
  // refunded trip, and the one held leg in the other rows.
  expect(readReservations()[0]?.bookedLegCollection).toHaveLength(isTaken ? 0 : 1);
  // The travelers stay in each row, also in the one whose answer has none.
  expect(readReservations()[0]?.passengers).toHaveLength(held.passengers.length);
});

// The statuses are listed by way, first the way out and then the way back, as held before and as
// answered after. The number is the index of the way that the answer loses: in the second row way
// 1 goes from CKIN to RFND and may be dropped, in the last it is still CKIN and has to stay.
test.each([
  ['keeps no news from somebody who is checked in on the other', ['CKIN', 'OK'], ['CKIN', 'OK'], 1, true],
  ['is taken out when its check-in is', ['CKIN', 'CKIN'], ['CKIN', 'RFND'], 1, true],
  ['is taken out when it has been flown', ['USED', 'CKIN'], ['USED', 'CKIN'], 0, true],
  ['stays for somebody who is checked in on it', ['CKIN', 'CKIN'], ['CKIN', 'CKIN'], 1, false],
] as const)('a way that is missing, or its flights, %s', async (_case, before, after, lost, isTaken) => {
  const record = buildReservation('RTOK01');
  const { bookedLegCollection: legs } = record;
  const passengersWith = (statuses: readonly string[]) =>
    record.passengers.map(({ ticketInfo, ...passenger }) => {
      const coupons = ticketInfo.coupons.map((coupon) => {
        // A coupon knows only its flight, so its way is found through the segments. One that
        // belongs to no way gives -1, for which there is no status, and gets an empty one.
        const way = legs.findIndex(({ segments }) =>
          segments.some(({ segmentCode }) => segmentCode === coupon.segmentCode),
        );
        return { ...coupon, couponStatus: statuses[way] ?? '' };
      });
      return { ...passenger, ticketInfo: { ...ticketInfo, coupons } };
    });
  await storeReservation({ ...record, passengers: passengersWith(before), lastName: 'GARCIA' });
  const { result } = renderAppHook(() => useFlightDetail({ lastName: 'GARCIA', pnr: 'RTOK01' }));
  await settle();
  const own = legs[lost]?.segments[0]?.segmentCode;
  // The same loss in two shapes: the leg is absent, or it is there without flights. The second is
  // answered on top of what the first has left in the cache, and both must end alike.
  const halves = [
    legs.filter((_, index) => index !== lost),
    legs.map((leg, index) => (index === lost ? { ...leg, segments: [] } : leg)),
  ];
  for (const bookedLegCollection of halves) {
    const body = { ...record, bookedLegCollection, passengers: passengersWith(after) };
    backend.next('reservation', { status: 200, body });
    await act(async () => result.current.refetchAddTrip());
    const flights = readReservations()[0]?.bookedLegCollection.flatMap(({ segments }) => segments);
    // True when no held flight has the code of the lost way, which means that the way was taken
    // out.
    expect(flights?.every(({ segmentCode }) => segmentCode !== own)).toBe(isTaken);
  }
});

test('a connection keeps the flight that an answer has lost, but not one that another has taken the place of', async () => {
  const record = { ...buildReservation('CONX21'), lastName: 'GARCIA' };
  await storeReservation(record);
  const { result } = renderAppHook(() => useFlightDetail({ lastName: 'GARCIA', pnr: 'CONX21' }));
  await settle();
  const flights = () => readReservations()[0]?.bookedLegCollection.flatMap(({ segments }) => segments);
  const answer = async (bookedLegCollection: object[]) => {
    backend.next('reservation', { status: 200, body: { ...record, bookedLegCollection } });
    await act(async () => result.current.refetchAddTrip());
  };
  const [leg] = record.bookedLegCollection;
  // Just the first of the two flights is answered, with nothing in its place, so the held second
  // one has to be kept.
  await answer([{ ...leg, segments: leg?.segments.slice(0, 1) }]);
  expect(flights()).toHaveLength(2);
  // The tickets follow later.
  const { bookedLegCollection } = buildReservation('CKIN02');
  // Now the answer brings other flights, while its passengers are still those of the old record.
  // The new flights have to stand alone: keeping the old ones beside them would show a journey
  // that is no longer booked.
  await answer(bookedLegCollection);
  expect(flights()).toEqual(bookedLegCollection[0]?.segments);
});

test.each(['segmentCode', 'departureDateTime', 'arrivalDateTime', 'arrivalAirport'])(
  'a way that has lost its %s stays as it was',
  async (name) => {
    const record = { ...buildReservation('RTOK01'), lastName: 'GARCIA' };
    await storeReservation(record);
    const { result } = renderAppHook(() => useFlightDetail({ lastName: 'GARCIA', pnr: 'RTOK01' }));
    await settle();
    const [out, wayBack] = record.bookedLegCollection;
    // Null, undefined and an empty string all count as lost. The way back is whole in each answer,
    // yet the answer is refused entirely and not taken by halves.
    for (const lost of [null, undefined, '']) {
      const segments = out?.segments.map((each) => ({ ...each, [name]: lost }));
      const body = { ...record, bookedLegCollection: [{ ...out, segments }, wayBack] };
      backend.next('reservation', { status: 200, body });
      expect((await act(async () => result.current.refetchAddTrip())).isError).toBe(true);
    }
    expect(readReservations()[0]?.bookedLegCollection).toEqual(record.bookedLegCollection);
  },
);

// A flight that no longer takes place may come without times, and the answer is taken. One whose
// new time is still open may not, even when the gap is in the old legs, as in the third row.
test.each([
  ['is cancelled', 'RTOK01', { status: 'Cancelled' }, 'bookedLegCollection', true],
  ['was dropped by a schedule change', 'CANC04', {}, 'bookedLegCollection', true],
  ['has a new time that is not settled', 'DELY05', {}, 'oldBookedLegCollection', false],
] as const)('without its times, a flight that %s', async (_case, code, change, name, isTaken) => {
  const record = { ...buildReservation(code), lastName: 'GARCIA' };
  await storeReservation(record);
  const { result } = renderAppHook(() => useFlightDetail({ lastName: 'GARCIA', pnr: code }));
  await settle();
  // The name picks which collection loses its times; the other one goes into the answer unharmed.
  const legs = record[name].map((leg) => ({
    ...leg,
    segments: leg.segments.map((each) => ({
      ...each,
      ...change,
      departureDateTime: null,
      arrivalDateTime: null,
    })),
  }));
  backend.next('reservation', { body: { ...record, [name]: legs } });
  expect((await act(async () => result.current.refetchAddTrip())).isError).toBe(!isTaken);
  const { currentFlight } = result.current;
  expect(currentFlight.isCanceledReservation(Date.now())).toBe(isTaken);
  // The departure time is still the held one in each row, also where the answer was taken with
  // null in its place.
  expect(currentFlight.getFirstLeg()?.getFirstSegment()?.departureDateTime).toBe(
    record.bookedLegCollection[0]?.segments[0]?.departureDateTime,
  );
});

test('a new flight on the way back takes the place of none on the way out', async () => {
  const record = buildReservation('RTOK01');
  const passengers = record.passengers.map((each) => ({ ...each, ...withCoupons('CKIN')(each) }));
  await storeReservation({ ...record, passengers, lastName: 'GARCIA' });
  const { result } = renderAppHook(() => useFlightDetail({ lastName: 'GARCIA', pnr: 'RTOK01' }));
  await settle();
  const [, wayBack] = record.bookedLegCollection;
  // The appended 9 makes each flight on the way back a new one. The answer has no way out, and the
  // new flights must not be read as its replacement, since they belong to the other way.
  const segments = wayBack?.segments.map((each) => ({ ...each, segmentCode: `${each.segmentCode}9` }));
  const body = { ...record, bookedLegCollection: [{ ...wayBack, segments }], passengers };
  backend.next('reservation', { status: 200, body });
  await act(async () => result.current.refetchAddTrip());
  // Two ways are held although the answer brought one: the way out is checked in and has to stay.
  expect(readReservations()[0]?.bookedLegCollection).toHaveLength(2);
});

test('a way that was flown days ago may go, though its tickets still read "on board"', async () => {
  const record = buildReservation('RETN18');
  const passengers = record.passengers.map((each) => ({ ...each, ...withCoupons('LFTD')(each) }));
  await storeReservation({ ...record, passengers, lastName: 'GARCIA' });
  const { result } = renderAppHook(() => useFlightDetail({ lastName: 'GARCIA', pnr: 'RETN18' }));
  await settle();
  // Drops the way out. The LFTD coupons alone would not let it go; that it was flown days ago
  // does.
  const bookedLegCollection = record.bookedLegCollection.slice(1);
  backend.next('reservation', { status: 200, body: { ...record, bookedLegCollection, passengers } });
  await act(async () => result.current.refetchAddTrip());
  expect(readReservations()[0]?.bookedLegCollection).toHaveLength(1);
});

test('whoever is put on another flight hears at once how that one stands', async () => {
  await addTrip('CKIN02');
  renderAppHook(() => {
    useFreshTrips();
    useAllFlightStatus();
  });
  await settle();
  // The backend has to change first: the news sends the app to look, and it would otherwise find
  // the old flight.
  changeTrip({ code: 'CKIN02', isReplaced: true, delay: -35 }, backend.world);
  act(() => tellTripNews('CKIN02'));
  // Exactly one status is expected, so that of the replaced flight must not linger beside the new
  // one.
  await waitFor(() =>
    expect(Object.values(getFlightStatus('CKIN02') ?? {})).toMatchObject([
      { departureDifferenceInMinutes: -35 },
    ]),
  );
});

test('without a trip nothing is asked for', async () => {
  const { result } = renderAppHook(() => useFlightDetail());
  // Even a refetch that is called by hand must send no request when there is no trip to name.
  await act(() => result.current.refetchAddTrip());
  expect(backend.calls('reservation')).toEqual([]);
});

// The columns are how long ago the trip was flown, how long ago it was last heard of, and the
// requests expected. With 30 and 30 days it is asked for once; with 30 and 0 the last news is
// recent enough; with 90 and 90 it is too old to ask about.
test.each([
  ['before its arrival is asked for, and shows the new flight', MONTH, MONTH, 1],
  ['after its arrival is left alone', MONTH, 0, 0],
  ['before its arrival, which was long ago, is left alone too', 3 * MONTH, 3 * MONTH, 0],
])('a past trip last heard of %s', async (_case, flown, ago, calls) => {
  const lastUpdated = new Date(Date.now() - ago).toISOString();
  await storeReservation({ ...buildReservation('CKIN02', Date.now() - flown), lastUpdated });
  const { result } = renderAppHook(() => {
    useFreshTrips();
    return useFlightDetail({ lastName: 'GARCIA', pnr: 'CKIN02' }).currentFlight;
  });
  await settle();
  // One request brings the new flight, which is yet to come, so the trip is no longer past.
  // Without a request it stays past.
  await waitFor(() => expect(result.current.isPastReservation(Date.now())).toBe(calls === 0));
  expect(backend.calls('reservation')).toHaveLength(calls);
});
