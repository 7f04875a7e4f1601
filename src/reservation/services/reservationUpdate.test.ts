/*
 * Runs wheelchair writes against a fake backend to check when an update counts as done. The table
 * pairs each answer to the write with what the reservation then tells: a plain yes settles it
 * alone, while any other answer succeeds only if the reservation shows the change. The last test
 * holds the reservation back to check how long a write waits for it.
 */
import { backend } from '@/testing/backend';
import { holdAnswers } from '@/testing/faults';
import { withoutPausesBetweenLooks } from '@/testing/payments';
import { addTrip } from '@/testing/trips';
import { addWheelchairs, changeWheelchairs, toAddWheelChairApiModel } from './addWheelchairs';
import { written } from './written';

withoutPausesBetweenLooks();

/**
 * Nine failures outlast the three looks that follow an unclear answer.
 */
const NOBODY_TELLS = { status: 500, times: 9 };
/**
 * One list is enough for the reservation's schema, so this passes that check although the legs are
 * missing.
 */
const HALF = { body: { reservationCode: 'RTOK01', passengers: [] }, times: 9 };

/** What asks for a wheelchair on a trip without one. */
async function askForOne() {
  const trip = await addTrip('RTOK01');
  const [passenger] = trip.passengers2;
  const wheelChairConfig = { [passenger?.id ?? '']: true };
  return { trip, update: toAddWheelChairApiModel({ currentFlight: trip, wheelChairConfig }) };
}

test.each([
  ['nothing', '', true],
  ['a word', 'OK', true],
  ['an empty list of errors', { errors: [] }, true],
  ['no error', { error: '', errors: null, code: 0 }, true],
  ['a yes with more words', { success: true, message: 'Updated' }, true],
  ['a no', { success: 'false' }, false],
  ['an unknown no', { result: 'KO' }, false],
  ['a no without words', { updated: false }, false],
  ['a state', { state: 'ON_REVIEW' }, false],
  ['a sentence', 'Service temporarily unavailable', false],
])('a write that is answered by %s is done, or else the reservation tells', async (_name, body, isYes) => {
  const { trip, update } = await askForOne();
  const write = async ({
    isHandled = false,
    reservation = {} as object[] | object,
  } = {}): Promise<boolean> => {
    backend.reset();
    // A taken write left from the previous run would end the next one before anything is sent.
    written.replace(new Set());
    backend.next('updateReservation', { status: 200, body, isHandled });
    for (const fault of [reservation].flat())
      if (Object.keys(fault).length > 0) backend.next('reservation', fault);
    return changeWheelchairs(trip, update, addWheelchairs).then(
      () => true,
      () => false,
    );
  };
  // The runs share the backend and the noted writes, so each is awaited before the next starts.
  expect({
    'it was done': await write({ isHandled: true }),
    'it was not': await write(),
    'nobody tells': await write({ reservation: NOBODY_TELLS }),
    'half of it comes': await write({ reservation: HALF }),
  }).toEqual({ 'it was done': true, 'it was not': isYes, 'nobody tells': isYes, 'half of it comes': isYes });
});

test('while the reservation can’t be read, a yes waits for nobody, and anything else for some seconds', async () => {
  const { trip, update } = await askForOne();
  jest.useFakeTimers();
  const answer = holdAnswers('reservation');
  backend.next('updateReservation', { body: { result: 'KO' } });
  const ends = jest.fn();
  changeWheelchairs(trip, update, addWheelchairs).catch(ends);
  // The looks are given up after 12 seconds, so by 15 the write has rejected.
  await jest.advanceTimersByTimeAsync(15_000);
  expect(ends).toHaveBeenCalled();

  // Otherwise the unclear write just noted could make this one look first, at a reservation that
  // is still held back.
  written.replace(new Set());
  await changeWheelchairs(trip, update, addWheelchairs);
  await answer();
});
