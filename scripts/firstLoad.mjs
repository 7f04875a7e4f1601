// How much a browser loads before it can show the first screen. Run by itself, it fails when that is too much.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { gzipSync } from 'node:zlib';

/** Bytes, compressed. */
export const MOST_FOR_FIRST_LOAD = 650_000;

/** The compressed size of an exported page and of the scripts that it starts with. */
export function measureFirstLoad(output) {
  const html = readFileSync(join(output, 'index.html'), 'utf8');
  const scripts = [...html.matchAll(/<script[^>]* src="([^"]+)"/g)].map(([, path]) => path);
  if (scripts.length === 0) throw new Error(`The page in ${output} loads no script.`);
  return ['index.html', ...scripts]
    .map((path) => gzipSync(readFileSync(join(output, path))).length)
    .reduce((sum, size) => sum + size);
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const size = measureFirstLoad(process.argv[2]);
  console.log(`The first load has ${size} bytes compressed; it may have ${MOST_FOR_FIRST_LOAD}.`);
  process.exitCode = size <= MOST_FOR_FIRST_LOAD ? 0 : 1;
}
