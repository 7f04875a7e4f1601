/*
 * Fills in the quick form with one mistake, corrects it, edits the name on the next step and
 * confirms the account with a mailed code. A restart at the end shows that the login lasts.
 */
import type { Phone } from '../phone';
import { choose, chooseDay, fillIn, getStarted } from '../steps';

const EMAIL = 'rosa@example.com';

/** Joins by the quick form and is still logged in after a restart. */
export default async function signUp(phone: Phone): Promise<void> {
  await getStarted(phone);
  await phone.press('Profile');
  await phone.press('Sign up');
  await phone.press(/^Quick sign-up/);
  // An email without "@" makes the form complain; the address is put right below.
  await fillIn(phone, {
    'First name': 'Rosa',
    'Last name': 'Muñoz',
    Email: 'rosa',
    'Phone number': '5512345678',
  });
  await phone.see(/^Check the email/);
  await phone.type('Email', EMAIL);
  await chooseDay(phone, 'Date of birth', 1991);
  await choose(phone, 'Gender', 'Female');
  await choose(phone, 'Nationality', /^Mexico/);
  await phone.press('Continue');

  await phone.press('Edit', { nth: 0 });
  // The space at the end is typed on purpose. The name is then awaited in capitals and without its
  // tilde.
  await phone.type('Last name', 'Muñoz Gil ');
  await phone.press('Save changes');
  await phone.see('MUNOZ GIL');
  await fillIn(phone, { Password: 'Despegar2028', 'Confirm password': 'Despegar2028' });
  await phone.press('I accept the terms and conditions');
  await phone.press('I accept the privacy notice');
  await phone.press('Email me a code');
  await phone.see('Verification code');
  // Reads the code from the backend's mailbox, which has it only once the mail was asked for
  // above.
  const [mail] = (await phone.control(`/mailbox?to=${EMAIL}`)) as { code: string }[];
  await phone.type('Verification code', mail?.code ?? '');
  await phone.press('Create my account');

  await phone.see('Settings');
  await phone.restart();
  await phone.press('Profile');
  await phone.see('Rosa');
}
