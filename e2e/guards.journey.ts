/*
 * Tries the guards on tiny pages that each hold known blunders, and expects those findings and no
 * others. Errors and raw texts are gathered while a page runs; names and contrast are judged once
 * it stands.
 */
import { expect, test } from '@playwright/test';
import { findingsOn, watchForBlunders } from './guards';

/**
 * Encoded because a # or % in the body would otherwise be read as part of the address. The
 * language and title keep axe from reporting that they are missing.
 */
const pageWith = (body: string): string =>
  `data:text/html,${encodeURIComponent(`<html lang="en"><title>Trip</title><body>${body}`)}`;

for (const [name, body, blunder] of [
  ['an uncaught error', '<script>throw new Error("No leg")</script>', /^Uncaught: .*No leg/],
  ['a rejection that nobody handles', '<script>Promise.reject(new Error("No leg"))</script>', /No leg/],
  ['a copy id', '<p>TH_MY_TRIPS_PAST</p>', /^Raw copy id: TH_MY_TRIPS_PAST/],
  ['a copy id that is read out', '<button aria-label="GENERAL_CLOSE"></button>', /GENERAL_CLOSE/],
  ['an unfilled placeholder', '<p>Go to gate {{gate}}</p>', /gate/],
] as const) {
  test(`the guards notice ${name}`, async ({ context, page }) => {
    // Has to come before the page is opened, as its script is added to documents that load
    // afterwards.
    const blunders = await watchForBlunders(context);
    await page.goto(pageWith(body));
    // Blunders arrive some time after the load, so each poll takes a fresh copy of the set.
    await expect.poll(() => [...blunders]).toEqual([expect.stringMatching(blunder)]);
  });
}

test('the guards notice a button without a name and a text that is too pale', async ({ page }) => {
  await page.goto(pageWith('<button></button><p style="color: silver">Gate 46</p>'));
  expect(await findingsOn(page)).toEqual([
    expect.stringMatching(/^button-name/),
    expect.stringMatching(/^color-contrast/),
  ]);
});
