/*
 * Pays a held booking while logged in, accepting the terms before the payment, and compares the
 * whole list of charges, so that a second charge would fail the road as well.
 */
import assert from 'node:assert/strict';
import type { Phone } from '../phone';
import { chargesOf, getStarted, logIn, openTrip, pay } from '../steps';

/** Pays a booking that is on hold, with a saved card. */
export default async function payHeldTrip(phone: Phone): Promise<void> {
  await getStarted(phone);
  await logIn(phone);
  await openTrip(phone, 'HOLD03');
  await phone.press('Pay now');
  await phone.press('I accept the terms and conditions');
  await pay(phone, '$5,800 MXN');

  await phone.see('Your trip is paid');
  assert.deepEqual(await chargesOf(phone), ['$5,800 to 4444']);
  await phone.press('See my trip');
  await phone.see('Up next: check-in');
}
