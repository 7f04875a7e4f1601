/*
 * Walks a one-way booking from the search to the paid trip. The search sets route, travellers and
 * day, then come the fare, the contact details and each passenger's own data. The price is read
 * off the screen, and the charge at the end must equal it.
 */
import assert from 'node:assert/strict';
import type { Phone } from '../phone';
import { chargesOf, choose, chooseDay, fillIn, getStarted, typeCard } from '../steps';

/** Searches, chooses a flight for two, names both and pays with a typed card. */
export default async function bookForTwo(phone: Phone): Promise<void> {
  await getStarted(phone);
  await search(phone);
  await phone.press('bknFlightOptions_btn_selectFares', { nth: 0 });
  await phone.press('Continue with this fare');

  await fillIn(phone, {
    'First name': 'Eva',
    'Last name': 'Rios',
    Email: 'eva@example.com',
    'Phone number': '5587654321',
  });
  await phone.press('Continue');
  await phone.see('Customize your trip');
  await phone.press('Continue');
  await phone.press('Complete passenger details');
  // Only gender, birth and residence are filled in here; the name Eva Rios was typed with the
  // contact details above.
  await introduce(phone, 1991, 'Female');
  await phone.press('Next passenger');
  await phone.see('Who’s passenger 2?');
  await fillIn(phone, { 'First name': 'Luis', 'Last name': 'Soto' });
  await introduce(phone, 1988, 'Male');
  await phone.press('Save details');
  await phone.press('Continue to payment');

  await phone.press('Credit or debit card');
  await typeCard(phone);
  // Takes what follows "Pay" or "Pagar" at the start of a line, up to the next space: "Pay $1,200
  // MXN" gives "$1,200". Without such a line the price is undefined, and the press below finds no
  // button.
  const [, price] = /^(?:Pay|Pagar) (\S+)/m.exec(phone.texts().join('\n')) ?? [];
  await phone.press(`Pay ${price} MXN`);

  await phone.see('You’re going to Cancún');
  assert.deepEqual(await chargesOf(phone), [`${price} to 2222`]);
  await phone.press('See my trip');
  await phone.see('Luis Soto');
}

async function search(phone: Phone): Promise<void> {
  await phone.press('Book');
  await phone.press('One way');
  for (const [end, airport] of [
    ['origin', 'MEX'],
    ['destination', 'CUN'],
  ]) {
    await phone.press(`bknHome_btn_${end}`);
    await phone.type('City, airport or code', `${airport}`);
    await phone.press(`${airport}`);
  }
  await phone.press('1 passenger');
  await phone.pressAtLast('bknPassengers_adults_add');
  await phone.press('Save passengers');
  await phone.press('bknHome_btn_Dates');
  // Counted from now, three days ahead, so that the road doesn't age with a fixed date.
  const day = new Date(Date.now() + 3 * 86_400_000);
  const spoken = day.toLocaleDateString('en-US', { month: 'long', day: 'numeric' });
  // The comma ends the day's number: without it, "March 1" would also match "March 12".
  await phone.press(new RegExp(`^${spoken},`), { nth: 0 });
  await phone.press(/^Save date/);
  await phone.press('bknHome_btn_searchflight');
}

async function introduce(phone: Phone, born: number, gender: string): Promise<void> {
  await choose(phone, 'Gender', gender);
  await chooseDay(phone, 'Date of birth', born);
  await choose(phone, 'Country of residence', /^Mexico/);
}
