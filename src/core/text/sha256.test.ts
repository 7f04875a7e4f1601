/*
 * Compares the digests with those of Node.
 */
import { createHash } from 'node:crypto';
import { sha256 } from './sha256';

test('agrees with the system’s own, at each length up to two blocks', () => {
  // "ñ" takes two bytes in UTF-8, so 129 characters make 172 bytes.
  const texts = Array.from({ length: 130 }, (_, length) => 'ñ7Z'.repeat(length).slice(0, length));
  const expected = texts.map((text) => createHash('sha256').update(text).digest('hex'));
  expect(texts.map(sha256)).toEqual(expected);
});
