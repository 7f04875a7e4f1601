/*
 * Drives the seat map in a browser: one seat is taken with a member's benefit, a second is chosen
 * for a companion at a price, and the map is then left without saving.
 */
import { button, expect, look, test } from './journey';

test('a benefit takes one seat, and another goes into the cart, which is not left unasked', async ({
  page,
}) => {
  await page.goto('/reravozoz/SEAT24/garcia');
  await page.getByTestId('manage_seats').click();
  await button(page, 'Choose seats').click();
  await button(page, /^Seat 20A/).click();
  await button(page, 'Use my benefit for 20A').click();
  await expect(button(page, /^Seat 20A.*Assigned to Ana/)).toBeVisible();

  await page.getByRole('radio', { name: 'Luis · 24B' }).click();
  await button(page, /^Seat 18A/).click();
  await button(page, 'Choose 18A').waitFor();
  await look(page, 'a seat and its price');
  await button(page, 'Choose 18A').click();
  await expect(page.getByTestId('seatmap_total')).toContainText('$199 MXN');
  await look(page, 'the seat map');

  // The priced choice of 18A is still unsaved here, so going back first raises a question.
  // Afterwards the trip shows 20A, taken with the benefit, and Luis still in 24B.
  await page.goBack();
  await button(page, 'Leave without saving').click();
  await expect(button(page, /MEX – CUN.*20A.*24B/)).toBeVisible();
});
