/*
 * Plays the choice of seats through the real screens against the test backend, from a small start
 * screen that leads to the list or straight to the map. The helper book makes a booking, renders
 * and presses one of the links; tap and choose act on the map. seatsOf and cartOf read the
 * backend's session, so a test can compare what the screen says with what was stored. The last two
 * tests repeat under each fault that underEachFault supplies.
 */
import { cartOf } from '@backend/booking/cart';
import type { Session } from '@backend/booking/session';
import { seatMapAnswer } from '@backend/seats/seatMap';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useNavigation } from '@/core/navigation/navigation';
import { ModalWrapper } from '@/design-system/components/screens/ModalWrapper';
import { vendorLog } from '@/platform/vendorLog';
import { backend } from '@/testing/backend';
import { underEachFault } from '@/testing/faults';
import { renderScreen } from '@/testing/render';
import { navigateBookingFlowToManageSeats, navigateManageSeatToSeatmap } from '../extras/navigateToExtras';
import { getNewBCPassenger } from '../passengers/buildPassenger';
import { toPassengersBody } from '../passengers/passengerBodies';
import { usePassenger } from '../passengers/usePassenger';
import { leavesSomebodyOut } from '../review/customize/seatDemand';
import { selectBooking } from '../testing';
import { ManageSeatsBKNStack } from './ManageSeatsBKNStack';

/**
 * Start screen beneath the seat stack. Besides the two links it can save passenger 1 again as a
 * wheelchair user, which one test needs after a seat has been chosen.
 */
function Customize() {
  const navigation = useNavigation();
  const { onSavePassengers } = usePassenger({ subFunnel: '' });
  const trip = { departureDate: '2030-01-01', language: 'en' };
  const record = getNewBCPassenger({ ...trip, passengerIndex: 1, type: 'adults' });
  const passengerInfo = { ...record.passengerInfo, isWheelChair: true };
  return (
    <>
      <Text onPress={() => onSavePassengers(toPassengersBody([{ ...record, passengerInfo }], trip))}>
        wheelchair
      </Text>
      <Text onPress={() => navigateBookingFlowToManageSeats(navigation)}>to list</Text>
      <Text onPress={() => navigateManageSeatToSeatmap(navigation, { hasZQPlusForceSelectSeats: true })}>
        to map
      </Text>
    </>
  );
}

const press = (text: string) => fireEvent.press(screen.getByText(text));

/**
 * The booking is made before the render, since the screens read the cart as they mount. The
 * returned isAt waits, because a route may change only after a save.
 */
async function book(to: 'list' | 'map', choice?: Parameters<typeof selectBooking>[0]) {
  const { products, session } = await selectBooking(choice);
  const { navigation } = renderScreen(<Customize />, {
    screens: { ManageSeatsBKNStack, ModalBooking: ModalWrapper },
  });
  press(`to ${to}`);
  const isAt = (name: string) => waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(name));
  return { isAt, navigation, products, session };
}

const tap = async (code: string) => fireEvent.press(await screen.findByTestId(`seat_${code}`));

/**
 * Returns as soon as the confirm button is pressed, not when the seat is saved; callers wait for a
 * route or a text before they check the result.
 */
async function choose(code: string): Promise<void> {
  await tap(code);
  fireEvent.press(await screen.findByText(`Choose ${code}`));
}

/**
 * One text for each seat: passenger index, first three letters of the segment code, seat label, as
 * in "1 MEX 10A". Passengers without a seat give none.
 */
const seatsOf = ({ passengers }: Session): string[] =>
  passengers.flatMap(({ passengerIndex, seat }) =>
    seat.map(({ seatLabel, segmentCode }) => `${passengerIndex} ${segmentCode.slice(0, 3)} ${seatLabel}`),
  );

const subtotal = () => within(screen.getByTestId('bknSeatmap_btn_handlePress')).getByText(/MXN/);

test('a party is seated flight by flight, and the cart charges what the map said', async () => {
  const { isAt, session } = await book('list', { adults: 2, returnDay: 37 });
  const before = cartOf(session).currencyTotal.total;
  press('Choose seats');
  await screen.findByText('Flight 1 of 2');
  await choose('10A');
  await isAt('SeatmapBooking');
  expect(subtotal()).toHaveTextContent('$349 MXN');
  await waitFor(() =>
    expect(vendorLog.of('analytics', 'logEvent').map(({ args }) => args)).toContainEqual([
      'add_to_cart',
      expect.objectContaining({ value: 349, items: [expect.objectContaining({ price: 349 })] }),
    ]),
  );
  press('Next passenger');
  // 10A now belongs to passenger 1, so tapping it for passenger 2 must offer nothing to confirm.
  await tap('10A');
  expect(screen.queryByText('Choose 10A')).toBeNull();
  await choose('10B');
  await isAt('SeatmapBooking');
  // Tapping one's own seat again gives it back without a confirm step; the subtotal falls to 349,
  // the price of 10A alone.
  await tap('10B');
  await waitFor(() => expect(subtotal()).toHaveTextContent('$349 MXN'));

  press('Next flight');
  screen.getByText('Flight 2 of 2');
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/Passenger 1 · No seat/);
  press('Next passenger');
  press('Done');
  await isAt('ManageSeatsBooking');
  screen.getByText('10A');
  // Two passengers on two flights make four places; 10A fills one, which leaves three.
  expect(screen.getAllByText('No seat yet')).toHaveLength(3);
  expect(seatsOf(session)).toEqual(['1 MEX 10A']);
  expect(cartOf(session).currencyTotal.total).toBe(before + 349);

  fireEvent.press(screen.getByTestId('bknManageBaggage_btn_subtotal'));
  await screen.findByRole('button', { name: 'Seats, $300.86 MXN' });
  screen.getByRole('button', { name: 'Taxes and fees, $48.14 MXN' });
});

test('the list is done once somebody has chosen a seat', async () => {
  const { isAt, navigation } = await book('list', { returnDay: 37 });
  press('Choose seats');
  await choose('10A');
  await isAt('SeatmapBooking');
  // The second flight is left without a seat, yet one seat on any own flight is enough for the
  // list to read as done.
  press('Next flight');
  press('Done');
  await isAt('ManageSeatsBooking');
  expect(screen.queryByText('Choose seats')).toBeNull();
  press('Done');
  await waitFor(() => expect(navigation.getRootState()?.routes).toHaveLength(1));
});

test('another airline’s flight is named, and has no map', async () => {
  await book('list', {
    to: 'LAX',
    flight: ({ legCollection }) => legCollection[0]?.segments.at(-1)?.operatingCarrier !== 'ZQ',
  });
  screen.getByText(/^Operated by/);
  expect(screen.queryByRole('button', { name: /Operated by/ })).toBeNull();
  press('Choose seats');
  await screen.findByTestId('seat_10A');
  press('Next flight');
  screen.getByText(/^Operated by/);
  // This text button exists only while the map has a problem and there is an earlier flight; the
  // arrow in the header carries the words just as its label.
  press('Previous flight');
  screen.getByTestId('seat_10A');
});

test('who has to choose a seat may go on without one after three saves have failed', async () => {
  await book('map', { fareFamily: 'ZQPLUS_CLASSIC' });
  await tap('2A');
  const confirm = await screen.findByText('Choose 2A');
  for (const failures of [1, 2, 3]) {
    screen.getByText('Choose a seat to continue', { includeHiddenElements: true });
    backend.next('seatsUpdate', { status: 409 });
    fireEvent.press(confirm);
    // Each failed save fetches the map again: one call on opening plus one per failure, so 2, 3
    // and 4. The demand for a seat still stands at the start of each round and is dropped after
    // the third failure.
    await waitFor(() => expect(backend.calls('seatmap')).toHaveLength(failures + 1));
  }
  await screen.findByText('Done', { includeHiddenElements: true });
});

test('nobody is made to choose a seat where those for an infant are all taken', async () => {
  const { products } = await book('map', {
    to: 'GDL',
    infants: 1,
    fareFamily: 'ZQPLUS_FLEX',
    flight: ({ legCollection }) => legCollection[0]?.segments[0]?.operatingFlightCode === 1030,
  });
  await screen.findByRole('button', { name: /^Seat 7A.*Not allowed with an infant/ });
  screen.getByText('Done');
  const [{ segmentCode = '' } = {}] = products.getAllSegments();
  const flight = {
    aircraftType: 'E90',
    operatingFlightCode: '1030',
    departureDateTime: '',
    fareFamily: '',
    segmentCode,
  };
  // Asks the rule directly as well, with a map the backend builds for this flight, so that screen
  // and rule are held to the same result.
  expect(leavesSomebodyOut(products, segmentCode, seatMapAnswer([flight], backend.world).seatMap[0])).toBe(
    true,
  );
});

test('who turns out to need a wheelchair loses the exit row, is told so, and is not offered it again', async () => {
  const { isAt, navigation, session } = await book('map');
  const [exit] = await screen.findAllByRole('button', { name: /exit row.*MXN/i });
  const code = String(exit?.props.testID).replace('seat_', '');
  await choose(code);
  await isAt('SeatmapBooking');
  act(() => navigation.goBack());
  press('wheelchair');
  await screen.findByText(/can’t sit in an exit row/);
  expect(seatsOf(session)).toEqual([]);
  press('Close');
  press('to map');
  await tap(code);
  expect(screen.queryByText(`Choose ${code}`)).toBeNull();
});

test('a seat that was taken meanwhile is told as that, on the map', async () => {
  const { isAt } = await book('map');
  // This reason is the code in SEAT_TAKEN; it leads back to the map, while the failed saves in the
  // next test stay on ModalBooking.
  backend.next('seatsUpdate', { status: 409, body: { httpCode: 409, reason: 'ERR.AB.SEATS.UNAVAILABLE' } });
  await choose('10A');
  await screen.findByText(/Someone else just took that seat/);
  await isAt('SeatmapBooking');
  expect(subtotal()).toHaveTextContent('$0 MXN');
});

underEachFault(
  'a seat counts when the cart has it; else that is said',
  { service: 'seatsUpdate', writes: true },
  async ({ isHandled, strike }) => {
    const { isAt, session } = await book('map');
    strike();
    await choose('10A');
    if (!isHandled) await screen.findByText(/We couldn’t save your seat/);
    // Where the backend has taken the seat, the app must land on the map; otherwise the modal
    // stays open and the session holds no seat.
    await isAt(isHandled ? 'SeatmapBooking' : 'ModalBooking');
    expect(seatsOf(session)).toEqual(isHandled ? ['1 MEX 10A'] : []);
  },
);

underEachFault(
  'a map that did not load can be asked for again',
  { service: 'seatmap' },
  async ({ mend, strike }) => {
    // The fault comes before book here, because the map is fetched on opening.
    strike();
    await book('map');
    await screen.findByText('We couldn’t load the seats for this flight.');
    mend();
    press('Try again');
    await screen.findByTestId('seat_10A');
  },
);
