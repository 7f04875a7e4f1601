import { backend } from '@/testing/backend';
import { withoutPausesBetweenLooks } from '@/testing/payments';
import { addTrip } from '@/testing/trips';
import { addWheelchairs, toAddWheelChairApiModel } from './addWheelchairs';
import { confirmed } from './reservationUpdate';

withoutPausesBetweenLooks();

const NOBODY_TELLS = { status: 500, times: 9 };
const HALF = { body: { reservationCode: 'RTOK01', passengers: [] }, times: 9 };

test.each([
  ['nothing', '', true],
  ['a word', 'OK', true],
  ['an empty list of errors', { errors: [] }, true],
  ['a yes with more words', { success: true, message: 'Updated' }, true],
  ['a no', { success: 'false' }, false],
  ['an unknown no', { result: 'KO' }, false],
  ['a state', { state: 'ON_REVIEW' }, false],
  ['a sentence', 'Service temporarily unavailable', false],
])('of a write that is answered by %s, the reservation tells the end', async (_name, body, isYes) => {
  const trip = await addTrip('RTOK01');
  const [passenger] = trip.passengers2;
  const update = toAddWheelChairApiModel({
    currentFlight: trip,
    wheelChairConfig: { [passenger?.id ?? '']: true },
  });
  const write = async ({
    isHandled = false,
    reservation = {} as object[] | object,
  } = {}): Promise<boolean> => {
    backend.reset();
    backend.next('updateReservation', { status: 200, body, isHandled });
    for (const fault of [reservation].flat())
      if (Object.keys(fault).length > 0) backend.next('reservation', fault);
    return confirmed(
      addWheelchairs(update),
      trip,
      (now) => now.passengers2[0]?.hasWheelChair() === true,
    ).then(
      () => true,
      () => false,
    );
  };
  expect({
    'it was done': await write({ isHandled: true }),
    'it was not': await write(),
    'nobody tells': await write({ reservation: NOBODY_TELLS }),
    'half of it comes': await write({ reservation: HALF }),
  }).toEqual({ 'it was done': true, 'it was not': false, 'nobody tells': isYes, 'half of it comes': isYes });
});

test('what shows a moment later was written', async () => {
  const trip = await addTrip('RTOK01');
  const looks = [false, false, true];
  await confirmed(Promise.resolve(), trip, () => looks.shift() === true);
  expect(looks).toEqual([]);
});
