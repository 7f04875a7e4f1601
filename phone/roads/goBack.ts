import type { Phone } from '../phone';
import { getStarted, openTrip } from '../steps';

/** Android's back key and an iPhone's pull leave one thing at a time, and lose nothing that was typed. */
export default async function goBack(phone: Phone): Promise<void> {
  await getStarted(phone);
  await phone.press('More');
  await phone.press('Flight status');
  await phone.press('Flight date');
  await phone.see('Cancel');
  // No pull reaches what an iPhone shows above its screens.
  if (phone.os === 'android') await phone.back();
  else await phone.press('Cancel');
  await phone.press('Flight date');
  await phone.press('Cancel');
  await phone.see('Which flight are you looking for?');
  await phone.back();
  await phone.see('Language and display');

  await phone.press('My trips');
  await phone.press('Add a trip');
  await phone.back();
  await openTrip(phone, 'CKIN02');

  await phone.press('Contact details');
  await phone.type('Email', 'eva@example.com');
  // The first one only closes the keyboard.
  if (phone.os === 'android') await phone.back();
  await phone.back();
  await phone.see('Leave without saving?');
  await phone.press('Cancel');
  await phone.see('eva@example.com');
  await phone.back();
  await phone.press('Leave without saving');
  await phone.see('ana@example.com');

  await phone.press('Check in');
  await phone.press('Continue with 1 passenger');
  await phone.see('Leave these at home');
  await phone.back();
  await phone.see('Who’s checking in?');
  await phone.back();
  await phone.see('Manage your trip');
  await phone.back();
  await phone.see('Add a trip');
}
