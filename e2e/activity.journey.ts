/*
 * Plays three visits: a member who reads the statement and its choice of months, once per theme; a
 * member who is offered a card; and a guest who is invited to join. The guest's steps build on
 * each other, since an answer given to one invitation has to hold on the screens that follow.
 */
import { MEMBERS } from '../backend/fixtures/members';
import {
  addTrip,
  button,
  chooseTheme,
  expect,
  logIn,
  look,
  openTrip,
  searchTrip,
  THEMES,
  test,
} from './journey';

for (const theme of THEMES) {
  test(`a member reads their statement in the ${theme.toLowerCase()} theme`, async ({ page }) => {
    await chooseTheme(page, theme);
    await logIn(page, MEMBERS.G);

    await button(page, /^Activity/)
      .first()
      .click();
    await expect(page.getByText('+500 qualifying')).toBeVisible();
    await look(page, 'the statement');
    await page.getByText('MEX – GDL').click();
    await expect(page.getByText('1390000012346')).toBeVisible();
    await look(page, 'a movement');
    await page.keyboard.press('Escape');
    await button(page, /^Choose the months/).click();
    await expect(button(page, 'Show activity')).toBeEnabled();
    await look(page, 'the choice of months');
    // Left edge of the option that has the focus. ArrowUp and then ArrowDown must leave it as it
    // was, so the focus moves within one column of the list and never sideways.
    const left = async () => (await page.locator('[role=option]:focus').boundingBox())?.x;
    const column = await left();
    for (const key of ['ArrowUp', 'ArrowDown']) {
      await page.keyboard.press(key);
      expect(await left()).toBe(column);
    }
  });
}

test('a member without a card of ours is offered one', async ({ context, page }) => {
  await logIn(page, MEMBERS.G);
  await page.getByRole('tab', { name: 'Cards' }).click();
  await expect(page.getByText('Earn points wherever you pay')).toBeVisible();
  await look(page, 'the promotion of the cards');
  // The wait begins before the click, because a tab that opens at once would be missed by a later
  // one.
  const tab = context.waitForEvent('page');
  await button(page, 'Apply for a card').click();
  expect((await tab).url()).toContain('cards/apply');
});

test('a guest who travels alone is invited to join, with the trip and after check-in', async ({ page }) => {
  await page.goto('/trips');
  await button(page, 'Add a trip').click();
  await searchTrip(page, 'JOIN32');
  await expect(page.getByText('This trip could earn you points')).toBeVisible();
  await look(page, 'the invitation to join');
  await button(page, 'Not now').click();
  await addTrip(page, 'RTOK01');
  // "Not now" was said to JOIN32, and has to keep the invitation away from the trip that is added
  // next as well.
  await expect(page.getByText('This trip could earn you points')).toHaveCount(0);

  await openTrip(page, 'CKIN02');
  await button(page, 'Check in').last().click();
  await page.getByRole('checkbox').check();
  await button(page, /^Continue with/).click();
  await button(page, 'Accept and check in').click();
  await expect(page.getByText('points for this trip')).toBeVisible();
  await page.getByRole('button', { name: /^Join/ }).click();
  await expect(page).toHaveURL(/profile/);
  await page.goBack();
  // Following the invitation counts as an answer to it: after the way back from the profile, the
  // points are no longer offered.
  await expect(page.getByText('points for this trip')).toHaveCount(0);
});
