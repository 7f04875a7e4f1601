/*
 * Plays the life of a login in the browser: wrong and right passwords, reloads, logouts, a second
 * window, renewed tokens, blocked and risky logins and a form interrupted by a lapse.
 * backend.calls shows which requests the page really made, and backend.next queues an answer for a
 * coming one. keptByBrowser gathers what is stored, so that secrets and traces of another member
 * can be searched for. Loading a page anew matters throughout, since it throws away what only the
 * page's memory held.
 */
import type { Page } from '@playwright/test';
import { MEMBERS, PASSWORD } from '../backend/fixtures/members';
import { lastCode } from '../backend/members/mailbox';
import { setTokenLifetime } from '../backend/members/sessions';
import { addTrip, button, expect, logIn, look, sendLogin, test } from './journey';

const { ANA, G } = MEMBERS;

const openTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();
const passwordField = (page: Page) => page.getByRole('textbox', { name: 'Password' });
const trip = (page: Page, code: string) => page.getByText(code).filter({ visible: true }).first();

/** Everything that the browser keeps of the page, as far as it can be read without a key. */
const keptByBrowser = async (page: Page): Promise<string> => {
  const kept = await page.evaluate(async () => {
    const read = <Result>(request: IDBRequest<Result>) =>
      new Promise<Result>((resolve) => {
        request.onsuccess = () => resolve(request.result);
      });
    const items = await read(
      (await read(indexedDB.open('secure'))).transaction('items').objectStore('items').getAll(),
    );
    // The encrypted bytes are also decoded as text, because a secret stored there in the clear
    // would not show up in the JSON of a byte buffer.
    return [
      { ...localStorage },
      { ...sessionStorage },
      history.state,
      items.map((item) => [item, new TextDecoder().decode(item.cipherText)]),
    ];
  });
  return JSON.stringify([kept, page.url()]);
};

test('a member logs in, stays so after a reload, and logs out keeping the trips', async ({
  backend,
  page,
}) => {
  await page.goto('/profile');
  await expect(passwordField(page)).toBeVisible();
  await look(page, 'the login');
  await sendLogin(page, '123456782', 'Mistyped1');
  await expect(page.getByText('Those details don’t match')).toBeVisible();
  await button(page, 'Try again').click();
  await sendLogin(page, '123456782', PASSWORD);
  await expect(button(page, 'Settings')).toBeVisible();
  await openTab(page, 'My trips');
  await expect(trip(page, 'CKIN02')).toBeVisible();

  // The token is taken from the header of a request that the page made; the same value is expected
  // later in the one logout call.
  const token = backend.calls('savedTrips')[0]?.headers.token ?? '';
  expect(await keptByBrowser(page)).not.toMatch(new RegExp(`${PASSWORD}|${token}`));

  await page.goto('/profile');
  await button(page, 'Settings').click();
  await look(page, 'the settings');
  // The mistyped try and the right one make two; a third would mean that the reload had logged in
  // again.
  expect(backend.calls('login')).toHaveLength(2);
  await button(page, 'Log out').click();
  await button(page, 'Keep trips').click();
  await expect(passwordField(page)).toBeVisible();
  // Polled because the login form can be back before the logout call has reached the back end.
  await expect.poll(() => backend.calls('logout').map(({ headers }) => headers.token)).toEqual([token]);
  await openTab(page, 'My trips');
  await expect(trip(page, 'CKIN02')).toBeVisible();
});

test('a database that answers late costs no login, neither the kept one nor one made meanwhile', async ({
  context,
  page,
}) => {
  test.slow();
  await logIn(page);
  // The next member is asked about the trips only if they have come.
  await page.goto('/');
  await expect(page.getByText('Tomorrow you fly to Cancún').first()).toBeVisible();
  // Runs in every document loaded from here on, so each page.goto starts with a late database
  // again and needs its own answer().
  await context.addInitScript(() => {
    const open = indexedDB.open.bind(indexedDB);
    const waiting: (() => void)[] = [];
    // A request has to have its listeners before it ends, so a stand-in takes them until the late one begins.
    indexedDB.open = (name) => {
      const late = {} as IDBOpenDBRequest;
      waiting.push(() => {
        const request = open(name);
        request.onupgradeneeded = (event) => late.onupgradeneeded?.(event);
        request.onsuccess = (event) => {
          // The result has to be on late before its listener runs, since the page reads it from
          // the object that it was given.
          Object.assign(late, { result: request.result });
          late.onsuccess?.(event);
        };
      });
      return late;
    };
    window.addEventListener('database', () => {
      // Put back first, so that anything opened in reaction to the answers goes straight to the
      // real database.
      indexedDB.open = open;
      for (const answer of waiting) answer();
    });
  });
  const answer = () => page.evaluate(() => void window.dispatchEvent(new Event('database')));
  const greeting = (name: string) => page.getByRole('heading', { name: `Hi, ${name}` });
  await page.goto('/profile');
  await expect(passwordField(page)).toBeVisible();
  await answer();
  await expect(greeting('Ana')).toBeVisible();

  await page.goto('/profile');
  await sendLogin(page, G.accountNumber, PASSWORD);
  // While nobody knows who was here last, the trips may be somebody else's.
  await button(page, 'Keep trips').click();
  await expect(greeting('Luis')).toBeVisible();
  // Now the database tells of Ana's old login, which must not push out the one just made; the
  // pause leaves time for that to show before the reload.
  await answer();
  await page.waitForTimeout(2000);
  await page.goto('/profile');
  await expect(passwordField(page)).toBeVisible();
  await answer();
  await expect(greeting('Luis')).toBeVisible();
});

test('a logout in one window holds in the other, and the next member finds nothing of the first', async ({
  context,
  page,
}) => {
  await logIn(page);
  await expect(page.getByText('Your saved trips are in My trips')).toBeVisible();
  // A page of the same context shares its storage, like a second window of one browser; the first
  // page is from here on only watched, never clicked.
  const other = await context.newPage();
  await other.goto('/profile');
  await button(other, 'Settings').click();
  await button(other, 'Log out').click();
  await button(other, 'Remove trips').click();
  await expect(passwordField(page)).toBeVisible();

  await sendLogin(other, G.accountNumber, PASSWORD);
  await expect(page.getByRole('heading', { name: /^Hi, Luis$/ })).toBeVisible();
  expect(await keptByBrowser(page)).not.toMatch(/CKIN02|RTOK01|123456782/);
});

test('a lapsed token is renewed unseen, and after a reload ends in a quiet logout', async ({
  backend,
  page,
}) => {
  setTokenLifetime(182_000, backend.world);
  await logIn(page, G);
  await openTab(page, 'My trips');
  // This leaves about 180 of the 182 seconds, and still the next call is expected to bring a new
  // login, so the page renews well before the real end.
  await page.waitForTimeout(2000);
  const logins = backend.calls('login').length;
  await addTrip(page, 'RTOK01');
  await expect.poll(() => backend.calls('saveTrip').map(({ status }) => status)).toEqual([200]);
  expect(backend.calls('login')).toHaveLength(logins + 1);

  await page.waitForTimeout(2000);
  await page.goto('/profile');
  await expect(passwordField(page)).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await openTab(page, 'My trips');
  await expect(trip(page, 'RTOK01')).toBeVisible();
});

test('a risky login from Home takes a code, and a blocked one has only one way on', async ({
  backend,
  page,
}) => {
  const { accountNumber, email } = ANA;
  // Queued answers are used in order: the first attempt below meets the block, the second the
  // request for a code.
  backend.next('login', { status: 401, body: { reason: 'ERR.UB.LOGIN.TMX_REJECT' } });
  backend.next('login', { status: 401, body: { request_id: 'risk', accountNumber, email } });
  const logInFromHome = async () => {
    await button(page, 'Log in').click();
    await sendLogin(page, accountNumber, PASSWORD);
  };

  await page.goto('/');
  await logInFromHome();
  const blocked = page.getByRole('heading', { name: 'Your account is blocked' });
  await expect(blocked).toBeVisible();
  await look(page, 'the block');
  await page.goBack();
  await look(page, 'the block after Back');
  await button(page, 'Back to login').click();
  await expect(page).toHaveURL(/\/profile$/);
  await expect(passwordField(page)).toBeVisible();

  await page.goto('/');
  await logInFromHome();
  await expect(button(page, /Send a new code in/)).toBeVisible();
  await look(page, 'the step-up');
  await page.getByRole('textbox', { name: 'Verification code' }).fill(lastCode(email, backend.world));
  await button(page, 'Verify').click();
  await expect(page.getByText('If we interrupted something').first()).toBeVisible();
  await expect(page.getByRole('heading', { name: /fly to/ })).toBeVisible();
  await expect(button(page, 'Log in')).toHaveCount(0);

  // Going forward in the history must not bring back the step-up or have another code sent; one
  // otp call in all is the proof.
  await page.goForward();
  await look(page, 'Home after Forward');
  await expect(page.getByRole('heading', { name: /fly to/ })).toBeVisible();
  expect(backend.calls('otp')).toHaveLength(1);
});

test('a login that lapses over a half-filled form leaves it to its member', async ({ page }) => {
  const setClock = (ahead: number) =>
    page.evaluate((by) => {
      // Built on performance, not on the previous Date.now, so calls don't add up: 3,600,000 puts
      // the page one hour ahead and 0 brings it back to real time. A reload would undo it.
      Date.now = () => Math.round(performance.timeOrigin + performance.now() + by);
    }, ahead);
  const number = page.getByRole('textbox', { name: 'Passport number' });

  await logIn(page);
  // From here on the browser has no password to renew the login with.
  await page.goto('/profile');
  await openTab(page, 'Travel');
  await button(page, /^Passport/).click();
  await button(page, /^Mexico/).click();
  await number.fill('X1234567');
  await setClock(3_600_000);
  await button(page, 'Save').click();
  await button(page, 'Not now').click();
  await expect(number).toHaveCount(0);
  await look(page, 'the login before the form');
  // With the clock still an hour ahead, the new login could count as lapsed at once.
  await setClock(0);
  await button(page, 'Log in').click();
  await sendLogin(page, ANA.accountNumber, PASSWORD);
  await expect(number).toHaveValue('X1234567');
  await button(page, 'Save').click();
  await expect(page.getByText('Saved to your profile')).toBeVisible();
});
