/*
 * Turns between a member's two cards, once per theme, and tells by the amount on show which one is
 * in front. The second card has a benefit that is used up, the first one has a benefit that leads
 * to the booking; that comes last because it leaves the cards.
 */
import { MEMBERS } from '../backend/fixtures/members';
import { button, chooseTheme, expect, logIn, look, THEMES, test } from './journey';

for (const theme of THEMES) {
  test(`a member with two co-brand cards looks at both, in the ${theme.toLowerCase()} theme`, async ({
    page,
  }) => {
    await chooseTheme(page, theme);
    await logIn(page, MEMBERS.ORO);
    await page.getByRole('tab', { name: 'Cards' }).click();
    await expect(page.getByText('$148,300 MXN')).toBeVisible();
    await look(page, 'the cards section');

    await button(page, 'Next card').first().click();
    await expect(page.getByText('$55,440 MXN')).toBeVisible();
    // Hidden elements count too, so the first card's amount has to leave the page and not just
    // slide out of sight.
    await expect(page.getByText('$148,300 MXN')).toHaveCount(0);
    await button(page, /15% off a flight/).click();
    await expect(page.getByText('It renews on')).toBeVisible();
    await expect(button(page, 'Already used')).toBeDisabled();
    await look(page, 'a benefit that was used');
    await button(page, 'Close').last().click();

    // The 25% benefit is looked for on the first card, so the second has to make way again.
    await button(page, 'Previous card').first().click();
    await button(page, /25% off a flight/).click();
    await button(page, 'Book a flight').click();
    await expect(page).toHaveURL(/booking/);
  });
}
