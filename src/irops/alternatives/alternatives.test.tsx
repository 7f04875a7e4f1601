/*
 * Runs the offer for a disrupted flight and the summary of the chosen one against a fake backend,
 * from the search to the booking. The tests bend the backend's trips or queue its next answers,
 * render a screen, press buttons by their visible names, and then read the words shown, the route
 * reached or the calls that the backend received. The order matters: a queued answer or a changed
 * trip counts for what is asked after it, so some changes come before the screen opens and others
 * on purpose after it. The rule for bonus points is checked last, as a plain function without a
 * screen.
 */
import { changePassengers } from '@backend/checkin/state';
import { changeTrip } from '@backend/control';
import { eachSegment } from '@backend/fixtures/parts';
import type { FixtureCode } from '@backend/fixtures/trips';
import { flightChanges } from '@backend/flights/changes';
import { changeReservation, lateness, reservationOf } from '@backend/reservations/reservations';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getStore } from '@/core/store/access';
import { getFlightStatus } from '@/reservation/data/reservationCache';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { ReservationRecord } from '@/reservation/model/record';
import { backend } from '@/testing/backend';
import { holdAnswers, underEachFault } from '@/testing/faults';
import { settle } from '@/testing/lifecycle';
import { WithStorefront, withoutPausesBetweenLooks } from '@/testing/payments';
import { renderAppHook, renderScreen } from '@/testing/render';
import { addTrip } from '@/testing/trips';
import { AlternativeFlights } from '../days/AlternativeFlights';
import { readExchange, startExchange } from '../exchange/session';
import { useIropsViewModel } from '../rules/useIropsViewModel';
import { editFilter, onApply } from '../store/filterIropsSlice';
import { heldTrip, selectProposal } from '../testing';
import { BestMatch } from './BestMatch';
import { isElegibleForBARM } from './bonusRewards';
import { FlightSummary } from './FlightSummary';

withoutPausesBetweenLooks();

/**
 * Waits until the button is enabled, because a press on a disabled one does nothing and the test
 * would fail later, at a place that tells little.
 */
const press = async (name: string): Promise<void> => {
  const button = await screen.findByRole('button', { name });
  await waitFor(() => expect(button).toBeEnabled());
  fireEvent.press(button);
};

/** The offer for a disrupted trip, with the routes around it. */
async function openOffer(code: FixtureCode = 'CANC04') {
  // The trip has to be added first: heldTrip reads it back, and the exchange is started with what
  // it returns.
  await addTrip(code);
  act(() => startExchange(heldTrip(code), 'involuntary'));
  // The list of flights is the real screen, since some tests read its words. The others render
  // nothing, because just the name of the route is checked.
  const routes = {
    FlightSummary: () => null,
    AlternativeFlights,
    Confirmation: () => null,
    Contact: () => null,
  };
  return renderScreen(
    <WithStorefront>
      <BestMatch />
    </WithStorefront>,
    { route: 'BestMatch', screens: routes },
  ).navigation;
}

test('two more days are tried before the traveller is told that there is no other flight', async () => {
  // Three empty answers, one for the day asked for and one for each of the two days after it.
  backend.next('searchFlightIrops', { body: { itineraryOptions: [] }, times: 3 });
  const navigation = await openOffer();
  await waitFor(() => expect(screen.getAllByText('We found no other flight')).toHaveLength(2));
  // Turns each date into a count of days: 86,400,000 ms are one day, and a date without a time is
  // parsed as UTC, so no change of clocks leaves a fraction.
  const days = backend
    .calls('searchFlightIrops')
    .map(({ body }) => Date.parse((body as { departureDate: string }).departureDate) / 86_400_000);
  // Counted from the first day searched, so the test holds on whatever date it runs: 20000, 20001,
  // 20002 becomes 0, 1, 2.
  expect(days.map((day) => day - (days[0] ?? 0))).toEqual([0, 1, 2]);
  // The button may stand on the screen more than once, and the last is pressed. findAllByRole
  // fails when there is none, so at(-1) has an element here; the cast is for the type alone.
  fireEvent.press((await screen.findAllByRole('button', { name: 'Contact us' })).at(-1) as never);
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('Contact'));
});

underEachFault(
  'a search that fails is no "no flights"',
  { service: 'searchFlightIrops', hasTimes: true },
  async (trial) => {
    // The fault has to be in place before the offer opens, because the first search starts without
    // a press.
    trial.strike();
    const navigation = await openOffer();
    expect(await screen.findAllByText('We couldn’t load other flights')).not.toHaveLength(0);
    // A failed search and an empty one both end without a flight, but just the empty one may say
    // that there is none.
    expect(screen.queryByText('We found no other flight')).toBeNull();
    // The service has to work again before the second try, which must then lead all the way to the
    // summary.
    trial.mend();
    // The contact modal opens by itself when a search ends without a way on, so it is closed
    // before the button behind it is used.
    await press('Close');
    await press('Try again');
    await press('Take this flight');
    await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('FlightSummary'));
  },
);

test('where only the way back is canceled, each list is headed with it', async () => {
  // Flight 2 is the way back, MID to MEX. A heading taken from the first leg of the trip would
  // read MEX – MID, which the last check rules out.
  changeTrip({ code: 'VOLU17', flight: 2, isCancelled: true }, backend.world);
  await openOffer('VOLU17');
  await press('See other flights');
  await screen.findByText('Choose another flight');
  expect(screen.getAllByText('MID – MEX')).not.toHaveLength(0);
  expect(screen.queryByText('MEX – MID')).toBeNull();
});

test('a trip whose new time is accepted goes as booked from then on', async () => {
  await openOffer('DELY05');
  await press('Accept the new time');
  const trip = { currentPnrCode: 'DELY05', lastName: 'GARCIA' };
  // Reads the trip afresh, outside the screen. An empty segmentCode is what
  // useDisruptionInProgress takes as settled, so no new exchange would start from it.
  const { result } = renderAppHook(() => useIropsViewModel(trip));
  await waitFor(() => expect(backend.calls('flightConfirmationIrops')).toHaveLength(1));
  await waitFor(() => expect(result.current).toMatchObject({ segmentCode: '', typeDisclaimerEffect: '' }));
  // Lets work that is still under way finish first; otherwise the check for no searches could pass
  // merely because it came too early.
  await settle();
  expect(backend.calls('searchFlightIrops')).toEqual([]);
});

test('of a connection only the flight that was moved stands beside the one in its place', async () => {
  changeTrip({ code: 'CKDL19', flight: 2, isReplaced: true }, backend.world);
  await openOffer('CKDL19');
  // Matched by the times at the end of the text, so what stands before them does not matter.
  fireEvent.press(await screen.findByText(/ · 13:50 – 15:45$/));
  // Twice: the flight that was moved and the one in its place. ZQ 237, the other flight of the
  // connection, was not touched and must not appear.
  expect(await screen.findAllByText('ZQ 821')).toHaveLength(2);
  expect(screen.queryByText(/ZQ 237/)).toBeNull();
});

test('a flight that leaves after the way back is not offered, whoever sends it, and the traveler learns why', async () => {
  const { world } = backend;
  // The first ten characters of a departure are its date, and the first segment tells on which day
  // a leg starts.
  const daysOf = ({ bookedLegCollection }: ReservationRecord): string[] =>
    bookedLegCollection.map(({ segments }) => segments[0]?.departureDateTime.slice(0, 10) ?? '');
  changeTrip({ code: 'VOLU17', flight: 1, isCancelled: true }, world);
  // Out and back on the same day.
  changeReservation('VOLU17', world, (record) => {
    // Replaces the date in the record's text, so that it changes wherever it occurs, not just in
    // the departures. With 2030-05-02 out and 2030-05-09 back, both legs end up on 2030-05-02.
    const [out = '', back = ''] = daysOf(record);
    return JSON.parse(JSON.stringify(record).replaceAll(back, out));
  });
  const [leg] = reservationOf('VOLU17', world)?.bookedLegCollection ?? [];
  // Moves hours that begin with 1 ten hours on: T12:05 becomes T22:05, which is later than the way
  // back on that same day.
  const atNight = JSON.parse(JSON.stringify(leg?.segments).replaceAll('T1', 'T2'));
  const option = { segments: { segment: atNight }, fares: { family: [{ fareId: 'F1' }] } };
  // The same flight comes in the list and as the best match, as neither source may get it through.
  // It is sent three times because the search goes on to two more days.
  backend.next('searchFlightIrops', {
    body: { itineraryOptions: [option], bestMatchItinerary: option },
    times: 3,
  });
  await openOffer('VOLU17');
  expect(await screen.findAllByText('We found no other flight')).not.toHaveLength(0);
  // Flights were found but need the other way to change as well, which is a different message from
  // having found none.
  expect(screen.getAllByText(/^Your other flight has to change too/)).not.toHaveLength(0);
});

test('a day that was not searched yet is, also when the filter has chosen it', async () => {
  await openOffer();
  await press('See other flights');
  await screen.findByText('Choose another flight');
  act(() => {
    // A date far from the days already searched, so the list cannot be filled from earlier
    // answers. It is edited first and applied after that.
    getStore().dispatch(editFilter({ date: '2099-01-01' }));
    getStore().dispatch(onApply('DateRange'));
  });
  // A function, not a value, so that each look of waitFor reads the calls made by then.
  const days = () =>
    backend.calls('searchFlightIrops').map(({ body }) => (body as { departureDate: string }).departureDate);
  await waitFor(() => expect(days().at(-1)).toBe('2099-01-01'));
});

/** Somebody who travels along has taken another flight on their own phone. */
const settleElsewhere = (code: FixtureCode) =>
  changeReservation(code, backend.world, (record) => ({
    ...record,
    bookedLegCollection: eachSegment(record.bookedLegCollection, ({ segmentCode }) => ({
      segmentCode: `${segmentCode}9`,
    })),
  }));

test('who takes a flight for a trip that is settled already is led to it', async () => {
  await openOffer();
  await screen.findByRole('button', { name: 'Take this flight' });
  // Settled only once the offer is on the screen, so the app still holds the old segment codes
  // while the backend has them with a 9 added.
  settleElsewhere('CANC04');
  backend.next('selectFlight', { status: 500 });
  await press('Take this flight');
  expect(await screen.findByText('See my trip')).toBeOnTheScreen();
});

describe('the chosen flight', () => {
  const open = async (code: FixtureCode = 'CANC29') => {
    // The proposal has to be in the store before the screen renders, because the summary reads the
    // chosen flight from there.
    await selectProposal(code);
    return renderScreen(
      <WithStorefront>
        <FlightSummary />
      </WithStorefront>,
      { route: 'FlightSummary', screens: { Confirmation: () => null } },
    ).navigation;
  };

  // A map with a single seat, 24A, nested as the service sends it; the status is all that differs
  // between the cases.
  const seatMap = (status: string) => ({
    body: {
      seatMap: [
        { sections: { sections: [{ rows: { rows: [{ seats: { seats: [{ code: '24A', status }] } }] } }] } },
      ],
    },
  });

  test.each([
    ['free', 'Keeps seat 24A', seatMap('AVAILABLE')],
    ['taken', 'Seat 24A is taken. Choose another', seatMap('UNAVAILABLE')],
    ['unknown, as its map doesn’t load', 'Keeps seat 24A if it’s free', { status: 500, times: 9 }],
  ])('tells of the old seat on it, which is %s', async (_, words, answer) => {
    backend.next('seatmapIrops', answer);
    await open();
    // The words for an unknown seat may also stand there before the map has answered. Without
    // waiting for the call and its answer, the third case could pass too early.
    await waitFor(() => expect(backend.calls('seatmapIrops')).not.toEqual([]));
    await settle();
    expect(screen.getByText(words)).toBeOnTheScreen();
  });

  test.each([
    ['among the others', AlternativeFlights],
    ['with its gate before anybody confirms it', FlightSummary],
  ])('is told to run late %s', async (_, Screen) => {
    changeTrip({ code: 'CKIN02', isCancelled: true }, backend.world);
    await selectProposal('CKIN02');
    // The selection may be one leg or a list; flat() makes a list of either, and the first is
    // taken.
    const [chosen] = [readExchange().selectedAlternativeLeg].flat();
    const flight = new FlightDetail(chosen).legCollection[0]?.getFirstSegment();
    // The delay is stored under the new flight's own segment code, and before the render, so that
    // the first look at its status finds it.
    backend.world.of(flightChanges).set(flight?.segmentCode ?? '', { delay: 35, gate: '21' });
    renderScreen(<Screen />);
    await screen.findByText(/^Delayed/);
    // The list has to tell the delay alone; the gate is expected on the summary.
    if (Screen === FlightSummary) screen.getByText('Gate 21');
  });

  test('is asked for no seats where nobody had one', async () => {
    changeReservation('CANC29', backend.world, (record) => ({
      ...record,
      passengers: record.passengers.map((passenger) => ({ ...passenger, seats: [] })),
    }));
    await open();
    expect(await screen.findAllByText('Choose a seat')).toHaveLength(2);
    // With no old seat to keep, there is nothing to look up on the map before somebody chooses.
    expect(backend.calls('seatmapIrops')).toEqual([]);
  });

  test('is not told as unbooked while the trip may only be late', async () => {
    await open();
    await screen.findByText(/^Keeps seat/);
    backend.world.of(lateness).seconds = 600;
    backend.next('purchaseIrops', { dropAfter: true });
    await press('Confirm my new flight');
    // Waits for either message, so a wrong one fails at the next line instead of running into the
    // time limit.
    await screen.findByText(/Nothing has changed|Your new flight may be booked/);
    expect(screen.queryByText(/Nothing has changed/)).toBeNull();
  });

  test('is booked at the second try when the first is refused', async () => {
    // Refuses one purchase; the second press gets the backend's normal answer.
    backend.next('purchaseIrops', { status: 409, body: { reason: 'ERR' } });
    const navigation = await open();
    expect(await screen.findByText(/^Keeps seat/)).toBeOnTheScreen();
    await press('Confirm my new flight');
    expect(await screen.findByText(/Nothing has changed/)).toBeOnTheScreen();
    await press('Confirm my new flight');
    await waitFor(() => expect(navigation.getCurrentRoute()).toMatchObject({ name: 'Confirmation' }));
  });

  test('is not booked for a trip that is settled already', async () => {
    await open();
    // Changed after the summary has opened, so the app learns of it on confirming. The empty list
    // of purchases shows that the trip is looked at before anything is booked.
    settleElsewhere('CANC29');
    await press('Confirm my new flight');
    expect(await screen.findByText('See my trip')).toBeOnTheScreen();
    expect(backend.calls('purchaseIrops')).toEqual([]);
  });

  test('is booked in place of a connection whose first flight is over, and has gone from the trip', async () => {
    changeTrip({ code: 'CONX21', flight: 2, isCancelled: true }, backend.world);
    // On the way here the check-in for the second flight was undone.
    changePassengers('CONX21', backend.world, ({ ticketInfo }) => ({
      ticketInfo: {
        ...ticketInfo,
        coupons: ticketInfo.coupons.map((coupon, flight) =>
          flight === 0 ? coupon : { ...coupon, couponStatus: 'OK' },
        ),
      },
    }));
    const navigation = await open('CONX21');
    // Takes the first segment from each leg while the open summary still knows the connection in
    // full. This loss alone must not count as a trip that somebody else has changed.
    changeReservation('CONX21', backend.world, (record) => ({
      ...record,
      bookedLegCollection: record.bookedLegCollection.map((leg) => ({
        ...leg,
        segments: leg.segments.slice(1),
      })),
    }));
    await press('Confirm my new flight');
    await waitFor(() => expect(navigation.getCurrentRoute()).toMatchObject({ name: 'Confirmation' }));
    // It leaves within hours: its gate is asked for at once.
    const [leg] = heldTrip('CONX21').legCollection;
    // The code is given in an array so that it is read as one key; as a plain string, a dot in it
    // would be taken for a path.
    await waitFor(() =>
      expect(getFlightStatus('CONX21')).toHaveProperty([leg?.getLastSegment()?.segmentCode ?? '']),
    );
  });

  test('cannot be booked again while nobody knows whether it is', async () => {
    await open();
    backend.next('purchaseIrops', { status: 504 });
    const release = holdAnswers('purchaseIrops');
    await press('Confirm my new flight');
    await waitFor(() => expect(backend.calls('purchaseIrops')).toHaveLength(1));
    // Queued while the purchase is held. Set any earlier, these failures could be used up by a
    // look at the trip before the purchase, and the booking would never be sent.
    backend.next('reservation', { status: 500, times: 3 });
    await release();
    expect(await screen.findByText('Your new flight may be booked')).toBeOnTheScreen();
    // A second press could book twice, so the button stays disabled while the outcome is open.
    expect(screen.getByRole('button', { name: 'Confirm my new flight' })).toBeDisabled();
  });
});

// Columns: the case, logged in, switched on, the texts of the remarks, and whether points are due.
// The code may stand anywhere in a remark, as in the fourth row, but its case counts, so the
// lower-case one in the last row does not block the points.
test.each([
  ['a member', true, true, [], true],
  ['a guest', false, true, [], false],
  ['a member where it is switched off', true, false, [], false],
  ['who has had it', true, true, ['X BZQRWD INV'], false],
  ['whose remark only looks like it', true, true, ['bzqrwd'], true],
])('points for the trouble: %s', (_, isLoggedIn, isOn, texts, expected) => {
  const remarks = texts.map((text) => ({ text }));
  expect(isElegibleForBARM({ remarks }, isLoggedIn, isOn)).toBe(expected);
});
