/*
 * Checks what windows of one browser do to each other's login, booking, payment and check-in. They
 * are pages of one context, so they share what the browser stores, while each has its own memory.
 * A test usually starts something in `page`, changes the session through `other`, and returns with
 * `bringToFront` to see what is left. Token lifetimes, held calls and a shifted clock bring about
 * the moment in question, so they have to be set before the step that they affect.
 */
import type { Page } from '@playwright/test';
import { MEMBERS } from '../backend/fixtures/members';
import { setTokenLifetime } from '../backend/members/sessions';
import { charges } from '../backend/payments/charge';
import type { Search } from './booking';
import { byId, priceOn, searchFlights, shown } from './booking';
import { button, expect, holdCalls, logIn, look, openTrip, sendLogin, test } from './journey';

const { ANA, G } = MEMBERS;

/** What a token lives less in the app's eyes than in the server's, in ms. */
const MARGIN = 180_000;
const HOUR = 3_600_000;

// Triples the time limit of the tests here, some of which wait in real time, up to 15 seconds at a
// stretch.
test.slow();

/**
 * Serves as the sign of the login state: visible where a login is asked for, gone once it has
 * succeeded.
 */
const passwordField = (page: Page) => page.getByRole('textbox', { name: 'Password' });
const greeting = (page: Page) => page.getByRole('heading', { name: 'Hi, Ana' });
const customizing = (page: Page) => page.getByRole('heading', { name: 'Customize your trip' });

/** Logs in at Home and stays there: only so does a window keep the password. */
async function logInAtHome(page: Page): Promise<void> {
  await page.goto('/');
  await button(page, 'Log in').click();
  await sendLogin(page, ANA.accountNumber, ANA.password);
  await expect(passwordField(page)).toHaveCount(0);
}

/** From Home to the passengers of a booking. */
async function beginBooking(page: Page, search: Partial<Search> = {}): Promise<void> {
  // `search` is spread last, so a caller's values win over these.
  await searchFlights(page, { from: 'MEX', to: 'CUN', days: [3], ...search });
  await byId(page, 'bknFlightOptions_btn_selectFares').last().click();
  // `nth` counts from zero, so this picks the second fare.
  await page.getByRole('radio').nth(1).click();
  await byId(page, 'bknSelectFare_btn_confirm').click();
  await expect(shown(page, 'Continue')).toBeVisible();
}

async function logOut(page: Page): Promise<void> {
  await page.goto('/profile');
  // The page may have been opened behind another one, and the steps that follow need it in front.
  await page.bringToFront();
  await button(page, 'Settings').click();
  await button(page, 'Log out').click();
  // Logging out asks what to do with the trips. This answer empties the list, which other windows
  // notice too.
  await button(page, 'Remove trips').click();
  // Returns only when the logout is complete, so callers can go straight on to its effects.
  await expect(passwordField(page)).toBeVisible();
}

test('a login that lapses in one window is renewed by the other, whose booking goes on', async ({
  backend,
  context,
  page,
}) => {
  // Set before the login, which issues the token. The server honours it for 190 seconds; the app,
  // which takes off 180, for only 10.
  setTokenLifetime(MARGIN + 10_000, backend.world);
  await logInAtHome(page);
  await beginBooking(page, { isAtHome: true });
  await page.waitForTimeout(10_000);
  // The renewed token gets an hour, so it cannot lapse again before the test ends.
  setTokenLifetime(HOUR, backend.world);
  const other = await context.newPage();
  await other.goto('/profile');
  // This window has no password of its own, so the greeting shows that `page` has renewed the
  // login.
  await expect(greeting(other)).toBeVisible();

  await page.bringToFront();
  await shown(page, 'Continue').click();
  await expect(customizing(page)).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('where nobody can renew it, the booking stays for whoever enters the password', async ({
  context,
  page,
}) => {
  // Unlike `logInAtHome`, this leaves no window with the password, so a lapsed login cannot be
  // renewed silently.
  await logIn(page);
  await beginBooking(page);
  const other = await context.newPage();
  // Runs before the page's own scripts and puts only this window's clock an hour ahead. The token
  // looks lapsed here while `page` still has the right time.
  await other.addInitScript((ahead) => {
    const now = Date.now;
    Date.now = () => now() + ahead;
  }, HOUR);
  await other.goto('/profile');
  await expect(passwordField(other)).toBeVisible();

  await page.bringToFront();
  await button(page, 'Log in').click();
  await sendLogin(page, ANA.accountNumber, ANA.password);
  await shown(page, 'Continue').click();
  await expect(customizing(page)).toBeVisible();
});

test('a payment ends with its confirmation, although another window logs out meanwhile', async ({
  backend,
  context,
  page,
}) => {
  await logIn(page);
  await beginBooking(page);
  await shown(page, 'Continue').click();
  await expect(customizing(page)).toBeVisible();
  await shown(page, 'Continue').click();
  await shown(page, 'Continue to payment').click();
  await expect(page.getByText('Visa •••• 4444')).toBeVisible();
  // Read before paying, to be compared with the amount charged at the end.
  const total = await priceOn(page);
  await page.getByLabel('Security code', { exact: true }).fill('123');
  // Must be in place before the button is pressed, so that the payment is still under way during
  // the logout.
  const release = await holdCalls(page, '**/payment-revenue-dc/booking');
  await byId(page, 'payButton').click();
  await logOut(await context.newPage());

  await page.bringToFront();
  // The session's clock looks once a second.
  await page.waitForTimeout(2000);
  release();
  await expect(page.getByText('Add bags')).toBeVisible();
  await page.waitForTimeout(2000);
  // The array must match in length too, so a payment made twice would fail here.
  expect(backend.world.of(charges)).toMatchObject([{ kind: 'booking', amount: total }]);
  await shown(page, 'See my trip').click();
  await expect(page.getByText('Up next: check-in')).toBeVisible();
  await page.goto('/profile');
  // The logout does take effect, but only after the confirmation has been shown.
  await expect(passwordField(page)).toBeVisible();
});

test('a check-in under way ends with its confirmation, although another window logs out; a refund asks for the login', async ({
  context,
  page,
}) => {
  await logIn(page);
  await openTrip(page, 'CKIN02');
  await shown(page, 'Check in').click();
  await button(page, /^Continue with/).click();
  const release = await holdCalls(page, '**/docheckin');
  await button(page, 'Accept and check in').click();
  const other = await context.newPage();
  await logOut(other);

  await page.bringToFront();
  // Leaves the check-in screen while its call is held; the trip must still tell that it goes on.
  await page.goBack();
  await expect(page.getByText(/^Checking you in/)).toBeVisible();
  release();
  await expect(page.getByText('You’re checked in')).toBeVisible();
  await button(page, 'Back to my trip').click();
  // The logout in the other window removed the trips, so there is none to go back to.
  await expect(page.getByText('This trip is no longer in your list')).toBeVisible();

  await logIn(other);
  await openTrip(other, 'CANC29');
  await shown(other, 'Refund').click();
  await other.getByRole('checkbox', { name: 'Luis Garcia' }).click();
  // The roles are swapped: `page` logs out while `other` has a refund chosen but not sent, and
  // there the login is asked for at once.
  await logOut(page);
  await other.bringToFront();
  await expect(other.getByRole('dialog', { name: 'You’ve been logged out' })).toBeVisible();
});

test('a database that falls silent ends no session', async ({ context, page }) => {
  await logIn(page);
  const other = await context.newPage();
  await other.goto('/');
  await expect(greeting(page)).toBeVisible();
  await page.evaluate(() => {
    // The returned object never fires an event, so whoever opens the database from now on hears
    // neither success nor failure.
    indexedDB.open = () => ({}) as IDBOpenDBRequest;
  });
  await other.evaluate(() => new BroadcastChannel('secure').postMessage('auth-token'));
  await page.waitForTimeout(7000);
  // With a limit of 1 ms the greeting must be there at this moment; one that went and came back
  // later would not do.
  await expect(greeting(page)).toBeVisible({ timeout: 1 });
});

test('who logs in after another member’s login has lapsed is asked about the trips, and greeted with none of them', async ({
  backend,
  page,
}) => {
  const nextFlight = page.getByRole('heading', { name: /fly to/ });
  // 195 seconds for the server are 15 for the app, which the wait below uses up.
  setTokenLifetime(MARGIN + 15_000, backend.world);
  await logIn(page);
  await page.waitForTimeout(15_000);
  await page.goto('/profile');
  await expect(passwordField(page)).toBeVisible();
  setTokenLifetime(HOUR, backend.world);
  await page.goto('/');
  // A lapsed login, unlike a logout, leaves the trips in place, and so the next member has to be
  // asked about them.
  await expect(nextFlight).toBeVisible();
  await button(page, 'Log in').click();
  await sendLogin(page, G.accountNumber, G.password);
  await expect(button(page, 'Keep trips')).toBeVisible();
  await look(page, 'the question about the trips');
  await button(page, 'Remove trips').click();
  await expect(page.getByText(/^Good .*, Luis$/)).toBeVisible();
  await expect(nextFlight).toHaveCount(0);
});

test('a check-in, and its undoing, in one window show in the other', async ({ context, page }) => {
  const other = await context.newPage();
  const pass = shown(other, /^Boarding pass/);
  // From here on `other` is neither reloaded nor touched, so what changes in it comes from `page`.
  for (const window of [other, page]) {
    await openTrip(window, 'CKIN02');
    await expect(shown(window, 'Check in')).toBeVisible();
  }
  await shown(page, 'Check in').click();
  await page.getByRole('checkbox').check();
  for (const name of [/^Continue with/, 'Accept and check in', 'View boarding pass'])
    await button(page, name).click();
  await expect(pass).toBeVisible();

  await openTrip(page, 'CKIN02');
  await shown(page, 'Change trip').click();
  await button(page, 'Undo my check-in').click();
  await expect(shown(other, 'Check in')).toBeVisible();
  await expect(pass).toHaveCount(0);
});
