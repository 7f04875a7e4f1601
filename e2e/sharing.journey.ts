/*
 * Follows a member's benefits from two sides: given to companions from within a trip, and a free
 * bag taken from the profile to a trip that can use it. Both tests log in first and end on the
 * baggage screen, where the number of matching labels tells whether the benefit arrived.
 */
import { addTrip, button, chooseTheme, expect, logIn, look, openTrip, test } from './journey';

test('a member shares benefits with two companions, one of whom lacked a number', async ({
  backend,
  page,
}) => {
  await chooseTheme(page, 'Light');
  await logIn(page);
  await openTrip(page, 'SHAR21');
  await button(page, 'Share benefits').click();
  await expect(page.getByRole('heading', { name: 'Who gets your benefits?' })).toBeVisible();
  await look(page, 'the choice of companions');
  await button(page, 'Add').click();
  await page.getByRole('textbox', { name: 'Member number' }).fill('500654322');
  await look(page, 'the form for a member number');
  await button(page, 'Add the number').click();
  await page.getByRole('checkbox', { name: /^Pedro Garcia/ }).click();
  await page.getByRole('checkbox', { name: /^Luis Garcia/ }).click();
  await button(page, 'Share with 2 companions').click();
  await expect(page.getByText('Luis and Pedro have your benefits on this trip.')).toBeVisible();
  await look(page, 'the shared benefits');
  // Two companions must cost one write together, not one each.
  expect(backend.calls('updateRemarks')).toHaveLength(1);

  await button(page, 'Redeem bags').click();
  await expect(page.getByText('Shared benefit')).toHaveCount(2);
});

test('a free bag finds its trip', async ({ page }) => {
  await chooseTheme(page, 'Dark');
  await logIn(page);
  await page.goto('/trips');
  await addTrip(page, 'STBY11');
  await addTrip(page, 'TIER16');
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, /^Zenqora Rewards/).click();
  await button(page, 'Use it on a trip').first().click();
  await expect(page.getByRole('heading', { name: 'Which trip is your free bag for?' })).toBeVisible();

  // Counting starts at zero, so this is the second refusal on the list; at least two choices can't
  // take the bag.
  await button(page, 'Why not?').nth(1).click();
  await expect(page.getByText('Standby trips have no free bag')).toBeVisible();
  await look(page, 'why a trip can’t take the bag');
  await page.keyboard.press('Escape');
  // A click fails when its locator matches more than one element, so this line also proves that
  // exactly one trip can be picked.
  await page.getByRole('radio', { disabled: false }).click();
  await look(page, 'the trips for a free bag');
  await button(page, 'Continue to baggage').click();
  await expect(page.getByText('Get it free')).toHaveCount(2);
});
