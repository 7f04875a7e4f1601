import { MEMBERS } from '../backend/fixtures/members';
import { button, chooseTheme, expect, logIn, look, THEMES, test } from './journey';

for (const theme of THEMES)
  test(`a member follows an offer to the search for it, in the ${theme} theme`, async ({ page }) => {
    await chooseTheme(page, theme);
    await logIn(page, MEMBERS.G);
    await page.goto('/');
    const offer = page.getByRole('button', { name: /Cancún/ });
    await expect(offer).toContainText('$1,899 MXN');
    await expect(page.getByRole('heading', { name: 'For you' })).toBeVisible();
    await look(page, 'Home with offers');

    await offer.click();
    await page.getByRole('button', { name: /CUN/ }).click();
    await expect(page.getByRole('heading', { name: 'Recommended for you' })).toBeVisible();
    await look(page, 'recommended destinations');

    await page.goto('/');
    await button(page, /Get to know the app/).click();
    await expect(page.getByRole('heading', { name: 'Your whole trip at hand' })).toBeVisible();
    await look(page, 'what the app does');
  });
