/*
 * Uses the app by keyboard: one long walk from adding a trip to changing a passenger's contact and
 * back, then shorter journeys about where the focus goes, whether it can be seen and what a held
 * key does. tabTo moves the focus with Tab as a person would, and enter adds the key press. Steps
 * go on from where the one before left the focus, so a lost focus often shows as a failure in the
 * next step.
 */
import type { Locator, Page } from '@playwright/test';
import { button, chooseFromMenu, expect, holdCalls, openTrip, test } from './journey';

/** Presses Tab until the control has the focus; one that Tab never reaches fails the journey. */
async function tabTo(page: Page, control: Locator): Promise<void> {
  await expect(control).toBeVisible();
  const hasFocus = () => control.evaluate((element) => element === document.activeElement);
  // The focus is looked at before each press, so a control that has it already costs none. After
  // 40 presses the loop gives up and the expectation below fails.
  for (let presses = 0; presses < 40 && !(await hasFocus()); presses += 1) await page.keyboard.press('Tab');
  await expect(control).toBeFocused();
}

async function enter(page: Page, control: Locator): Promise<void> {
  await tabTo(page, control);
  // Pressed on the page and not on the locator, because the locator's own press would focus the
  // control first and so hide that Tab cannot reach it.
  await page.keyboard.press('Enter');
}

const field = (page: Page, name: string | RegExp): Locator => page.getByRole('textbox', { name });
const tab = (page: Page, name: string): Locator => page.getByRole('tab', { name, exact: true });

test('the main road is walked by keyboard alone', async ({ page }) => {
  const { keyboard } = page;
  await page.goto('/');

  await test.step('add a trip: Enter searches, once', async () => {
    await tabTo(page, tab(page, 'My trips'));
    await keyboard.press('Space');
    await enter(page, button(page, 'Add a trip'));
    await tabTo(page, field(page, /^Reservation code/));
    // Code in lower case, and below a name without its accent and with a space after it: the
    // search has to find the trip all the same.
    await keyboard.type('rtok01');
    await tabTo(page, field(page, 'Last name'));
    await keyboard.type('Garcia ');

    const searches: string[] = [];
    page.on('request', (request) => request.url().includes('getReservation') && searches.push(request.url()));
    // While the answer is held back the search stays under way, so the later presses of Enter
    // surely fall within it. Without this a quick answer could close the form before them.
    const release = await holdCalls(page, '**/getReservation*');
    // The first two presses follow each other at once, perhaps before the button is disabled; the
    // third comes when it surely is. Together they may send one search.
    await keyboard.press('Enter');
    await keyboard.press('Enter');
    await expect(button(page, 'Find my trip')).toBeDisabled();
    await keyboard.press('Enter');
    await expect.poll(() => searches).toHaveLength(1);
    release();
  });

  // Takes the trip's name and code in either order. It is declared outside the steps because the
  // last one expects the focus back on this card.
  const card = button(page, /Los Angeles.*RTOK01|RTOK01.*Los Angeles/);
  await test.step('open it, and go from leg to leg', async () => {
    await enter(page, card);
    await tabTo(page, tab(page, 'Departure'));
    // One arrow key has to do both: move the focus to the other tab and select it.
    await keyboard.press('ArrowRight');
    await expect(tab(page, 'Return')).toBeFocused();
    await expect(tab(page, 'Return')).toHaveAttribute('aria-selected', 'true');
  });

  await test.step('its details open with Enter and close with Escape', async () => {
    const details = page.getByRole('link', { name: 'Details' });
    await enter(page, details);
    await expect(page.getByText('Wi-Fi').first()).toBeVisible();
    await keyboard.press('Escape');
    await expect(details).toBeFocused();
  });

  const passenger = button(page, /Ana Sofia Garcia/);
  await test.step('change the contact of a passenger', async () => {
    await enter(page, passenger);
    await enter(page, button(page, /Change email or phone/));
    await tabTo(page, field(page, 'Email'));
    await keyboard.type('ana@example.org');

    const code = field(page, 'Code');
    await enter(page, code);
    await tabTo(page, field(page, 'Search by name'));
    await keyboard.type('Spain');
    // Enter in the search field takes the country found, with no step into the list. The focus
    // then returns to the code, from where Tab goes on to the phone number.
    await keyboard.press('Enter');
    await expect(code).toHaveValue('+ 34');
    await expect(code).toBeFocused();

    await tabTo(page, field(page, 'Phone number'));
    await keyboard.type('612345678');
    await enter(page, button(page, 'Save'));
    // Hidden copies of the address are left out, since the expectation refuses more than one
    // match.
    await expect(page.getByText('ana@example.org').filter({ visible: true })).toBeVisible();
  });

  await test.step('go back, each time to what led away', async () => {
    await enter(page, button(page, 'Back'));
    await expect(passenger).toBeFocused();
    await enter(page, button(page, 'Back'));
    await expect(card).toBeFocused();
  });
});

test('a list is opened, left and chosen from by keyboard', async ({ page }) => {
  const { keyboard } = page;
  await page.goto('/profile');
  await tab(page, 'Sign up').click();
  await button(page, /Quick sign-up/).click();
  const gender = button(page, /^Gender/);
  await enter(page, gender);
  await expect(page.getByRole('option', { name: 'Female' })).toBeFocused();
  await keyboard.press('ArrowDown');
  // Forwards twice and back once: after each press exactly one element within the dialog has the
  // focus, so Tab cannot wander to the page behind.
  for (const key of ['Tab', 'Tab', 'Shift+Tab']) {
    await keyboard.press(key);
    await expect(page.getByRole('dialog').locator(':focus')).toHaveCount(1);
  }
  await keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(gender).toBeFocused();

  await keyboard.press('Space');
  await expect(page.getByRole('option', { name: 'Female' })).toBeFocused();
  // Typed letters go to the option that starts with them: "mal" leads to Male, although Female
  // contains it as well. For the same reason the name below is matched exactly.
  await keyboard.type('mal');
  await expect(page.getByRole('option', { name: 'Male', exact: true })).toBeFocused();
  await keyboard.press('Enter');
  await expect(gender).toContainText('Male');
});

test('the focus shows on all four sides of a control at the edge of the window or of a card', async ({
  page,
}) => {
  await openTrip(page, 'CKIN02');
  await enter(page, button(page, 'Back'));
  for (const control of [button(page, /Cancún.*CKIN02|CKIN02.*Cancún/), tab(page, 'Home')]) {
    await tabTo(page, control);
    const { x = 0, y = 0, width = 0, height = 0 } = (await control.boundingBox()) ?? {};
    // Left, right, top and bottom. A box at 16, 100 that is 300 wide and 50 high gives 16, 125
    // then 316, 125 then 166, 100 and 166, 150.
    const middles = [
      [x, y + height / 2],
      [x + width, y + height / 2],
      [x + width / 2, y],
      [x + width / 2, y + height],
    ] as const;
    const sides = async () => {
      const pictures: Buffer[] = [];
      for (const [x, y] of middles) {
        // Eight pixels square around the middle of a side, so four lie outside the control and
        // four inside; a frame on either side of the edge is caught.
        pictures.push(await page.screenshot({ clip: { x: x - 4, y: y - 4, width: 8, height: 8 } }));
      }
      return pictures;
    };
    const framed = await sides();
    await control.blur();
    const plain = await sides();
    // Equal pictures mean that the focus changed nothing on that side, so not one of the four may
    // be equal.
    expect(framed.map((side, index) => side.equals(plain[index] as Buffer))).not.toContain(true);
  }
});

test('the focus does not hide beneath the tabs that stay at the top of a trip', async ({ page }) => {
  await openTrip(page, 'RTOK01');
  // Tabbing this far scrolls the trip, so that the tabs are measured where they stay at the top.
  await tabTo(page, button(page, 'Need a ride to the airport?'));
  const tabs = await tab(page, 'Return').boundingBox();
  const refund = button(page, 'Refund');
  // Puts the tile at the very top, where the tabs would cover it. Coming back to it with Shift+Tab
  // then has to scroll it clear.
  await refund.evaluate((tile) => tile.scrollIntoView());
  await button(page, /Ana Sofia Garcia/).focus();
  await page.keyboard.press('Shift+Tab');
  await expect(refund).toBeFocused();
  // Without a box for the tabs the sum is NaN, which no number exceeds, so the journey fails
  // instead of comparing with zero.
  expect((await refund.boundingBox())?.y).toBeGreaterThan((tabs?.y ?? 0) + (tabs?.height ?? Number.NaN));
});

test('Enter that is held down presses once', async ({ page }) => {
  await openTrip(page, 'CKIN02');
  await tabTo(page, button(page, 'More options'));
  const first = page.getByRole('menuitem', { name: 'Share trip' });
  await page.keyboard.down('Enter');
  await expect(first).toBeFocused();
  // A second down without an up between them is sent as a repeat of the held key. Had it chosen
  // Share trip, the menu would not be there for the arrow key below.
  await page.keyboard.down('Enter');
  await page.keyboard.up('Enter');
  await page.keyboard.press('ArrowDown');
  await expect(page.getByRole('menuitem', { name: 'Refresh' })).toBeFocused();
});

test('arrows go from choice to choice', async ({ page }) => {
  await page.goto('/more/display');
  await tabTo(page, page.getByRole('radio', { name: 'English' }));
  await page.keyboard.press('ArrowDown');
  // Asks for the focus and the choice at once, as an arrow key among radio buttons moves both.
  await expect(page.getByRole('radio', { name: 'Español', checked: true })).toBeFocused();
});

test('a toast leaves the header free', async ({ page }) => {
  await openTrip(page, 'CKIN02');
  await chooseFromMenu(page, 'Refresh');
  const toast = page.getByRole('alert').filter({ hasText: 'Your trip is up to date' });
  await expect(toast).toBeVisible();
  const [back, card] = [await button(page, 'Back').boundingBox(), await toast.boundingBox()];
  expect(card?.y).toBeGreaterThanOrEqual((back?.y ?? 0) + (back?.height ?? Number.NaN));
});
