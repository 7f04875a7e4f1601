/*
 * Walks the booking flow through its real navigator while a test backend answers. Each test calls
 * open, which selects a booking and mounts the stack directly at one step, then presses and types
 * by visible text. What it checks afterwards is the session, the recorded service calls, the
 * analytics log or the current route. Tests about a member call logIn before open, so that the
 * first screen already finds her.
 */
import { cartOf } from '@backend/booking/cart';
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BookingFlowStack } from '@/app/navigation/BookingFlowStack';
import { vendorLog } from '@/platform/vendorLog';
import { saved } from '@/profile/testing';
import { backend } from '@/testing/backend';
import { underEachFault } from '@/testing/faults';
import { logIn } from '@/testing/member';
import { renderScreen } from '@/testing/render';
import { selectBooking } from '../testing';

/**
 * The booking is selected before anything renders, because the step mounts without the screens
 * that would come before it. Tests read the returned session after their presses, to see what the
 * screens wrote into it.
 */
async function open(step: string, choice: Parameters<typeof selectBooking>[0] = {}) {
  const { session } = await selectBooking(choice);
  const { navigation } = renderScreen(<BookingFlowStack />, {
    route: 'BOOKING_STACK',
    initialState: { routes: [{ name: 'BOOKING_STACK', state: { routes: [{ name: step }] } }] },
  });
  return { navigation, session };
}

/**
 * Waits for the text, so a press also waits for the step before it to finish. It fails when the
 * text is missing or matches more than once.
 */
const press = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text));

/**
 * Passengers' fields share their labels, so position picks the passenger: 0 for the first, 1 for
 * the second. It does not wait, so the form has to be on screen already.
 */
const type = (label: string, text: string, position = 0) =>
  fireEvent.changeText(screen.getAllByLabelText(label)[position] ?? screen.root, text);

async function typePrincipal(): Promise<void> {
  await screen.findByLabelText('First name');
  type('First name', 'José');
  type('Last name', 'Peña');
  type('Email', 'jose@example.com');
  type('Phone number', '5512345678');
  // The button reads "Add passenger details" until the details suffice, so its new text shows that
  // the form accepted them.
  await screen.findByText('Continue');
}

test('a guest names passenger 1; half a name stops the step, and no name stops the payment', async () => {
  const { navigation, session } = await open('ReviewItinerary', { adults: 3 });
  await press('Add passenger details');
  // The first press shows no error yet; the second, with the form still empty, does.
  expect(screen.queryByText('Enter the first name')).toBeNull();
  await press('Add passenger details');
  await screen.findByText('Enter the first name');
  await typePrincipal();

  // Each passenger opened adds another "First name" field, hence the positions 1 and 2 below.
  await press('Passenger 2');
  type('First name', 'Eva', 1);
  await press('Passenger 3');
  type('First name', 'Leo', 2);
  type('Last name', 'Paz', 2);
  // Eva has a first name but no last name, which turns the button back from "Continue" and stops
  // the step. Leo is complete and Eva alone causes the message.
  await press('Add passenger details');
  await screen.findByText('Enter your last name');
  expect(backend.calls('savePassengers')).toEqual([]);

  // With her first name cleared, passenger 2 is wholly unnamed, and that is allowed at this step.
  type('First name', '', 1);
  await press('Continue');
  await screen.findByText('Anything to add?');
  await screen.findByText(/^1 bag included per passenger. One more from \$[\d,]+ MXN$/);
  // Names reach the session in capitals and without accents, as José becomes JOSE, while the
  // unnamed passenger holds "ZQ Default B".
  expect(session.passengers.map(({ passengerDetails }) => passengerDetails.firstName)).toEqual([
    'JOSE',
    'ZQ Default B',
    'LEO',
  ]);

  await press('Continue');
  // The way to payment now asks for the missing name and opens the passenger form instead.
  await press('Complete passenger details');
  await waitFor(() =>
    expect(navigation.getCurrentRoute()?.params).toMatchObject({ type: 'BKN_WHO_IS_TRAVELING' }),
  );
});

test('a carry-on of the way out is not promised for a way back whose fare has none', async () => {
  await open('CustomizeTrip', {
    fareBack: 'MAIN_LIGHT',
    fareFamily: 'MAIN_CLASSIC',
    returnDay: 33,
    to: 'MTY',
  });
  // The row of the checked bags goes on with their price.
  await screen.findByText('Your fares include different baggage');
  fireEvent.press(screen.getAllByText('See baggage by flight')[0] ?? screen.root);
  // findByText rejects several matches, so exactly one of the two directions may say this.
  await screen.findByText('Not included');
});

test('the login closes over the booking, which stays where it was', async () => {
  const { navigation } = await open('ReviewItinerary');
  // A second step goes on top of the first, so that closing the login wrongly to the start of the
  // flow would show.
  act(() => navigation.dispatch(StackActions.push('CustomizeTrip')));
  await press(/^Log in/);
  // The modal gets its closing function through the route's params; calling it here skips the
  // login screens themselves.
  const modal = navigation.getCurrentRoute()?.params as { closeModal: () => void } | undefined;
  act(() => modal?.closeModal());
  expect(navigation.getCurrentRoute()?.name).toBe('CustomizeTrip');
});

test('the member is passenger 1, and whoever takes her place gets none of her data', async () => {
  await logIn();
  const { navigation, session } = await open('ReviewItinerary');
  await screen.findByText(/^Ana/);
  await press('Continue');
  await screen.findByText('Anything to add?');
  // Nothing was typed in this test, so the date can only come from the profile.
  expect(session.passengers[0]?.passengerInfo.dateOfBirth).toBe('1990-05-14');

  navigation.goBack();
  await press(/^Ana/);
  await press('Someone else');
  await typePrincipal();
  await press('Continue');
  await screen.findByText('Anything to add?');
  expect(session.passengers[0]).toMatchObject({
    passengerDetails: { firstName: 'JOSE' },
    passengerInfo: { gender: 'UNKNOWN' },
  });
  // Searching the whole serialized list finds leftovers of the member in whatever field they
  // remain.
  expect(JSON.stringify(session.passengers)).not.toMatch(/1990-05-14|123456782/);
});

test('nobody too young to fly alone gets past with the data of the profile', async () => {
  // January 1 of the year thirteen years back gives an age of 13 on whatever day the test runs: in
  // 2030 it is 2017-01-01. It is set before logIn, so that the login already meets the changed
  // profile.
  Object.assign(saved().travelers?.[0] ?? {}, { dateOfBirth: `${new Date().getFullYear() - 13}-01-01` });
  await logIn();
  await open('ReviewItinerary');
  await press(/^Ana/);
  await press(/^Luis/);
  await press('Continue');
  await screen.findByText('Call');
  expect(backend.calls('savePassengers')).toEqual([]);
});

test('a ZQ Plus fare asks for its seats, and lets nobody past while they can be chosen', async () => {
  await logIn();
  await open('ReviewItinerary', { fareFamily: 'ZQPLUS_CLASSIC' });
  await screen.findByText(/^Ana/);
  await press('Continue');
  await screen.findByText('Anything to add?');
  await press('Continue');
  await press('Continue to payment');
  await screen.findByText('Choose your ZQ Plus seats');
  // Absence is checked only once the seat question is showing; earlier it would pass for the wrong
  // reason.
  expect(screen.queryByText('Continue without seats')).toBeNull();
});

test('nobody is locked out by a ZQ Plus map that does not load, and the checkout is recorded', async () => {
  await logIn();
  const { navigation, session } = await open('ReviewItinerary', { fareFamily: 'ZQPLUS_CLASSIC' });
  await screen.findByText(/^Ana/);
  await press('Continue');
  await screen.findByText('Anything to add?');
  await press('Continue');
  // Queued just before the press that leads to the seats, so that the failure meets the map's
  // request.
  backend.next('seatmap', { status: 500 });
  await press('Continue to payment');
  await press('Continue without seats');
  expect(navigation.getCurrentRoute()?.name).toBe('ReviewAndPayView');

  const { total, totalTaxes } = cartOf(session).currencyTotal;
  // Gives the values of each logged event with that name. toMatchObject compares array lengths
  // too, so the checks below also prove that each event was logged once.
  const recorded = (event: string) =>
    vendorLog
      .of('analytics', 'logEvent')
      .flatMap(({ args: [name, values] }) => (name === event ? [values] : []));
  await waitFor(() => expect(recorded('view_cart')).toMatchObject([{ tax: totalTaxes - 600, value: total }]));
  expect(recorded('begin_checkout')).toMatchObject([{ cabin: 'Y', currency: 'MXN', value: total }]);
});

underEachFault(
  'passengers that are not saved stay as typed',
  { service: 'savePassengers', onlyStatusCounts: true },
  async ({ strike }) => {
    await open('ReviewItinerary');
    await typePrincipal();
    // The fault starts only after the form is filled, so that it strikes the saving and not the
    // way there.
    strike();
    await press('Continue');
    await screen.findByText(/We couldn’t save the passengers/);
    screen.getByDisplayValue('jose@example.com');
  },
);
