/*
 * Changes the nationality in a saved passport, then restarts and opens the same passport again to
 * see that the change was kept.
 */
import type { Phone } from '../phone';
import { getStarted, logIn } from '../steps';

/** Logs in, changes a passport, and finds it changed after a restart. */
export default async function savePassport(phone: Phone): Promise<void> {
  await getStarted(phone);
  await logIn(phone);
  await phone.press('Travel');
  await phone.press('Passport');
  await phone.press('A1234567');
  await phone.press('Nationality');
  await phone.type('Search by name', 'Spain');
  await phone.press(/^Spain/);
  await phone.press('Save');
  await phone.see('Saved to your profile');

  await phone.restart();
  // Right after the login "Travel" can be pressed at once; after a restart the way there leads
  // through the profile.
  await phone.press('Profile');
  await phone.press('Travel');
  await phone.press('Passport');
  await phone.press('A1234567');
  await phone.see('Spain');
}
