/*
 * Tries on the gallery page how layers, tabs and lists answer to keys, mouse and finger. A table
 * pairs each kind of layer with what opens it, so that one loop asks the same of them all. Where
 * the time between clicks or the path of a finger matters, events go straight to the browser
 * through a CDP session, which works in Chromium only.
 */
import type { Locator, Page } from '@playwright/test';
import { button, expect, test } from './journey';

/**
 * Functions and not locators, because a page exists only once a test runs.
 */
const layers: [name: string, opener: (page: Page) => Locator, layer: (page: Page) => Locator][] = [
  ['sheet', (page) => button(page, 'Small sheet'), (page) => page.getByRole('dialog', { name: 'Bags' })],
  ['menu', (page) => button(page, 'Sort'), (page) => page.getByRole('menu')],
  ['question', (page) => button(page, 'Ask'), (page) => page.getByText('Remove this trip?')],
  ['pick list', (page) => button(page, 'Day 28'), (page) => page.getByRole('listbox')],
];

test('whatever lies over a page closes with Escape and by going back, and gives the focus back', async ({
  page,
}) => {
  await page.goto('/gallery');
  for (const [name, opener, layer] of layers) {
    // Four layers and two ways out make eight rounds on one page. Going back may close only the
    // layer: if it left the gallery, the opener would be missing for the focus check and the next
    // round.
    for (const leave of [() => page.keyboard.press('Escape'), () => page.goBack()]) {
      await test.step(name, async () => {
        await opener(page).press('Enter');
        await expect(layer(page)).toBeVisible();
        await leave();
        await expect(layer(page)).toBeHidden();
        await expect(opener(page)).toBeFocused();
      });
    }
  }
});

test('a double click on an answer presses nothing behind its question', async ({ page }) => {
  await page.goto('/gallery');
  await button(page, 'Ask').click();
  const question = page.getByText('Remove this trip?');
  // "Ask" lies behind it.
  await button(page, 'Remove').dblclick();
  // Had the second click reached "Ask", the question would be open again.
  await expect(question).toBeHidden();
});

test('nor does one so slow that a browser counts its halves as two clicks', async ({ context, page }) => {
  await page.goto('/gallery');
  await button(page, 'Ask').press('Enter');
  const answer = button(page, 'Remove');
  // Hovering waits until the answer has stopped moving, so the box measured next is where it
  // stays.
  await answer.hover();
  const { height, width, x, y } = await answer.evaluate((each) => each.getBoundingClientRect().toJSON());
  const place = { x: x + width / 2, y: y + height / 2 };
  const mouse = await context.newCDPSession(page);
  const first = Date.now() / 1000;
  // Timestamps are in seconds, so the two presses are 520 ms apart, and each counts as a first
  // click: the browser sees no double click.
  for (const timestamp of [first, first + 0.52]) {
    for (const type of ['mousePressed', 'mouseReleased'] as const)
      await mouse.send('Input.dispatchMouseEvent', {
        ...place,
        type,
        timestamp,
        button: 'left',
        clickCount: 1,
      });
    // Also keeps the order: the second press is sent only after the question has gone, to the spot
    // where its answer was.
    await expect(page.getByText('Remove this trip?')).toBeHidden();
  }
});

test('the arrow keys scroll a long sheet without a button in it', async ({ page }) => {
  await page.goto('/gallery');
  await button(page, 'Tall sheet').press('Enter');
  const lastLine = page.getByRole('dialog', { name: 'Rules' }).getByText('Your bags travel').last();
  // Makes sure that the sheet is longer than what can be seen; otherwise End would prove nothing.
  await expect(lastLine).not.toBeInViewport();
  await page.keyboard.press('End');
  await expect(lastLine).toBeInViewport();
});

test('a finger that pulls a list down refreshes it, and moves nothing around it', async ({
  context,
  page,
}) => {
  await page.goto('/gallery');
  const row = page.getByText(/^Passenger 1, refreshed/);
  // Scrolled before it is measured, since the same box is the starting point of the finger and
  // what the end is compared with.
  await row.scrollIntoViewIfNeeded();
  const before = await row.boundingBox();
  const { x, y } = before ?? { x: 0, y: 0 };

  const finger = await context.newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove', distance: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: x + 20, y: y + 8 + distance }] });
  await touch('touchStart', 0);
  // Pulls in steps, as a finger does: for a row at y 300 it touches at 308 and moves through 318,
  // 338, 368 and 398 to 428.
  for (const distance of [10, 30, 60, 90, 120]) await touch('touchMove', distance);
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });

  await expect(row).toHaveText('Passenger 1, refreshed 1 times');
  // Polled, because the list may still be gliding back; in the end the row has to be exactly where
  // it was.
  await expect.poll(() => row.boundingBox()).toEqual(before);
});

test('the space bar chooses a tab and an entry of a menu', async ({ page }) => {
  await page.goto('/gallery');
  const tab = page.getByTestId('gallery_Tabs').getByRole('tab', { name: 'Return' }).first();
  await tab.press('Space');
  await expect(tab).toHaveAttribute('aria-selected', 'true');

  await button(page, 'Sort').press('Space');
  await page.getByRole('menuitem').first().press('Space');
  await expect(page.getByText('Chosen: SHARE')).toBeVisible();
  await expect(page.getByRole('menu')).toBeHidden();
});

test('everything comes to rest when the traveller asks for less motion', async ({ page }) => {
  await page.goto('/gallery');
  const moving = () =>
    page.evaluate(() => document.getAnimations().filter(({ playState }) => playState === 'running').length);
  await expect(page.getByTestId('gallery_Skeletons')).toBeAttached();
  // Something has to be moving first, or the zero below would hold without any effect of the
  // setting.
  await expect.poll(moving).toBeGreaterThan(0);
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await expect.poll(moving).toBe(0);
});
