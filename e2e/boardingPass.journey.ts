/*
 * Reads a boarding pass as a gate would: the square code is found in the pixels of a screenshot,
 * decoded, and its first leg compared with what Ana's pass must say. Each theme's test checks her
 * in, scans the pass, then cuts off the API and loads the app anew, so that the later scans depend
 * on what the browser has kept.
 */
import type { Page } from '@playwright/test';
import { decode } from 'bcbp';
import jsQR from 'jsqr';
import { PNG } from 'pngjs';
import { changeTrip } from '../backend/control';
import { button, chooseTheme, expect, look, openTrip, THEMES, test } from './journey';

/** What a reader at the gate makes of the screen. */
async function scan(page: Page) {
  // pngjs gives four bytes for each pixel, red, green, blue and alpha, which is the layout that
  // jsQR takes.
  const { data, height, width } = PNG.sync.read(await page.screenshot());
  // With "dontInvert" just a dark code on a light ground is read, so a code whose colours the dark
  // theme had swapped would fail here.
  const text = jsQR(new Uint8ClampedArray(data), width, height, { inversionAttempts: 'dontInvert' })?.data;
  // A screen without a readable code gives an object with no passenger and no leg instead of an
  // error, so that expect.poll can scan again until the code is drawn.
  const { legs = [], passengerName } = (text && decode(text).data) || {};
  return { passengerName, ...legs[0] };
}

/**
 * Numbers may come padded with zeros: 0047 passes as flight 47, and 024A as seat 24A.
 */
const ANA = {
  passengerName: 'GARCIA/ANA SOFIA',
  operatingCarrierPNR: 'CKIN02',
  departureAirport: 'MEX',
  flightNumber: expect.stringMatching(/^0*47$/),
  seatNumber: expect.stringMatching(/^0?24A$/),
};

for (const theme of THEMES) {
  test(`the gate reads a pass off the screen, also after a restart with no service in reach (${theme})`, async ({
    backend,
    page,
  }) => {
    changeTrip({ code: 'CKIN02', gate: '52' }, backend.world);
    await chooseTheme(page, theme);
    await openTrip(page, 'CKIN02');
    await button(page, 'Check in').last().click();
    await page.getByRole('checkbox').check();
    for (const name of [/^Continue with/, 'Accept and check in', 'View boarding pass'])
      await button(page, name).click();

    await expect(page.getByText('52', { exact: true })).toBeVisible();
    await expect.poll(() => scan(page)).toMatchObject(ANA);
    await look(page, 'the boarding pass');
    const download = page.waitForEvent('download');
    await button(page, 'Add to Apple Wallet').click();
    expect((await download).suggestedFilename()).toMatch(/\.pkpass$/);

    await page.route('**/api/**', (route) => route.abort());
    await page.goto('/');
    const bar = button(page, /View boarding pass/);
    const atHead = button(page, /^Boarding pass MEX/);
    await expect(atHead).toBeVisible();
    // The bar stands in for the pass at the head of Home, so it must be absent at the top and
    // appear once the page has been scrolled.
    await expect(bar).toHaveCount(0);
    // Until the rest of the page has come, there is nothing to scroll.
    await expect(page.getByText('Get more from every trip')).toBeInViewport();
    // The wheel scrolls what lies under the pointer, so the pointer is first put over the page.
    await page.mouse.move(195, 400);
    await page.mouse.wheel(0, 900);
    await expect(bar).toBeVisible();
    await look(page, 'Home with the bar');
    await bar.click();
    await expect.poll(() => scan(page)).toMatchObject(ANA);
    await button(page, 'Show the code full screen').click();
    await expect(page.getByText('ZQ 47 · MEX – CUN · Seat 24A')).toBeVisible();
    await expect.poll(() => scan(page)).toMatchObject(ANA);
    await look(page, 'the code alone');

    await page.goto('/trips');
    await look(page, 'the card with its pass');
    await button(page, /^Boarding pass MEX/).click();
    await expect.poll(() => scan(page)).toMatchObject(ANA);
    await expect(page.getByText('52', { exact: true })).toBeVisible();
  });
}
