import AsyncStorage from '@react-native-async-storage/async-storage';
import { storage } from '@/platform/storage';
import { addTrip } from '@/testing/trips';
import { noteCharge } from './noteCharge';
import { openCharges, readCharges } from './openCharges';
import { readReservation } from './reservationCache';

const sentAt = () => readReservation({ lastName: '', pnr: 'BAGS15' })?.chargeSentAt;

test('where another window has charged for the same trip since the press, nothing is charged', async () => {
  await addTrip('BAGS15');
  const ofTrip = () => noteCharge({ reservationCode: 'BAGS15' });
  const [note, ofOtherWindow] = [ofTrip(), ofTrip()];
  await ofOtherWindow.send();
  await noteCharge({ reservationCode: 'CKIN02' }).send();
  await storage.setItem('charge/damaged', '{"kind":"trip"');
  const earlier = sentAt();
  // The news of it is still on its way.
  openCharges.replace(new Map());
  expect(sentAt()).toBeUndefined();
  expect(await note.send()).toBe(false);
  expect([sentAt(), openCharges.read().size]).toEqual([earlier, 2]);

  // Whoever knows of it may go on, and a refusal settles nothing of it.
  const again = ofTrip();
  expect(await again.send()).toBe(true);
  again.settle();
  expect(sentAt()).toBe(earlier);

  const onDevice = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  expect(JSON.stringify(onDevice)).not.toMatch(/BAGS15|damaged/);
  await readCharges();
  ofOtherWindow.settle();
  expect(sentAt()).toBeUndefined();
});
