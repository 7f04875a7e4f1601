import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const ROOT = join(__dirname, '..');
const TYPES: Record<string, string> = {
  svg: 'image/svg+xml',
  jpg: 'image/jpeg',
  png: 'image/png',
  webp: 'image/webp',
};

/** Android's projects name an image by its path: src_core_cms_images_loginhero. */
const byAndroidName = new Map(
  readdirSync(join(ROOT, 'src'), { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.(jpg|png|webp)$/.test(file))
    .map((file) => [
      `src/${file}`
        .replace(/\.\w+$/, '')
        .replace(/\W/g, '_')
        .toLowerCase(),
      `src/${file}`,
    ]),
);

/** An image of the app, or one that the phone has stored, as an address that holds it whole. */
export function readImage(uri: string, stored: Map<string, Uint8Array>): string | undefined {
  if (uri.startsWith('data:')) return uri;
  const path = byAndroidName.get(uri) ?? uri.replace(/^file:\/\/\/app\/assets\//, '');
  const file = join(ROOT, path);
  const content = stored.get(uri) ?? (existsSync(file) ? readFileSync(file) : undefined);
  const type = TYPES[path.split('.').at(-1) ?? ''];
  return content && type && `data:${type};base64,${Buffer.from(content).toString('base64')}`;
}
