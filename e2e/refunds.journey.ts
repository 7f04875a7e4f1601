/*
 * Follows a refund from the choice of a ticket to its payout, then tries to return to it through
 * the browser's history and through the trip. The payout is recorded in the list of charges as a
 * negative amount, so 2,500 refunded appears as -2500.
 */
import { charges } from '../backend/payments/charge';
import { button, expect, goBackTo, logIn, look, openTrip, test } from './journey';

test('a refund is chosen, paid out once, and cannot be gone back into', async ({ backend, page }) => {
  await logIn(page);
  await openTrip(page, 'CANC29');
  await page.getByTestId('manage_refund').click();

  await expect(page.getByRole('heading', { name: 'Whose ticket do you want to refund?' })).toBeVisible();
  await look(page, 'the tickets to refund');
  await expect(button(page, 'Continue')).toBeDisabled();
  await page.getByRole('checkbox', { name: 'Luis Garcia' }).click();
  await expect(page.getByTestId('refundTotal')).toContainText('$2,500.00 MXN');
  // "Confirm refund" comes in the place of "Continue".
  await button(page, 'Continue').dblclick();

  // This heading shows that the second press of the double click didn't confirm the refund.
  await expect(page.getByRole('heading', { name: 'How would you like your refund?' })).toBeVisible();
  await look(page, 'the ways to be refunded');
  await button(page, 'Confirm refund').click();

  await expect(page.getByText('Card ending in 1234')).toBeVisible();
  await look(page, 'the refund');
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'How would you like your refund?' })).toHaveCount(0);
  await expect(page).toHaveURL('/');
  await goBackTo(page, button(page, 'Add a trip'));
  // toEqual compares the whole list, so a second payout would fail here.
  expect(backend.world.of(charges).map(({ amount }) => amount)).toEqual([-2500]);

  await openTrip(page, 'CANC29');
  await page.getByTestId('manage_refund').click();
  await expect(page.getByText('Already refunded')).toBeVisible();
});
