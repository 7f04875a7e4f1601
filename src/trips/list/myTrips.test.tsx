/*
 * Exercises the list of trips as a traveller meets it, from the words on a card to payments in
 * doubt, delays and crashes. Most tests draw the app with the trip updates beside it, add trips by
 * their fixture code against a simulated backend, and read the card back as one line of text. To
 * change what the app learns, a test alters the backend's records or its next answer and then
 * waits for the screen to follow. Two tests hand in a trip that throws, to see how far a crash
 * spreads.
 */
import { changeTrip } from '@backend/control';
import type { FixtureCode } from '@backend/fixtures/trips';
import { buildReservation } from '@backend/fixtures/trips';
import { memberOf } from '@backend/members/members';
import { reservations } from '@backend/reservations/records';
import { focusManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { store } from '@/app/store/store';
import { translate } from '@/core/copy/translate';
import { localTimeAt } from '@/core/dates/airportTime';
import { vendorLog } from '@/platform/vendorLog';
import { AllFlightsContext } from '@/reservation/data/AllFlightsProvider';
import { noteCharge } from '@/reservation/data/noteCharge';
import { readReservations } from '@/reservation/data/reservationCache';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { setReservationKey } from '@/reservation/store/reserveFlowSlice';
import { backend } from '@/testing/backend';
import { settle } from '@/testing/lifecycle';
import { ANA, logIn } from '@/testing/member';
import { renderScreen } from '@/testing/render';
import { addTrip } from '@/testing/trips';
import App from './App';
import { MyTripCardInitial } from './card/MyTripCardInitial';
import TripUpdates from './TripUpdates';

const open = (content: ReactElement = <App />) =>
  renderScreen(
    <>
      {content}
      <TripUpdates />
    </>,
  );

interface Node {
  children: (Node | string)[];
}

/**
 * Walks the rendered tree depth first and puts a space between neighbours, so that texts from
 * separate nodes do not run together. The surplus spaces are collapsed in cardOf.
 */
const wordsOf = ({ children }: Node): string =>
  children.map((child) => (typeof child === 'string' ? child : wordsOf(child))).join(' ');

/** Everything that is written on the card of a trip. */
const cardOf = (code: string): string =>
  screen
    .getAllByRole('button')
    .map((button) => wordsOf(button).replace(/\s+/g, ' '))
    .find((words) => words.includes(code)) ?? '';

/** A trip that crashes whoever asks it the given question. */
const wreckOf = (question: keyof FlightDetail): FlightDetail =>
  Object.assign(new FlightDetail(buildReservation('RTOK01')), {
    // An own property hides the method of the class, so this one trip throws for this one question
    // and answers the others as usual.
    [question]: () => {
      throw new Error('No leg');
    },
  });

/**
 * Built once as the file loads: the first leg gives the expected arrival, and all legs serve as
 * the pattern for the undated ones below.
 */
const { bookedLegCollection: legs } = buildReservation('RTOK01');
/** An hour later in summer, when only the clocks of the USA change. */
const arrival = legs[0]?.segments[0]?.arrivalDateTime.slice(11, 16);

// Each row holds a fixture, the words its card must show and the words it must not. The second
// list catches a card that shows the right state together with a wrong one, such as Employee next
// to Corporate.
test.each<[FixtureCode, string[], string[]]>([
  ['RTOK01', ['Scheduled', 'MEX 08:35', `LAX ${arrival}`, '3 passengers · Classic'], []],
  ['CKIN02', ['Tomorrow', 'Terminal 2'], ['Delayed']],
  ['CANC04', ['Canceled', 'This flight is canceled'], []],
  ['DELY05', ['Delayed 45 min', 'MEX 10:45 10:00', 'new schedule'], ['Canceled']],
  ['DENY10', ['Boarding denied', 'couldn’t board this flight'], []],
  ['STBY11', ['Employee', 'Standby'], ['Corporate']],
  ['CORP12', ['Corporate'], ['Employee']],
  ['BROK14', ['GDL', 'can’t show'], ['Scheduled']],
])('the card of %s tells how the trip stands', async (code, expected, unexpected) => {
  open();
  await addTrip(code);
  await screen.findByText(code);
  const card = cardOf(code);
  expect(expected.filter((words) => !card.includes(words))).toEqual([]);
  expect(unexpected.filter((words) => card.includes(words))).toEqual([]);
});

/**
 * Both the current and the original departure are emptied, so the card cannot fall back from one
 * to the other.
 */
const undated = legs.map((leg) => ({
  ...leg,
  segments: leg.segments.map((segment) => ({ ...segment, departureDateTime: '', originalDepartureTime: '' })),
}));

// The patterns also pin down what remains: without legs the card still opens with the code,
// without dates the lookahead forbids Scheduled anywhere, and without passengers the flight at
// 08:35 still comes before the notice.
test.each([
  ['legs', { bookedLegCollection: [] }, /^Your trip RTOK01.*We can’t show this trip’s flights/],
  ['dates', { bookedLegCollection: undated }, /^(?!.*Scheduled).*We can’t show this trip’s flights/],
  ['passengers', { passengers: [] }, /MEX 08:35.*We can’t show this trip’s passengers/],
])('the card of a reservation without %s says so', async (_, missing, words) => {
  // The altered answer has to be in place before addTrip asks for the reservation. The missing
  // part is spread last, so it replaces the field of the fixture.
  backend.next('reservation', { status: 200, body: { ...buildReservation('RTOK01'), ...missing } });
  open();
  await addTrip('RTOK01');
  await screen.findByText('RTOK01');
  expect(cardOf('RTOK01').trim()).toMatch(words);
});

// The removal helper fails if the element is already gone when it starts, so the notice is found
// first and must still be there just after the press on Close.
test('who pays a held trip on the website is told so before leaving the app', async () => {
  const body = { ...buildReservation('HOLD03'), ticketTimeLimit: 0 };
  backend.next('reservation', { status: 200, body });
  open();
  await addTrip('HOLD03');
  fireEvent.press(await screen.findByText('Pay now'));
  await screen.findByText('Go to the website');
  fireEvent.press(screen.getByText('Close'));
  await waitForElementToBeRemoved(() => screen.queryByText('Go to the website'));
});

// Covers two ways of looking again: returning to the list from another screen, and returning to
// the app. Each trip is pushed into the member's record only after the list has settled, so it can
// reach the screen only through a new request.
test('a member in doubt about a payment finds the trip that it has bought, each time they look', async () => {
  await logIn(ANA);
  const { navigation } = open();
  await screen.findByText('RTOK01');
  await settle();
  memberOf(ANA, backend.world)?.reservations.push('VOLU17');
  await act(() => noteCharge({ route: 'MEX – MID' }).send());
  act(() => navigation.navigate('ANCILLARIES_STACK'));
  act(() => navigation.goBack());
  await screen.findByText('VOLU17');

  // Lets the requests of the first return finish, so that they cannot bring in the second trip.
  // Focus is then taken away and given back, because React Query reacts to the change and not to
  // being told the same state twice.
  await settle();
  memberOf(ANA, backend.world)?.reservations.push('BAGS15');
  act(() => focusManager.setFocused(false));
  act(() => focusManager.setFocused(true));
  await screen.findByText('BAGS15');
});

test('a guest hears of a booking whose payment got no answer until the trip is here', async () => {
  await noteCharge({ route: 'MEX – MID' }).send();
  open();
  await screen.findByText(/Your payment for MEX – MID got no answer/);
  // An older trip on the same route was bought with another payment.
  await addTrip('VOLU17');
  // The older trip must be on the screen first; otherwise the notice would be found simply because
  // nothing had arrived yet.
  await waitFor(() => expect(cardOf('VOLU17')).not.toBe(''));
  expect(screen.getByText(/got no answer/)).toBeTruthy();
  backend.world.of(reservations).records.set('NEWONE', {
    ...buildReservation('VOLU17'),
    reservationCode: 'NEWONE',
    creationDate: localTimeAt(Date.now()),
  });
  // This trip differs from VOLU17 only in its code and its creation date of just now, so sharing
  // the route is not enough to end the notice.
  await addTrip('NEWONE');
  await waitFor(() => expect(screen.queryByText(/got no answer/)).toBeNull());
});

// The first status request has to be over before the delay is set, or the card could show it
// without asking again. Five minutes of fake time then bring the next one: 45 minutes on top of
// 10:00 give 10:45.
test('a delay comes to the card by itself', async () => {
  jest.useFakeTimers();
  open();
  await addTrip('CKIN02');
  await waitFor(() => expect(backend.calls('flightStatus')).toHaveLength(1));
  changeTrip({ code: 'CKIN02', delay: 45, gate: '62' }, backend.world);
  await act(() => jest.advanceTimersByTimeAsync(5 * 60_000));
  await waitFor(() => expect(cardOf('CKIN02')).toMatch(/Delayed 45 min.*10:45 10:00.*Gate 62/));
});

test('a trip that cannot be drawn leaves the others alone', async () => {
  const wreck = wreckOf('getLegDenied');
  const errors = jest.spyOn(console, 'error').mockImplementation();
  open(
    <>
      <MyTripCardInitial reservation={wreck} />
      <MyTripCardInitial reservation={new FlightDetail(buildReservation('CKIN02'))} />
    </>,
  );
  // React reports the caught crash through console.error, which is silenced only while the cards
  // are drawn.
  errors.mockRestore();
  expect(await screen.findByText('We can’t show this trip right now')).toBeTruthy();
  expect(cardOf('CKIN02')).toContain('10:00');
});

// The list asks isPastReservation of its trips to sort them, outside any single card, so this
// wreck brings down the whole list. CKIN02 is both stored and set as the open reservation, the two
// places from which it might come back.
test('starting over after a crash of the list removes the trips, the one that was open last too', async () => {
  await addTrip('CKIN02');
  store.dispatch(setReservationKey({ lastName: 'GARCIA', pnr: 'CKIN02' }));
  const errors = jest.spyOn(console, 'error').mockImplementation();
  open(
    <AllFlightsContext value={{ allFlights: [wreckOf('isPastReservation')], hasLoaded: true }}>
      <App />
    </AllFlightsContext>,
  );
  expect(vendorLog.of('feedback', 'showForm').map(({ args }) => args)).toEqual([['crash']]);

  // Counted before the press, so that the last check can show that nothing fetched the removed
  // trip again. Settling in between gives a late request the time to appear.
  const asked = backend.calls('reservation').length;
  fireEvent.press(screen.getByText(translate('GENERAL_UPDATE_APP_UPDATE')));
  await waitFor(() => expect(readReservations()).toHaveLength(0));
  await settle();
  errors.mockRestore();
  expect(readReservations()).toEqual([]);
  expect(backend.calls('reservation')).toHaveLength(asked);
});
