/*
 * Plays several presses within one process: each note from `noteCharge` stands for a press in this
 * window or another. What a note knows is fixed when it is made, while `send` writes and compares,
 * so the order of making, sending and settling decides the outcome. Emptying `openCharges` leaves
 * only what the device holds.
 */
import { buildReservation } from '@backend/fixtures/trips';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act } from '@testing-library/react-native';
import { storage } from '@/platform/storage';
import { settle } from '@/testing/lifecycle';
import { renderAppHook } from '@/testing/render';
import { addTrip } from '@/testing/trips';
import { updatePaidSeats } from './assignedSeats';
import { noteCharge } from './noteCharge';
import { openCharges, readCharges } from './openCharges';
import { paidSign, usePaidTripsAsAnswers } from './paidTrips';
import { readReservation, storeReservation } from './reservationCache';

/**
 * Undefined for a `paid` charge too, since `lastCharge` passes over that kind.
 */
const sentAt = () => readReservation({ lastName: '', pnr: 'BAGS15' })?.chargeSentAt;

test('where another window has charged for the same trip since the press, nothing is charged', async () => {
  await addTrip('BAGS15');
  const ofTrip = () => noteCharge({ reservationCode: 'BAGS15' });
  // Both are made before either is sent, so neither knows of the other.
  const [note, ofOtherWindow] = [ofTrip(), ofTrip()];
  await ofOtherWindow.send();
  await noteCharge({ reservationCode: 'CKIN02' }).send();
  // Cut-off JSON can't be parsed, and `readCharges` removes its key instead of failing on it.
  await storage.setItem('charge/damaged', '{"kind":"trip"');
  const earlier = sentAt();
  // The news of it is still on its way.
  openCharges.replace(new Map());
  expect(sentAt()).toBeUndefined();
  expect(await note.send()).toBe(false);
  // Two are left, the other window's for BAGS15 and the one for CKIN02; `note` has dropped its
  // own.
  expect([sentAt(), openCharges.read().size]).toEqual([earlier, 2]);

  // Whoever knows of it may go on, and a refusal settles nothing of it.
  const again = ofTrip();
  expect(await again.send()).toBe(true);
  again.settle(false);
  expect(sentAt()).toBe(earlier);

  const onDevice = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  expect(JSON.stringify(onDevice)).not.toMatch(/BAGS15|damaged/);
  await readCharges();
  ofOtherWindow.settle(true);
  expect(sentAt()).toBeUndefined();
});

test.each([
  ['a trip', { reservationCode: 'BAGS15' }],
  ['a booking', { route: 'MEX – CUN' }],
])(
  'where another window has paid for %s since the press, nothing is charged, and the next press may',
  async (_what, bought) => {
    const [note, ofOtherWindow, refused] = [noteCharge(bought), noteCharge(bought), noteCharge(bought)];
    await refused.send();
    refused.settle(false);
    await ofOtherWindow.send();
    ofOtherWindow.settle(true);
    expect(await note.send()).toBe(false);
    // Made after the payment, so it knows of that, and without signs nothing counts as repeated.
    expect(await noteCharge(bought).send()).toBe(true);
  },
);

test('what was paid and does not show yet is not paid again before a question, and something else is', async () => {
  await addTrip('BAGS15');
  const buy = (...signs: string[]) => noteCharge({ reservationCode: 'BAGS15', signs });
  const first = buy('a bag', 'a seat');
  await first.send();
  first.settle(true);
  const other = buy('another bag');
  expect(await other.send()).toBe(true);
  other.settle(false);
  expect(sentAt()).toBeUndefined();

  // One shared sign is enough, in any order. The paid charge then counts as news though it was
  // there before the press, and `bringUp` turns it back into `trip`.
  expect(await buy('a seat', 'a bag').send()).toBe(false);
  // By this the next press asks.
  expect(sentAt()).toEqual(expect.any(Number));
  expect(await buy('a seat', 'a bag').send()).toBe(true);
});

test.each([
  ['the airline has shown it', true],
  ['only the app has', false],
])(
  'a paid seat that was given up since is bought again without a question once %s: %s',
  async (_who, mayBuy) => {
    await addTrip('BAGS15');
    renderAppHook(usePaidTripsAsAnswers);
    const read = () => readReservation({ lastName: '', pnr: 'BAGS15' }) ?? buildReservation('BAGS15');
    const before = read();
    const segmentCode = before.bookedLegCollection[0]?.segments[0]?.segmentCode ?? '';
    const signs = [paidSign('01.01', '10A', segmentCode)];
    const first = noteCharge({ reservationCode: 'BAGS15', signs });
    await first.send();
    act(() => {
      first.settle(true);
      const products = [{ seatCode: '10A', segmentCode }];
      updatePaidSeats('BAGS15', { passengers: [{ nameRefNumber: '01.01', products }] });
    });
    await settle();
    // Without `told`, `signsOf` takes the stored record itself for the airline's answer, finds
    // seat 10A there, and the hook empties the awaited marks.
    if (mayBuy) await act(() => storeReservation({ ...read(), told: undefined }));
    await settle();
    // Gives the seat up. The hook must have run by now, as the seat no longer shows afterwards.
    await act(() => storeReservation(before));
    expect(await noteCharge({ reservationCode: 'BAGS15', signs }).send()).toBe(mayBuy);
  },
);

test('on a full device the CMS makes room for the note of a charge', async () => {
  await storage.setItem('cms/["splash"]', '{}');
  // Taken before the spy, or the mock would call itself.
  const { setItem } = storage;
  const full = jest.spyOn(storage, 'setItem').mockImplementation(async (key, text) => {
    if ((await storage.getAllKeys()).some((other) => other.startsWith('cms/'))) throw new Error('Full');
    return setItem(key, text);
  });
  await noteCharge({ reservationCode: 'BAGS15' }).send();
  // `writeCharge` fills the map first and swallows a failed write, so only reading back from the
  // device proves that the note was kept.
  openCharges.replace(new Map());
  await readCharges();
  expect(openCharges.read().size).toBe(1);
  full.mockRestore();
});
