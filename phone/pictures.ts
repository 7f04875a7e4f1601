/*
 * Writes each SVG into the folder as a PNG screenshot if a Chromium executable is found, and as
 * the plain SVG otherwise. One page, drawn at double density, serves the pictures in turn.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { findChromium } from '../scripts/chromium.mjs';

/** Draws the screens of a road into a folder, numbered in their order. */
export async function savePictures(folder: string, pictures: { name: string; svg: string }[]): Promise<void> {
  const executablePath = findChromium();
  mkdirSync(folder, { recursive: true });
  const browser = executablePath ? await chromium.launch({ executablePath }) : undefined;
  const page = await browser?.newPage({ deviceScaleFactor: 2 });
  for (const [index, { name, svg }] of pictures.entries()) {
    // The number keeps files in order and apart even if two names are equal: index 0 gives "01".
    // The cut to 60 characters comes before the extension, which so stays whole.
    const file = `${String(index + 1).padStart(2, '0')} ${name.replace(/[^\p{L}\p{N} ]+/gu, '')}`.slice(
      0,
      60,
    );
    if (!page) {
      writeFileSync(join(folder, `${file}.svg`), svg);
      continue;
    }
    const [, width = 0, height = 0] = (/width="(\d+)" height="(\d+)"/.exec(svg) ?? []).map(Number);
    await page.setViewportSize({ width, height });
    await page.setContent(`<style>body { margin: 0 } svg { display: block }</style>${svg}`);
    await page.screenshot({ path: join(folder, `${file}.png`) });
  }
  await browser?.close();
}
