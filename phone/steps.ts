import type { Name, Phone } from './phone';

/** What several roads do on their way. */

/** The first start, up to Home. */
export async function getStarted(phone: Phone): Promise<void> {
  await phone.restart();
  await phone.press('Get started');
  await choose(phone, 'Country of residence', /^Mexico/);
  await phone.press(/^I’ve read/);
  await phone.press(/^I accept/);
  await phone.press('Continue');
  await phone.press('Not now');
  // An iPhone's own question stands for this one.
  if (phone.os === 'android') {
    await phone.see('Share these reports');
    await phone.press('Continue');
  }
  await phone.see('Where to next?');
}

/** Logs in as a member with two saved cards; ends on the member's first screen. */
export async function logIn(phone: Phone): Promise<void> {
  await phone.press('Profile');
  await fillIn(phone, { 'Member number or email': '123456782', Password: 'Volando2027' });
  await phone.press('Log in');
  await phone.see('Settings');
}

/** Adds a trip to the list and opens it. */
export async function openTrip(phone: Phone, code: string): Promise<void> {
  await phone.press('My trips');
  await phone.press('Add a trip');
  await fillIn(phone, { 'Reservation code or ticket number': code, 'Last name': 'García' });
  await phone.press('Find my trip');
  await phone.press(code);
  await phone.see('Manage your trip');
}

export async function fillIn(phone: Phone, values: Record<string, string>): Promise<void> {
  for (const [label, text] of Object.entries(values)) await phone.type(label, text);
}

/** Opens a field's list and chooses from it. */
export async function choose(phone: Phone, field: Name, entry: Name): Promise<void> {
  await phone.press(field);
  await phone.press(entry);
}

/** Chooses May 4 of a year in the calendar of a field. */
export async function chooseDay(phone: Phone, field: string, year: number): Promise<void> {
  await phone.press(field);
  for (const choice of [`${year}`, `May ${year}`, `May 4, ${year}`]) await phone.press(choice);
}

/** Fills in the open form of a new card, and uses it. */
export async function typeCard(phone: Phone): Promise<void> {
  await fillIn(phone, {
    'Card number': '5200000000052222',
    'Name on the card': 'Eva Rios',
    'Expires (MM/YY)': '1239',
    'Security code': '123',
    Email: 'eva@example.com',
    'Phone number': '5587654321',
  });
  await phone.press('Search for the address');
  await phone.press('Enter the address myself');
  await fillIn(phone, { 'Street and number': 'Reforma 1', 'Postal code': '06600', City: 'Mexico' });
  await choose(phone, 'State', 'Jalisco');
  // It lies over "Pay".
  await phone.pressTwice('Use this card');
  await phone.see('Master Card •••• 2222');
}

/** Pays with the card that is chosen. */
export async function pay(phone: Phone, amount: string): Promise<void> {
  await phone.press(`Pay ${amount}`);
  await phone.type('Security code', '123');
  await phone.press(`Pay ${amount}`);
}

/** What the back end has charged, as "$800 to 4444" for each. */
export async function chargesOf(phone: Phone): Promise<string[]> {
  const charges = (await phone.control('/charges')) as { amount: number; lastFour: string }[];
  const money = new Intl.NumberFormat('en-US', {
    style: 'currency',
    currency: 'USD',
    minimumFractionDigits: 0,
  });
  return charges.map(({ amount, lastFour }) => `${money.format(amount)} to ${lastFour}`);
}
