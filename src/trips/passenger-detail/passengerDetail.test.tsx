/*
 * Checks the passenger row and the passenger screen against the same stored reservation. Each test
 * builds a fixture trip, alters some passengers, puts the record in the query cache and the store,
 * then renders and reads the text on show. Where a test also hands the record to the test backend,
 * cache and backend hold the same trip. The helpers have to run in that order, because row and
 * screen read the trip in progress while they render.
 */
import type { FixtureCode } from '@backend/fixtures/trips';
import { buildReservation } from '@backend/fixtures/trips';
import { changeReservation } from '@backend/reservations/reservations';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { queryClient } from '@/core/cache/queryClient';
import { getStore } from '@/core/store/access';
import { reservationKey } from '@/reservation/data/reservationCache';
import type { PassengerRecord, ReservationRecord } from '@/reservation/model/record';
import { Passenger } from '@/reservation/model/reservationPassenger';
import { withCoupons, withPassengers } from '@/reservation/model/testing';
import { setSelectedLegCode } from '@/reservation/store/reserveFlowSlice';
import { backend } from '@/testing/backend';
import { settle } from '@/testing/lifecycle';
import { renderScreen } from '@/testing/render';
import { openTrip } from '@/testing/trips';
import { PassengerDetails as PassengerRow } from './row/PassengerDetails';
import { PassengerDetails } from './screen/PassengerDetails';

/** Puts a trip on the device, changed as told, and makes it the one in progress, seen from its first leg. */
function holdTrip(
  code: FixtureCode,
  change: (record: ReservationRecord) => Partial<ReservationRecord> = () => ({}),
) {
  const built = buildReservation(code);
  // The change gets the freshly built record and returns only the fields to replace. `lastUpdated`
  // comes last, so the record carries the present time whatever the change returns.
  const record = { ...built, ...change(built), lastUpdated: new Date().toISOString() };
  // The cache key is made of the code and the last name, so the name is read from the changed
  // record, not from the fixture.
  queryClient.setQueryData(reservationKey({ pnr: code, lastName: record.lastName }), record);
  openTrip(code);
  // The screen gets no leg in its route params; its header reads it from the reservation flow, so
  // the leg has to be chosen before rendering.
  getStore().dispatch(setSelectedLegCode(record.bookedLegCollection[0]?.legCode ?? ''));
  return record;
}

/**
 * Builds the route params from the record itself, so the header's names and the name number belong
 * to the same passenger. An index of 2 opens the third one in the list.
 */
function openPassenger(record: ReservationRecord, index = 0): void {
  const { passengerDetails, passengerNameNumber } = record.passengers[index] ?? {};
  const params = { ...passengerDetails, nameNumber: passengerNameNumber };
  renderScreen(<PassengerDetails />, { route: 'PASSENGER_DETAILS', params });
}

/**
 * Wraps the first passenger's raw record in the model class, as the row expects, and passes the
 * first leg explicitly because the row takes its leg as a prop.
 */
function showRow(record: ReservationRecord, onPress = () => {}): void {
  const legCode = record.bookedLegCollection[0]?.legCode ?? '';
  renderScreen(
    <PassengerRow passenger={new Passenger(record.passengers[0])} legCode={legCode} onPress={onPress} />,
  );
}

/**
 * Replaces the whole passport and keeps the rest of the passenger's information, so a number is
 * the only passport field left.
 */
const withPassport = ({ passengerInfo }: PassengerRecord): Partial<PassengerRecord> => ({
  passengerInfo: { ...passengerInfo, passport: { number: 'G12345678' } },
});

const checkedIn = withCoupons('CKIN');

// On this trip abroad an adult carries an infant.
test.each<[string, (passenger: PassengerRecord, index: number) => Partial<PassengerRecord>, string | null]>([
  ['both owe their passport', () => ({}), '2 details missing'],
  [
    'the infant owes it',
    (passenger, index) => (index === 0 ? withPassport(passenger) : {}),
    '1 detail missing',
  ],
  ['nobody owes it', withPassport, null],
  [
    'the device has kept the passports without their numbers',
    ({ passengerInfo }) => ({
      passengerInfo: { ...passengerInfo, passport: { expirationDate: '2034-01-31' } },
    }),
    null,
  ],
  ['both have checked in', checkedIn, null],
])('row and screen say the same of what is missing when %s', async (_, change, expected) => {
  // `change` runs once per passenger with its index. In the second case index 0 gets a passport
  // and the infant does not, so the adult's row still counts 1.
  const record = holdTrip('RTOK01', withPassengers(change));
  changeReservation('RTOK01', backend.world, () => record);
  // Finding the name shows that the first render is done, and settling lets pending work finish.
  // Without the second wait, the check that nothing is missing could pass before the count has
  // arrived.
  const expectStatus = async () => {
    await screen.findByText('Ana Sofia Garcia');
    await settle();
    if (expected) screen.getByText(expected);
    else expect(screen.queryByText(/missing/)).toBeNull();
  };
  showRow(record);
  await expectStatus();
  // Row and screen show the same name and status, so the row has to go first or its text could
  // satisfy the checks meant for the screen.
  screen.unmount();
  openPassenger(record);
  await expectStatus();
});

// Both the status line and the badge are checked here: the badge reads as checked in while no
// warning appears, and a single press calls the handler once.
test('the row of a traveller within the country warns of nothing, and says who has checked in', async () => {
  const record = holdTrip('CKIN02', withPassengers(checkedIn));
  const onPress = jest.fn();
  showRow(record, onPress);
  screen.getByText('Checked in');
  expect(screen.queryByText(/missing/)).toBeNull();
  fireEvent.press(screen.getByText('Ana Sofia Garcia'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('who has checked in for one of two flights is not called checked in', () => {
  // The first call only serves to learn the code of the first flight; the second one stores the
  // trip again with the changed coupon.
  const record = holdTrip('STBY11');
  const first = record.bookedLegCollection[0]?.segments[0]?.segmentCode;
  // Marks the coupon of the first flight alone as checked in. With one flight done and one left,
  // the badge counts 1 of 2.
  const onFirst = ({ ticketInfo }: PassengerRecord): Partial<PassengerRecord> => ({
    ticketInfo: {
      ...ticketInfo,
      coupons: ticketInfo.coupons.map((coupon) =>
        coupon.segmentCode === first ? { ...coupon, couponStatus: 'CKIN' } : coupon,
      ),
    },
  });
  showRow(holdTrip('STBY11', withPassengers(onFirst)));
  screen.getByText('Checked in for 1 of 2');
});

test('a leg whose baggage could not be loaded says so, and the other one shows its bags', async () => {
  // Has to be queued before rendering, as the screen asks for the baggage when it mounts. One
  // request fails, so one leg shows the error while the other still lists its bags.
  backend.next('fareBenefits', { status: 500 });
  openPassenger(holdTrip('RTOK01'));
  await screen.findByText('We couldn’t load this information.');
  await screen.findByText('Personal item');
  screen.getByText('Departure');
  screen.getByText('Return');
});

test('who was refunded has no seats or bags, and owes nothing', async () => {
  const refund = withCoupons('RFND');
  // The infant on the first one's lap goes along.
  const record = holdTrip(
    'RTOK01',
    withPassengers((each, index) => (index === 1 ? {} : refund(each))),
  );
  // Gives the backend the refunded record too, so an answer from it agrees with what the cache
  // holds.
  changeReservation('RTOK01', backend.world, () => record);
  openPassenger(record);
  await screen.findByText('Refunded');
  await settle();
  // One pattern covers the warning and two section titles, so any of them still on show fails the
  // test.
  expect(screen.queryByText(/missing|Seats|Baggage/)).toBeNull();
});

test('seats that are held and not paid are no seats, and an infant needs none', async () => {
  // Keeps the assigned seats and changes only their status, so the test shows that a seat number
  // alone is not enough: 24A must stay hidden.
  const held = ({ seats }: PassengerRecord) => ({
    seats: seats.map((seat) => ({ ...seat, status: 'ONHOLD' })),
  });
  openPassenger(holdTrip('CKIN02', withPassengers(held)));
  await screen.findByText('No seat yet');
  expect(screen.queryByText('24A')).toBeNull();
  screen.unmount();
  openPassenger(holdTrip('RTOK01'), 2);
  await waitFor(() => expect(screen.getAllByText('On an adult’s lap')).toHaveLength(3));
});
