import type { Page } from '@playwright/test';
import jsQR from 'jsqr';
import { PNG } from 'pngjs';

/** What a reader that is held to the screen gets of the square code on it. */
export async function readCode(page: Page): Promise<string | undefined> {
  const { data, height, width } = PNG.sync.read(await page.screenshot());
  return jsQR(new Uint8ClampedArray(data), width, height, { inversionAttempts: 'dontInvert' })?.data;
}
