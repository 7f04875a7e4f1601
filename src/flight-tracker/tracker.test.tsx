/*
 * Drives the flight tracker through its rendered screens, its search service and its context, and
 * checks what is shown, what the backend was asked and what the store and the query cache hold. A
 * test first changes a trip in the backend's world or queues a reply with `backend.next`, and only
 * then takes the step that sends the request, because a queued reply goes to a request that comes
 * after it. Where the order of answers matters, one of them is delayed or held back.
 */
import { changeTrip } from '@backend/control';
import { buildLeg } from '@backend/fixtures/parts';
import { changeReservation } from '@backend/reservations/reservations';
import { focusManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Share } from 'react-native';
import { store } from '@/app/store/store';
import { queryClient } from '@/core/cache/queryClient';
import { localTimeAt } from '@/core/dates/airportTime';
import { askLocationPermission } from '@/platform/geolocation';
import { getFlightStatus } from '@/reservation/data/reservationCache';
import { flightStatusQuery } from '@/reservation/data/status/flightStatusQuery';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { backend } from '@/testing/backend';
import { setConnected } from '@/testing/device';
import { holdAnswers, underEachFault } from '@/testing/faults';
import { settle } from '@/testing/lifecycle';
import { renderAppHook, renderScreen } from '@/testing/render';
import { addTrip } from '@/testing/trips';
import App from './App';
import { useFlightTrackerContext } from './FlightTrackerContext';
import { dayAfter } from './model/searchableDays';
import { findFlights } from './services/findFlights';
import { addFlightToWatchList } from './store/flightStatusSlice';

// The prompt is refused unless a test queues another answer for one call, as two tests near the
// end do. The position has more decimals than the request may carry, so that the rounding can be
// seen.
jest.mock('@/platform/geolocation', () => ({
  askLocationPermission: jest.fn(async () => 'DENIED'),
  checkLocationPermission: async () => 'NOT_DETERMINED',
  readLocation: async () => ({ countryCode: 'MX', latitude: 20.52345, longitude: -103.31234 }),
}));

/**
 * Worked out at each call, so that the day is not fixed when the module loads.
 */
const tomorrow = () => dayAfter(localTimeAt(Date.now()), 1);
const press = async (text: string) => void fireEvent.press(await screen.findByText(text));
/**
 * Reads the store and not the screen, so flights that were taken off the list show up here too,
 * with `added` false.
 */
const watchList = () => Object.values(store.getState().flightStatusSlice.watchList);

function open(params?: object) {
  return renderScreen(<App />, { params: { screen: 'FlightTrackerFormScreen', params } });
}

/**
 * Opens the form with the parameters of a link, which start the search without a press on the
 * button.
 */
const lookUp = (flight: string) =>
  open({ action: 'SEARCH', airlineCode: 'ZQ', departureDate: tomorrow(), flight });

async function searchRoute(from: string, to: string) {
  const { navigation } = open();
  fireEvent.press(await screen.findByRole('button', { name: 'Departure' }));
  for (const [code, end] of [
    [from, 'departure'],
    [to, 'arrival'],
  ]) {
    // Departure is pressed only once. Its answer has to bring up the picker for the arrival by
    // itself, and the title tells which end is being asked for.
    await waitFor(() =>
      expect(navigation.getCurrentRoute()).toMatchObject({ name: 'FullModal', params: { title: end } }),
    );
    // The picker gets its callback through the params of the route, so the test can answer without
    // going through a list of airports.
    const { onAirportPress } = (navigation.getCurrentRoute()?.params ?? {}) as {
      onAirportPress: (...answer: unknown[]) => void;
    };
    await act(async () => onAirportPress(code, end, navigation.goBack));
  }
  await press('Search flights');
}

test('a link opens its flight once, with the six headers, and back leads to the form', async () => {
  // The gate has to change before the link opens, as the one search that follows is to find it.
  changeTrip({ code: 'CKIN02', gate: '52' }, backend.world);
  const { navigation } = lookUp('0047');
  await screen.findByText('52');
  expect(screen.getByText('Boeing 737-800')).toBeTruthy();

  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  fireEvent.press(screen.getByLabelText('Share this flight'));
  expect(share.mock.calls[0]?.[0].message).toMatch(
    new RegExp(`ZQ 47 .* \\S+en-us/flight-status\\?airlineCode=ZQ&departureDate=${tomorrow()}&flight=47$`),
  );

  fireEvent.press(screen.getByLabelText('Back'));
  await settle();
  // Going back empties the action, so the form does not take the link for a new one and search
  // again.
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'FlightTrackerFormScreen',
    params: { action: '' },
  });
  // An array must match in length as well, so this also proves that there was a single request.
  // The link said 0047, the query says 47.
  expect(backend.calls('flightStatus')).toMatchObject([
    {
      query: { airlineCode: 'ZQ', departureDate: tomorrow(), flight: '47' },
      headers: {
        channel: 'app',
        flow: 'CHECKIN',
        'x-transaction-id': process.env.EXPO_PUBLIC_FIXED_TRANSACTION_ID,
      },
    },
  ]);
});

test('the previous flight takes the map and leaves the results alone; a failure says so', async () => {
  await searchRoute('MEX', 'CUN');
  fireEvent.press(await screen.findByLabelText('Details, ZQ 1014'));
  // The first press meets the failure and the second one succeeds, so the failure must leave the
  // link to the previous flight usable.
  backend.next('flightStatus', { status: 500 });
  await press('See its previous flight');
  await screen.findByText('We’re sorry');
  await press('See its previous flight');
  await screen.findByText('Arrival · MEX');

  // Going back asks for the route again, as the last query shows. That request gets the 500, and
  // the results found earlier must stay on the screen.
  backend.next('flightStatus', { status: 500 });
  fireEvent.press(screen.getByLabelText('Back'));
  await settle();
  expect(screen.getByText('ZQ 1000')).toBeTruthy();
  expect(backend.calls('flightStatus').at(-1)?.query).toEqual({
    airlineCode: 'ZQ',
    departureDate: dayAfter(Date.now(), 0),
    destination: 'CUN',
    origin: 'MEX',
  });
});

underEachFault(
  'a search that fails is never "no flights"',
  { service: 'flightStatus' },
  async ({ mend, strike }) => {
    // The fault has to be in force before the form opens, because the search starts with it.
    strike();
    lookUp('47');
    await screen.findByText('We couldn’t load this page');
    mend();
    await press('Try again');
    await screen.findByLabelText('Details, ZQ 47');
  },
);

test('a search that failed without a connection is made again with it', async () => {
  await setConnected(false);
  backend.next('flightStatus', { drop: true });
  lookUp('47');
  await screen.findByText('We couldn’t load this page');
  // Nobody presses "Try again" here: the return of the connection alone has to repeat the search.
  await setConnected(true);
  await screen.findByLabelText('Details, ZQ 47');
});

underEachFault('a late flight has a reason', { service: 'delayReason' }, async ({ strike }) => {
  // The service that knows the reason is failing, yet the traveller must still read one.
  strike();
  lookUp('53');
  await screen.findByText('This flight has been delayed and requires assistance.');
});

test('an answer that was overtaken does not land', async () => {
  const { result } = renderAppHook(useFlightTrackerContext);
  const query = { airlineCode: 'ZQ', departureDate: tomorrow() };
  // The delay falls on the first request, for 1000, so the answer for 1004 arrives before it. The
  // late answer must not replace the newer one.
  backend.next('flightStatus', { delay: 100 });
  await act(() =>
    Promise.all(['1000', '1004'].map((flight) => result.current.retrieveFlightNumber({ ...query, flight }))),
  );
  expect(result.current.data().contents.read().flights).toMatchObject([{ operatingFlightCode: '1004' }]);
});

test('a refresh that fails keeps the cards and offers itself again', async () => {
  await searchRoute('MEX', 'MID');
  await screen.findByText('ZQ 1066');
  backend.next('flightStatus', { status: 500 });
  fireEvent.press(screen.getByLabelText('Update'));
  await screen.findByText('We couldn’t update this information');
  expect(screen.getByText('ZQ 1066')).toBeTruthy();

  // With the answer held back, "Updating…" stays until the test has seen it; otherwise it could be
  // gone between two looks at the screen.
  const release = holdAnswers('flightStatus');
  await press('Try again');
  await screen.findByText('Updating…');
  await release();
  await screen.findByText('Up to date');
});

test('a trip’s flight is watched by itself, tells its trip the news, and stays off once it is taken off', async () => {
  await addTrip('CKIN02');
  // `getQueriesData` gives pairs of key and data, so the second item of the first pair is the trip
  // that `addTrip` put into the cache.
  const trip = new FlightDetail(queryClient.getQueriesData({ queryKey: ['flightDetail'] })[0]?.[1] as never);
  await act(() => queryClient.fetchQuery(flightStatusQuery(trip)));
  // The status was fetched before this delay, so the 30 minutes can reach the trip only through
  // the request of the watch list.
  changeTrip({ code: 'CKIN02', delay: 30 }, backend.world);
  open({ params: { active: 1 } });
  await screen.findByText('Delayed 30 min');
  // The news grows old there, too.
  expect(Object.values(getFlightStatus('CKIN02') ?? {})).toMatchObject([
    { departureDifferenceInMinutes: 30, toldAt: expect.any(Number) },
  ]);

  await press('Search');
  // The list is left and opened again to make it ask once more. That request is dropped, and the
  // delay known from before must stay beside the message.
  backend.next('flightStatus', { drop: true });
  await press('Watch list');
  await screen.findByText(/couldn’t update every flight/);
  expect(screen.getByText('Delayed 30 min')).toBeTruthy();

  await press('Remove from list');
  await press('Search flights');
  await press('Watch list');
  await screen.findByText('Flights you’re watching: 0');
  // The entry remains with `added` false. Were it deleted, the next look at the trips would find
  // the flight unknown and follow it again.
  expect(watchList()).toMatchObject([{ added: false }]);
});

test('an incomplete flight hides no other, and news of a gate takes back no cancellation', async () => {
  changeTrip({ code: 'CKIN02', isCancelled: true }, backend.world);
  await addTrip('CKIN02');
  const trip = new FlightDetail(queryClient.getQueriesData({ queryKey: ['flightDetail'] })[0]?.[1] as never);
  await act(() => queryClient.fetchQuery(flightStatusQuery(trip)));
  const told = () => Object.values(getFlightStatus('CKIN02') ?? {});
  const news = { segmentCode: told()[0]?.segmentCode, boardingGate: '52' };
  // The first record has no segment code and must be left out without taking the second one with
  // it. The second has a gate but no status.
  backend.next('flightStatus', { body: { flightStatusCollection: [{ status: 'OnTime' }, news] } });
  const found = await act(() => findFlights({ departureDate: tomorrow(), flight: '47' }));
  expect(found).toMatchObject([news]);
  // The news is merged into what the trip knew: the gate becomes 52, and the status that the news
  // does not mention stays cancelled.
  expect(told()).toMatchObject([{ ...news, status: 'Cancelled' }]);
});

test.each([
  ['CANC04', 'Canceled', '11:20'],
  ['DELY05', 'Delayed 45 min', '10:45'],
])(
  'without the status service %s reads as on its trip, also when it comes late',
  async (code, status, time) => {
    // The failures are queued before the list opens, so the status and the time on the card have
    // to come from the trip itself.
    backend.next('flightStatus', { status: 500, times: 9 });
    open({ params: { active: 1 } });
    // Waiting for the empty list first makes sure that the trip arrives while the list is already
    // open.
    await screen.findByText('Flights you’re watching: 0');
    await addTrip(code);
    await screen.findByText(status);
    fireEvent.press(screen.getByText('Details'));
    await screen.findByText(/couldn’t update this flight/);
    expect(screen.getByText(time)).toBeTruthy();
  },
);

test('the flight that a schedule change set in the place of the booked one is the one watched', async () => {
  const other = { from: 'MEX', to: 'MTY', number: '0936', day: 5, time: '18:40', minutes: 100 } as const;
  const leg = buildLeg([other], 1, Date.now());
  const segments = leg.segments.map((segment) => ({ ...segment, segmentStatusCode: 'SC' }));
  // Only `oldBookedLegCollection` is set; the rest of the reservation stays. The count of 1 below
  // shows that flight 936 is listed instead of the booked one, not next to it.
  changeReservation('DELY05', backend.world, (record) => ({
    ...record,
    oldBookedLegCollection: [{ ...leg, segments }],
  }));
  await addTrip('DELY05');
  open({ params: { active: 1 } });
  await screen.findByText('Flights you’re watching: 1');
  for (const text of ['ZQ 936', '18:40', 'Scheduled']) expect(screen.getByText(text)).toBeTruthy();
});

test('an overtaken answer does not bring an old gate back to the watch list', async () => {
  const query = { airlineCode: 'ZQ', departureDate: tomorrow(), flight: '47' };
  const [flight = { segmentCode: '' }] = await findFlights(query);
  store.dispatch(addFlightToWatchList({ added: true, flight }));
  // This is the flight as it was before the gate changed, sent 100 ms late to the first of the two
  // requests. The second request gets gate 61 at once, so the old record arrives last and must be
  // ignored.
  backend.next('flightStatus', { delay: 100, status: 200, body: { flightStatusCollection: [flight] } });
  changeTrip({ code: 'CKIN02', gate: '61' }, backend.world);
  await Promise.all([findFlights(query), findFlights(query)]);
  expect(watchList()).toMatchObject([{ boardingGate: '61' }]);
});

test('results are renewed with the app, and a refresh that was left behind tells nobody', async () => {
  await searchRoute('MEX', 'MID');
  await screen.findByText('ZQ 1066');
  // Leaves the app and comes back: `undefined` ends the forced state and lets the manager judge by
  // itself again, which counts as focused here.
  act(() => {
    focusManager.setFocused(false);
    focusManager.setFocused(undefined);
  });
  await settle();
  // One request for the search and one for the return to the app.
  expect(backend.calls('flightStatus')).toHaveLength(2);

  // The refresh fails only after the card has been opened, so its message would land on a screen
  // that did not ask for it.
  backend.next('flightStatus', { status: 500 });
  fireEvent.press(screen.getByLabelText('Update'));
  // Anywhere on the card.
  fireEvent.press(screen.getByText('ZQ 1066'));
  await screen.findByText('Aircraft');
  await settle();
  expect(screen.queryByText('We couldn’t update this information')).toBeNull();
});

test('airports nearby are asked for with a coarse position', async () => {
  jest.mocked(askLocationPermission).mockResolvedValueOnce('ACCEPTED');
  open();
  await waitFor(() => expect(backend.calls('nearAirports')).toHaveLength(1));
  // Both coordinates are cut to two decimals: 20.52345 is sent as 20.52 and -103.31234 as -103.31.
  expect(backend.calls('nearAirports')[0]?.query).toEqual({
    countryCode: 'MX',
    latitude: '20.52',
    longitude: '-103.31',
    radius: '1000',
  });
});

test('a prompt that nobody answers locks nobody out', async () => {
  // This promise never settles. The tabs are missing at first and must appear within six seconds
  // all the same, so the wait for the prompt needs an end of its own.
  jest.mocked(askLocationPermission).mockReturnValueOnce(new Promise(() => {}));
  open();
  expect(screen.queryByRole('tab', { name: 'Watch list' })).toBeNull();
  await screen.findByRole('tab', { name: 'Watch list' }, { timeout: 6000 });
});
