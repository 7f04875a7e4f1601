/*
 * Leads a gold member, once per theme, from the hub to the comparison of the levels and on to what
 * points can buy. The ways out of the rewards differ: the shop asks first and is cancelled, the
 * hotels open in a tab of their own, and the flights take over the page, which is why they come
 * last.
 */
import { MEMBERS } from '../backend/fixtures/members';
import { button, chooseTheme, expect, logIn, look, THEMES, test } from './journey';

for (const theme of THEMES) {
  test(`a gold member looks at the levels and at what points can buy, in the ${theme.toLowerCase()} theme`, async ({
    context,
    page,
  }) => {
    await chooseTheme(page, theme);
    await logIn(page, MEMBERS.G);

    const levels = page.getByRole('heading', { name: 'Compare the levels' });
    // The next check asks for the viewport and not just for presence in the page, so the levels
    // are scrolled to first.
    await levels.scrollIntoViewIfNeeded();
    await expect(page.getByText('From 50,000 points')).toBeInViewport();
    await look(page, 'the hub with its benefits');

    await button(page, 'See all').click();
    await expect(page.getByText('38,000 qualifying points to go')).toBeVisible();
    await look(page, 'the benefits of the levels');
    await button(page, 'Back').click();

    await page.getByText('Use your points').first().click();
    await look(page, 'the rewards');
    await button(page, 'Go to the shop').click();
    await expect(page.getByText('Continue on our website')).toBeVisible();
    await button(page, 'Cancel').click();
    const tab = context.waitForEvent('page');
    await button(page, 'See the hotels').click();
    expect((await tab).url()).toContain('rewards/hotels');
    // The hotels went to another tab, so this page must still stand at the rewards, where the next
    // click needs it.
    await expect(button(page, 'See the hotels')).toBeVisible();
    await button(page, 'Find a flight').click();
    await expect(page).toHaveURL(/booking/);
  });
}
