import { cartOf } from '@backend/booking/cart';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Text } from 'react-native';
import { queryClient } from '@/core/cache/queryClient';
import { createStack } from '@/core/navigation/createStack';
import { useNavigation } from '@/core/navigation/navigation';
import { readState } from '@/core/store/access';
import { backend } from '@/testing/backend';
import { underEachFault } from '@/testing/faults';
import { settle } from '@/testing/lifecycle';
import { renderScreen } from '@/testing/render';
import { productsKey } from '../cart/useProducts';
import { ChangeCabin } from '../fares/ChangeCabin';
import { Fare, Flight } from '../fares/Flight';
import { SelectFare } from '../fares/SelectFare';
import { useConfirmFares } from '../fares/useConfirmFares';
import { FlightOptionsProvider, useChosenFlights } from '../funnel/FlightOptionsProvider';
import type { BookingFlowParams } from '../routes';
import type { Wish } from '../testing';
import { dayIn, fillInSearch, searchFlights } from '../testing';
import { SevenDayCalendar } from './days/SevenDayCalendar';
import { FlightOptions } from './FlightOptions';

const Stack = createStack<BookingFlowParams>();

/** Says what the steps after the results are handed. */
function Review() {
  // Navigation lets a press here open ChangeCabin, so the round trip can go on to its cabin
  // without the whole review step.
  const navigation = useNavigation<BookingFlowParams>();
  // On a one-way trip the inbound fare family is empty. The space left at the end is trimmed by
  // the text matcher, which is why 'Review MAIN_CLASSIC' matches exactly.
  const { inboundRef, outboundRef } = useChosenFlights();
  return (
    <Text onPress={() => navigation.navigate('ChangeCabin')}>
      {`Review ${outboundRef.fareFamily} ${inboundRef.fareFamily}`}
    </Text>
  );
}

/**
 * The provider stands outside the navigator, so going back from the review keeps the chosen
 * flights. Inside a screen they would be lost with it.
 */
const draw = () =>
  renderScreen(
    <FlightOptionsProvider>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="FlightOptions" component={FlightOptions} />
        <Stack.Screen name="ModalBooking" component={SelectFare} />
        <Stack.Screen name="ReviewItinerary" component={Review} />
        <Stack.Screen name="ChangeCabin" component={ChangeCabin} />
      </Stack.Navigator>
    </FlightOptionsProvider>,
  );

/**
 * The search comes before the drawing, because the screen takes its route and days from the form.
 * What the search returned is handed on, so a test can compare the screen with the session's cart
 * or change what the session sells.
 */
async function open(wish?: Wish) {
  const search = await searchFlights(wish);
  const { navigation } = draw();
  await settle();
  return { ...search, navigation };
}

/**
 * Waits for the text to appear, and fails if several elements carry it. Use pressOne for cards,
 * which share one testID.
 */
async function press(text: string | RegExp) {
  fireEvent.press(await screen.findByText(text));
  await settle();
}

/**
 * Gives an empty list when there are no cards, so a test can count them or wait for them. The
 * getAll queries below throw instead.
 */
const cards = () => screen.queryAllByTestId('bknFlightOptions_btn_selectFares');
/**
 * Index 1 is the chosen day, with the day before at 0 and the day after at 2. Pressing index 2
 * therefore moves the trip one day on, and the chosen day is at 1 again.
 */
const days = () => screen.getAllByTestId('bknFlightOptions_btn_selectItinerary');
const fare = (family: string) => screen.getByTestId(`bknSelectFare_card_${family}`);
const calls = (service: string) => backend.calls(service).length;

/**
 * Takes undefined because cards()[0] may not exist. Throwing here makes an empty list fail at the
 * press and not at some later expectation.
 */
async function pressOne(element: ReturnType<typeof fare> | undefined) {
  if (!element) throw new Error('There is nothing to press');
  fireEvent.press(element);
  await settle();
}

const CONFIRM = 'Continue with this fare';

// The cheapest fare costs 1,500 and Classic adds 400, so the sheet and the cart must both say
// 1,900.
test('one way: the price on the card is the price in the cart, and the same choice is not sent twice', async () => {
  const { navigation, session } = await open();
  expect(cards()[0]).toHaveTextContent(/3 left.*10:00.*Nonstop.*13:30.*\$1,500MXN/);
  await pressOne(cards()[0]);
  expect(fare('MAIN_BASIC')).toHaveTextContent(/\+\$0.*No changes or refunds.*you’ll need a new ticket/);
  expect(fare('MAIN_CLASSIC')).toHaveTextContent(/\+\$400.*Checked bags: 1 × 25 kg/);
  await pressOne(fare('MAIN_CLASSIC'));
  expect(screen.getByText('$1,900 MXN')).toBeVisible();
  // Pressed twice with no settling in between, like an impatient double tap. The count at the end
  // of the test would be 2 if both presses were sent.
  fireEvent.press(screen.getByText(CONFIRM));
  await press(CONFIRM);
  await screen.findByText('Review MAIN_CLASSIC');
  expect(cartOf(session).currencyTotal.total).toBe(1900);

  // The same card and fare again must reach the review without another call, so the count stays at
  // 1.
  act(() => navigation.goBack());
  await pressOne(cards()[0]);
  await pressOne(fare('MAIN_CLASSIC'));
  await press(CONFIRM);
  await screen.findByText('Review MAIN_CLASSIC');
  expect(calls('selectBookingFlight')).toBe(1);
});

// Totals build on each other here: 2,700 for the cheapest pair, 3,600 with Classic's 900, and
// 5,400 once the other cabin adds 1,800.
test('round trip: returns and fares show what they add, and so does another cabin', async () => {
  const { session } = await open({ returnDay: 37 });
  expect(cards()[0]).toHaveTextContent(/\$2,700MXN/);
  await pressOne(cards()[0]);
  expect(screen.getByText('Round trip from $2,700 MXN')).toBeVisible();
  expect(screen.queryByText(/for the round trip/)).toBeNull();
  // The week's lowest prices are of other departures.
  for (const day of days()) expect(day).not.toHaveTextContent(/\$/);
  // A return shows only what it adds to the round trip's starting price, so the cheapest one adds
  // nothing.
  expect(cards()[0]).toHaveTextContent(/\+\$0MXN/);
  await pressOne(cards()[0]);
  expect(fare('MAIN_BASIC')).toHaveTextContent(/\+\$0/);
  expect(fare('MAIN_CLASSIC')).toHaveTextContent(/\+\$900/);

  // With the switch off, the return's fare is picked under its own tab. Classic still costs 900
  // more, because the departure has to move up with it.
  fireEvent(screen.getByRole('switch'), 'valueChange', false);
  await press('Return fare');
  expect(fare('MAIN_CLASSIC')).toHaveTextContent(/\+\$900/);
  await pressOne(fare('MAIN_CLASSIC'));
  expect(screen.getByText(/Your departure moves up/)).toBeVisible();
  expect(screen.getByText('$3,600 MXN')).toBeVisible();
  await press(CONFIRM);
  expect(cartOf(session).currencyTotal.total).toBe(3600);

  // Both families read Classic although only the return's fare was pressed, which shows that the
  // departure did move up.
  await press('Review MAIN_CLASSIC MAIN_CLASSIC');
  await press('Fare');
  await pressOne(fare('MAIN_FLEX'));
  await press('Cabin');
  expect(screen.getByTestId('bknChangeCabin_card_MAIN')).toHaveTextContent(/\+\$1,800.*Flex fare/);
  expect(screen.getByTestId('bknChangeCabin_card_ZQ_PLUS')).toHaveTextContent(/\+\$1,800/);
  await pressOne(screen.getByTestId('bknChangeCabin_card_ZQ_PLUS'));
  // The first save fails. The review underneath must still hold the old fares, and it is looked up
  // with hidden elements included because it is not on show. Only the second try may change the
  // fares and the cart.
  backend.next('selectBookingFlight', { status: 500 });
  await press('Save changes');
  expect(screen.getByText('Review MAIN_CLASSIC MAIN_CLASSIC', { includeHiddenElements: true })).toBeTruthy();
  await press('Try again');
  await screen.findByText('Review ZQPLUS_CLASSIC ZQPLUS_CLASSIC');
  expect(cartOf(session).currencyTotal.total).toBe(5400);
});

/**
 * Drops everything but digits, so '+$1,800' becomes 1800. Children that are an array are joined by
 * commas, which go too. It works for whole amounts only: '$15.50' would be read as 1550.
 */
const amountOf = (element?: ReturnType<typeof fare>) =>
  element ? Number(within(element).getByText(/\$/).props.children.toString().replace(/\D/g, '')) : Number.NaN;

test.each([
  ['GDL', 37],
  ['MTY', 37],
  // Out and back on one day: not with the cheapest return, which leaves before anybody has landed.
  ['CUN', 30],
])('a better cabin’s round trip to %s can be had at its card’s price', async (to, returnDay) => {
  // The departure is taken in the better cabin and the return in the main one. Since that return
  // adds 0, the cart must come to exactly the price on the departure's card, which the chosen day
  // shows as well.
  const { session } = await open({ returnDay, to });
  await press('ZQ Plus');
  const price = amountOf(cards()[0]);
  expect(amountOf(days()[1])).toBe(price);
  await pressOne(cards()[0]);
  await press('Main cabin');
  expect(amountOf(cards()[0])).toBe(0);
  await pressOne(cards()[0]);
  await press(CONFIRM);
  expect(cartOf(session).currencyTotal.total).toBe(price);
});

// The dearer Flex fare of the first choice must not linger: picking a return again starts from
// 2,700.
test('another return after a dearer fare starts on its card’s price again', async () => {
  const { navigation } = await open({ returnDay: 37 });
  await pressOne(cards()[0]);
  await pressOne(cards()[0]);
  await pressOne(fare('MAIN_FLEX'));
  await press(CONFIRM);
  act(() => navigation.goBack());
  await pressOne(cards()[0]);
  expect(screen.getByTestId('bknSelectFare_lbl_total')).toHaveTextContent(/\$2,700 MXN/);
});

test('with a seat in the cart the traveller is asked, and keeping it keeps its fare', async () => {
  const { navigation, session } = await open({ promoCode: 'ABCDE' });
  await pressOne(cards()[0]);
  await press(CONFIRM);
  expect(readState().bookingForm.isAppliedPromo).toBe(true);
  // The seat is written straight into the cached cart, as no seat is chosen in these screens. From
  // here on, a change of day or of flight has to ask first.
  act(() => {
    navigation.goBack();
    queryClient.setQueryData(productsKey(session), { ...cartOf(session), passengers: [{ seat: [{}] }] });
  });
  await settle();
  // The cards are held on to, so that the first flight can be pressed again after the second was
  // refused.
  const [cheapest, next] = cards();
  await pressOne(days()[2]);
  await press('Keep what I had');
  expect(readState().bookingForm.itineraryList[0]?.departureDate).toBe(dayIn(30));
  // Another flight in a dearer fare is confirmed and then declined. The review must show Basic,
  // the fare that is in the cart.
  await pressOne(next);
  await pressOne(fare('MAIN_FLEX'));
  await press(CONFIRM);
  await press('Keep what I had');
  await screen.findByText('Review MAIN_BASIC');
  // The same flight and fare once more are no change.
  act(() => navigation.goBack());
  await pressOne(cheapest);
  await press(CONFIRM);
  await screen.findByText('Review MAIN_BASIC');
  expect(calls('selectBookingFlight')).toBe(1);
});

// The fares are raised by 700 after the list was read, so the sheet still says 1,500 while the
// cart comes to 2,200. The notice names both, and the review is reached all the same.
test('a fare that has gone up on its way into the cart is told with both prices', async () => {
  const { session } = await open();
  await pressOne(cards()[0]);
  const before = screen.getByTestId('bknSelectFare_lbl_total');
  expect(before).toHaveTextContent(/\$1,500 MXN/);
  for (const { fares } of session.outbound) for (const { currency } of fares) currency.total += 700;
  await press(CONFIRM);
  await screen.findByText('The price has gone up');
  screen.getByText(/now cost \$2,200 MXN per adult, not \$1,500 MXN/);
  screen.getByText(/^Review /);
});

/**
 * Uses the confirming hook without the screens around it. Choose has to be pressed before Confirm,
 * because the fare is confirmed for the flight that the provider holds.
 */
function Confirm({ chosen, flight, onDone }: { chosen: Fare; flight: Flight; onDone: () => void }) {
  const { checkAncillaries } = useConfirmFares(onDone);
  const { outboundRef, setReferences } = useChosenFlights();
  return (
    <>
      <Text onPress={() => setReferences({ outboundRef: { ...outboundRef, flight } })}>Choose</Text>
      <Text onPress={() => checkAncillaries({ outbound: chosen })}>Confirm</Text>
    </>
  );
}

// The fault strikes only after the search and the choice, so nothing but the selection can fail.
// It is mended before the second try, which has to finish exactly once and fill the cart with the
// listed total.
underEachFault(
  'a failed selection can be tried again',
  { service: 'selectBookingFlight', writes: true, onlyStatusCounts: true },
  async ({ mend, strike }) => {
    const { outbound, session } = await searchFlights();
    const flight = new Flight(outbound[0]);
    const [chosen = new Fare()] = flight.fares;
    const onDone = jest.fn();
    renderScreen(
      <FlightOptionsProvider>
        <Confirm {...{ chosen, flight, onDone }} />
      </FlightOptionsProvider>,
    );
    await press('Choose');
    strike();
    await press('Confirm');
    mend();
    expect(onDone).not.toHaveBeenCalled();
    await press('Try again');
    expect(onDone).toHaveBeenCalledTimes(1);
    expect(cartOf(session).currencyTotal.total).toBe(chosen.getListedTotal());
  },
);

// Trying the same fare again would not help after these two answers, so the way on is a new
// search. That makes two searches: the one from opening and the one after the press.
test.each([
  [409, 'This fare is no longer available'],
  [401, 'Your search has expired'],
])('a selection refused with %d leads to a new search', async (status, title) => {
  await open();
  await pressOne(cards()[0]);
  backend.next('selectBookingFlight', { status });
  await press(CONFIRM);
  expect(screen.getByText(title)).toBeVisible();
  await press('Search again');
  await waitFor(() => expect(cards().length).toBeGreaterThan(0));
  expect(calls('searchFlightOW')).toBe(2);
});

// The counts add up over the test: three calls cover the opening and the first two moves, and the
// third move, to day 33, brings them to six. Flights are searched for on each day, so that count
// ends at four.
test('the days ask for prices only at the edge of the week that is held', async () => {
  await open();
  await waitFor(() => expect(days()[2]).toHaveTextContent(/\$1,500 MXN/));
  for (const asked of [3, 3, 6]) {
    await pressOne(days()[2]);
    await waitFor(() => expect(days()[2]).toHaveTextContent(/\$/));
    expect(calls('sevenDayCalendar')).toBe(asked);
  }
  expect(readState().bookingForm.itineraryList[0]?.departureDate).toBe(dayIn(33));
  expect(calls('searchFlightOW')).toBe(4);
});

// A flight that lands after midnight has no return left on the same day, so three of the four
// departures remain.
test('out and back on one day: a departure that leaves no return is not offered', async () => {
  // The last of the four lands after midnight.
  const { outbound } = await open({ from: 'CUN', to: 'MTY', returnDay: 30 });
  expect(outbound).toHaveLength(4);
  expect(cards()).toHaveLength(3);
});

// With both ways on day 30, the departure cannot move to day 31, nor the return to day 29.
test('no return before the departure; after another return day the departure is still chosen', async () => {
  await open({ returnDay: 30 });
  expect(days()[2]).toBeDisabled();
  await pressOne(cards()[0]);
  expect(days()[0]).toHaveTextContent(/Unavailable/);
  // The departure lands at 13:30.
  for (const card of cards()) expect(card).toHaveTextContent(/(1[4-9]|2\d):\d\dCUN/);
  // Another return day brings another answer, in which the chosen departure has to be found again.
  // Otherwise the review could not be reached with both fares.
  await pressOne(days()[2]);
  await waitFor(() => expect(cards().length).toBeGreaterThan(0));
  await pressOne(cards()[0]);
  await press(CONFIRM);
  await screen.findByText(/^Review MAIN_BASIC MAIN_BASIC/);
});

// The next answer leaves out whatever has a time of 10:00 in its legs, and so the chosen
// departure. Pressing a return then leads back to the departures, recognised by the words 'for the
// round trip', which the returns do not show.
test('a departure that another search no longer sells is chosen again', async () => {
  const { inbound, outbound } = await open({ returnDay: 37 });
  await pressOne(cards()[0]);
  const gone = screen.getByTestId('bknFlightOptions_btn_selectedFlight');
  expect(gone).toHaveTextContent(/10:00/);
  const others = outbound.filter(({ legCollection }) => !/T10:00/.test(JSON.stringify(legCollection)));
  backend.next('searchFlightRT', { status: 200, body: { currencyCode: 'MXN', inbound, outbound: others } });
  await pressOne(days()[2]);
  await waitFor(() => expect(cards().length).toBeGreaterThan(0));
  await pressOne(cards()[0]);
  expect(screen.getByText('Choose your departure again')).toBeVisible();
  await press('OK');
  expect(screen.getByText(/for the round trip/)).toBeVisible();
});

// Prices that could not be fetched say nothing about flights, so the day shows neither a price nor
// 'Unavailable'.
underEachFault('days without prices', { service: 'sevenDayCalendar' }, async ({ strike }) => {
  fillInSearch();
  strike();
  renderScreen(<SevenDayCalendar cabinKey="MAIN" flightType="OUTBOUND" noFlights={false} showPrices />);
  await settle();
  expect(days()[1]).not.toHaveTextContent(/\$|Unavailable/);
});

// Ticking a filter leaves the list as it was until Apply. No flight here leaves that early, so one
// filter empties the cabin, and clearing it brings all the cards back.
test('filters count once applied, and can empty a cabin', async () => {
  await open();
  const all = cards().length;
  await press('Filter');
  await press('Early morning');
  expect(cards()).toHaveLength(all);
  await press('Apply');
  expect(within(screen.getByTestId('bknFlightOptions_btn_openFilterModal')).getByText('1')).toBeVisible();
  expect(screen.getByText('No flights match your filters')).toBeVisible();
  await press('Clear filters');
  expect(cards()).toHaveLength(all);
});

test('a search that fails can be repeated; a malformed flight and a bad code cost no other', async () => {
  // The answer without its session and returns serves as a reply further down. Its cached copy is
  // removed, so that the screen has to ask for itself and meets the 500.
  const { inbound: _, session: __, ...answer } = await searchFlights({ promoCode: 'WRONG' });
  queryClient.removeQueries({ queryKey: ['searchFlightOW'] });
  backend.next('searchFlightOW', { status: 500 });
  draw();
  await screen.findByText('We couldn’t load the flights');
  const outbound = [{ fares: 3, legCollection: [null] }, answer.outbound[0]];
  backend.next('searchFlightOW', { status: 200, body: { ...answer, outbound } });
  await press('Try again');
  await screen.findByText('We couldn’t show some of the flights.');
  expect(screen.getByText(/Your promo code isn’t valid/)).toBeVisible();
  expect(cards()).toHaveLength(1);
});

// The chosen day may say 'Unavailable' here, because the search did answer and found nothing.
test('a route without flights says so, with its days and a way to edit', async () => {
  fillInSearch({ from: 'CUN', to: 'XXX' });
  draw();
  await screen.findByText('We found no flights');
  expect(days()[1]).toHaveTextContent(/Unavailable/);
  expect(screen.getByText('Edit search')).toBeVisible();
});
