/*
 * Checks that saved trips survive a bad state of the browser's storage: full, damaged or silent.
 * The tests spoil the storage from within the page, then reload or go on, and count the
 * reservation codes on the list. One more test checks that a trip without flights is asked for
 * anew.
 */
import type { Page } from '@playwright/test';
import { MEMBERS } from '../backend/fixtures/members';
import { atRest } from './guards';
import { addTrip, button, expect, searchTrip, sendLogin, test } from './journey';

/**
 * Matches texts that are nothing but four capitals and two digits, the form of the codes used
 * here.
 */
const codes = (page: Page) => page.getByText(/^[A-Z]{4}\d\d$/);

/** Takes all the room that the browser has left. */
const fillStorage = (page: Page) =>
  page.evaluate(() => {
    // The sizes halve from about four million characters down to one. A piece that doesn't fit
    // throws and leaves the earlier value as it was, so the next smaller one is tried: with room
    // for five more characters, four and then one go in.
    for (let size = 2 ** 22; size >= 1; size /= 2) {
      try {
        localStorage.setItem('other', (localStorage.getItem('other') ?? '') + 'x'.repeat(size));
      } catch {}
    }
  });

test('a full storage gives up the CMS for a trip, and says so when that is not enough', async ({ page }) => {
  await page.goto('/trips');
  await addTrip(page, 'CKIN02');
  await fillStorage(page);
  await addTrip(page, 'RTOK01');
  // The list is now read back from the device, which shows that the second trip was really saved.
  await page.reload();
  await expect(codes(page)).toHaveText(['CKIN02', 'RTOK01']);

  // Content that is still loading could be stored after the removal below. With the removable
  // entries gone and their room filled again, there is nothing left to give up for the third trip.
  await page.waitForLoadState('networkidle');
  await page.evaluate(() => {
    for (const key of Object.keys(localStorage)) if (/^(cms|SPLASH)/.test(key)) localStorage.removeItem(key);
  });
  await fillStorage(page);
  await button(page, 'Add a trip').click();
  await searchTrip(page, 'CANC04');

  // The form closes under the dialog, which stays until the traveller goes back.
  const dialog = page.getByText('We couldn’t save your trips on this device');
  await expect(codes(page)).toHaveCount(3);
  await atRest(page);
  await expect(dialog).toBeVisible();
  // Going back closes just the dialog; the unsaved trip stays on the list.
  await page.goBack();
  await expect(dialog).toBeHidden();
  await expect(codes(page)).toHaveCount(3);
});

test('damaged entries cost no trip', async ({ page }) => {
  await page.goto('/trips');
  await addTrip(page, 'CKIN02');
  await page.evaluate(() => {
    for (const key of Object.keys(localStorage))
      if (key.startsWith('cms/')) localStorage.setItem(key, '{"da');
    // A second kind of damage: this is valid JSON with an unusable value, while the entries above
    // break off in the middle.
    localStorage.setItem('store/languageBundles', '{"languageCode":null}');
  });
  await page.reload();
  await expect(codes(page)).toHaveText(['CKIN02']);
});

test('the card of a trip without flights asks again at every press', async ({ backend, page }) => {
  await page.goto('/trips');
  await addTrip(page, 'BROK14');
  // The number is the total so far: one call after the first press, two after the second.
  for (const calls of [1, 2]) {
    await codes(page).click();
    await expect(page.getByText('We can’t show your flights').last()).toBeVisible();
    await page.getByRole('button', { name: 'Close' }).last().click();
    await expect(codes(page)).toHaveCount(1);
    expect(backend.calls('reservation')).toHaveLength(calls);
  }
});

test('a database that never answers keeps nobody from logging in', async ({ page }) => {
  // The request returned here never reports success or failure, so whoever waits for it would wait
  // forever. The long timeout below leaves the app time to go on without it.
  await page.addInitScript(() => {
    IDBFactory.prototype.open = () => ({}) as IDBOpenDBRequest;
  });
  await page.goto('/profile');
  await sendLogin(page, MEMBERS.ANA.accountNumber, MEMBERS.ANA.password);
  await expect(page.getByRole('heading', { name: /Ana/ }).first()).toBeVisible({ timeout: 30_000 });
});
