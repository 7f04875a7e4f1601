import { changeStorefront } from '@backend/control';
import { startBackend } from '@backend/testing';
import NetInfo from '@react-native-community/netinfo';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { store } from '@/app/store/store';
import { queryClient } from '@/core/cache/queryClient';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { RootToastContext } from '@/design-system/components/toasts/useToast';
import type { MemberSession } from '@/member/session/memberSession';
import { provideMemberSession } from '@/member/session/memberSession';
import { deleteToCache, pendingRemovalsOf } from '../store/deletePNRCacheSlice';
import { useAllFlightsViewModel } from './AllFlightsProvider';
import { useAddReservationsFlightCentral } from './adding/useAddReservationsFlightCentral';
import { useAddWheelchairToPassengers } from './adding/useAddWheelchairToPassengers';
import { useMutationFlightDetail } from './adding/useMutationFlightDetail';
import { SearchPNRProvider } from './recovery/SearchPNRProvider';
import { useDeleteMyTripsMethod, useDeleteReservationFlightCentral } from './removing/removeSavedTrips';
import { useRemoveTrip } from './removing/removeTrips';
import { TripSurroundings } from './testing';

const ANA = '00500123456';
const LUIS = '00500654321';

const member = (accountNumber: string): MemberSession => ({
  accountNumber,
  lastName: 'GARCIA',
  travelers: [],
  getToken: async () => ({ accountNumber, token: `token of ${accountNumber}` }),
});

const logIn = (accountNumber: string | null) =>
  act(async () => provideMemberSession(accountNumber === null ? null : member(accountNumber)));

const listeners = new Set<(state: { isConnected: boolean }) => void>();

/** The phone gains or loses its connection. */
const connect = (isConnected: boolean) =>
  act(async () => {
    for (const listener of listeners) listener({ isConnected });
  });

const addToast = jest.fn(() => 0);
const toasts = { addToast, hideAllToasts: jest.fn(), hideToastByID: jest.fn() };

const Surroundings = ({ children }: PropsWithChildren) => (
  <TripSurroundings>
    <RootToastContext value={toasts}>
      <SearchPNRProvider>{children}</SearchPNRProvider>
    </RootToastContext>
  </TripSurroundings>
);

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

const open = () => renderHook(useApp, { wrapper: Surroundings }).result;

const codes = ({ current }: ReturnType<typeof open>) =>
  current.allFlights.map(({ reservationCode }) => reservationCode).sort();

const pending = (accountNumber: string) =>
  pendingRemovalsOf(store.getState().deletePNRCacheSlice, accountNumber);

beforeEach(() => {
  queryClient.clear();
  provideMemberSession(null);
  addToast.mockClear();
  listeners.clear();
  jest.mocked(NetInfo.addEventListener).mockImplementation((listener) => {
    listeners.add(listener as never);
    return () => listeners.delete(listener as never);
  });
});

test('a login brings the member’s trips from the airline’s list and from those saved elsewhere', async () => {
  const backend = startBackend();
  const view = open();
  await waitFor(() => expect(view.current.hasLoaded).toBe(true));
  expect(backend.calls('savedTrips')).toHaveLength(0);

  await logIn(ANA);
  await waitFor(() => expect(codes(view)).toEqual(['CKIN02', 'RTOK01']));
  await waitFor(() => expect(addToast).toHaveBeenCalledWith({ text2: 'TH_MYTRIPS_RECOVER_TRIPS' }));
  expect(view.current.allFlights.every(({ passengers }) => passengers.length > 0)).toBe(true);
  expect(backend.calls('savedTrips')).toHaveLength(1);
  expect(backend.calls('reservationsOfMember')[0]?.headers).toMatchObject({
    searchdata: ANA,
    token: `token of ${ANA}`,
  });
});

test('odd entries in the member’s lists keep no other trip away, nor does one that has just landed stay out', async () => {
  const backend = startBackend();
  const view = open();
  const landed = { arrivalDateTime: new Date(Date.now() - 3_600_000).toISOString() };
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
  const backend = startBackend();
  const view = open();
  await logIn(ANA);
  await waitFor(() => expect(codes(view)).toEqual(['CKIN02', 'RTOK01']));

  backend.next('savedTrips', { delay: 150 });
  await act(async () => {
    const removal = view.current.deleteFlight('CKIN02');
    await view.current.addReservation({ lastName: 'Garcia', reservationCode: 'CKIN02' });
    await removal;
  });
  expect(backend.calls('removeSavedTrip')).toHaveLength(0);

  await act(async () => provideMemberSession({ ...member(LUIS), getToken: member(ANA).getToken }));
  await expect(act(async () => view.current.deleteFlight('CKIN02'))).resolves.toBeNull();
  expect(backend.calls('removeSavedTrip')).toHaveLength(0);
  store.dispatch(deleteToCache({ reservationCode: 'CKIN02' }));
});

test('who logs out before the trips have arrived leaves none behind', async () => {
  const backend = startBackend();
  const view = open();
  backend.next('reservation', { delay: 150, times: 2 });
  await logIn(ANA);
  await waitFor(() => expect(queryClient.isFetching({ queryKey: ['recoveredTrips'] })).toBe(1));
  await logIn(null);
  await waitFor(() => expect(backend.calls('reservation')).toHaveLength(2));
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  expect(codes(view)).toEqual([]);
});

test('a trip removed offline leaves the account with the next connection, and stays away', async () => {
  const backend = startBackend();
  const view = open();
  await logIn(ANA);
  await waitFor(() => expect(codes(view)).toEqual(['CKIN02', 'RTOK01']));

  await connect(false);
  backend.next('savedTrips', { drop: true });
  await act(async () => {
    await view.current.removeTrip('CKIN02');
    await view.current.removeTrip('RTOK01');
  });
  expect(codes(view)).toEqual([]);
  await waitFor(() => expect(pending(ANA)).toEqual(['CKIN02']));

  // Somebody else on the same phone removes nothing of hers.
  await logIn(LUIS);
  await connect(true);
  expect(backend.calls('removeSavedTrip')).toHaveLength(0);

  await connect(false);
  await logIn(ANA);
  await connect(true);
  await waitFor(() => expect(pending(ANA)).toEqual([]));
  expect(backend.calls('removeSavedTrip')).toHaveLength(1);
  expect(backend.calls('removeSavedTrip')[0]?.headers.tripid).toBeTruthy();

  await logIn(null);
  await logIn(ANA);
  await waitFor(() => expect(backend.calls('reservationsOfMember').length).toBeGreaterThan(2));
  expect(codes(view)).toEqual([]);
});

test('a trip added while logged in is saved with the account, and a waiting removal is off', async () => {
  const backend = startBackend();
  const view = open();
  await logIn(LUIS);
  const add = () =>
    act(async () => view.current.addReservation({ lastName: 'Garcia', reservationCode: 'CKIN02' }));
  const save = async () => view.current.saveFlight(await add());

  backend.next('savedTrips', { drop: true });
  await act(async () => {
    await add();
    await view.current.removeTrip('CKIN02');
  });
  await waitFor(() => expect(pending(LUIS)).toEqual(['CKIN02']));
  await save();
  expect(pending(LUIS)).toEqual([]);
  expect(backend.calls('saveTrip')[0]).toMatchObject({
    headers: { flow: 'Profile', pos: 'app', token: `token of ${LUIS}` },
    body: {
      accountNumber: LUIS,
      trips: [{ reservationCode: 'CKIN02', lastName: 'GARCIA', tripType: 'One-Way', passengerNumbers: '1' }],
    },
  });

  backend.next('saveTrip', { status: 500 });
  await expect(save()).resolves.toBeNull();
  await act(async () => changeStorefront({ isFlightCentralOn: false }, backend.world));
  await act(() => queryClient.refetchQueries({ queryKey: ['storefront'] }));
  await expect(save()).resolves.toBe(true);
  expect(backend.calls('saveTrip')).toHaveLength(2);
});

test('travellers who need a wheelchair get one with the trip, once', async () => {
  const backend = startBackend();
  const view = open();
  const travelers = [
    { firstName: 'Ana Sofia', lastName: 'García', dateOfBirth: '1990-05-14', wheelchair: true },
    { firstName: 'Ana', lastName: 'Sofia Garcia', dateOfBirth: '1990-05-14', wheelchair: true },
    { firstName: 'Luis', lastName: 'Garcia', dateOfBirth: '1987-11-02', wheelchair: false },
  ];
  await act(async () => provideMemberSession({ ...member(LUIS), travelers }));
  const flight = await act(async () =>
    view.current.addReservation({ lastName: 'Garcia', reservationCode: 'RTOK01' }),
  );

  await expect(view.current.addWheelchair(flight)).resolves.toBe(true);
  await expect(view.current.addWheelchair(flight)).resolves.toBe(false);
  const [request, ...others] = backend.calls('updateReservation');
  expect(others).toHaveLength(0);
  expect(request?.body).toMatchObject({
    operation: 'CREATE',
    reservationCode: 'RTOK01',
    passengers: [{ firstName: 'ANA SOFIA', wheelchair: [{ isWheelchair: true }, {}, {}] }],
  });
});
