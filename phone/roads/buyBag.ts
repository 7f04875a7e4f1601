/*
 * Buys a bag for a trip while logged in, and switches cards on the way: from the saved one to a
 * typed one and back. The charges are compared before and after paying, so that only the last
 * choice may cost anything.
 */
import assert from 'node:assert/strict';
import type { Phone } from '../phone';
import { chargesOf, getStarted, logIn, openTrip, pay, typeCard } from '../steps';

/** Adds a bag to a booked trip and pays with a saved card. */
export default async function buyBag(phone: Phone): Promise<void> {
  await getStarted(phone);
  await logIn(phone);
  await openTrip(phone, 'BAGS15');
  await phone.press('Baggage');
  await phone.press('Add a bag', { nth: 0 });
  await phone.press('Add to cart');
  await phone.press('Review and pay');
  await phone.see('Visa •••• 4444');
  await phone.press('Baggage');
  // It lies over "Pay".
  await phone.pressTwice('Close');
  // The saved card is still the chosen one here, and it must not ask for its code.
  assert(!phone.has('Security code'));
  await phone.press('paymentMethodRow');
  await phone.press('Add a card');
  await typeCard(phone);
  assert.deepEqual(await chargesOf(phone), []);
  await phone.press('paymentMethodRow');
  await phone.press(/4444$/);
  await pay(phone, '$800 MXN');

  await phone.see('Added to your trip');
  assert.deepEqual(await chargesOf(phone), ['$800 to 4444']);
  await phone.press('Back to my trip');
  await phone.press('Baggage');
  await phone.see('Paid');
}
