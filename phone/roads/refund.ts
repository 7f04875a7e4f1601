import assert from 'node:assert/strict';
import type { Phone } from '../phone';
import { chargesOf, getStarted, logIn, openTrip } from '../steps';

/** Looks at the other flights for a cancelled one, and then gives back one traveller's ticket. */
export default async function refund(phone: Phone): Promise<void> {
  await getStarted(phone);
  await logIn(phone);
  await openTrip(phone, 'CANC29');
  await phone.press('See my options');
  await phone.press('See other flights');
  await phone.see('Details');
  await phone.back();
  await phone.back();
  await phone.press('Refund');
  await phone.press('Luis Garcia', { role: 'checkbox' });
  // "Confirm refund" comes in the place of "Continue".
  await phone.pressTwice('Continue');
  await phone.see('Confirm refund');
  assert.deepEqual(await chargesOf(phone), []);
  await phone.press('Confirm refund');

  await phone.see('Card ending in 1234');
  assert.deepEqual(await chargesOf(phone), ['-$2,500 to 1234']);
  await phone.press('See my trip');
  await phone.press('Refund');
  await phone.see('Already refunded');
}
