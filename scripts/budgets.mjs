// How much a browser loads before it can show a screen. Run by itself on an export, it fails when that is too much.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { gzipSync } from 'node:zlib';

// Bytes, compressed. This is the most that the whole app may have.
const MOST_FOR_FIRST_LOAD = 470_000;
const MOST_FOR_SHARED_CODE = 250_000;

const sizeOf = (output, path) => gzipSync(readFileSync(join(output, path))).length;

function sizeOfNamed(output, pattern) {
  const paths = [...readFileSync(join(output, 'index.html'), 'utf8').matchAll(pattern)];
  if (paths.length === 0) throw new Error(`The page in ${output} has nothing like ${pattern}.`);
  return paths.reduce((sum, [, path]) => sum + sizeOf(output, path), 0);
}

/** An exported page and the scripts that it starts with. */
export const measureFirstLoad = (output) =>
  sizeOf(output, 'index.html') + sizeOfNamed(output, /<script[^>]* src="([^"]+)"/g);

/** Of the code that lazy chunks have in common, the most that one of them waits for. */
function measureSharedCode(output) {
  const pieces = [
    ...readFileSync(join(output, 'index.html'), 'utf8').matchAll(/href="([^"]+)" data-needed-by="([^"]+)"/g),
  ];
  if (pieces.length === 0) throw new Error(`The page in ${output} names no shared code.`);
  const waits = new Map();
  for (const [, path, users] of pieces) {
    const size = sizeOf(output, path);
    for (const user of users.split(' ')) waits.set(user, (waits.get(user) ?? 0) + size);
  }
  return Math.max(...waits.values());
}

export const budgets = [
  { name: 'First load', measure: measureFirstLoad, most: MOST_FOR_FIRST_LOAD },
  { name: 'Shared code of one lazy screen', measure: measureSharedCode, most: MOST_FOR_SHARED_CODE },
];

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  for (const { name, measure, most } of budgets) {
    const size = measure(process.argv[2]);
    console.log(`${name}: ${size} bytes compressed; it may have ${most}.`);
    if (size > most) process.exitCode = 1;
  }
}
