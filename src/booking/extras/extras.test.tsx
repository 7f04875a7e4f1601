import { cartOf } from '@backend/booking/cart';
import type { Session } from '@backend/booking/session';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useNavigation } from '@/core/navigation/navigation';
import { backend } from '@/testing/backend';
import { holdAnswers, underEachFault } from '@/testing/faults';
import { renderScreen } from '@/testing/render';
import { useProducts } from '../cart/useProducts';
import { PriceDetailComponent } from '../pay/PriceDetailComponent';
import { selectBooking } from '../testing';
import { useBaggageInfo } from './bags/useBaggageInfo';
import { BagaggesDetailComponent } from './detail/BagaggesDetailComponent';
import { TaxesAndFeesComponent } from './detail/TaxesAndFeesComponent';
import { ManageBaggageBKNStack, ManageCarryOnBKNStack } from './extrasStacks';
import { navigateBookingFlowToManageBaggage, navigateBookingFlowToManageCarryOn } from './navigateToExtras';

/** Stands for the step that opens the extras, with the price detail of the review. */
function Customize() {
  // The list is built from the products on each render, so the price detail follows the cart after
  // a save. The text 'no total' makes isSuccess visible to a test.
  const navigation = useNavigation();
  const { isSuccess, products } = useProducts();
  const baggageList = useBaggageInfo().getInitialBaggageList({ currencyCode: 'MXN', products });
  return (
    <>
      <Text onPress={() => navigateBookingFlowToManageBaggage(navigation)}>to bags</Text>
      <Text onPress={() => navigateBookingFlowToManageCarryOn(navigation)}>to carry-on</Text>
      <BagaggesDetailComponent baggageList={baggageList} currencyCode="MXN" isReviewYourBaggage />
      <TaxesAndFeesComponent />
      {!isSuccess && <Text>no total</Text>}
    </>
  );
}

/**
 * The booking has to exist before the render, since Customize asks for the products at once. The
 * session is returned so that a test can look into the cart behind the screens.
 */
async function book(choice?: Parameters<typeof selectBooking>[0]) {
  const { session } = await selectBooking(choice);
  const { navigation } = renderScreen(<Customize />, {
    screens: { ManageBaggageBKNStack, ManageCarryOnBKNStack },
  });
  // Waits instead of checking once, because the route changes only after a save has been answered.
  const isAt = (name: string) => waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(name));
  return { isAt, navigation, session };
}

const press = (text: string) => fireEvent.press(screen.getByText(text));
/**
 * Matches from the start of the name, so "Add one: 25 kg bag" also finds a button whose label goes
 * on with the passenger. The index chooses among several cards; past the last match the plain text
 * is looked up instead, while no match at all throws in getAllByRole. The name enters the pattern
 * unescaped, so signs such as + or ( would act as pattern signs.
 */
const button = (name: string, index = 0) =>
  screen.getAllByRole('button', { name: RegExp(`^${name}`) })[index] ?? screen.getByText(name);
const add = (name: string, index?: number) => fireEvent.press(button(`Add one: ${name}`, index));
const remove = (name: string, index?: number) => fireEvent.press(button(`Remove one: ${name}`, index));
const subtotal = () => within(screen.getByTestId('bknManageBaggage_btn_subtotal')).getByText(/MXN/);
/**
 * Counts requests and not bags, which shows whether a save without changes stayed silent.
 */
const saves = () => backend.calls('addAncillaryOfferBaggage').length;

/**
 * Waits for Save, so that counters can be pressed right after it.
 */
async function open(step: 'bags' | 'carry-on'): Promise<void> {
  press(`to ${step}`);
  await screen.findByText('Save');
}

/** "1 0G8 MEX 1000": passenger, code, where the leg starts, price. */
const held = ({ passengers }: Session): string[] =>
  passengers
    .flatMap(({ ancillaries, passengerIndex }) =>
      ancillaries.flatMap(({ ancillaryCode, currencyPerLeg }) =>
        currencyPerLeg.map(({ origin, total }) => `${passengerIndex} ${ancillaryCode} ${origin} ${total}`),
      ),
    )
    .sort();

// Each row holds the fare out, the fare back and the expected words. The last row mixes two fares,
// so neither fare's own words would fit the whole trip.
test.each([
  ['MAIN_BASIC', 'MAIN_BASIC', 'Carry-on only'],
  ['MAIN_CLASSIC', 'MAIN_CLASSIC', 'Included'],
  ['MAIN_BASIC', 'MAIN_CLASSIC', 'Varies by flight'],
])('the price detail of %s, back with %s, says of its bags: %s', async (fareFamily, fareBack, words) => {
  await selectBooking({ fareBack, fareFamily, returnDay: 33 });
  renderScreen(<PriceDetailComponent title="BKN_PAY_FLIGHTS" />);
  expect(await screen.findByRole('button', { name: `Baggage, ${words}` })).toBeOnTheScreen();
});

describe('checked bags', () => {
  test('a bag takes the position behind the included one, and is sent once however often it is saved', async () => {
    const { isAt, session } = await book();
    // Taken before the save, so the later check rests on the difference of 1,000 and not on the
    // price of the flight.
    const before = cartOf(session).currencyTotal.total;
    await open('bags');
    expect(button('Remove one: 25 kg bag, Passenger 1')).toBeDisabled();
    // The included bag holds the first position, so the first one bought costs 1,000. Once that is
    // saved, the next is offered at 1,500.
    screen.getByText('Next: +$1,000 MXN');
    add('25 kg bag');
    expect(subtotal()).toHaveTextContent('$1,000 MXN');
    // Holding the answer back makes the second press fall while the first request is still open.
    const answer = holdAnswers('addAncillaryOfferBaggage');
    press('Save');
    press('Save');
    await answer();
    await isAt('Tested');
    expect(cartOf(session).currencyTotal.total).toBe(before + 1000);

    await open('bags');
    screen.getByText('Next: +$1,500 MXN');
    // Nothing was changed this time: the step must close, yet the count of requests stays at 1.
    press('Save');
    await isAt('Tested');
    expect([held(session), saves()]).toEqual([['1 0G8 MEX 1000'], 1]);
  });

  test('when a saved bag goes, the one behind it moves up and costs less', async () => {
    const { isAt, session } = await book();
    await open('bags');
    add('20 kg bag');
    add('25 kg bag');
    press('Save');
    await isAt('Tested');
    // The 25 kg bag is second among those bought and so has the code 0MB at 1,500. held sorts its
    // lines, so their order here is by text and not by position.
    expect(held(session)).toEqual(['1 0JH MEX 800', '1 0MB MEX 1500']);

    await open('bags');
    remove('20 kg bag');
    expect(subtotal()).toHaveTextContent('$1,000 MXN');
    press('Save');
    await isAt('Tested');
    // The same 25 kg bag is now 0G8 at 1,000. Moving up changes its code, so neither of the two
    // old codes may remain in the cart.
    expect(held(session)).toEqual(['1 0G8 MEX 1000']);
  });

  test('both weights together stop at seven, and an infant gets a notice in place of a card', async () => {
    await book({ infants: 1 });
    await open('bags');
    // Six are added, which together with the included bag makes seven.
    for (const kind of ['25', '25', '25', '20', '20', '20']) add(`${kind} kg bag`);
    screen.getByText(/the most bags one passenger/);
    expect(button('Add one: 25 kg bag')).toBeDisabled();
    expect(button('Add one: 20 kg bag')).toBeDisabled();
    // A card for the infant would be headed 'Passenger 2', hence the search for that text.
    expect(screen.queryByText('Passenger 2')).toBeNull();
    screen.getByText(/infant/i);
  });

  test('one counter stands for both directions until the switch is turned off', async () => {
    const { isAt, session } = await book({ adults: 2, fareFamily: 'MAIN_BASIC', returnDay: 37 });
    await open('bags');
    // The basic fare promises a fifth off its bags.
    expect(screen.getAllByText('+$800 MXN')).toHaveLength(2);
    // With one counter per passenger and weight, index 1 is the second passenger. The bag counts
    // on both legs at 400 each, which gives 800.
    add('25 kg bag', 1);
    expect(subtotal()).toHaveTextContent('$800 MXN');
    fireEvent(screen.getByRole('switch'), 'valueChange', false);
    // With the switch off the departure's counters come first and then the return's, so index 2 is
    // passenger 1 on the way back, the leg that starts in CUN.
    add('20 kg bag', 2);
    press('Save');
    await isAt('Tested');
    expect(held(session)).toEqual(['1 0LX CUN 320', '2 08K CUN 400', '2 08K MEX 400']);

    // The legs differ now, so each shows; turning the switch on makes the return follow the departure.
    await open('bags');
    screen.getByText(/^Return/);
    // Passenger 1 has nothing on the departure, so the bag on the return goes. Passenger 2 has the
    // same bag on both legs and keeps it.
    fireEvent(screen.getByRole('switch'), 'valueChange', true);
    press('Save');
    await isAt('Tested');
    expect(held(session)).toEqual(['2 08K CUN 400', '2 08K MEX 400']);
  });

  test('of a large party one card is open, and a closed one says what was added', async () => {
    await book({ adults: 3, returnDay: 37 });
    await open('bags');
    press('Passenger 1');
    press('Passenger 3');
    // The third card is the open one by now, so index 0 is its counter.
    add('25 kg bag');
    press('Passenger 3');
    // One bag, but two legs at 1,000 each.
    screen.getByText('1 bag added for $2,000 MXN');
    expect(screen.queryByText('25 kg bag')).toBeNull();
  });

  test('the detail adds up to the subtotal before anything is saved', async () => {
    await book({ adults: 2, infants: 1 });
    await open('bags');
    add('25 kg bag', 1);
    fireEvent.press(screen.getByTestId('bknManageBaggage_btn_subtotal'));
    await screen.findByText('Your baggage in detail');
    screen.getByText(/^2 checked bags/);
    // The two parts make up the footer's amount: 862.07 + 137.93 = 1,000.
    screen.getByRole('button', { name: 'Baggage, $862.07 MXN' });
    screen.getByRole('button', { name: 'Taxes and fees, $137.93 MXN' });
    expect(screen.getByTestId('bknManageBaggage_pnl_modalFooter')).toHaveTextContent(/\$1,000 MXN/);
    press('Show details');
    screen.getByText('Passenger 2 (1)');
  });

  underEachFault(
    'a save counts when the cart has the bag; else the choice stays',
    { service: 'addAncillaryOfferBaggage', writes: true },
    async ({ isHandled, mend, strike }) => {
      const { isAt, session } = await book();
      await open('bags');
      add('25 kg bag');
      strike();
      press('Save');
      // Where the app does not get over the fault unaided, the message appears, and the second
      // save has to send the choice still standing on the screen.
      if (!isHandled) {
        await screen.findByText('We couldn’t save your baggage');
        press('Close');
        mend();
        press('Save');
      }
      await isAt('Tested');
      // One line is expected even if the first request was carried out and then sent again.
      expect(held(session)).toEqual(['1 0G8 MEX 1000']);
    },
  );

  underEachFault(
    'without offers nothing is sold',
    { service: 'ancillaryBaggageOffers' },
    async ({ mend, strike }) => {
      await book();
      // Set before the step is opened, since opening it asks for the offers.
      strike();
      press('to bags');
      await screen.findByText('We couldn’t load this page');
      mend();
      press('Try again');
      await screen.findByText('Next: +$1,000 MXN');
    },
  );

  test('a saved bag shows as saved although the cart cannot be fetched again, whose old total does not count', async () => {
    const { isAt } = await book();
    await open('bags');
    add('25 kg bag');
    // One request came before, and these four failures bring the count to the five checked at the
    // end.
    backend.next('products', { status: 500, times: 4 });
    // Faked only once the step has loaded; six seconds then pass at once and cover the waits
    // between the repeated requests. Real timers must be back before isAt waits.
    jest.useFakeTimers();
    press('Save');
    await act(() => jest.advanceTimersByTimeAsync(6000));
    jest.useRealTimers();
    await isAt('Tested');
    screen.getByText('no total');
    await open('bags');
    // No further products request was answered, so this amount comes from the saved bag itself.
    expect(subtotal()).toHaveTextContent('$1,000 MXN');
    expect(backend.calls('products')).toHaveLength(5);
  });

  test('nothing is sold while it is not known what the fare includes', async () => {
    await book();
    // Queued after the booking, so that the failure meets the request made on opening the step.
    backend.next('fareBenefits', { status: 500 });
    press('to bags');
    await screen.findByText('We couldn’t load this page');
    press('Try again');
    await screen.findByText('Your fare includes 1 bag of 25 kg');
  });
});

describe('special baggage', () => {
  // The list appears after the slot is pressed, hence the wait for the item.
  async function choose(item: string, slot = 'Item 1'): Promise<void> {
    press(slot);
    fireEvent.press(await screen.findByText(item));
  }

  test('needs an item to be saved, and leaves the unsaved checked bags as they are', async () => {
    const { isAt, session } = await book({ returnDay: 37 });
    await open('bags');
    add('25 kg bag');
    press('Special baggage');
    await isAt('SpecialBaggage');
    add('Special baggage');
    expect(button('Save')).toBeDisabled();
    await choose('Golf equipment');
    await waitFor(() => expect(button('Save')).toBeEnabled());
    press('Save');
    await isAt('ManageBaggageBooking');
    // 900 for each leg. The 25 kg bag is missing here because it has not been saved yet.
    expect(held(session)).toEqual(['1 0HR CUN 900', '1 0HR MEX 900']);
    // Saved and unsaved together: 2 × 900 + 2 × 1,000 = 3,800.
    expect(subtotal()).toHaveTextContent('$3,800 MXN');

    press('Save');
    await isAt('Tested');
    expect(held(session)).toEqual(['1 0G8 CUN 1000', '1 0G8 MEX 1000', '1 0HR CUN 900', '1 0HR MEX 900']);
  });

  test('going back asks first, and then saves nothing', async () => {
    const { isAt, navigation } = await book();
    await open('bags');
    press('Special baggage');
    await isAt('SpecialBaggage');
    await choose('Ski equipment');
    // Waits for the price, so that there is an unsaved change when the test goes back.
    await waitFor(() => expect(subtotal()).toHaveTextContent('$900 MXN'));
    act(() => navigation.goBack());
    // Still the same screen: the way back is held up until the question is answered.
    await isAt('SpecialBaggage');
    press('Leave without saving');
    await isAt('ManageBaggageBooking');
    expect(subtotal()).toHaveTextContent('$0 MXN');
    expect(saves()).toBe(0);
  });
});

describe('carry-on', () => {
  test('more weight can be taken off again by somebody whose first extra is a checked bag', async () => {
    const { isAt, session } = await book();
    await open('bags');
    add('25 kg bag');
    press('Save');
    await isAt('Tested');
    // The same press twice: the first round puts 07X at 300 into the cart, the second takes it
    // out, and 0G8 has to outlast both.
    for (const after of [['1 07X MEX 300', '1 0G8 MEX 1000'], ['1 0G8 MEX 1000']]) {
      await open('carry-on');
      fireEvent.press(screen.getByRole('checkbox'));
      press('Save');
      await isAt('Tested');
      expect(held(session)).toEqual(after);
    }
  });

  test('the light fare buys the carry-on itself, which the price detail then lists', async () => {
    const { isAt, session } = await book({ adults: 2, fareFamily: 'MAIN_LIGHT', returnDay: 37, to: 'MTY' });
    await open('carry-on');
    add('10 kg carry-on');
    expect(button('Add one: 10 kg carry-on')).toBeDisabled();
    // One carry-on for the first passenger, at 450 on each of two legs.
    expect(subtotal()).toHaveTextContent('$900 MXN');
    press('Save');
    await isAt('Tested');
    expect(held(session)).toEqual(['1 0CZ MEX 450', '1 0CZ MTY 450']);
    fireEvent.press(screen.getByRole('button', { name: /^Baggage/ }));
    // 450 / 1.16 = 387.93, the price without its tax, once for each leg.
    expect(screen.getAllByText('$387.93 MXN')).toHaveLength(2);
  });

  test('where another airline flies, it is named and nothing is sold', async () => {
    await book({
      to: 'LAX',
      // Looks at the last segment of the first leg. A missing leg gives undefined, which also
      // counts as different from 'ZQ'.
      flight: ({ legCollection }) => legCollection[0]?.segments.at(-1)?.operatingCarrier !== 'ZQ',
    });
    await open('carry-on');
    screen.getByText(/operates this flight/);
    expect(screen.queryByRole('checkbox')).toBeNull();
  });
});

test('the taxes of a booking show the airport’s fee apart', async () => {
  await book();
  // The title holds the sum of the two lines below it: 600 + 179 = 779.
  fireEvent.press(screen.getByRole('button', { name: 'Taxes included, $779 MXN' }));
  screen.getByText('$600 MXN');
  screen.getByText('$179 MXN');
});
