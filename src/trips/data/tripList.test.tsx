/*
 * Adds five trips through the mutation and checks the order in which the list shows them. Both
 * hooks run inside one rendered hook with the same surroundings, so a trip added by one can be
 * seen in the list of the other.
 */
import '@/app/store/store';
import { startBackend } from '@backend/testing';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { queryClient } from '@/core/cache/queryClient';
import { useAllFlightsViewModel } from './AllFlightsProvider';
import type { AddTripRequest } from './adding/useMutationFlightDetail';
import { useMutationFlightDetail } from './adding/useMutationFlightDetail';
import { TripSurroundings } from './testing';

const open = () =>
  renderHook(() => ({ ...useAllFlightsViewModel(), ...useMutationFlightDetail() }), {
    wrapper: TripSurroundings,
  }).result;

const codes = (view: ReturnType<typeof open>) =>
  view.current.allFlights.map(({ reservationCode }) => reservationCode);

const add = (view: ReturnType<typeof open>, request: Partial<AddTripRequest>) =>
  act(() => view.current.addReservation({ lastName: 'Garcia', ...request }));

// The query client is shared by the whole module, so trips cached by an earlier test would
// otherwise stay in the list.
beforeEach(() => queryClient.clear());

test('held trips stand first, then cancelled ones, then the rest as they depart', async () => {
  startBackend();
  const view = open();
  await waitFor(() => expect(view.current.hasLoaded).toBe(true));
  // The adding order is the exact reverse of the expected one, so a list that merely kept it would
  // fail.
  for (const reservationCode of ['BROK14', 'RTOK01', 'CKIN02', 'CANC04', 'HOLD03'])
    await add(view, { reservationCode });
  await waitFor(() => expect(codes(view)).toEqual(['HOLD03', 'CANC04', 'CKIN02', 'RTOK01', 'BROK14']));
});
