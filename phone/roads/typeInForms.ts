import type { Phone } from '../phone';
import { choose, fillIn, getStarted, logIn } from '../steps';

/** Whoever types reaches the rest of the form: a pick list, the end of a long one, a button below it. */
export default async function typeInForms(phone: Phone): Promise<void> {
  await getStarted(phone);
  await phone.press('More');
  await phone.press('Flight status');
  await phone.press('Flight number');
  await phone.type('Flight number', '47');
  await phone.press('Search flights');
  await phone.see('Add to watch list');
  await phone.back();

  await logIn(phone);
  await phone.press('Travel');
  await phone.press('Emergency contact');
  await fillIn(phone, { 'First name': 'Eva', 'Last name': 'Rios' });
  await choose(phone, 'Relationship', /^(Spouse|Parent|Friend)/);
  await phone.press('Code');
  await phone.type('Search by name', 'z');
  await phone.press(/^Zimbab/);
  await phone.type('Phone number', '5512345678');
  await phone.press('Save');
  await phone.see('Eva Rios');
}
