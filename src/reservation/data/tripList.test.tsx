/*
 * Runs the trip list as the app does, with its real cache and store, against a test backend whose
 * answers and world a test can change. Trips go in through the adding mutation or straight into
 * the cache, and are then read back from the list, the cache or the backend's record of calls.
 * Cache and backend are shared by all that a test mounts, so running requests have to settle
 * before calls are counted. The last group moves a fake clock to reach polls and expiry times.
 */
import { changeTrip } from '@backend/control';
import { deliverBag } from '@backend/extras/bags';
import { buildReservation } from '@backend/fixtures/trips';
import { lateness } from '@backend/reservations/reservations';
import { dehydrate, hydrate } from '@tanstack/react-query';
import { act, waitFor } from '@testing-library/react-native';
import { store } from '@/app/store/store';
import { queryClient } from '@/core/cache/queryClient';
import { shouldDehydrateQuery } from '@/core/cache/storedQueries';
import { bagsCodeOrder } from '@/core/reservation/bagCodes';
import { vendorLog } from '@/platform/vendorLog';
import { backend } from '@/testing/backend';
import { renderAppHook } from '@/testing/render';
import { withCoupons } from '../model/testing';
import { useAllFlightsViewModel } from './AllFlightsProvider';
import type { AddTripRequest } from './adding/useMutationFlightDetail';
import { useMutationFlightDetail } from './adding/useMutationFlightDetail';
import { noteCharge } from './noteCharge';
import { paidSign, usePaidTripsAsAnswers } from './paidTrips';
import { refreshBrokenItineraries } from './refreshBrokenItineraries';
import { removeTripFromDevice } from './removing/removeTrips';
import {
  FLIGHT_STATUS_KEY,
  readReservations,
  renewTripList,
  reservationKey,
  storeReservation,
} from './reservationCache';
import { useAllFlightStatus } from './status/useAllFlightStatus';
import { updateMyTripsQueryData } from './updateMyTripsQueryData';
import { useFlightDetail } from './useFlightDetail';
import { useFreshTrips } from './useFreshTrips';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/**
 * Polling lives as long as this hook is mounted, so a test that opens a view gets live statuses
 * along with the list.
 */
function useTrips() {
  useAllFlightStatus();
  return { ...useAllFlightsViewModel(), ...useMutationFlightDetail() };
}

/**
 * The result is a live reference: `current` has to be read again after a change, since an earlier
 * value keeps the old list.
 */
const open = () => renderAppHook(useTrips).result;
type View = ReturnType<typeof open>;

const codes = ({ current }: View) => current.allFlights.map(({ reservationCode }) => reservationCode);

/**
 * Counts running queries of the whole cache, whichever hook started them.
 */
const settle = () => waitFor(() => expect(queryClient.isFetching()).toBe(0));

/**
 * A new trip sets off a status request of its own. Waiting for it here keeps it from taking an
 * answer that the test plans for a later call.
 */
async function add(view: View, request: Partial<AddTripRequest>) {
  const trip = await act(async () => view.current.addReservation({ lastName: 'Garcia', ...request }));
  await settle();
  return trip;
}

/**
 * The failure is returned instead of thrown, so that `act` ends normally and the test can look at
 * its kind.
 */
const failToAdd = async (view: View, reservationCode: string) =>
  act(async () =>
    view.current.addReservation({ lastName: 'Garcia', reservationCode }).catch((failure: unknown) => failure),
  );

test('a trip is found by its code, by a ticket number and by the code of an agency', async () => {
  const view = open();
  const eticket = buildReservation('RTOK01').passengers[0]?.ticketInfo.eticket;
  // One after the other, as the order of the results is compared below. The second request carries
  // a useless code, which shows that the ticket number decides.
  const found = [
    await add(view, { reservationCode: 'CKIN02' }),
    await add(view, { reservationCode: 'ignored', eticket }),
    await add(view, { reservationCode: 'AGEN07' }),
  ];
  // The name was typed as "Garcia" and comes back in capitals. The agency's AGEN07 leads to the
  // airline's own code, XYZ789.
  expect(found.map(({ lastName, reservationCode }) => [reservationCode, lastName])).toEqual([
    ['CKIN02', 'GARCIA'],
    ['RTOK01', 'GARCIA'],
    ['XYZ789', 'GARCIA'],
  ]);
  // The agency's code is kept beside the airline's where the trip was found by it, and is absent
  // from the others.
  expect(readReservations().map(({ agencyReservationCode }) => agencyReservationCode)).toEqual([
    undefined,
    undefined,
    'AGEN07',
  ]);
  await waitFor(() => expect(codes(view)).toEqual(['CKIN02', 'RTOK01', 'XYZ789']));
});

test('held trips stand first, then cancelled ones, then the rest as they depart, and refunded ones last', async () => {
  const view = open();
  await waitFor(() => expect(view.current.hasLoaded).toBe(true));
  // The trips are added in exactly the reverse of the expected order, so the order of adding can't
  // make the test pass.
  for (const reservationCode of ['BROK14', 'RTOK01', 'CKIN02', 'CANC04', 'HOLD03']) {
    await add(view, { reservationCode });
  }
  await waitFor(() => expect(codes(view)).toEqual(['HOLD03', 'CANC04', 'CKIN02', 'RTOK01', 'BROK14']));

  // Monitoring hears of the trip without a departure, and of no traveller.
  const reports = vendorLog.of('monitoring').map(({ args }) => JSON.stringify(args));
  const failure = reports.find((report) => report.includes('AllFlightsError'));
  expect(failure).toContain('BROK14');
  // Looks through all reports, not just the one of the failure, for details of travellers.
  expect(reports.join()).not.toMatch(/1990-05-14|@example|"eticket"/);

  const refunded = readReservations().filter(({ reservationCode }) => /CANC04|CKIN02/.test(reservationCode));
  for (const record of refunded) await act(() => storeReservation({ ...record, isRefunded: true }));
  // A refund outweighs a cancellation: CANC04 falls from second place to the last, and CKIN02 from
  // third to the one before it.
  await waitFor(() => expect(codes(view)).toEqual(['HOLD03', 'RTOK01', 'BROK14', 'CKIN02', 'CANC04']));
});

test('whatever the service answers, what is stored stays', async () => {
  const view = open();
  await add(view, { reservationCode: 'CKIN02' });
  const before = readReservations();

  // A planned answer serves one call unless `times` says more. The request for UNKN99 below has
  // none planned, so the backend refuses it by itself.
  backend.next('reservation', { body: '<html>' });
  expect(await failToAdd(view, 'CKIN02')).toMatchObject({ kind: 'unreadable' });
  backend.next('reservation', { body: {} });
  expect(await failToAdd(view, 'CKIN02')).toMatchObject({ kind: 'unreadable' });
  backend.next('reservation', { drop: true });
  expect(await failToAdd(view, 'CKIN02')).toMatchObject({ kind: 'unreachable' });
  expect(await failToAdd(view, 'UNKN99')).toMatchObject({
    kind: 'refused',
    reason: 'ERR.TC.RESERVATION.NOT_FOUND',
  });
  // Compares the whole records, so a failed answer may not have changed a single field of them.
  expect(readReservations()).toEqual(before);
  await waitFor(() => expect(codes(view)).toEqual(['CKIN02']));
});

test('records that are none never hide the others', async () => {
  const view = open();
  await add(view, { reservationCode: 'CKIN02' });
  const broken: object[] = [
    { reservationCode: 'WRECK1', bookedLegCollection: 'none' },
    {
      reservationCode: 'WRECK2',
      // Throws as soon as the legs are read, unlike the first wreck, whose legs can be read but
      // are no list.
      get bookedLegCollection() {
        throw new Error('unreadable');
      },
    },
  ];
  for (const [index, record] of broken.entries()) {
    // The index serves as code in the key, so that the two wrecks don't overwrite each other.
    queryClient.setQueryData(reservationKey({ lastName: '', pnr: `${index}` }), () => record);
  }
  // Writing to the cache directly goes past the functions that store a trip, so the list is
  // renewed by hand.
  await act(() => renewTripList());
  // WRECK1 can still be listed by its code; WRECK2, which throws, is left out without taking the
  // others along.
  await waitFor(() => expect(codes(view)).toEqual(['CKIN02', 'WRECK1']));
});

test('a screen that still names a removed trip does not bring it back', async () => {
  const view = open();
  await add(view, { reservationCode: 'CKIN02' });
  const screen = renderAppHook(() => useFlightDetail({ lastName: 'GARCIA', pnr: 'CKIN02' }));
  // Taken before the removal, like a function that a screen still holds when its trip is gone.
  const { refetchAddTrip } = screen.result.current;

  await act(() => removeTripFromDevice('CKIN02'));
  screen.rerender(undefined);
  await act(() => refetchAddTrip());
  await settle();
  // The one call is that of adding the trip: neither the new drawing nor the refetch asked again.
  expect(backend.calls('reservation')).toHaveLength(1);
  expect(codes(view)).toEqual([]);

  await add(view, { reservationCode: 'CKIN02' });
  // The screen was never unmounted, and shows the trip again once it is added on purpose.
  await waitFor(() => expect(screen.result.current.currentFlight.reservationCode).toBe('CKIN02'));
});

test('a trip found under a second last name is held once, and a patch reaches it', async () => {
  // The same reservation is stored under two names; the later one takes the place of the earlier.
  for (const lastName of ['GARCIA', 'MENDOZA'])
    await storeReservation({ ...buildReservation('HOLD03'), lastName });
  store.dispatch(
    updateMyTripsQueryData('getFlightDetail', null, ({ HOLD03 }) => {
      // The recipe works on a draft, so assigning to it leaves the cached record itself untouched.
      if (HOLD03) HOLD03.isRefunded = true;
    }),
  );
  // A list has to match in length as well, so this also proves that a single record is left.
  expect(readReservations()).toMatchObject([{ lastName: 'MENDOZA', isRefunded: true }]);
});

describe('with a clock of its own', () => {
  // The fake clock also drives `Date`, so the age of cached data moves along with the timers.
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('a delay shows within one poll, or soon after one that failed, and is still there offline and after a restart', async () => {
    const view = open();
    await add(view, { reservationCode: 'CKIN02' });
    // Looked up anew at each call, because a new status brings a new trip model into the list.
    const segment = () => view.current.allFlights[0]?.getFirstLeg()?.getFirstSegment();
    await waitFor(() => expect(segment()?.flightStatus).toMatchObject({ departureDifferenceInMinutes: 0 }));

    changeTrip({ code: 'CKIN02', delay: 45 }, backend.world);
    await act(() => jest.advanceTimersByTimeAsync(5 * MINUTE));
    expect(segment()).toMatchObject({
      status: 'Delayed',
      flightStatus: { departureDifferenceInMinutes: 45 },
    });

    changeTrip({ code: 'CKIN02', delay: 60 }, backend.world);
    // One lost answer: the 45 minutes stay on show, and the next try comes after 20 seconds
    // instead of five minutes, well within the half minute below.
    backend.next('flightStatus', { drop: true });
    await act(() => jest.advanceTimersByTimeAsync(5 * MINUTE));
    expect(segment()?.flightStatus).toMatchObject({ departureDifferenceInMinutes: 45 });
    await act(() => jest.advanceTimersByTimeAsync(MINUTE / 2));
    expect(segment()?.flightStatus).toMatchObject({ departureDifferenceInMinutes: 60 });

    // A successful answer without any flight doesn't wipe out the status that is held.
    backend.next('flightStatus', { status: 200, body: { flightStatusCollection: [] } });
    await act(() => jest.advanceTimersByTimeAsync(5 * MINUTE));
    expect(segment()?.flightStatus).toMatchObject({ departureDifferenceInMinutes: 60 });

    backend.next('flightStatus', { drop: true, times: 99 });
    await act(() => jest.advanceTimersByTimeAsync(5 * MINUTE));
    expect(segment()?.status).toBe('Delayed');

    // Stands for a restart: what the app would keep goes through JSON, the cache is emptied and
    // filled again from the text. Requests still fail, so the delay can't come from the backend.
    const kept = JSON.stringify(dehydrate(queryClient, { shouldDehydrateQuery }));
    queryClient.clear();
    hydrate(queryClient, JSON.parse(kept));
    const next = open();
    await waitFor(() =>
      expect(next.current.allFlights[0]?.getFirstLeg()?.getFirstSegment()?.status).toBe('Delayed'),
    );
  });

  test('a canceled flight that leaves after all says so within minutes, also while nobody opens its trip', async () => {
    changeTrip({ code: 'CKIN02', isCancelled: true }, backend.world);
    const view = open();
    await add(view, { reservationCode: 'CKIN02' });
    // Nothing here opens the trip with `useFlightDetail`; this hook has to bring the new answer.
    renderAppHook(useFreshTrips);
    const isCancelled = () => view.current.allFlights[0]?.getFirstLeg()?.getCancelledSegment() !== undefined;
    await waitFor(() => expect(isCancelled()).toBe(true));
    changeTrip({ code: 'CKIN02', isCancelled: false }, backend.world);
    await act(() => jest.advanceTimersByTimeAsync(6 * MINUTE));
    await waitFor(() => expect(isCancelled()).toBe(false));
  });

  // The columns are the case, the state of the coupons, the age of the flight in days, whether the
  // trip is still past in the end, and where it was diverted to. `isSettled` grants three extra
  // days to unused tickets and diversions: two days with an unused ticket are within them, nine
  // are not, and a used ticket without a diversion gets none.
  test.each([
    ['unused, it may get another flight at the counter', 'OK', 2, false],
    ['used, nothing more will come', 'USED', 2, true],
    ['unused, but so long ago that nothing more will come', 'OK', 9, true],
    ['used, but it ended elsewhere, and they may be taken on', 'USED', 3, false, 'MID'],
  ])(
    'of a flight that had landed when last heard of, with its ticket %s',
    async (_, coupon, days, isOver, to = '') => {
      const record = buildReservation('CKIN02', Date.now() - days * DAY);
      const segmentCode = record.bookedLegCollection[0]?.segments[0]?.segmentCode ?? '';
      const passengers = record.passengers.map((each) => ({ ...each, ...withCoupons(coupon)(each) }));
      // Its last answer is from after the arrival, and the next one has the new flight.
      await storeReservation({ ...record, passengers, lastUpdated: new Date().toISOString() });
      const status = { segmentCode, arrivalAirport: to };
      // An arrival airport other than the booked one is what marks the diversion, so it is put in
      // the cache before the list is first built.
      if (to) queryClient.setQueryData([FLIGHT_STATUS_KEY, 'CKIN02'], { [segmentCode]: status });
      // Keeps the backend's own status from replacing the one set above.
      backend.next('flightStatus', { drop: true, times: 99 });
      const view = open();
      renderAppHook(useFreshTrips);
      const isPast = () => view.current.allFlights[0]?.isPastReservation(Date.now());
      await act(() => jest.advanceTimersByTimeAsync(4 * MINUTE));
      // The trip is past in all cases at first, and has not been asked for yet.
      expect([isPast(), backend.calls('reservation').length]).toEqual([true, 0]);
      await act(() => jest.advanceTimersByTimeAsync(30 * MINUTE));
      // Where the trip is no longer past, the answer with the new flight has arrived.
      expect(isPast()).toBe(isOver);
    },
  );

  test('a bag that the airline shows seconds after it was paid is asked for until then, and one that never shows not for long', async () => {
    const view = open();
    const trip = await add(view, { reservationCode: 'BAGS15' });
    renderAppHook(() => {
      useFreshTrips();
      usePaidTripsAsAnswers();
    });
    const code = bagsCodeOrder.extraBags[0] ?? '';
    // A bag is delivered for the first leg; the second stands for the one that never shows.
    const [legCode = '', other = ''] = trip.getAllLegCodes();
    const bags = () => view.current.allFlights[0]?.passengers2[0]?.ancillaries.length;
    const pay = async (leg: string) => {
      // The charge is noted before it is settled, with a sign made of traveller, bag and leg to
      // recognise the bag by.
      const note = noteCharge({ reservationCode: 'BAGS15', signs: [paidSign('01.01', code, leg)] });
      await act(async () => {
        await note.send();
        note.settle(true);
      });
    };
    // The backend shows the bag 15 seconds late: it is missing after 12, and has to be there after
    // 12 + 5 + 4 = 21.
    backend.world.of(lateness).seconds = 15;
    deliverBag('BAGS15', backend.world, { code, legCode, passengerNameNumber: '01.01', emd: '1391' });
    await pay(legCode);
    await act(() => jest.advanceTimersByTimeAsync(12_000));
    expect(bags()).toBe(0);
    // A refetch from elsewhere, still too early to bring the bag, must not end the search for it.
    await act(() => queryClient.refetchQueries({ queryKey: ['flightDetail'] }));
    // What is drawn meanwhile doesn't put off the next look.
    await act(() => jest.advanceTimersByTimeAsync(5000));
    await act(() => renewTripList());
    await act(() => jest.advanceTimersByTimeAsync(4000));
    await waitFor(() => expect(bags()).toBe(1));
    const calls = () => backend.calls('reservation').length;
    const before = calls();
    await act(() => jest.advanceTimersByTimeAsync(20 * MINUTE));
    // Once the bag has shown, twenty minutes pass without another request.
    expect(calls()).toBe(before);

    await pay(other);
    await act(() => jest.advanceTimersByTimeAsync(20 * MINUTE));
    // For the bag that never comes, the same twenty minutes hold exactly eight requests.
    expect(calls() - before).toBe(8);
  });

  test('an opened trip comes from the device at once and from the airline after a while', async () => {
    await add(open(), { reservationCode: 'CKIN02' });
    const names = { lastName: 'GARCIA', pnr: 'CKIN02' };
    const openTrip = () => renderAppHook(() => useFlightDetail(names)).result;

    // Read right after mounting, without waiting: the trip is there already, and the call counted
    // below is the one that added it.
    expect(openTrip().current).toMatchObject({ isLoading: false, pnrIsLoading: false });
    expect(backend.calls('reservation')).toHaveLength(1);
    await act(() => jest.advanceTimersByTimeAsync(6 * MINUTE));
    changeTrip({ code: 'CKIN02', gate: '62' }, backend.world);
    const trip = openTrip();
    // After six minutes the stored trip is still shown at once, while the airline is asked in the
    // background.
    expect(trip.current).toMatchObject({ isLoading: false, pnrIsLoading: true });
    // A hundred components of its screen ask for it, which phones feel.
    const query = queryClient.getQueryCache().find({ queryKey: reservationKey(names) });
    // Both screens opened above are still mounted, yet they share one observer.
    expect(query?.getObserversCount()).toBe(1);
    await waitFor(() =>
      expect(trip.current.currentFlight.getFirstLeg()?.getFirstSegment()?.boardingGate).toBe('62'),
    );
  });

  test('a trip marked as broken is asked for again after a while, and comes back without the mark', async () => {
    const view = open();
    await add(view, { reservationCode: 'CKIN02' });
    const isBroken = () => view.current.allFlights[0]?.hasErrorItinerary === true;
    store.dispatch(
      updateMyTripsQueryData('getFlightDetail', null, ({ CKIN02 }) => {
        if (!CKIN02) return;
        CKIN02.hasErrorItinerary = true;
        CKIN02.errorItineraryDetectedAt = new Date().toISOString();
      }),
    );
    await waitFor(() => expect(isBroken()).toBe(true));

    // The mark is fresh, so this first call sends nothing; the same call after six minutes does.
    refreshBrokenItineraries();
    expect(backend.calls('reservation')).toHaveLength(1);
    await act(() => jest.advanceTimersByTimeAsync(6 * MINUTE));
    refreshBrokenItineraries();
    // The answer takes the place of the patched record, and the mark goes with it.
    await waitFor(() => expect(isBroken()).toBe(false));
  });
});
