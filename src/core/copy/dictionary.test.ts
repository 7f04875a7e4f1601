import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { LANGUAGE_CODES } from './languages';

const TEXTS = join(__dirname, 'texts');

// The areas are spread into one record, where the later of two texts would win without a word.
test.each(LANGUAGE_CODES)('no copy id stands in two files of %s', (language) => {
  const filesOf = new Map<string, string[]>();
  for (const file of readdirSync(TEXTS).filter((name) => name.endsWith(`.${language}.ts`))) {
    const ids = Object.values<object>(require(join(TEXTS, file))).flatMap(Object.keys);
    for (const id of ids) filesOf.set(id, [...(filesOf.get(id) ?? []), file]);
  }
  expect(filesOf.size).toBeGreaterThan(0);
  expect([...filesOf].filter(([, files]) => files.length > 1)).toEqual([]);
});
