/*
 * Plays whole refunds through the rendered screens against a simulated backend, from the choice of
 * tickets to the page that tells the outcome. A typical test prepares the backend's world, opens
 * the refund, queues special answers with `backend.next` and presses its way on. The result is
 * then compared in up to three places: the page, the charges that the backend has booked, and the
 * trip as the device has cached it. These can differ on purpose, since many tests delay what the
 * trip shows or lose an answer. The order of steps matters: a change made before the refund is
 * opened is part of what the page loads, and one made later is news to it.
 */
import { changePassengers } from '@backend/checkin/state';
import { changeTrip } from '@backend/control';
import { flightChanges } from '@backend/flights/changes';
import { addToTickets, fares } from '@backend/irops/ticketPrices';
import { charges } from '@backend/payments/charge';
import { changeReservation, lateness, reservationOf } from '@backend/reservations/reservations';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import IropsStack from '@/app/navigation/IropsStack';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { readReservation } from '@/reservation/data/reservationCache';
import type { PassengerRecord, ReservationRecord } from '@/reservation/model/record';
import { backend } from '@/testing/backend';
import { underEachFault } from '@/testing/faults';
import { ANA, logIn, logOut } from '@/testing/member';
import { withoutPausesBetweenLooks } from '@/testing/payments';
import { renderAppHook, renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import { ButtonRefund } from './ButtonRefund';
import { useRefundsEligibility } from './useRefundsEligibility';

withoutPausesBetweenLooks();

/**
 * Renders `false`, so nothing at all, until the storefront query has succeeded. The screens under
 * test therefore never mount without it.
 */
function Flow() {
  return useStorefront(true).isSuccess && <IropsStack />;
}

/**
 * Stands in for screens that a test only needs to arrive at.
 */
const Nothing = () => null;
const WithRefund = () => useStorefront(true).isSuccess && <ButtonRefund screen="FlightSummary" />;

/**
 * `getByRole` throws where no button or more than one fits, so a press is also a check that the
 * button is there now. It doesn't wait: whatever brings the button has to be awaited before.
 */
const press = (name: string | RegExp): void => {
  fireEvent.press(screen.getByRole('button', { name }));
};

/**
 * Logs in before the trip is added and opened, and returns only once the ticket page is there.
 * Tests that call it twice unmount the first screen in between, so that queries find one page and
 * the second visit starts from what the backend and the device have kept.
 */
async function openRefund(code: string): Promise<void> {
  await logIn(ANA);
  await addTrip(code);
  openTrip(code);
  renderScreen(<Flow />, {
    route: 'IropsView',
    params: { screen: 'TicketsToRefund', params: { exchangeType: 'involuntary' } },
  });
  await screen.findByTestId('ticketsToRefund');
}

/** From the tickets to the end, in the named form. */
async function refund(passengers: string[], option: string): Promise<void> {
  // A press toggles, so a name that is ticked already would be unticked here. An empty list leaves
  // the choice as it is, which suits a trip that needs no tick, as CANC04, or one ticked before.
  for (const name of passengers) fireEvent.press(screen.getByRole('checkbox', { name }));
  press('Continue');
  // The text becomes a pattern, so a part of the option's label will do, in the same case. The
  // wait is for the page with the options, which follows `Continue`.
  fireEvent.press(await screen.findByRole('radio', { name: new RegExp(option) }));
  // Returns without waiting for the outcome. The caller awaits the page it expects, since that
  // differs between success, refusal and no answer.
  press('Confirm refund');
}

/**
 * Reads the backend's own charges as [kind, money, points], with the signs dropped. This is the
 * proof of what was really paid: an empty list means nothing, and two rows mean that something was
 * given twice or to two.
 */
const given = () =>
  backend.world.of(charges).map(({ amount, kind, points }) => [kind, Math.abs(amount), Math.abs(points)]);

/**
 * Puts the same status on all coupons of a ticket and returns just the changed part of the
 * passenger, as `changePassengers` takes it. The record itself is copied, not altered.
 */
const withCoupons = (ticketInfo: PassengerRecord['ticketInfo'], couponStatus: string) => ({
  ticketInfo: { ...ticketInfo, coupons: ticketInfo.coupons.map((coupon) => ({ ...coupon, couponStatus })) },
});

/**
 * The trip in the device's cache, where `reservationOf` reads the airline's record. The last name
 * is fixed, so it finds reservations under GARCIA only.
 */
const trip = (code: string) => readReservation({ lastName: 'GARCIA', pnr: code });

test('one ticket goes back to the card with its paid seat and bag, and the other into points; only then is the trip refunded', async () => {
  await openRefund('CANC29');
  // With two tickets and none ticked there is nothing to go on with.
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await refund(['Ana Sofia Garcia'], 'Original payment');
  expect(await screen.findByText(/sent \$3,650.00 MXN back/)).toBeOnTheScreen();
  expect(screen.getByText('Card ending in 1234')).toBeOnTheScreen();
  // The page may tell of the success before the cached trip has caught up, hence the wait. Once
  // the coupon is there, `isRefunded` can be checked at once: it stays false while Luis still
  // holds a ticket.
  await waitFor(() =>
    expect(trip('CANC29')?.passengers[0]?.ticketInfo.coupons[0]?.couponStatus).toBe('RFND'),
  );
  expect(trip('CANC29')?.isRefunded).toBe(false);
  expect(backend.calls('fulfillRefund')).toHaveLength(1);
  screen.unmount();

  await openRefund('CANC29');
  expect(screen.getByText('Already refunded')).toBeOnTheScreen();
  // His 2,500 pesos become 25,000 points. The balance of 30,000 below means that the account held
  // 5,000 before.
  await refund(['Luis Garcia'], 'points');
  expect(await screen.findByText('We’ve added 25,000 points to your account.')).toBeOnTheScreen();
  expect(await screen.findByText('Your balance: 30,000 points')).toBeOnTheScreen();
  expect(trip('CANC29')).toMatchObject({ isRefunded: true, totalRefunded: '2500' });
  expect(given()).toEqual([
    ['refund', 3650, 0],
    ['refund', 0, 25_000],
  ]);
});

/** Who is checked in by what the airline has, and by what the device shows. */
const checkedIn = (code: string) =>
  [reservationOf(code, backend.world), trip(code)].map((record) =>
    record?.passengers.flatMap(({ passengerDetails, ticketInfo }) =>
      ticketInfo.coupons.some(({ couponStatus }) => couponStatus === 'CKIN')
        ? passengerDetails.firstName
        : [],
    ),
  );

test('a refund asks to undo only the check-in of whose ticket it is', async () => {
  // Passengers for whom the callback returns `undefined` stay as they are, so only Ana is checked
  // in while Luis gets the refund.
  changePassengers('CANC29', backend.world, ({ id, ticketInfo }) =>
    id === '1' ? withCoupons(ticketInfo, 'CKIN') : undefined,
  );
  await openRefund('CANC29');
  await refund(['Luis Garcia'], 'Original payment');
  await screen.findByTestId('refundDone');
  // Besides leaving her check-in alone, the app must not even have asked to undo one.
  expect(backend.calls('paxOffLoad')).toEqual([]);
  expect(checkedIn('CANC29')).toEqual([['ANA SOFIA'], ['ANA SOFIA']]);
  screen.unmount();

  // The second half turns it round: all five are checked in and two are refunded, so the question
  // has to name these two and the other three have to stay checked in.
  changeTrip({ code: 'GRUP26', delay: 60 }, backend.world);
  changePassengers('GRUP26', backend.world, ({ ticketInfo }) => withCoupons(ticketInfo, 'CKIN'));
  await openRefund('GRUP26');
  await refund(['Luis Garcia', 'Jorge Mendoza'], 'Original payment');
  expect(await screen.findByText('Undo the check-in of Luis, Jorge?')).toBeOnTheScreen();
  // The one charge is Luis's from the first half. A second one here would mean that money went out
  // before the question was answered.
  expect(given()).toHaveLength(1);
  press('Undo this check-in');
  await screen.findByTestId('refundDone');
  const others = ['ANA SOFIA', 'LUCIA', 'DIEGO'];
  // Both lists have to agree, the airline's and the device's. The latter follows later, so the
  // comparison is repeated until it holds.
  await waitFor(() => expect(checkedIn('GRUP26')).toEqual([others, others]));
});

test('a refund undoes no check-in that a companion has made since', async () => {
  const checkIn = (passenger: string): void =>
    changePassengers('GRUP26', backend.world, ({ id, ticketInfo }) =>
      id === passenger ? withCoupons(ticketInfo, 'CKIN') : undefined,
    );
  changeTrip({ code: 'GRUP26', delay: 60 }, backend.world);
  // Luis is checked in before the page loads, and Ana only after it. The device may thus hold a
  // trip in which she has no check-in to protect.
  checkIn('2');
  await openRefund('GRUP26');
  checkIn('1');
  await refund(['Luis Garcia'], 'Original payment');
  await screen.findByText('Undo the check-in of Luis?');
  press('Undo this check-in');
  await screen.findByTestId('refundDone');
  // Takes only the first list, the airline's: that is where an undo of too much would do harm.
  expect(checkedIn('GRUP26')[0]).toEqual(['ANA SOFIA']);
});

test('an infant’s ticket goes with whoever carries it', async () => {
  // Has to be queued before the refund is opened, as the page asks for the quote while it loads.
  // The adult of 1.1 has 2,500 and the infant of 3.1 has 250, shown together as 2,750. The ticket
  // of 2.1 is the one that can't be refunded.
  backend.next('quoteRefund', {
    body: {
      quoteRefundResult: { code: '00' },
      refundingTickets: ['1.1', '2.1', '3.1'].map((nameNumber, index) => ({
        passenger: { nameNumber, documentNumber: String(index) },
        refundable: index !== 1,
        currency: 'MXN',
        total: [2500, 2500, 250][index],
      })),
    },
  });
  await openRefund('SEAT24');
  expect(screen.getByText('With infant Emilia Garcia')).toBeOnTheScreen();
  expect(screen.getByText('$2,750.00 MXN')).toBeOnTheScreen();
  expect(screen.getByText('Can’t be refunded')).toBeOnTheScreen();
});

/** Ana and Luis with two children, whose flight is late. */
function makeFamily(): void {
  // Takes the year from the backend's clock and the first of January, so the child has had this
  // year's birthday on whatever day the tests run, and the age comes out as given.
  const bornYearsAgo = (years: number) => `${new Date(backend.world.now()).getFullYear() - years}-01-01`;
  const children = new Map([
    ['LUCIA', 8],
    ['DIEGO', 5],
  ]);
  changeTrip({ code: 'GRUP26', delay: 60 }, backend.world);
  changeReservation('GRUP26', backend.world, (record) => ({
    ...record,
    passengers: record.passengers
      .filter(({ passengerDetails }) => passengerDetails.firstName !== 'JORGE')
      .map((passenger) => {
        // Only Lucia and Diego are in the map. For the others `age` is undefined, so `child` is
        // too, and they are returned unchanged. Jorge is dropped before, which leaves Ana and Luis
        // as the only adults.
        const age = children.get(passenger.passengerDetails.firstName);
        const child = age && { type: 'CHD', originalType: 'CHD', dateOfBirth: bornYearsAgo(age) };
        return child ? { ...passenger, passengerInfo: { ...passenger.passengerInfo, ...child } } : passenger;
      }),
  }));
}

/**
 * First names of those with no refunded coupon on the airline's record; a single refunded coupon
 * is enough to be left out. An empty list says that everybody was refunded, while an unknown
 * reservation gives `undefined` and fails the comparison.
 */
const ticketsFlying = () =>
  reservationOf('GRUP26', backend.world)?.passengers.flatMap(({ passengerDetails, ticketInfo }) =>
    ticketInfo.coupons.some(({ couponStatus }) => couponStatus === 'RFND') ? [] : passengerDetails.firstName,
  );

test('children go with the last adult, and the page says so before it goes on', async () => {
  makeFamily();
  await openRefund('GRUP26');
  const tick = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));
  // Ana stays, so the children still have an adult and nobody else is tied.
  tick('Luis Garcia');
  expect(screen.queryByText(/without an adult/)).toBeNull();
  // Now only Diego, 5, and Lucia, 8, would stay. `withoutAdult` tries them youngest first, finds
  // no rest of the list that may fly, gets -1 from `findIndex` and ties both. It returns them in
  // the order of the tickets, which is why Lucia is named first.
  tick('Ana Sofia Garcia');
  expect(screen.getByText(/^Lucia, Diego can’t fly without an adult/)).toBeOnTheScreen();
  for (const name of ['Lucia Garcia', 'Diego Garcia'])
    expect(screen.getByRole('checkbox', { name })).toBeChecked();
  // Without Ana's tick the children are free again: what the rule had ticked must not remain as if
  // it had been chosen.
  tick('Ana Sofia Garcia');
  expect(screen.getByRole('checkbox', { name: 'Diego Garcia' })).not.toBeChecked();
  // Diego is now ticked by hand, and Ana's tick follows in `refund`. Lucia comes only through the
  // rule, so the empty list at the end covers both ways into the refund.
  tick('Diego Garcia');
  await refund(['Ana Sofia Garcia'], 'Original payment');
  await screen.findByTestId('refundDone');
  expect(ticketsFlying()).toEqual([]);
});

test('who was refunded on another phone, which the trip shows late, is not told that the ticket holds', async () => {
  await openRefund('CANC04');
  // Set after the page has loaded, so the device keeps the trip without the refund for 600
  // seconds, although the airline has it already.
  backend.world.of(lateness).seconds = 600;
  changePassengers('CANC04', backend.world, ({ ticketInfo }) => withCoupons(ticketInfo, 'RFND'));
  await refund([], 'Original payment');
  await screen.findByText(/They’re still valid, unless they were refunded before/);
});

test('of two parents who are refunded on two phones the second one hears of the children', async () => {
  makeFamily();
  await openRefund('GRUP26');
  fireEvent.press(screen.getByRole('checkbox', { name: 'Luis Garcia' }));
  press('Continue');
  await screen.findByRole('radio', { name: /Original payment/ });
  // Comes after the options are on the page, so Luis has chosen on the belief that Ana stays with
  // the children.
  changePassengers('GRUP26', backend.world, ({ passengerDetails, ticketInfo }) =>
    passengerDetails.firstName === 'ANA SOFIA' ? withCoupons(ticketInfo, 'RFND') : undefined,
  );
  press('Confirm refund');
  await screen.findByTestId('refundChanged');
  // The news has to stop the refund before money moves. Back on the tickets, Luis is still ticked
  // and Ana no longer counts as staying, which leaves Lucia and Diego alone.
  expect(given()).toEqual([]);
  press('See my refund');
  await screen.findByText('Already refunded');
  expect(screen.getByText(/^Lucia, Diego can’t fly without an adult/)).toBeOnTheScreen();
});

test('nobody leaves a child behind whose ticket can’t be refunded', async () => {
  makeFamily();
  changePassengers('GRUP26', backend.world, ({ passengerDetails, ticketInfo }) =>
    passengerDetails.firstName === 'DIEGO' ? withCoupons(ticketInfo, 'LFTD') : undefined,
  );
  await openRefund('GRUP26');
  for (const name of ['Ana Sofia Garcia', 'Luis Garcia'])
    fireEvent.press(screen.getByRole('checkbox', { name }));
  // Both children would be left, but only Diego's ticket stands in the way, so the sentence starts
  // with him alone. `Continue` stays disabled, since going on would leave him behind.
  expect(screen.getByText(/^Diego can’t fly without an adult.*Contact us/)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
});

/**
 * Marks tickets on the airline's record as if another device had refunded them. No charge is
 * booked for it, so `given` doesn't count them.
 */
const refundTickets = (...firstNames: string[]): void =>
  changePassengers('GRUP26', backend.world, ({ passengerDetails, ticketInfo }) =>
    firstNames.includes(passengerDetails.firstName) ? withCoupons(ticketInfo, 'RFND') : undefined,
  );

test('parents can be refunded after a child whose ticket the airline no longer names', async () => {
  makeFamily();
  refundTickets('DIEGO');
  // Ana, Luis and Lucia; it relies on Diego being the last in the reservation. The quote built
  // from these three leaves him out, and `quoteRefund` has to add his ticket from the trip,
  // because it is refunded and not quoted.
  const flying = reservationOf('GRUP26', backend.world)?.passengers.slice(0, 3) ?? [];
  const refundingTickets = flying.map(({ passengerNameNumber: nameNumber, ticketInfo }) => ({
    passenger: { nameNumber, documentNumber: ticketInfo.eticket },
    refundable: true,
    total: 2500,
  }));
  backend.next('quoteRefund', { body: { quoteRefundResult: { code: '00' }, refundingTickets } });
  await openRefund('GRUP26');
  expect(screen.getByText('Already refunded')).toBeOnTheScreen();
  // Lucia isn't ticked here and goes along by the rule. Diego must count as refunded: taken for a
  // child who stays, he would hold up his parents.
  await refund(['Ana Sofia Garcia', 'Luis Garcia'], 'Original payment');
  await screen.findByTestId('refundDone');
  expect(ticketsFlying()).toEqual([]);
});

test('a child goes with the sister of 16 who is all the company it has', async () => {
  makeFamily();
  // Leaves Ana and Lucia as the party. Ana's birth date makes her 16 while the type of her ticket
  // stays an adult's, so the two are no party that could be booked, and `withoutAdult` falls back
  // to asking for an adult's ticket. With Ana gone Lucia has none, and is tied.
  refundTickets('LUIS', 'DIEGO');
  const year = new Date(backend.world.now()).getFullYear() - 16;
  changePassengers('GRUP26', backend.world, ({ passengerDetails, passengerInfo }) =>
    passengerDetails.firstName === 'ANA SOFIA'
      ? { passengerInfo: { ...passengerInfo, dateOfBirth: `${year}-01-01` } }
      : undefined,
  );
  await openRefund('GRUP26');
  await refund(['Ana Sofia Garcia'], 'Original payment');
  await screen.findByTestId('refundDone');
  expect(ticketsFlying()).toEqual([]);
});

// Each row has the first names whose tickets the airline shows as refunded, and how the message
// must begin. In the first the children are left without an adult; in the second Ana is still
// there, so the advice differs.
test.each([
  [['ANA SOFIA', 'LUIS'], /^Refunded: Ana Sofia, Luis. Not refunded yet: Lucia, Diego. Children can’t fly/],
  [['LUIS'], /^Refunded: Luis. Not refunded yet: Ana Sofia, Lucia, Diego. Contact us/],
])(
  'of a refund that only %j got everybody hears whose ticket is gone, and whose isn’t',
  async (names, told) => {
    makeFamily();
    await openRefund('GRUP26');
    for (const name of ['Ana Sofia Garcia', 'Luis Garcia'])
      fireEvent.press(screen.getByRole('checkbox', { name }));
    press('Continue');
    await screen.findByRole('radio', { name: /Original payment/ });
    // The tickets change on the airline's side while the app's own request is set to be dropped.
    // What the page tells of each passenger therefore has to come from the tickets, not from an
    // answer to the request.
    refundTickets(...names);
    backend.next('fulfillRefund', { drop: true });
    press('Confirm refund');
    await screen.findByTestId('refundPartly');
    expect(screen.getByText(told)).toBeOnTheScreen();
    // One ticket that still holds is enough to keep the trip from counting as refunded.
    expect(trip('GRUP26')?.isRefunded).toBe(false);
  },
);

test('a refund without an answer stays open until the trip shows it, and is looked for before it is sent again', async () => {
  await openRefund('CANC04');
  backend.world.of(lateness).seconds = 600;
  // `dropAfter` loses the answer after the backend has done the work: the single charge below
  // shows that the money went out, though the app can't know it.
  backend.next('fulfillRefund', { dropAfter: true });
  await refund([], 'Original payment');
  await screen.findByText(/^Your trip doesn’t show a refund yet/);
  expect(given()).toHaveLength(1);

  // The service has forgotten the key, and refuses what it has done already.
  backend.next('fulfillRefund', { body: { fulfillRefundResult: { code: '99' } } });
  press('Try again');
  // The code 99 makes `fetchFulfillRefund` answer false, a plain refusal. After an earlier request
  // without an answer this proves nothing, so the page must keep the outcome open instead of
  // calling the ticket valid.
  await waitFor(() => expect(backend.calls('fulfillRefund')).toHaveLength(2));
  await screen.findByText(/^Your trip doesn’t show a refund yet/);

  // Eleven minutes are more than the 600 seconds of lateness, so the trip now shows the refund.
  // `Date.now()` still gives the real time while the argument is worked out; from then on the
  // clock stands still.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 11 * 60_000);
  press('Try again');
  await screen.findByTestId('refundDone');
  // Still two: the last try has found the refund in the trip and sent nothing. A third call would
  // risk paying again.
  expect(backend.calls('fulfillRefund')).toHaveLength(2);
});

test('who asks for points while the money may be on its way is not told of points that nobody gave', async () => {
  await openRefund('CANC04');
  backend.world.of(lateness).seconds = 600;
  backend.next('fulfillRefund', { dropAfter: true });
  await refund([], 'Original payment');
  await screen.findByText(/^Your trip doesn’t show a refund yet/);
  screen.unmount();

  await openRefund('CANC04');
  // Asks for the other kind of refund on a new visit, while the first one is still open. The page
  // must answer as before and not promise points.
  await refund([], 'points');
  await screen.findByText(/^Your trip doesn’t show a refund yet/);
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 11 * 60_000);
  press('Try again');
  expect(
    await screen.findByText(/^We’ve sent \$3,300.00 MXN back to your original payment/),
  ).toBeOnTheScreen();
  // One row, with money and no points: the second wish has led to no payment of its own.
  expect(given()).toEqual([['refund', 3300, 0]]);
});

test('no ticket is called valid that went along with one sent before, while neither has an answer', async () => {
  // Opens the refund, sends it and closes the page again, with the expectation that the outcome is
  // still open. The three calls below are thus separate visits, and what one knows of another has
  // to have been kept outside the screen.
  const refundUnanswered = async (...names: string[]): Promise<void> => {
    await openRefund('CANC29');
    await refund(names, 'Original payment');
    await screen.findByText(/^Your trip doesn’t show a refund yet/);
    screen.unmount();
  };
  backend.next('fulfillRefund', { drop: true, times: 2 });
  await refundUnanswered('Ana Sofia Garcia');
  await refundUnanswered('Ana Sofia Garcia', 'Luis Garcia');
  // Luis's third visit gets a clear refusal. His ticket was also in the second request, which had
  // no answer, so the refusal alone doesn't prove that the ticket still holds.
  backend.next('fulfillRefund', { body: { fulfillRefundResult: { code: '99' } } });
  await refundUnanswered('Luis Garcia');
});

// Runs the same story for the faults it is given. `isHandled` tells whether the backend did the
// work in spite of the fault, and `isAnswered` whether the app got an answer.
underEachFault(
  'a refund is paid out once and never guessed',
  { service: 'fulfillRefund', writes: true },
  async ({ isAnswered, isHandled, mend, strike }) => {
    await openRefund('CANC04');
    // The fault starts only after the page has loaded, so it hits the refund and not the way to
    // it.
    strike();
    await refund([], 'Original payment');
    await screen.findByTestId(isHandled ? 'refundDone' : 'refundUnknown');
    expect(given()).toHaveLength(isHandled ? 1 : 0);
    expect(trip('CANC04')?.isRefunded).toBe(isHandled);
    // Done where the money is paid or an answer came. What remains is a request that was neither
    // handled nor answered: it may be sent again once the fault is mended, and has to end in
    // exactly one charge.
    if (isHandled || isAnswered) return;
    mend();
    press('Try again');
    await screen.findByTestId('refundDone');
    expect(given()).toHaveLength(1);
  },
);

test('a refusal in an ordinary answer is one, and while nobody answers the outcome stays open', async () => {
  await openRefund('CANC04');
  backend.next('fulfillRefund', { body: { fulfillRefundResult: { code: '99' } } });
  await refund([], 'Original payment');
  await screen.findByText(/still valid/);
  expect(trip('CANC04')?.isRefunded).toBe(false);

  backend.world.of(lateness).seconds = 600;
  backend.next('fulfillRefund', { dropAfter: true });
  // The refund is done but its answer is lost, the trip will show it late, and the quotes that
  // could tell fail as well. With no source left the page can only say that it doesn't know.
  backend.next('quoteRefund', { status: 503, times: 3 });
  press('Try again');
  await screen.findByTestId('refundUnknown');
  // An answer that names another ticket says nothing of this one.
  const refundingTickets = [{ passenger: { nameNumber: '1.1', documentNumber: '0' } }];
  backend.next('quoteRefund', { body: { quoteRefundResult: { code: '00' }, refundingTickets }, times: 3 });
  press('Check again');
  // First waits until the old page is gone. It has the same test id as the one that follows, so
  // without this step the next line would be satisfied before the check had even run.
  await waitFor(() => expect(screen.queryByTestId('refundUnknown')).toBeNull());
  await screen.findByTestId('refundUnknown');
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 11 * 60_000);
  press('Check again');
  await screen.findByTestId('refundDone');
  // The refused request and the unanswered one. Neither `Check again` may send another: it only
  // looks.
  expect(backend.calls('fulfillRefund')).toHaveLength(2);
  expect(given()).toHaveLength(1);
});

// The first body has no `fulfillRefundResult`, for which `fetchFulfillRefund` gives `undefined`,
// neither a yes nor a no. In both rows the status is 200, so the page must not take that alone for
// a refund, and the tickets show none.
test.each([
  ['Original payment', 'fulfillRefund', { code: 'DECLINED' }],
  ['points', 'specialRefund', { status: 'REJECTED' }],
])('a refund to %s is told once its tickets show it: %s answers %j', async (option, service, body) => {
  await openRefund('CANC04');
  backend.next(service, { status: 200, body });
  await refund([], option);
  await screen.findByTestId('refundUnknown');
  expect([trip('CANC04')?.isRefunded, given()]).toEqual([false, []]);
});

test('what has changed since it was quoted is shown before anything is refunded', async () => {
  await openRefund('CANC04');
  press('Continue');
  await screen.findByRole('radio', { name: /Original payment/ });
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5 * 60_000);
  // Names the ticket by the number in the cached trip, so the new quote is about the same ticket
  // and differs in its amount. `Confirm refund` must meet these 1,000 pesos before any refund is
  // sent, as the empty list of calls shows.
  backend.next('quoteRefund', {
    body: {
      quoteRefundResult: { code: '00' },
      refundingTickets: [
        {
          passenger: {
            nameNumber: '1.1',
            documentNumber: trip('CANC04')?.passengers[0]?.ticketInfo.eticket,
          },
          refundable: true,
          currency: 'MXN',
          total: 1000,
        },
      ],
    },
  });
  press('Confirm refund');
  await screen.findByTestId('refundChanged');
  expect(backend.calls('fulfillRefund')).toEqual([]);
  press('See my refund');
  expect(await screen.findByTestId('refundTotal')).toHaveTextContent(/\$1,000\.00 MXN/);
});

test('what was refunded on another device meanwhile is not called valid, nor refunded again', async () => {
  await openRefund('CANC29');
  fireEvent.press(screen.getByRole('checkbox', { name: 'Ana Sofia Garcia' }));
  press('Continue');
  await screen.findByRole('radio', { name: /Original payment/ });
  changePassengers('CANC29', backend.world, ({ id, ticketInfo }) =>
    id === '1' ? withCoupons(ticketInfo, 'RFND') : undefined,
  );
  press('Confirm refund');
  await screen.findByTestId('refundChanged');
  expect(given()).toEqual([]);
  // The cached trip has to carry the refund before the page is closed, as the ticket list behind
  // it is to show it.
  await waitFor(() =>
    expect(trip('CANC29')?.passengers[0]?.ticketInfo.coupons[0]?.couponStatus).toBe('RFND'),
  );
  press('Close');
  expect(await screen.findByText('Already refunded')).toBeOnTheScreen();
});

test('who held a boarding pass for a flight that never left gets the money after its time too', async () => {
  const [flight] = reservationOf('DELX13', backend.world)?.bookedLegCollection[0]?.segments ?? [];
  backend.world.of(flightChanges).set(flight?.segmentCode ?? '', { isCancelled: true });
  changePassengers('DELX13', backend.world, ({ ticketInfo }) => withCoupons(ticketInfo, 'CKIN'));
  // The remaining time is in minutes, as the factor 60,000 shows. With 120 left the clock moves on
  // by 140, which is 20 minutes after the planned departure.
  const minutes = (flight?.remainingSegmentTimeToDeparture ?? 0) + 20;
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000);
  await openRefund('DELX13');
  await refund([], 'Original payment');
  await screen.findByTestId('refundDone');
  expect(given()).toEqual([['refund', 3300, 0]]);
});

test('a ticket waits for the news of another, and is then refunded itself', async () => {
  await openRefund('CANC29');
  // Ana's refund is done, but the answer is lost and the quotes fail, so her outcome stays open
  // into the next visit.
  backend.next('fulfillRefund', { dropAfter: true });
  backend.next('quoteRefund', { status: 503, times: 3 });
  await refund(['Ana Sofia Garcia'], 'Original payment');
  await screen.findByTestId('refundUnknown');
  screen.unmount();

  await openRefund('CANC29');
  backend.next('quoteRefund', { status: 503, times: 3 });
  await refund(['Luis Garcia'], 'Original payment');
  await screen.findByTestId('refundUnknown');
  press('Check again');
  // The check settles Ana's refund and shows that Luis has none yet, so he may try again. The two
  // charges at the end are hers from the lost answer and his from the last press.
  await screen.findByTestId('refundRefused');
  press('Try again');
  await screen.findByTestId('refundDone');
  expect(given()).toHaveLength(2);
});

test('who has flown one way gets back the canceled other, with its bag', async () => {
  const record = reservationOf('RETN18', backend.world) as ReservationRecord;
  const flight = record.bookedLegCollection[1]?.segments[0];
  backend.world.of(flightChanges).set(flight?.segmentCode ?? '', { isCancelled: true });
  // The fares split the ticket 1,000 to 3,000, so the way back is worth 3,000 / 4,000 of 2,500, or
  // 1,875. With 600 and 800 that makes 3,275. The 1,000 added to the flown way must not show up in
  // the total.
  backend.world.of(fares).set('RETN18', [1000, 3000]);
  addToTickets(record, 1000, [0], backend.world);
  addToTickets(record, 600, [1], backend.world);
  await openRefund('RETN18');
  // Three quarters of the ticket's 2,500 pesos, the 600 of a better cabin on the way back and the bag's 800.
  expect(screen.getByTestId('refundTotal')).toHaveTextContent(/\$3,275.00 MXN/);
  fireEvent.press(screen.getByRole('button', { name: /^Diego Garcia/ }));
  await waitFor(() => expect(screen.getAllByText('GDL – MTY')).toHaveLength(2));
});

test('who is stranded between two flights gets back the canceled second one', async () => {
  // Skips the first flight of the only leg used here and cancels the second. Half of 2,500 is
  // 1,250, and with 800 for the bag the total is 2,050.
  const [, second] = reservationOf('CONX21', backend.world)?.bookedLegCollection[0]?.segments ?? [];
  backend.world.of(flightChanges).set(second?.segmentCode ?? '', { isCancelled: true });
  await openRefund('CONX21');
  // Half of the ticket's 2,500 pesos, and the bag's 800.
  expect(screen.getByTestId('refundTotal')).toHaveTextContent(/\$2,050.00 MXN/);
  fireEvent.press(screen.getByRole('button', { name: /^Ana Sofia Garcia/ }));
  expect(await screen.findByText('MEX – CUN')).toBeOnTheScreen();
});

test('both flights are named where the airline has canceled only one of them', async () => {
  const [, back] = reservationOf('VOLU17', backend.world)?.bookedLegCollection ?? [];
  backend.world.of(flightChanges).set(back?.segments[0]?.segmentCode ?? '', { isCancelled: true });
  await openRefund('VOLU17');
  // Anchored at both ends, so exactly these two flights may be named, in the order of the trip.
  // The text has to be the same on the tickets and on the options.
  const told = /^You give up these flights: MEX – MID \(.+\) · MID – MEX \(.+\)$/;
  expect(screen.getByText(told)).toBeOnTheScreen();
  press('Continue');
  await screen.findByTestId('refundOptions');
  expect(screen.getByText(told)).toBeOnTheScreen();
});

test('other flights are offered in place of a refund to nobody whose trip the app may not change', async () => {
  // Queued many times over, so that a repeated question about eligibility gets the same no.
  backend.next('eligibilityIrops', { body: { exchangesAllowed: false, reason: 'PET_ON_TRAVEL' }, times: 9 });
  await openRefund('CANC04');
  const contact = await screen.findByText('Contact us');
  expect(screen.queryByText('See other flights instead')).toBeNull();
  fireEvent.press(contact);
  await waitFor(() => expect(screen.queryByTestId('ticketsToRefund')).toBeNull());
  expect(backend.calls('searchFlightIrops')).toEqual([]);
});

test('who has flown one way and was refused at the gate for the other gets that one back', async () => {
  changeReservation('RETN18', backend.world, (record) => {
    // Flattens the legs to their flights, here the way out and the way back. The day is turned
    // from year-month-day into day, month and year without separators, so 2030-04-09 is written
    // 09042030 in the remark.
    const [out, back] = record.bookedLegCollection.flatMap(({ segments }) => segments);
    const [year, month, day] = (back?.departureDateTime ?? '').slice(0, 10).split('-');
    return {
      ...record,
      genericSpecialRequests: [{ freeText: `DENIEDBOARDING ${day}${month}${year} 1800` }],
      passengers: record.passengers.map((passenger) => ({
        ...passenger,
        ticketInfo: {
          ...passenger.ticketInfo,
          coupons: passenger.ticketInfo.coupons.map((coupon) =>
            coupon.segmentCode === out?.segmentCode ? { ...coupon, couponStatus: 'USED' } : coupon,
          ),
        },
      })),
    };
  });
  await openRefund('RETN18');
  // No fares are set here, unlike for the canceled way back above, so the unflown half counts
  // 1,250 of 2,500. The bag's 800 bring it to 2,050.
  expect(screen.getByTestId('refundTotal')).toHaveTextContent(/\$2,050.00 MXN/);
});

test('a fare with refunds keeps its promise for the way back, whatever the flown one was', async () => {
  // Changes the fare of the second leg only. Neither flight is canceled or delayed here, so the
  // refund has to rest on that fare, and the message has to name the way back alone.
  changeReservation('RETN18', backend.world, (record) => ({
    ...record,
    bookedLegCollection: record.bookedLegCollection.map((leg, place) =>
      place === 1 ? { ...leg, fareFamily: 'CLASSIC_FLEX' } : leg,
    ),
  }));
  await openRefund('RETN18');
  expect(screen.getByText(/^You give up this flight: GDL – MTY/)).toBeOnTheScreen();
});

test('a seat that was paid with points gives them back, and no money', async () => {
  changeReservation('CANC29', backend.world, (record) => ({
    ...record,
    passengers: record.passengers.map((passenger) => ({
      ...passenger,
      seats: passenger.seats.map((seat) => ({ ...seat, currency: { ...seat.currency, points: 3500 } })),
    })),
  }));
  await openRefund('CANC29');
  fireEvent.press(screen.getByRole('button', { name: /^Ana Sofia Garcia/ }));
  expect(await screen.findByText('3,500 pts')).toBeOnTheScreen();
  await refund(['Ana Sofia Garcia'], 'Original payment');
  expect(await screen.findByText(/sent \$3,300.00 MXN back/)).toBeOnTheScreen();
  expect(screen.getByText('3,500 pts')).toBeOnTheScreen();
  // One charge with both: the money without the seat, and the seat's 3,500 points. Against the
  // 3,650 pesos of the first test, 350 are missing, which is the seat's price in money.
  expect(given()).toEqual([['refund', 3300, 3500]]);
});

test('who is told no amounts can still have the money back the way it came', async () => {
  // A quote that names no ticket. `quoteRefund` then makes one for each ticket holder and takes
  // `refundable` from the verdict, but has no amount, points or credit to fill in.
  backend.next('quoteRefund', { body: { quoteRefundResult: { code: '00' } } });
  await openRefund('CANC29');
  fireEvent.press(screen.getByRole('checkbox', { name: 'Luis Garcia' }));
  press('Continue');
  // Only the way back to the original payment is left, as nothing says what the others would
  // grant. The backend still pays the full 2,500, so what is missing is the amount on the page,
  // not the refund.
  expect(await screen.findAllByRole('radio')).toHaveLength(1);
  press('Confirm refund');
  expect(await screen.findByText(/^We’ve sent your money back/)).toBeOnTheScreen();
  expect(screen.queryByText(/\$/)).toBeNull();
  expect(given()).toEqual([['refund', 2500, 0]]);
});

// The columns are the trip, whether it can be refunded, the text for a no, the change to a flight
// and which flight it is. Without the last one it is the final flight; the row with 0 changes the
// first.
test.each([
  // In the air; it was late.
  ['FLYN22', false, 'This trip can’t be refunded here', { delay: 40 }],
  ['CANC04', true, '', undefined],
  // The first flight lands after the second has left.
  ['CONX21', true, '', { delay: 200 }, 0],
  ['CKIN02', false, 'This trip can’t be refunded here', undefined],
])('%s can be refunded: %s', async (code, isEligible, told, change, place = -1) => {
  await logIn(ANA);
  await addTrip(code);
  openTrip(code);
  const flight = trip(code)?.bookedLegCollection.at(-1)?.segments.at(place);
  if (change && flight) backend.world.of(flightChanges).set(flight.segmentCode, change);
  const { result } = renderAppHook(() => useRefundsEligibility({ involuntaryExchange: true }));
  let answer: { isEligible: boolean } | undefined;
  // The check may open a message on the screen, so it runs inside `act`; its text can then be
  // looked for without waiting.
  await act(async () => {
    answer = await result.current.isRefundable();
  });
  expect(answer?.isEligible).toBe(isEligible);
  if (told) expect(screen.getByText(told)).toBeOnTheScreen();
});

test('a refund whose member has logged out in another window asks for the login, and for the tickets again', async () => {
  await openRefund('CANC29');
  fireEvent.press(screen.getByRole('checkbox', { name: 'Luis Garcia' }));
  press('Continue');
  await screen.findByTestId('refundOptions');
  // Happens while the options are open. They have to disappear, and `Continue` must now lead to
  // the login and not back to them.
  await logOut();
  await waitFor(() => expect(screen.queryByTestId('refundOptions')).toBeNull());
  press('Continue');
  expect(screen.getByText('Log in to get your refund')).toBeOnTheScreen();
  expect(screen.queryByTestId('refundOptions')).toBeNull();
  await logIn(ANA);
  // Ticks nobody, because Luis is still ticked from before the logout; his name here would untick
  // him. The single charge of 2,500 confirms that it was his ticket.
  await refund([], 'Original payment');
  await screen.findByTestId('refundDone');
  expect(given()).toEqual([['refund', 2500, 0]]);
});

test('a visitor may log in on the way to a refund, and comes out at it', async () => {
  await addTrip('CANC29');
  openTrip('CANC29');
  // Doesn't use `openRefund`, which logs in first and starts on the ticket page. Here the way
  // there is the subject, so both destinations are empty screens and only the route is checked.
  const { navigation } = renderScreen(<WithRefund />, {
    screens: { TicketsToRefund: Nothing, Modal: Nothing },
  });
  fireEvent.press(await screen.findByRole('button', { name: 'Ask for a refund' }));
  await screen.findByText('Continue on the website');
  press('Log in');
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('Modal'));
  // The login itself happens outside the screens, and `goBack` then closes the modal as its own
  // screen would. Only after both may the refund open, with more time than the second that
  // `waitFor` allows by default.
  await logIn(ANA);
  act(() => navigation.goBack());
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('TicketsToRefund'), { timeout: 4000 });
});
