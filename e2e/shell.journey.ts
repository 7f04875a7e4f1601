/*
 * Checks what surrounds the screens: the tab bar, language and theme, the offline notice, keyboard
 * focus, and a start with failing services. The tests mostly work on two sides, steering the
 * backend's answers before an action and then reading from the page, or from the record of calls,
 * what came of it. Answers and routes have to be set before the page asks for them, and calls that
 * are still on their way are polled for.
 */
import type { Page } from '@playwright/test';
import { changeStorefront } from '../backend/control';
import { expect, holdCalls, openTrip, test } from './journey';

/**
 * A screen can bring a tab list of its own, so the last one in the page is taken as the bar.
 */
const tabs = (page: Page) => page.getByRole('tablist').last().getByRole('tab');

const ENGLISH = ['Home', 'My trips', 'Book', 'Profile', 'More'];
const SPANISH = ['Inicio', 'Mis viajes', 'Reservar', 'Perfil', 'Más'];

test('a first visit leads straight to the tabs, and fetches what they stand on', async ({
  backend,
  page,
}) => {
  await page.goto('/');
  await expect(tabs(page)).toHaveText(ENGLISH);
  await expect(tabs(page).and(page.getByRole('tab', { selected: true }))).toHaveText(['Home']);
  // Keeps just the five services named here, so that other calls don't disturb the comparison, and
  // sorts them because they may arrive in any order.
  const called = () =>
    backend
      .calls()
      .map(({ service }) => service)
      .filter((service) =>
        ['languageBundle', 'airports', 'storefront', 'splash', 'salesPoint'].includes(service),
      )
      .sort();
  // Ten entries in alphabetical order, six of them bundles. The calls trickle in, so the list is
  // read again until it matches.
  await expect
    .poll(called)
    .toEqual(['airports', ...Array(6).fill('languageBundle'), 'salesPoint', 'splash', 'storefront']);

  await page.getByRole('tab', { name: 'My trips' }).click();
  await expect(page.getByRole('button', { name: 'Add a trip' })).toBeVisible();
  await tabs(page).getByText('More').click();
  await expect(page).toHaveURL('/more');
  // Changing tabs leaves an entry in the history, which is why the way back leads to the trips.
  await page.goBack();
  await expect(page).toHaveURL('/trips');
});

test('language and theme change at once, and are still there after a reload', async ({ backend, page }) => {
  await page.goto('/more');
  await page.getByRole('button', { name: 'Language and display' }).click();
  // The six English bundles must have been asked for before the next six answers are queued, or
  // the English calls would use up the Spanish answers.
  await expect.poll(() => backend.calls('languageBundle').length).toBe(6);

  // The airline's own Spanish texts take a while.
  backend.next('languageBundle', { body: [{ GLOBAL_BOTTOM_NAV_HOME: 'Portada' }], times: 6 });
  const release = await holdCalls(page, '**/languageapp/**');
  await page.getByRole('radio', { name: 'Español' }).click();
  // The bundles are still held back here, so these words can't come from the network. After the
  // release the airline's text replaces the first of them.
  await expect(tabs(page)).toHaveText(SPANISH);
  release();
  await expect(tabs(page).first()).toHaveText('Portada');
  expect(backend.calls('storefront').at(-1)?.query.storefront_id).toBe('66144');

  const ground = () => page.evaluate(() => getComputedStyle(document.body).backgroundColor);
  const dark = await ground();
  await page.getByRole('radio', { name: 'Clara' }).click();
  // The colour may not change in the same moment as the press, hence the polling. It is compared
  // with the earlier one, not with a fixed value.
  await expect.poll(ground).not.toBe(dark);
  const light = await ground();

  // This loads the app anew, so language and theme must come from what was kept on the device.
  await page.goto('/reravozoz/RTOK01/GARCIA');
  expect(await ground()).toBe(light);
  await expect(page.getByRole('heading', { name: /^Ciudad de México a / })).toBeVisible();
  // In Spanish the day's number follows straight after the weekday. Hidden screens may hold dates
  // too, so just the visible ones count.
  const dates = page.getByText(/^(Lun|Mar|Mié|Jue|Vie|Sáb|Dom), \d/).filter({ visible: true });
  await expect(dates.first()).toBeVisible();
});

test('dates on a tab that was open before follow the language', async ({ page }) => {
  await openTrip(page, 'RTOK01');
  await expect(page.getByRole('heading', { name: /^Mexico City to / })).toBeVisible();
  // Home is opened in English first and later reached through its tab, without a reload, so a
  // screen that already stands has to redraw its dates.
  await page.goto('/');
  const english = page.getByText(/^(Mon|Tue|Wed|Thu|Fri|Sat|Sun), /).filter({ visible: true });
  await expect(english.first()).toBeVisible();
  await tabs(page).getByText('More').click();
  await page.getByRole('button', { name: 'Language and display' }).click();
  const spanish = page.getByRole('radio', { name: 'Español' });
  await spanish.focus();
  await spanish.press('Space');
  await expect(tabs(page)).toHaveText(SPANISH);
  // The option reads the same in both languages, so the locator still finds it. It must also keep
  // the focus while the words around it change.
  await expect(spanish).toBeFocused();
  await tabs(page).getByText('Inicio').click();
  const dates = page.getByText(/^(Lun|Mar|Mié|Jue|Vie|Sáb|Dom),? /i).filter({ visible: true });
  await expect(dates.first()).toBeVisible();
  await expect(english).toHaveCount(0);
});

test('where the storefront sells no flights in the app, booking leads to the website', async ({
  backend,
  page,
}) => {
  changeStorefront({ isBookingFlowEnabled: false }, backend.world);
  await page.goto('/booking');
  // Waiting for this call gives the empty list below its meaning: without it, the airports might
  // merely not have been asked for yet.
  await expect.poll(() => backend.calls('salesPoint').length).toBe(1);
  await expect(page.getByRole('button', { name: 'Book on the website' })).toBeVisible();
  expect(backend.calls('originAirports')).toEqual([]);
});

test('a lost connection is told for as long as it lasts', async ({ context, page }) => {
  // The clock has to be in place before the page loads, so that the app's timers run on it.
  await page.clock.install();
  await page.goto('/more');
  await expect(tabs(page)).toHaveText(ENGLISH);
  const notice = page.getByText('You’re offline');
  // Stops the page's time a minute ahead. One second then passes by hand, in which the notice must
  // stay away, so a short gap in the connection isn't reported; once time runs on, it appears.
  await page.clock.pauseAt(Date.now() + 60_000);
  await context.setOffline(true);
  await expect.poll(() => page.evaluate(() => navigator.onLine)).toBe(false);
  await page.clock.runFor(1000);
  await expect(notice).toBeHidden();
  await page.clock.resume();
  await expect(notice).toBeVisible();
  await context.setOffline(false);
  await expect(notice).toBeHidden();
});

test('the app starts without the record of its switches and without some of its texts', async ({
  backend,
  page,
}) => {
  // Several answers in a row fail, so that asking again doesn't help at once.
  backend.next('storefront', { status: 500, times: 9 });
  await page.route('**/languageapp/general*', (route) => route.fulfill({ status: 500, json: {} }));
  await page.route('**/languageapp/bkn*', (route) =>
    route.fulfill({ json: [{ GLOBAL_BOTTOM_NAV_BOOKING: 'Fly' }] }),
  );
  await page.goto('/');
  // One bundle fails and another brings a single text. That text wins over the built-in "Book",
  // while the other four tabs fall back on their built-in words.
  await expect(tabs(page)).toHaveText(['Home', 'My trips', 'Fly', 'Profile', 'More']);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  for (const tab of await tabs(page).all()) {
    await tab.click();
    await expect(tab).toHaveAttribute('aria-selected', 'true');
  }
  await expect(page.getByText('Something went wrong on our side')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Language and display' })).toBeVisible();
});

test('the keyboard is where the traveller is, and back where it was after the way back', async ({ page }) => {
  await page.goto('/trips');
  await expect(page.getByRole('button', { name: 'Add a trip' })).toBeVisible();
  await page.getByRole('tab', { name: 'More' }).press('Enter');
  const settings = page.getByRole('button', { name: 'Language and display' });
  await expect(settings).toBeVisible();
  // What is not shown is out of the keyboard's reach.
  await tabs(page).first().focus();
  // One step back from the first tab must land on the last button of the screen in view, not on
  // one of the trips screen visited before.
  await page.keyboard.press('Shift+Tab');
  await expect(page.getByRole('button').last()).toBeFocused();
  await expect(page.getByRole('button', { name: 'Add a trip' })).toHaveCount(0);

  await settings.press('Enter');
  // Opening a screen moves the focus to its heading, and going back returns it to the button that
  // was pressed.
  await expect(page.getByRole('heading', { name: 'Language and display' })).toBeFocused();
  await page.goBack();
  await expect(settings).toBeFocused();
});

test('a quick second press marks no words, neither of the control nor of the screen that it opens', async ({
  page,
}) => {
  await page.goto('/more');
  // A double click normally selects the word beneath it, and the second press may already fall on
  // the new screen. The selection, read as text, must be empty.
  await page.getByRole('button', { name: 'Language and display' }).dblclick();
  await expect(page.getByRole('radio', { name: 'Español' })).toBeVisible();
  expect(await page.evaluate(() => String(getSelection()))).toBe('');
});
