// What the app takes for a text's least width has to be enough in the typeface itself.
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { english } from '../src/core/copy/english';
import { englishAtStart } from '../src/core/copy/englishAtStart';
import { spanish } from '../src/core/copy/spanish';
import { spanishAtStart } from '../src/core/copy/spanishAtStart';
import { wholeParts } from '../src/design-system/components/text/copyTags';
import { leastWidthOf } from '../src/design-system/components/text/leastWidth';
import { wholePairs } from '../src/design-system/components/text/wholePairs';
import { breakLines } from './screen/text';

/**
 * Amounts, routes and codes that are made while the app runs and so don't stand in the copy. The
 * wide letters of "WMM – MWW" press hardest on the estimate.
 */
const AMOUNTS = ['$1,500 MXN', '$12,345.00 MXN', '1,234,567 points', 'MEX – CUN', 'ZQ 4711', 'WMM – MWW'];

test('no text of the app breaks within a word at its least width', () => {
  const texts = [english, englishAtStart, spanish, spanishAtStart]
    .flatMap((area) => Object.values(area))
    .map((text) => text.replace(/<\/?\w+>/g, ''))
    .filter((text) => !/https?:|@/.test(text));
  for (const face of ['400Regular', '600SemiBold', '700Bold'])
    for (const text of [...AMOUNTS, ...texts]) {
      // A size of 100 makes the factor in the next step easy to read.
      const look = { fontFamily: `PlusJakartaSans_${face}`, fontSize: 100, fontVariant: ['tabular-nums'] };
      // leastWidthOf answers in multiples of the letter size, so 4.2 would mean 420 here.
      const width = 100 * leastWidthOf(text);
      // Joined as the app joins them, since parts that stay whole need more room than single
      // words.
      const words = wholePairs(wholeParts(text));
      const isBroken = breakLines([{ text: words, look }], width).some((line) => line.isBroken);
      // The message names text and face, as one test covers all of them.
      assert.equal(isBroken, false, `"${text}" in ${face}`);
    }
});
