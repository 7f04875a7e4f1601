/*
 * Checks how the trips of a member travel between the account and the phone: fetched at login,
 * saved when added, removed from both sides. The tests mount the hooks together through useApp,
 * log in one of two members, and compare the trips shown with the requests the backend received
 * and the removals still waiting in the store. Several hold back or drop an answer to fix the
 * order in which things happen, so the sequence of steps within a test is part of what it checks.
 */
import { changeStorefront } from '@backend/control';
import { MEMBERS } from '@backend/fixtures/members';
import { savedProfileOf } from '@backend/members/profile';
import { act, screen, waitFor } from '@testing-library/react-native';
import { store } from '@/app/store/store';
import { queryClient } from '@/core/cache/queryClient';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import type { TravelerRecord } from '@/member/profile/model/records';
import { readMemberSession } from '@/member/session/memberSession';
import { backend } from '@/testing/backend';
import { setConnected } from '@/testing/device';
import { holdAnswers, underEachFault } from '@/testing/faults';
import { ANA, LUIS, logIn, logOut } from '@/testing/member';
import { withoutPausesBetweenLooks } from '@/testing/payments';
import { renderAppHook } from '@/testing/render';
import { pendingRemovalsOf } from '../store/deletePNRCacheSlice';
import { useAllFlightsViewModel } from './AllFlightsProvider';
import { useAddReservationsFlightCentral } from './adding/useAddReservationsFlightCentral';
import { useAddWheelchairToPassengers } from './adding/useAddWheelchairToPassengers';
import { useMutationFlightDetail } from './adding/useMutationFlightDetail';
import { useDeleteMyTripsMethod, useDeleteReservationFlightCentral } from './removing/removeSavedTrips';
import { useRemoveTrip } from './removing/removeTrips';

withoutPausesBetweenLooks();

/**
 * Mounts the hooks in one component, so that they share one session as in the app. The first two
 * calls return nothing that is used here and are there for their effects.
 */
function useApp() {
  useStorefront(true);
  useDeleteMyTripsMethod();
  return {
    ...useAllFlightsViewModel(),
    ...useMutationFlightDetail(),
    ...useAddReservationsFlightCentral(),
    ...useAddWheelchairToPassengers(),
    ...useRemoveTrip(),
    ...useDeleteReservationFlightCentral(),
  };
}

const open = () => renderAppHook(useApp).result;

/**
 * Sorted, because the trips may arrive in any order. The map has already made a new array, so the
 * list of the view itself is not reordered.
 */
const codes = ({ current }: ReturnType<typeof open>) =>
  current.allFlights.map(({ reservationCode }) => reservationCode).sort();

/**
 * Waiting removals are kept by account number, which lets a test look at those of one member while
 * another is logged in.
 */
const pending = (accountNumber: string) =>
  pendingRemovalsOf(store.getState().deletePNRCacheSlice, accountNumber);

test('a login brings the member’s trips from the airline’s list and from those saved elsewhere', async () => {
  const view = open();
  await waitFor(() => expect(view.current.hasLoaded).toBe(true));
  // Nobody is logged in yet, so the saved trips must not have been asked for.
  expect(backend.calls('savedTrips')).toHaveLength(0);

  await logIn(ANA);
  await waitFor(() => expect(codes(view)).toEqual(['CKIN02', 'RTOK01']));
  await screen.findByText('Your saved trips are in My trips');
  expect(view.current.allFlights.every(({ passengers }) => passengers.length > 0)).toBe(true);
  expect(backend.calls('savedTrips')).toHaveLength(1);
  expect(backend.calls('reservationsOfMember')[0]?.headers).toMatchObject({
    searchdata: ANA,
    token: expect.any(String),
  });
});

test('a member whose trips are all on the phone already hears nothing of them', async () => {
  const view = open();
  for (const reservationCode of ['CKIN02', 'RTOK01']) {
    await act(async () => view.current.addReservation({ lastName: 'Garcia', reservationCode }));
  }
  await logIn(ANA);
  const searches = () => queryClient.getQueryCache().findAll({ queryKey: ['recoveredTrips'] });
  // The search has to be finished before the message can be missed; checked any earlier, its
  // absence would prove nothing.
  await waitFor(() => expect(searches().map(({ state }) => state.status)).toContain('success'));
  await act(async () => undefined);
  expect(screen.queryByText('Your saved trips are in My trips')).toBeNull();
});

test('odd entries in the member’s lists keep no other trip away, nor does one that has just landed stay out', async () => {
  const view = open();
  // Landed one hour ago: over, but recent enough that the trip still has to be shown.
  const landed = { arrivalDateTime: new Date(Date.now() - 3_600_000).toISOString() };
  // Each list has a null before its good entries, and CKIN02 comes with a leg that has no
  // segments. If one of these stopped the reading, the entries after it would be missing below.
  backend.next('reservationsOfMember', {
    body: [
      null,
      { reservationCode: 'CORP12', lastName: 'GARCIA', bookedLegCollection: [{ segments: [landed] }] },
    ],
  });
  backend.next('savedTrips', {
    body: {
      currentTrips: [
        null,
        { reservationCode: 'DELY05', lastName: 'GARCIA' },
        { reservationCode: 'CKIN02', lastName: 'GARCIA', bookedLegCollection: [{}] },
      ],
    },
  });
  await logIn(ANA);
  await waitFor(() => expect(codes(view)).toEqual(['CKIN02', 'CORP12', 'DELY05']));
});

test('a removal is sent neither for a trip that is back by then, nor with the token of the next member', async () => {
  const view = open();
  await logIn(ANA);
  await waitFor(() => expect(codes(view)).toEqual(['CKIN02', 'RTOK01']));

  // Holding back the list of saved trips stops the removal halfway. The trip is added again in
  // that gap, and only then is the answer let go, so the removal has to notice that the trip is
  // back before it sends anything.
  const release = holdAnswers('savedTrips');
  await act(async () => {
    const removal = view.current.deleteFlight('CKIN02');
    await view.current.addReservation({ lastName: 'Garcia', reservationCode: 'CKIN02' });
    await release();
    await removal;
  });
  expect(backend.calls('removeSavedTrip')).toHaveLength(0);

  // Luis is logged in, but the token that arrives is Ana's. The removal has to compare the two
  // accounts and give up with null, or it would act on the wrong one.
  await logIn(LUIS, { getToken: async () => ({ accountNumber: ANA, token: `token of ${ANA}` }) });
  await expect(act(async () => view.current.deleteFlight('CKIN02'))).resolves.toBeNull();
  expect(backend.calls('removeSavedTrip')).toHaveLength(0);
});

test('who logs out before the trips have arrived leaves none behind', async () => {
  const view = open();
  const release = holdAnswers('reservation');
  await logIn(ANA);
  await waitFor(() => expect(queryClient.isFetching({ queryKey: ['recoveredTrips'] })).toBe(1));
  await logOut();
  // Both requests must be under way before the answers are released; otherwise the empty list
  // would only show that nothing had been fetched.
  await waitFor(() => expect(backend.calls('reservation')).toHaveLength(2));
  await release();
  expect(codes(view)).toEqual([]);
});

test('a trip removed offline leaves the account with the next connection, and stays away', async () => {
  const view = open();
  await logIn(ANA);
  await waitFor(() => expect(codes(view)).toEqual(['CKIN02', 'RTOK01']));

  await setConnected(false);
  // Only the next request for the saved trips is dropped. Both trips leave the phone at once, yet
  // CKIN02 alone is left waiting for the account.
  backend.next('savedTrips', { drop: true });
  await act(async () => {
    await view.current.removeTrip('CKIN02');
    await view.current.removeTrip('RTOK01');
  });
  expect(codes(view)).toEqual([]);
  await waitFor(() => expect(pending(ANA)).toEqual(['CKIN02']));

  // Somebody else on the same phone removes nothing of hers.
  await logIn(LUIS);
  await setConnected(true);
  expect(backend.calls('removeSavedTrip')).toHaveLength(0);

  // Ana logs in while offline, so that it is the connection coming back which sends her waiting
  // removal.
  await setConnected(false);
  await logIn(ANA);
  await setConnected(true);
  await waitFor(() => expect(pending(ANA)).toEqual([]));
  expect(backend.calls('removeSavedTrip')).toHaveLength(1);
  expect(backend.calls('removeSavedTrip')[0]?.headers.tripid).toBeTruthy();

  await logOut();
  await logIn(ANA);
  // At least three requests for the airline's list have to be out, so that the trips had a chance
  // to come back before the list is checked for being empty.
  await waitFor(() => expect(backend.calls('reservationsOfMember').length).toBeGreaterThan(2));
  expect(codes(view)).toEqual([]);
});

test('a trip added while logged in is saved with the account, and a waiting removal is off', async () => {
  const view = open();
  await logIn(LUIS);
  const add = () =>
    act(async () => view.current.addReservation({ lastName: 'Garcia', reservationCode: 'CKIN02' }));
  const save = async () => view.current.saveFlight(await add());

  // The dropped answer makes the removal fail, which leaves it waiting. Adding and saving the trip
  // again must then cancel it, or the next connection would delete what was just saved.
  backend.next('savedTrips', { drop: true });
  await act(async () => {
    await add();
    await view.current.removeTrip('CKIN02');
  });
  await waitFor(() => expect(pending(LUIS)).toEqual(['CKIN02']));
  await save();
  expect(pending(LUIS)).toEqual([]);
  expect(backend.calls('saveTrip')[0]).toMatchObject({
    headers: { flow: 'Profile', pos: 'app', token: expect.any(String) },
    body: {
      accountNumber: LUIS,
      trips: [{ reservationCode: 'CKIN02', lastName: 'GARCIA', tripType: 'One-Way', passengerNumbers: '1' }],
    },
  });

  // A failed save resolves to null and does not throw, so adding a trip does not fail along with
  // it.
  backend.next('saveTrip', { status: 500 });
  await expect(save()).resolves.toBeNull();
  await act(async () => changeStorefront({ isFlightCentralOn: false }, backend.world));
  // The app knows the switch only from the storefront it has loaded, so that has to be fetched
  // again before the change counts.
  await act(() => queryClient.refetchQueries({ queryKey: ['storefront'] }));
  await expect(save()).resolves.toBe(true);
  // Two requests for three saves: the first went through, the second got the 500, and the third
  // sent nothing because the switch was off, though it resolves to true.
  expect(backend.calls('saveTrip')).toHaveLength(2);
});

/** Luis logs in, and his profile arrives with these companions. */
async function logInWith(travelers: TravelerRecord[]): Promise<void> {
  // The companions have to be in place before the login, which is what loads the profile.
  savedProfileOf(MEMBERS.G, backend.world).travelers = travelers;
  await logIn(LUIS);
  await waitFor(() => expect(readMemberSession()?.travelers).toHaveLength(travelers.length));
}

test('travellers who need a wheelchair get one with the trip, once', async () => {
  const view = open();
  // The first two have the same full name and birth date and differ only in where the first name
  // ends. Just the first may match the passenger, and accents and case must not matter. Luis needs
  // no wheelchair and is left out.
  const travelers = [
    { firstName: 'Ana Sofia', lastName: 'García', dateOfBirth: '1990-05-14', wheelchair: true },
    { firstName: 'Ana', lastName: 'Sofia Garcia', dateOfBirth: '1990-05-14', wheelchair: true },
    { firstName: 'Luis', lastName: 'Garcia', dateOfBirth: '1987-11-02', wheelchair: false },
  ];
  await logInWith(travelers);
  const trip = await act(async () =>
    view.current.addReservation({ lastName: 'Garcia', reservationCode: 'RTOK01' }),
  );

  await expect(view.current.addWheelchair(trip)).resolves.toBe(true);
  // The second call finds nothing left to ask for: it resolves to false and sends no request, so
  // the passenger is not entered twice.
  await expect(view.current.addWheelchair(trip)).resolves.toBe(false);
  const [request, ...others] = backend.calls('updateReservation');
  expect(others).toHaveLength(0);
  expect(request?.body).toMatchObject({
    operation: 'CREATE',
    reservationCode: 'RTOK01',
    passengers: [{ firstName: 'ANA SOFIA', wheelchair: [{ isWheelchair: true }, {}, {}] }],
  });
});

underEachFault(
  'a wheelchair counts as asked for when the reservation has it',
  { service: 'updateReservation', takesSilence: true, writes: true },
  async ({ isHandled, strike }) => {
    const view = open();
    const ana = { firstName: 'Ana Sofia', lastName: 'Garcia', dateOfBirth: '1990-05-14', wheelchair: true };
    await logInWith([ana]);
    const trip = await act(() =>
      view.current.addReservation({ lastName: 'Garcia', reservationCode: 'RTOK01' }),
    );
    // The fault starts only now, after the trip has been added, so that it hits the wheelchair
    // request and not the preparation.
    strike();
    // True when the backend carried the request out in spite of the fault, and null when it did
    // not.
    expect(await act(() => view.current.addWheelchair(trip))).toBe(isHandled || null);
    // One request in either case: a write whose answer is lost must not be sent again blindly.
    expect(backend.calls('updateReservation')).toHaveLength(1);
  },
);

// A removal needs both services, first the list of saved trips and then the removal itself.
// Whichever fails, the trip has to stay among those waiting.
for (const road of [{ service: 'savedTrips' }, { service: 'removeSavedTrip', onlyStatusCounts: true }]) {
  underEachFault(`a removal waits while ${road.service} fails`, road, async ({ strike }) => {
    const view = open();
    await logIn(ANA);
    await waitFor(() => expect(codes(view)).toEqual(['CKIN02', 'RTOK01']));
    // Struck only after the login has brought the trips, because the login reads the saved trips
    // too.
    strike();
    expect(await act(() => view.current.deleteFlight('CKIN02'))).toBeNull();
    expect(pending(ANA)).toEqual(['CKIN02']);
  });
}

underEachFault(
  'the airline’s list is not taken for empty',
  { service: 'reservationsOfMember' },
  async ({ strike }) => {
    strike();
    open();
    await logIn(ANA);
    const list = () => queryClient.getQueryCache().find({ queryKey: ['userReservations', ANA] });
    // The query has to end as an error. A success with an empty list would say that the member has
    // no trips.
    await waitFor(() => expect(list()?.state.status).toBe('error'));
  },
);
