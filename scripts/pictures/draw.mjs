/**
 * Draws the app's own pictures into src/core/cms/images, or into the folder that a drawing names.
 * Run it after changing a drawing:
 * node scripts/pictures/draw.mjs [name …]
 */
import { fileURLToPath } from 'node:url';
import { chromium } from '@playwright/test';
import { findChromium } from '../chromium.mjs';
import { drawings } from './drawings.mjs';

const root = fileURLToPath(new URL('../../', import.meta.url));
const wanted = process.argv.slice(2);

const browser = await chromium.launch({ executablePath: findChromium() });
for (const [name, drawing] of Object.entries(drawings)) {
  const { folder = 'src/core/cms/images', width, height, svg, isOpaque = false, scale = 2 } = drawing;
  if (wanted.length > 0 && !wanted.includes(name)) continue;
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: scale });
  await page.setContent(
    `<style>body{margin:0}svg{display:block}</style><svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${svg}</svg>`,
  );
  await page.screenshot(
    isOpaque
      ? { path: `${root}${folder}/${name}.jpg`, type: 'jpeg', quality: 82 }
      : { path: `${root}${folder}/${name}.png`, omitBackground: true },
  );
  await page.close();
}
await browser.close();
