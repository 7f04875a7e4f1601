import { join } from 'node:path';
import type { ServerType } from '@hono/node-server';
import { serve } from '@hono/node-server';
import type { Locator, Page } from '@playwright/test';
import { test as base, expect } from '@playwright/test';
import type { Backend } from '../backend/backend';
import { createBackend } from '../backend/backend';
import { MEMBERS } from '../backend/fixtures/members';
import { createApp } from '../backend/serve';
import { atRest, findingsOn, watchForBlunders } from './guards';

const staticRoot = process.env.WEB_ROOT ?? join(__dirname, '..', 'dist', 'web');

/** In the same place a press that comes sooner is the second half of a double press. */
const READING_MS = 650;

let pressed = { at: 0, x: 0, y: 0 };
let isReading = false;

/** As people do, journeys read what has come in the place of what they pressed before they press it. */
function readBeforeClicks(page: Page): void {
  if (isReading) return;
  isReading = true;
  const locators: Locator = Object.getPrototypeOf(page.locator('html'));
  for (const name of ['click', 'dblclick'] as const) {
    const press = locators[name];
    locators[name] = async function (this: Locator, options) {
      // Finds it and scrolls to it as the click does, also where it is drawn anew meanwhile.
      await press.call(this, { ...options, trial: true });
      const box = await this.boundingBox({ timeout: 1000 }).catch(() => null);
      const { height = 0, width = 0, x = 0, y = 0 } = box ?? {};
      const place = { x: x + width / 2, y: y + height / 2 };
      const unread = pressed.at + READING_MS - Date.now();
      if (unread > 0 && Math.hypot(place.x - pressed.x, place.y - pressed.y) < 30)
        await this.page().waitForTimeout(unread);
      await press.call(this, options);
      pressed = { ...place, at: Date.now() };
    };
  }
}

interface World {
  /** The back end that this journey's app talks to; nobody else does. */
  backend: Backend;
}

/** A journey: a page of the built app with a back end of its own. An uncaught error or a raw copy id fails it. */
export const test = base.extend<World & { server: { url: string; backend: Backend } }>({
  // biome-ignore lint/correctness/noEmptyPattern: the runner reads the names of the fixtures from this pattern
  server: async ({}, use) => {
    const backend = createBackend();
    let server: ServerType | undefined;
    const port = await new Promise<number>((resolve) => {
      server = serve(
        { fetch: createApp({ backend, staticRoot }).fetch, hostname: '127.0.0.1', port: 0 },
        (info) => resolve(info.port),
      );
    });
    await use({ url: `http://localhost:${port}`, backend });
    server?.close();
  },
  baseURL: async ({ server }, use) => use(server.url),
  backend: async ({ server }, use) => use(server.backend),
  page: async ({ page }, use) => {
    readBeforeClicks(page);
    await use(page);
  },
  context: async ({ context }, use) => {
    const blunders = await watchForBlunders(context);
    await use(context);
    expect([...blunders], 'what must never happen').toEqual([]);
  },
});

export { expect };

/** Names what is on the screen now. A serious finding of axe on it fails the journey, which goes on to find the rest. */
export const look = (page: Page, name: string): Promise<void> =>
  test.step(`look at ${name}`, async () => {
    await expect(page.getByTestId('splash')).toHaveCount(0);
    await atRest(page);
    expect.soft(await findingsOn(page), `findings of axe on ${name}`).toEqual([]);
  });

export const button = (page: Page, name: string | RegExp): Locator =>
  page.getByRole('button', { name, exact: true });

/** Presses the browser's Back once for each of these, of which the first that can be seen shows after it. */
export async function goBackTo(page: Page, ...places: Locator[]): Promise<void> {
  for (const place of places) {
    await page.evaluate(() => history.back());
    await expect(place.filter({ visible: true }).first()).toBeVisible();
  }
}

/** Keeps the calls to an address waiting until what it returns is called. */
export async function holdCalls(page: Page, address: string): Promise<() => void> {
  let release = (): void => undefined;
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(address, (route) => released.then(() => route.continue()));
  return release;
}

export const THEMES = ['Dark', 'Light'] as const;

/** Chooses a theme as a traveller does; it holds for the rest of the journey. */
export async function chooseTheme(page: Page, theme: (typeof THEMES)[number]): Promise<void> {
  await page.goto('/more/display');
  const choice = page.getByRole('radio', { name: theme });
  await choice.click();
  await expect(choice).toBeChecked();
}

/** Fills in the open form that adds a trip, and sends it. */
export async function searchTrip(page: Page, codeOrTicket: string, lastName = 'García'): Promise<void> {
  await page.getByRole('textbox', { name: 'Reservation code or ticket number' }).fill(codeOrTicket);
  await page.getByRole('textbox', { name: 'Last name' }).fill(lastName);
  await button(page, 'Find my trip').click();
}

/** From the list of trips and back to it. */
export async function addTrip(page: Page, codeOrTicket: string): Promise<void> {
  await button(page, 'Add a trip').click();
  await searchTrip(page, codeOrTicket);
  await expect(button(page, 'Add a trip')).toBeVisible();
}

/** Loads the app anew by the link to a trip. For a moment the list shows, whose card has some buttons of the trip, too. */
export async function openTrip(page: Page, code: string): Promise<void> {
  await page.goto(`/reravozoz/${code}/garc%C3%ADa`);
  await expect(page.getByTestId('tripDetail_btn_copyCode')).toBeVisible();
}

/** Chooses from the menu of the trip that is open. */
export async function chooseFromMenu(page: Page, entry: string): Promise<void> {
  await button(page, 'More options').click();
  await page.getByRole('menuitem', { name: entry }).click();
}

/** Fills in the open login form, and sends it. */
export async function sendLogin(page: Page, account: string, password: string): Promise<void> {
  await page.getByRole('textbox', { name: 'Member number or email' }).fill(account);
  await page.getByRole('textbox', { name: 'Password' }).fill(password);
  await button(page, 'Log in').click();
}

/** Loads the Profile tab and logs in there; it ends on the member's first screen. */
export async function logIn(page: Page, { accountNumber, password } = MEMBERS.ANA): Promise<void> {
  await page.goto('/profile');
  await Promise.all([page.waitForRequest(/v1\/uc\/profile\?/), sendLogin(page, accountNumber, password)]);
  await expect(page.getByRole('textbox', { name: 'Password' })).toHaveCount(0);
  // A page that is loaded before the device has kept the login would be a guest's.
  await page.waitForFunction(() => localStorage.getItem('store/profileSlice')?.includes('"isLogeedIn":true'));
}
