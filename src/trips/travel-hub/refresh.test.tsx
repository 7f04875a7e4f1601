/*
 * Runs the refresh and the look-up of a trip against a test backend that fails, answers late or
 * changes the trip, and checks the message on screen or what the reservation cache holds
 * afterwards. The helper for opening a trip returns its refresh as a function, so that a test can
 * alter the backend between two refreshes.
 */
import { changeTrip } from '@backend/control';
import { act, screen, waitFor } from '@testing-library/react-native';
import { useAddTripErrors } from '@/reservation/data/adding/useAddTripErrors';
import { getFlightStatus, readReservations } from '@/reservation/data/reservationCache';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { fetchFLightDetail } from '@/reservation/services/fetchFLightDetail';
import { backend } from '@/testing/backend';
import { underEachFault } from '@/testing/faults';
import { renderAppHook } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import { useTripRefresh } from './useTripRefresh';

const NOT_REFRESHED = /^We couldn’t refresh your trip/;

/** Opens a trip; gives the traveller's way to refresh it. */
async function open(code: string) {
  await addTrip(code);
  openTrip(code);
  const { result } = renderAppHook(useTripRefresh);
  // Wrapped in act, so that the state changes of the refresh are applied before the test goes on.
  return () => act(() => result.current.refresh());
}

for (const service of ['reservation', 'flightStatus']) {
  underEachFault(
    `a refresh without ${service} says so and loses nothing`,
    { service, hasTimes: service === 'reservation' },
    async ({ strike }) => {
      // The delay is set before the first, successful refresh. That fills the cache with a value
      // that can be recognised, so the checks at the end can tell kept data from none.
      changeTrip({ code: 'CKIN02', delay: 45 }, backend.world);
      const refresh = await open('CKIN02');
      await refresh();
      await screen.findByText('Your trip is up to date');
      strike();
      await refresh();
      await screen.findByText(NOT_REFRESHED);
      // Whichever service failed, both the reservation and the flight status must have outlived
      // the second refresh.
      expect(readReservations()).toMatchObject([
        { bookedLegCollection: [{ segments: [{ arrivalAirport: 'CUN' }] }] },
      ]);
      expect(Object.values(getFlightStatus('CKIN02') ?? {})).toMatchObject([
        { departureDifferenceInMinutes: 45 },
      ]);
    },
  );
}

test('of two flights one without an answer fails the refresh, and the other is heard', async () => {
  const refresh = await open('STBY11');
  // Spoils a single answer: of the two flights one gets the 500, and the one entry expected below
  // belongs to the other.
  backend.next('flightStatus', { status: 500 });
  await refresh();
  await screen.findByText(NOT_REFRESHED);
  expect(Object.keys(getFlightStatus('STBY11') ?? {})).toHaveLength(1);
});

test('whoever was put on another flight since is told how that one stands', async () => {
  const refresh = await open('CKIN02');
  await refresh();
  changeTrip({ code: 'CKIN02', isReplaced: true, delay: -35 }, backend.world);
  await refresh();
  // The code is taken from the refreshed reservation, because the status must be found under the
  // flight that replaced the booked one.
  const flight = new FlightDetail(readReservations()[0]).legCollection[0]?.getFlights()[0];
  expect(getFlightStatus('CKIN02')?.[flight?.segmentCode ?? '']).toMatchObject({
    departureDifferenceInMinutes: -35,
  });
});

function lookUp(pnr: string): Promise<unknown> {
  const { displayAddTripError } = renderAppHook(useAddTripErrors).result.current;
  // The failure goes straight to the handler for errors in adding a trip, which puts up the
  // message that the tests look for.
  return fetchFLightDetail({ lastName: 'Garcia', pnr }).catch(displayAddTripError);
}

underEachFault('a look-up does not deny the trip', { service: 'reservation' }, async ({ strike }) => {
  strike();
  await lookUp('CKIN02');
  await screen.findByText('We couldn’t look up your trip');
});

test('a refusal is told in the app’s own words when the editors’ take too long', async () => {
  // The editors' texts take 12 seconds and the wait below ends after 11, so the message found
  // cannot have come from them. The look-up is not awaited, so that the wait starts at once.
  backend.next('errorMessages', { delay: 12_000 });
  lookUp('NOBODY');
  await waitFor(() => screen.getByText(/^We couldn’t find a reservation/), { timeout: 11_000 });
});
