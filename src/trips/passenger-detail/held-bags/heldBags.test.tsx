/*
 * Covers the release of unpaid extras from the hook on screen down to the request body. The screen
 * tests change the backend's reservation first, then open the trip and read the small Trip
 * component, which shows the waiting flag and the held count. The last tests call the transformer
 * and the seat filter directly on built trips.
 */
import { changeReservation } from '@backend/reservations/reservations';
import { screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { PassengerRecord, ReservationRecord } from '@/reservation/model/record';
import { aTrip, withCoupons, withPassengers } from '@/reservation/model/testing';
import { backend } from '@/testing/backend';
import { holdAnswers, underEachFault } from '@/testing/faults';
import { renderScreen } from '@/testing/render';
import { openTrip } from '@/testing/trips';
import { getPassengersWithSeatsOnHold, rollbackTransformer } from './rollbackBags';
import { useHeldBagRelease } from './useHeldBagRelease';

/**
 * Marks every extra of a passenger as held; passengers without extras stay without.
 */
const held = ({ ancillaries }: PassengerRecord) => ({
  ancillaries: ancillaries.map((extra) => ({ ...extra, status: 'ONHOLD' })),
});

/**
 * Puts the hook's flag and the held count into one text, so a test can await both together.
 */
function Trip() {
  const { isLoadingRollbackBaggage } = useHeldBagRelease();
  const { totalOnHold } = useFlightDetail().currentFlight.getAncillariesONHOLD();
  return <Text>{`${isLoadingRollbackBaggage ? 'waiting' : 'ready'}, ${totalOnHold} held`}</Text>;
}

test('extras that were never paid are given back when the traveller comes to the trip', async () => {
  changeReservation('RTOK01', backend.world, (record: ReservationRecord) => ({
    ...record,
    ...withPassengers(held)(record),
  }));
  // Holds back the answer, so that the waiting state lasts long enough to be seen.
  const answer = holdAnswers('releaseExtras');
  openTrip('RTOK01');
  renderScreen(<Trip />);
  await screen.findByText('waiting, 1 held');
  // The release counts although the trip cannot be fetched again.
  backend.next('reservation', { status: 500, times: 9 });
  await answer();
  // The count falls to 0 because a successful release removes the held extras from the cache
  // itself.
  await screen.findByText('ready, 0 held');
  expect(backend.calls('releaseExtras')).toHaveLength(1);
});

underEachFault(
  'the trip shows what is held',
  { service: 'releaseExtras', writes: true },
  async ({ isHandled, strike }) => {
    changeReservation('RTOK01', backend.world, (record) => ({ ...record, ...withPassengers(held)(record) }));
    strike();
    openTrip('RTOK01');
    renderScreen(<Trip />);
    // One call even when the release fails: the effect runs again only when isDue or the
    // reservation code changes, not because extras are still held.
    await waitFor(() => expect(backend.calls('releaseExtras')).toHaveLength(1));
    // If the release took effect but its answer was lost, the cache is not cleaned by the
    // mutation; the fetch that follows brings the 0.
    await screen.findByText(`ready, ${isHandled ? 0 : 1} held`);
  },
);

test('what an unpaid booking holds stays with it', async () => {
  openTrip('HOLD03');
  renderScreen(<Trip />);
  await screen.findByText('ready, 1 held');
  // Waits until the trip has been fetched, so that the check below does not pass merely by coming
  // too early.
  await waitFor(() => expect(backend.calls('reservation')).toHaveLength(1));
  expect(backend.calls('releaseExtras')).toHaveLength(0);
});

test('the release names every traveller, and each held extra with none of it wanted', () => {
  // Each extra becomes three: held without an id, held on a segment that no leg has, and
  // unchanged. Only the first two may be sent, so the first adult's single extra gives 2.
  const { body } = rollbackTransformer.toApiModel(
    aTrip(
      'RTOK01',
      withPassengers((passenger, index) => ({
        ancillaries: passenger.ancillaries.flatMap((extra) => [
          { ...extra, id: '', status: 'ONHOLD' },
          { ...extra, status: 'ONHOLD', segmentCode: 'AAA_BBB' },
          extra,
        ]),
        passengerNameNumber: `0${index + 1}.01`,
      })),
    ),
  );
  const [out] = body.legs;
  expect(body.travelerInfo.map(({ ancillaries, type }) => [type, ancillaries.length])).toEqual([
    ['ADT', 2],
    ['ADT', 0],
    ['INF', 0],
  ]);
  // The empty id is replaced by the code 08K. The extra on AAA_BBB matches no leg and gets an
  // empty legCode, but is still sent.
  expect(body.travelerInfo[0]?.ancillaries).toMatchObject([
    { ancillary: { id: '08K', rficSubcode: '08K', groupCode: 'BG' }, legCode: out?.legCode, quantity: 0 },
    { legCode: '', segmentCode: 'AAA_BBB' },
  ]);
  expect(out?.segments[0]).toMatchObject({ origin: 'MEX', destination: 'LAX', operatingFlightCode: '0646' });
});

const heldSeats = ({ seats }: PassengerRecord) => ({
  seats: seats.map((seat) => ({ ...seat, status: 'ONHOLD' })),
});

// The number is the count of seats left over all passengers. A flown flight drops the seat through
// its USED coupon; an empty coupon list drops the whole passenger.
test.each<[string, (passenger: PassengerRecord) => Partial<PassengerRecord>, number]>([
  ['paid', () => ({}), 0],
  ['held', heldSeats, 1],
  [
    'held on a flown flight',
    (passenger) => ({ ...heldSeats(passenger), ...withCoupons('USED')(passenger) }),
    0,
  ],
  [
    'held without a ticket',
    (passenger) => ({ ...heldSeats(passenger), ticketInfo: { eticket: '', coupons: [] } }),
    0,
  ],
])('a seat that is %s', (_, change, expected) => {
  const passengers = getPassengersWithSeatsOnHold(aTrip('CKIN02', withPassengers(change)));
  expect(passengers.flatMap(({ seats }) => seats)).toHaveLength(expected);
});
