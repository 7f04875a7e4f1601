/*
 * Walks a signed-in member from an offer on Home to the recommended destinations, and then from
 * Home to the presentation of the app, once for each theme. The theme and the login are set before
 * Home is opened.
 */
import { MEMBERS } from '../backend/fixtures/members';
import { button, chooseTheme, expect, logIn, look, THEMES, test } from './journey';

for (const theme of THEMES)
  test(`a member follows an offer to the search for it, in the ${theme} theme`, async ({ page }) => {
    await chooseTheme(page, theme);
    await logIn(page, MEMBERS.G);
    await page.goto('/');
    await expect(page.getByText('$1,899 MXN')).toBeVisible();
    await expect(page.getByRole('heading', { name: 'For you' })).toBeVisible();
    await look(page, 'Home with offers');

    await button(page, 'Fly to Cancún').click();
    await page.getByRole('button', { name: /CUN/ }).click();
    await expect(page.getByRole('heading', { name: 'Recommended for you' })).toBeVisible();
    await look(page, 'recommended destinations');

    // A fresh load of Home leaves the search behind, so the second walk doesn't depend on where
    // the first one ended.
    await page.goto('/');
    await button(page, /Get to know the app/).click();
    await expect(page.getByRole('heading', { name: 'Your whole trip in one place' })).toBeVisible();
    await look(page, 'what the app does');
  });
