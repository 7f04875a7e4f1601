/*
 * Follows a gold member from the points to the status, the benefits, the levels and the ways to
 * redeem, once for each theme. The benefits and the levels both open from the status, so the walk
 * goes back to it after each.
 */
import { MEMBERS } from '../backend/fixtures/members';
import { button, chooseTheme, expect, logIn, look, THEMES, test } from './journey';

for (const theme of THEMES) {
  test(`a gold member follows the points from the hub, in the ${theme.toLowerCase()} theme`, async ({
    page,
  }) => {
    await chooseTheme(page, theme);
    await logIn(page, MEMBERS.G);
    await expect(page.getByText('of 80k', { exact: true })).toBeVisible();

    await button(page, 'Gold').click();
    // The text may be in the document more than once, and a check on several matches would fail
    // without last().
    await expect(page.getByRole('heading', { name: 'On your way to Platinum' }).last()).toBeVisible();
    await look(page, 'the status');
    await button(page, /^My benefits/).click();
    await expect(page.getByText('Up to 25 kg on each flight').last()).toBeVisible();
    await look(page, 'the benefits of the level');
    await button(page, 'Back').click();
    await button(page, /^All levels/).click();
    await expect(page.getByText('100,000 points or 70 flights')).toBeVisible();
    await look(page, 'all levels');
    await button(page, 'Back').click();
    // The status must be back before the next press, which could otherwise hit the "Back" of the
    // screen that is leaving.
    await expect(button(page, /^All levels/)).toBeVisible();
    await button(page, 'Back').click();

    await button(page, /^Zenqora Rewards/).click();
    await look(page, 'the programme');
    await button(page, 'Your rewards').click();
    await button(page, /^Ways to redeem/).click();
    await expect(page.getByText('Car rental')).toBeVisible();
    await look(page, 'the ways to redeem');
  });
}
