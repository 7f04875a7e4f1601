/*
 * Moves the first flight of a trip by a day and pays the difference without logging in. The new
 * date is worked out from the backend's own reservation, so it follows whatever departure the
 * backend's world holds.
 */
import assert from 'node:assert/strict';
import { reservationOf } from '../../backend/reservations/reservations';
import type { Phone } from '../phone';
import { chargesOf, getStarted, openTrip, typeCard } from '../steps';

/** A guest moves a trip to the day after, and pays what that costs with a typed card. */
export default async function changeFlight(phone: Phone): Promise<void> {
  await getStarted(phone);
  await openTrip(phone, 'VOLU17');
  await phone.press('Change trip');
  await phone.see('What would you like to change?');
  await phone.press('Flight date', { nth: 0 });
  await phone.press(dayAfterDeparture(phone));
  await phone.press('See flights');
  await phone.press('Change from', { nth: 0 });
  await phone.press('Flex');
  await phone.press('Choose Flex');
  await phone.press('Review and pay');
  // Opened, cancelled and opened again: leaving the card form once must not keep the traveller
  // from coming back to it.
  await phone.press('paymentMethodRow');
  await phone.press('Cancel');
  await phone.press('paymentMethodRow');
  await typeCard(phone);
  await phone.press('Pay $800 MXN');

  await phone.see('You’re all set, Ana Sofia');
  assert.deepEqual(await chargesOf(phone), ['$800 to 2222']);
}

function dayAfterDeparture({ backend }: Phone): string {
  const [leg] = reservationOf('VOLU17', backend.world)?.bookedLegCollection ?? [];
  // The first ten characters, such as "2030-03-05", are read as midnight in UTC. A day is added
  // and the result written in UTC too, "March 6, 2030", so the machine's time zone can't shift it.
  const departure = Date.parse(leg?.segments[0]?.departureDateTime.slice(0, 10) ?? '');
  return new Date(departure + 86_400_000).toLocaleDateString('en-US', { dateStyle: 'long', timeZone: 'UTC' });
}
