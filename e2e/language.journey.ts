/*
 * Checks what the app shows when its Spanish texts come late or not at all. Before each journey
 * Spanish is chosen and kept on the device, so the next load starts in it. The journeys then hold
 * back or abort requests for script files, and tell from the first tab or a button which language
 * won.
 */
import type { Page } from '@playwright/test';
import { button, expect, holdCalls, test } from './journey';

/**
 * Matches names with and without a hyphen after the word; the last journey blocks only those with
 * one.
 */
const SPANISH_TEXTS = '**/spanish*.js';
const firstTab = (page: Page) => page.getByRole('tab').first();

test.beforeEach(async ({ page }) => {
  await page.goto('/more/display');
  await page.getByRole('radio', { name: 'Español' }).click();
  await expect(page.locator('html')).toHaveAttribute('lang', 'es');
  // The page changes its language before the device has surely kept it; a load in between could
  // start in English.
  await page.waitForFunction(() => localStorage.getItem('store/languageBundles')?.includes('"es"'));
});

test('a start in Spanish waits for its texts and for nothing else, and shows no English', async ({
  page,
}) => {
  const releaseTexts = await holdCalls(page, SPANISH_TEXTS);
  const releaseShared = await holdCalls(page, '**/shared-*.js');
  // With the page's clock in hand, three seconds pass at once, and any timer that would take the
  // splash away early gets its chance.
  await page.clock.install();
  await page.goto('/', { waitUntil: 'domcontentloaded' });
  await expect(page.getByTestId('splash')).toBeVisible();
  await page.clock.runFor(3000);
  await expect(page.getByTestId('splash')).toBeVisible();
  await expect(page.locator('#root')).toHaveText('');

  releaseTexts();
  await expect(firstTab(page)).toHaveText('Inicio');
  // Let go only now: the first tab already stood in Spanish while this file was held back, so the
  // start did not wait for it.
  releaseShared();
});

test('without the Spanish texts the app starts in English, and takes them in when it can', async ({
  context,
  page,
}) => {
  await page.route(SPANISH_TEXTS, (route) => route.abort());
  await page.goto('/');
  await expect(firstTab(page)).toHaveText('Home');
  await expect(page.getByTestId('splash')).toBeHidden();

  // Going offline and back tells the page that it is connected again. The block is lifted in
  // between, so that a new request can get through.
  await context.setOffline(true);
  await page.unroute(SPANISH_TEXTS);
  await context.setOffline(false);
  await expect(firstTab(page)).toHaveText('Inicio', { timeout: 40_000 });
});

test('who chooses a language whose texts cannot be had is told so, and can try again', async ({ page }) => {
  // Spanish was chosen before the journey, so it first goes back to English and loads anew, to
  // start without the Spanish texts.
  await page.getByRole('radio', { name: 'English' }).click();
  await page.waitForFunction(() => localStorage.getItem('store/languageBundles')?.includes('"en"'));
  await page.route(SPANISH_TEXTS, (route) => route.abort());
  await page.goto('/more/display');
  await page.getByRole('radio', { name: 'Español' }).click();
  await expect(page.getByText('We couldn’t load Español, so the app stays in English.')).toBeVisible();
  // Once its first screen stands, the app may ask again by itself.
  await page.waitForTimeout(1000);
  await page.unroute(SPANISH_TEXTS);
  await button(page, 'Try again').click();
  await expect(firstTab(page)).toHaveText('Inicio');
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('a flow whose Spanish texts are missing says so in Spanish, and opens in no other language', async ({
  page,
}) => {
  await page.route('**/spanish-*.js', (route) => route.abort());
  await page.goto('/trips');
  const again = button(page, 'Intentar de nuevo');
  await expect(again).toBeVisible();
  await page.unroute('**/spanish-*.js');
  await again.click();
  await expect(button(page, 'Agregar un viaje')).toBeVisible();
});
