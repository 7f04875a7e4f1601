/*
 * Checks one passenger in and looks at the boarding pass, first online and then after a restart
 * without a connection.
 */
import type { Phone } from '../phone';
import { getStarted, openTrip } from '../steps';

/** Adds a trip and checks in; the pass then opens without a connection too. */
export default async function checkIn(phone: Phone): Promise<void> {
  await getStarted(phone);
  await openTrip(phone, 'CKIN02');
  await phone.press('Check in');
  await phone.press('Continue with 1 passenger');
  await phone.press('Accept and check in');
  await phone.see('You’re checked in');
  await phone.press('View boarding pass');
  await phone.see('boardingPass_qr');

  // Goes offline before the restart, so that the pass has to come from what the phone kept.
  await phone.setOnline(false);
  await phone.restart();
  await phone.press('Boarding pass');
  await phone.see('boardingPass_qr');
  await phone.press('Show the code full screen');
  await phone.see(/^ZQ 47 · MEX – CUN · \w+ 24A$/);
}
