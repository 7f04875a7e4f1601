/*
 * Plays five long journeys through booking, check-in, disruption, upgrades and refunds in one
 * browser page. The steps go through the screen, while backend.world, the state of the back end,
 * is used to read mailed codes and charges, alter a member or cancel a trip. Amounts are read from
 * the screen before paying and compared afterwards with the recorded charges, so a wrong, missing
 * or double charge fails the journey. Steps depend on those before them: a seat, code or price
 * picked up early is looked for later. Journeys that call waitUntil install the page's clock
 * first.
 */
import type { Page } from '@playwright/test';
import type { Backend } from '../backend/backend';
import { changeTrip } from '../backend/control';
import { MEMBERS } from '../backend/fixtures/members';
import { lastCode } from '../backend/members/mailbox';
import { memberWithEmail } from '../backend/members/members';
import { charges } from '../backend/payments/charge';
import { reservationOf } from '../backend/reservations/reservations';
import {
  byId,
  chooseDay,
  chooseMexico,
  describeCard,
  EVA,
  fillIn,
  introduce,
  priceOn,
  searchFlights,
  shown,
  typeCard,
} from './booking';
import { button, expect, goBackTo, logIn, openTrip, test } from './journey';

// Each follows one traveller through many features: what one changes, the next one shows.
test.setTimeout(240_000);

const HOUR = 3_600_000;

/** Lets time pass, for the page and for the back end alike, until so many hours before the trip's first flight. */
async function waitUntil(page: Page, backend: Backend, code: string, hoursBefore: number): Promise<void> {
  // The time left is the back end's own figure, in minutes, for the first segment of the first
  // leg. A code that finds no reservation leaves first undefined, and the time left then counts as
  // 0.
  const [first] = reservationOf(code, backend.world)?.bookedLegCollection[0]?.segments ?? [];
  // Hours still to pass: with 3,600 minutes left and a target of 40, it is 60 - 40 = 20.
  const hours = (first?.remainingSegmentTimeToDeparture ?? 0) / 60 - hoursBefore;
  // The page may already be ahead of the real clock from an earlier call, so that lead is added.
  // With a lead of 10 hours and 20 more to pass, ahead is 30 hours.
  const ahead = (await page.evaluate(() => Date.now())) - Date.now() + hours * HOUR;
  // The back end is given its whole lead over real time, in minutes, here 1,800, whereas the page
  // below is moved only by the difference, 20 hours. Giving both the same number would drive them
  // apart on a second call.
  backend.world.setClock(Math.round(ahead / 60_000));
  await page.clock.fastForward(hours * HOUR);
}

/** From the button that offers it to the confirmation, without a form on the way. */
async function checkIn(page: Page, names: RegExp[]): Promise<void> {
  await shown(page, /^Check in/).click();
  // Everybody has to be ticked beforehand; the helper ticks nobody, so a passenger left out fails
  // here and not on a later screen.
  for (const name of names) await expect(page.getByRole('checkbox', { name })).toBeChecked();
  await shown(page, /^Continue/).click();
  await shown(page, 'Accept and check in').click();
  await expect(page.getByText('You’re checked in')).toBeVisible();
}

/** Pays what the screen says with the member's card, whose security code is asked for. */
async function payWithSavedCard(page: Page): Promise<void> {
  await byId(page, 'payButton').click();
  // More than one field may bear this label, and the last is the one filled. With 123 the charge
  // goes through; the journey with the hold types 222 to have it put off.
  await page.getByLabel('Security code', { exact: true }).last().fill('123');
  await page.keyboard.press('Enter');
}

/** The reservation code of the trip on show. */
const codeOfTrip = async (page: Page): Promise<string> =>
  (await byId(page, 'tripDetail_btn_copyCode').innerText()).trim().slice(-6);

/** Gives the passenger whose turn it is the first free seat that costs nothing. */
async function takeFreeSeat(page: Page): Promise<string> {
  const seat = page
    .getByRole('button', { name: /^Seat .*no charge, Available/ })
    .filter({ visible: true })
    .first();
  // Read before the click, since the locator is looked up anew each time and may mean another seat
  // afterwards. A label that starts with Seat 12C and a comma splits at spaces and commas into
  // Seat, 12C and so on, so index 1 is 12C.
  const name = (await seat.getAttribute('aria-label'))?.split(/[ ,]/)[1] ?? '';
  await seat.click();
  await shown(page, `Choose ${name}`).click();
  return name;
}

test('two guests book, are reminded, check in and board with a phone that finds no service', async ({
  backend,
  page,
}) => {
  // The page's clock has to be replaced before the page loads, or waitUntil could not move the
  // time that its scripts see.
  await page.clock.install();
  await searchFlights(page, { from: 'MEX', to: 'CUN', days: [3, 8], adults: 2 });
  for (const direction of ['Departure to Cancún', 'Return to Mexico City']) {
    await expect(page.getByRole('heading', { name: direction })).toBeVisible();
    await byId(page, 'bknFlightOptions_btn_selectFares').nth(1).click();
  }
  await page.getByRole('radio').nth(1).click();
  await byId(page, 'bknSelectFare_btn_confirm').click();
  await fillIn(page, EVA);
  await button(page, /Passenger 2/).click();
  await fillIn(page, { 'First name': 'Leo', 'Last name': 'Ríos' });
  await shown(page, 'Continue').click();

  await button(page, /^Checked bags/).click();
  await button(page, /^Add one: 25 kg bag, Eva/).click();
  await shown(page, 'Save').click();
  await button(page, /^Seats/).click();
  await shown(page, 'Choose seats').click();
  const seats: string[] = [];
  // The labels give the order of the seats: Eva and Leo on the way out at indexes 0 and 1, then
  // Eva and Leo on the way back at 2 and 3.
  for (const next of ['Next passenger', 'Next flight', 'Next passenger', 'Done']) {
    seats.push(await takeFreeSeat(page));
    await shown(page, next).click();
  }
  await shown(page, 'Back').click();
  await shown(page, 'Continue').click();
  await shown(page, /^Complete/).click();
  await introduce(page, { born: 1991, gender: 'Female' });
  await page.getByRole('tab', { name: /Leo/ }).click();
  await introduce(page, { born: 1989, gender: 'Male' });
  await shown(page, 'Save details').click();
  await shown(page, 'Continue to payment').click();
  await byId(page, 'paymentMethodRow').click();
  await typeCard(page, '123');
  const total = await priceOn(page);
  await byId(page, 'payButton').click();
  await expect(page.getByText('You’re going to Cancún')).toBeVisible();
  // toMatchObject compares the length of an array too, so this also proves that the two guests
  // were charged once, together.
  expect(backend.world.of(charges)).toMatchObject([{ kind: 'booking', amount: total }]);
  // A press on Back that comes before anybody has read the confirmation is not meant for it.
  await page.waitForTimeout(1500);
  await goBackTo(page, byId(page, 'bknHome_btn_searchflight'));
  await page.getByRole('tab', { name: 'My trips' }).click();
  await shown(page, /Cancún/).click();
  await expect(shown(page, /^Check-in opens in/)).toBeVisible();
  const code = await codeOfTrip(page);
  await shown(page, 'Back').click();

  await page.getByRole('tab', { name: 'More', exact: true }).click();
  await button(page, 'Notifications').click();
  const tripUpdates = page.getByRole('group', { name: 'Trip updates' });
  await tripUpdates.getByRole('switch', { name: 'Push notifications' }).click();
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(page.getByText(/^You fly to Cancún in/)).toBeVisible();
  // Check-in must not be offered yet; this makes the jump below mean something, since 40 hours
  // before departure it has opened and one reminder lies in the inbox.
  await expect(shown(page, /^Check in/)).toHaveCount(0);
  await waitUntil(page, backend, code, 40);
  await page.getByRole('tab', { name: 'More', exact: true }).click();
  await shown(page, 'Back').click();
  await shown(page, 'Inbox, 1 unread').click();
  await expect(page.getByText('Check-in is open for your flight to Cancún.')).toBeVisible();
  await shown(page, 'Close').click();

  await page.getByRole('tab', { name: 'Home' }).click();
  await checkIn(page, [/Eva/, /Leo/]);
  // Only the first two seats belong to the flight out, the one being checked in.
  for (const seat of seats.slice(0, 2)) await expect(page.getByText(seat, { exact: true })).toBeVisible();

  // Every call to the API fails from here on and the page is loaded anew, so the passes can come
  // only from what the browser kept.
  await page.route('**/api/**', (route) => route.abort());
  await page.goto('/');
  await shown(page, /^2\sboarding passes/).click();
  await expect(page.getByRole('heading', { name: 'Eva Rios' })).toBeVisible();
  await expect(page.getByText(seats[0] ?? '', { exact: true })).toBeVisible();
  await shown(page, 'Next pass').click();
  // An element outside the viewport still counts as visible, so only toBeInViewport proves that
  // the second pass has moved into sight.
  await expect(page.getByRole('heading', { name: 'Leo Rios' })).toBeInViewport();
  await expect(page.getByText(seats[1] ?? '', { exact: true })).toBeInViewport();
});

/** Saves a passport in the open profile, the member's own or a companion's. */
async function savePassport(page: Page, number: string): Promise<void> {
  await shown(page, /^Passport/).click();
  await shown(page, 'Enter the details myself').click();
  await fillIn(page, { 'Passport number': number });
  for (const name of ['Issuing country', 'Nationality']) await chooseMexico(page, name);
  // Counted from today, so the passport stays valid whenever the journey runs.
  await chooseDay(page, 'Expiration date', new Date().getFullYear() + 5);
  await shown(page, 'Save').click();
  // Waits for the saved number on the profile, so that the caller moves on only once the form has
  // done its work.
  await expect(shown(page, /^Passport/)).toContainText(number);
}

test('a new member saves a card, a companion and both passports, and types none of it again', async ({
  backend,
  page,
}) => {
  const email = 'rosa@example.com';
  const password = 'Despegar2028';
  await page.goto('/');
  await button(page, 'Join now').first().click();
  await fillIn(page, { 'First name': 'Rosa', 'Last name': 'Muñoz', 'Second last name': 'Peña' });
  await fillIn(page, { Email: email, 'Phone number': '5512345678', PIN: '2580' });
  await fillIn(page, { Password: password, 'Confirm password': password });
  await introduce(page, { born: 1991, gender: 'Female' });
  for (const consent of [/terms/, /privacy/]) await page.getByRole('checkbox', { name: consent }).click();
  await shown(page, 'Email me a code').click();
  await expect(page.getByText('Check your email')).toBeVisible();
  // The code can be read only after the page says that it was sent; sooner, the mailbox may still
  // have none.
  await fillIn(page, { 'Verification code': lastCode(email, backend.world) });
  await shown(page, 'Create my account').click();

  await page.getByRole('tab', { name: 'My wallet', exact: true }).click();
  await shown(page, 'Add a card').click();
  await describeCard(page);
  await shown(page, 'Save card').click();
  await expect(page.getByText('Your saved cards')).toBeVisible();
  await page.getByRole('tab', { name: 'Travel', exact: true }).click();
  await savePassport(page, 'G12345678');
  await shown(page, /^Travel companions/).click();
  await shown(page, 'New companion').click();
  await fillIn(page, { 'First name': 'Leo', 'Last name': 'Soto' });
  await introduce(page, { born: 1989, gender: 'Male' });
  await shown(page, 'Save').click();
  await expect(page.getByRole('heading', { name: 'Leo Soto' })).toBeVisible();
  await savePassport(page, 'G87654321');

  await searchFlights(page, { from: 'MEX', to: 'LAX', days: [1], adults: 2 });
  // A partner's flight can't be paid monthly, and a late one can't be checked in for yet.
  const early = byId(page, 'bknFlightOptions_btn_selectFares').filter({ hasText: '09:40' });
  const more = shown(page, 'Show more flights');
  // On some days it is among the dearest, which are listed last.
  await expect(early.or(more).first()).toBeVisible();
  // isVisible answers at once without waiting, which is why the list has to be there first. With
  // both the flight and the button on screen, or() finds two elements, and first() keeps the
  // strict check above from failing.
  if (!(await early.isVisible())) await more.click();
  await early.click();
  await page.getByRole('radio').nth(1).click();
  await byId(page, 'bknSelectFare_btn_confirm').click();
  await button(page, /Passenger 2/).click();
  await page.getByRole('radio', { name: 'Leo Soto' }).click();
  await shown(page, 'Continue').click();
  await expect(page.getByRole('heading', { name: 'Customize your trip' })).toBeVisible();
  await shown(page, 'Continue').click();
  await shown(page, 'Continue to payment').click();
  const atOnce = await priceOn(page);
  await byId(page, 'paymentPlanRow').click();
  await page.getByRole('radio').nth(1).click();
  await shown(page, /^Use 3/).click();
  await page.getByLabel('Security code', { exact: true }).fill('123');
  // Read again after the plan is chosen, because the three payments cost more in all than paying
  // at once, and the single charge must be this higher total.
  const inThree = await priceOn(page);
  expect(inThree).toBeGreaterThan(atOnce);
  await byId(page, 'payButton').click();
  await expect(page.getByText('You’re going to Los Angeles')).toBeVisible();
  await expect(page.getByText(/^3\spayments of/).filter({ visible: true })).toHaveCount(1);
  expect(backend.world.of(charges)).toMatchObject([{ amount: inThree, lastFour: '2222' }]);

  await shown(page, 'See my trip').click();
  // A trip that isn't found gives an empty list, so the comparison fails with a readable
  // difference and not with an exception. The order matters: Rosa's passport first, then Leo's.
  const { passengers = [] } = reservationOf(await codeOfTrip(page), backend.world) ?? {};
  expect(passengers.map(({ passengerInfo }) => passengerInfo.passport)).toMatchObject([
    { number: 'G12345678' },
    { number: 'G87654321' },
  ]);
  await checkIn(page, [/Rosa/, /Leo/]);
});

test('a member who is checked in loses the flight, and takes the paid seat and bag along on the next one', async ({
  backend,
  page,
}) => {
  const trip = 'CKIN02';
  await page.clock.install();
  await logIn(page);
  await page.goto('/more/notifications');
  const tripUpdates = page.getByRole('group', { name: 'Trip updates' });
  await tripUpdates.getByRole('switch', { name: 'Push notifications' }).click();
  await openTrip(page, trip);
  await byId(page, 'manage_bags').click();
  await shown(page, 'Add a bag').click();
  await shown(page, 'Add to cart').click();
  await shown(page, 'Back').click();
  await byId(page, 'manage_seats').click();
  await shown(page, 'Choose seats').click();
  await button(page, /^Seat 10A/).click();
  await shown(page, 'Choose 10A').click();
  await shown(page, 'Review and pay').click();
  const paid = await priceOn(page);
  await payWithSavedCard(page);
  await shown(page, 'Back to my trip').click();
  await checkIn(page, [/Ana/]);
  await shown(page, 'Back to my trip').click();

  // Cancels behind the page's back; loading Home anew afterwards makes it ask for the trip's new
  // state.
  changeTrip({ code: trip, isCancelled: true }, backend.world);
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Your flight is canceled' })).toBeVisible();
  await shown(page, 'See my options').click();
  // The check-in belongs to the lost flight and is undone before another is taken, which is why no
  // boarding pass is offered later until checkIn runs again.
  await page.getByRole('dialog').getByRole('button', { name: 'Undo my check-in' }).click();
  await shown(page, 'Take this flight').click();
  await shown(page, 'Confirm my new flight').click();
  await expect(page.getByText('You’re all set, Ana Sofia')).toBeVisible();
  await expect(page.getByText('10A', { exact: true })).toBeVisible();
  // Still one charge, the one paid before the cancellation: the new flight, the seat and the bag
  // cost nothing more.
  expect(backend.world.of(charges)).toMatchObject([{ amount: paid }]);

  await shown(page, 'See my trip').click();
  await byId(page, 'manage_bags').click();
  // Two came with the trip; the third was bought, and has been taken along to the new flight.
  await expect(page.getByText('3 bags')).toBeVisible();
  await shown(page, 'Back').click();
  await page.goto('/');
  await expect(page.getByText('Tomorrow you fly to Cancún')).toBeVisible();
  await expect(shown(page, /boarding pass/i)).toHaveCount(0);

  const reminders = page.getByText(/leaves in 4\shours/);
  // The target hours have to fall, as time can only move forward. From 4.5 hours to 3.5 the second
  // round moves both clocks by one hour, across the four-hour mark where the reminder appears.
  for (const [hoursBefore, count] of [
    // By now the lost flight would leave in less than four hours, and nobody is to be reminded of that.
    [4.5, 0],
    [3.5, 1],
  ] as const) {
    await waitUntil(page, backend, trip, hoursBefore);
    await page.getByRole('tab', { name: 'More', exact: true }).click();
    await shown(page, /^Inbox/).click();
    await expect(reminders).toHaveCount(count);
    await shown(page, 'Close').click();
  }
  await page.getByRole('tab', { name: 'Home' }).click();
  await checkIn(page, [/Ana/]);
  await shown(page, 'View boarding pass').click();
  await expect(page.getByText('11:40').filter({ visible: true }).first()).toBeVisible();
  await expect(page.getByText('10A', { exact: true }).filter({ visible: true }).last()).toBeVisible();
});

test('a member shares benefits, buys a seat with points and an upgrade by card, and every screen agrees', async ({
  backend,
  page,
}) => {
  const ana = memberWithEmail('ana@example.com', backend.world);
  // The trip to share on has to be the nearest one.
  Object.assign(ana ?? {}, { points: 20_000, reservations: [], savedTrips: [] });
  // The login comes after the member was altered, so that the page loads the 20,000 points and the
  // emptied trips.
  await logIn(page);
  await openTrip(page, 'SEAT24');
  await expect(byId(page, 'manage_seats')).toBeVisible();
  await openTrip(page, 'SHAR20');
  await shown(page, 'Share benefits').click();
  await expect(page.getByText('Luis has your benefits on this trip.')).toBeVisible();
  await shown(page, 'Redeem bags').click();
  // Ana's own bags, there and back, come first.
  await button(page, /Get it free/)
    .nth(2)
    .click();
  await page.getByRole('radio', { name: 'Shared benefit' }).click();
  await shown(page, 'Redeem free bag').click();
  await expect(page.getByText('Benefit redeemed')).toBeVisible();

  await openTrip(page, 'SHAR20');
  await byId(page, 'manage_seats').click();
  await shown(page, 'Choose seats').click();
  await button(page, /^Seat 4A/).click();
  await page.getByRole('radio', { name: /6,800/ }).click();
  await shown(page, 'Choose 4A').click();
  await shown(page, 'Review and pay').click();
  await byId(page, 'payButton').click();
  await expect(page.getByText('Added to your trip')).toBeVisible();

  await page.goto('/');
  await expect(byId(page, 'upgradeOffer')).toHaveCount(1);
  await expect(byId(page, 'upgradeOffer')).toContainText('Mérida');
  await byId(page, 'upgradeOffer').click();
  await page.getByRole('checkbox', { name: /^MEX – MID/ }).click();
  await shown(page, 'Review and pay').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Review and pay' }).click();
  const price = await priceOn(page);
  await payWithSavedCard(page);
  await expect(byId(page, 'upgradedFlight')).toHaveCount(1);

  // Two charges, in this order: 6,800 points for seat 4A, then the upgrade by card. The shared bag
  // adds none. 20,000 - 6,800 leaves the 13,200 expected on the profile.
  expect(backend.world.of(charges)).toMatchObject([{ points: 6800 }, { amount: price, lastFour: '4444' }]);
  await openTrip(page, 'SHAR20');
  await byId(page, 'manage_seats').click();
  await expect(shown(page, /^MEX – MID/)).toContainText('4A');
  // A digit followed by a letter from A to F, as in 4A, would be a seat; the way back must have
  // none.
  await expect(shown(page, /^MID – MEX/)).not.toContainText(/\d[A-F]/);
  await page.goto('/profile');
  await expect(byId(page, 'hubHeader')).toContainText('13,200');
  await shown(page, /^Activity/).click();
  await expect(shown(page, /^SHAR20/)).toContainText('-6,800');
});

test('a booking is held, paid, changed and refunded, and the next member finds nothing of it', async ({
  backend,
  page,
}) => {
  await logIn(page);
  await searchFlights(page, { from: 'MEX', to: 'MID', days: [25] });
  await byId(page, 'bknFlightOptions_btn_selectFares').nth(1).click();
  await page.getByRole('radio', { name: /^Flex/ }).click();
  await byId(page, 'bknSelectFare_btn_confirm').click();
  await shown(page, 'Continue').click();
  await expect(page.getByRole('heading', { name: 'Customize your trip' })).toBeVisible();
  await shown(page, 'Continue').click();
  await shown(page, 'Continue to payment').click();
  const price = await priceOn(page);
  // This security code has the payment held, not taken, so the list of charges stays empty below.
  await page.getByLabel('Security code', { exact: true }).fill('222');
  await byId(page, 'payButton').click();
  await expect(page.getByText('Your reservation is on hold')).toBeVisible();
  expect(backend.world.of(charges)).toEqual([]);

  await shown(page, 'See my trip').click();
  const code = await codeOfTrip(page);
  await shown(page, 'Pay now').click();
  await page.getByRole('checkbox', { name: /terms/ }).click();
  expect(await priceOn(page)).toBe(price);
  await payWithSavedCard(page);
  await expect(page.getByText('Your trip is paid')).toBeVisible();
  await shown(page, 'See my trip').click();

  await byId(page, 'manage_modify').click();
  await page.getByText('Flight date').first().click();
  const nextDay = new Date(Date.now() + 26 * 86_400_000);
  // The calendar names its days by the long date, with the month written out, and the new flight
  // leaves one day after the booked one: 26 days from now against 25.
  await page.getByLabel(nextDay.toLocaleDateString('en-US', { dateStyle: 'long' }), { exact: true }).click();
  await shown(page, 'See flights').click();
  // The flexible fare itself changes for free.
  await page.getByText('No extra cost').first().click();
  await page.getByText('ZQ Plus Classic', { exact: true }).last().click();
  await shown(page, 'Choose ZQ Plus Classic').click();
  await shown(page, 'Review and pay').click();
  const change = await priceOn(page);
  await payWithSavedCard(page);
  await expect(page.getByText(/all set, Ana/)).toBeVisible();
  await shown(page, 'See my trip').click();

  await byId(page, 'manage_refund').click();
  await shown(page, 'Continue').click();
  await shown(page, 'Confirm refund').click();
  await expect(page.getByText('Card ending in 4444')).toBeVisible();
  await expect(
    page
      .getByText(`$${(price + change).toLocaleString('en-US')}`)
      .filter({ visible: true })
      .first(),
  ).toBeVisible();
  // The refund returns both payments in one entry: 3,000 and then 500 would give 3,000, 500 and
  // -3,500, and the screen above would show $3,500.
  expect(backend.world.of(charges).map(({ amount }) => amount)).toEqual([price, change, -price - change]);

  await page.goto('/profile');
  await shown(page, 'Settings').click();
  await shown(page, 'Log out').click();
  await shown(page, 'Remove trips').click();
  await expect(page.getByRole('textbox', { name: 'Password' })).toBeVisible();
  await logIn(page, MEMBERS.G);
  for (const tab of ['Home', 'My trips', 'Profile']) {
    await page.getByRole('tab', { name: tab, exact: true }).click();
    // Waits for the screen to have content; an empty one would pass the count of 0 below without
    // proving anything.
    await expect(page.getByRole('heading').filter({ visible: true }).first()).toBeVisible();
    await expect(page.getByText(new RegExp(`${code}|Mérida|Ana`)).filter({ visible: true })).toHaveCount(0);
  }
  // Spreading turns the storage into a plain object, so both keys and values end up in the
  // searched text.
  const kept = await page.evaluate(() => JSON.stringify({ ...localStorage }));
  expect(kept).not.toMatch(new RegExp(`${code}|123456782|ana@example`));
});
