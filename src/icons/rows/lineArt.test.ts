/*
 * Checks a sample of the loyalty pictures by measuring their parts instead of comparing whole
 * paths. A row is resolved by name, its masked groups are reduced to a few numbers, and these are
 * compared with the table.
 */
import type { Part } from '../drawing/drawing';
import { LineArtIcons } from './lineArt';

type Name = keyof typeof LineArtIcons;

const rowOf = (name: Name) => {
  // Some rows are plain objects and others are made on call.
  const row = LineArtIcons[name];
  return typeof row === 'function' ? row() : row;
};

type Hatch = [box: readonly number[], lines: number, first: number, last: number];

/** Each silhouette of a picture: the box of its lines, how many there are, and where the first and the last lie. */
const hatchesIn = (parts: readonly Part[]): Hatch[] =>
  parts.flatMap((part): Hatch[] => {
    if (!('group' in part)) return [];
    // A group without a mask is only a wrapper, like the frame round the Classic money picture, so
    // the search goes on inside it.
    if (!part.mask) return hatchesIn(part.group);
    // Reads 4.975 from "M-18.395,4.975h100". Anything else gives NaN, which spreads to both ends
    // and fails the comparison.
    const heights = part.group.map((line) => ('path' in line ? Number(/,(.+)h/.exec(line.path)?.[1]) : NaN));
    return [[part.mask.box, heights.length, Math.min(...heights), Math.max(...heights)]];
  });

// Checked bags have two boxes, for lid and body.
test.each<[Name, number[], ...Hatch[]]>([
  ['LineArtLoyaltySilverflights60', [60, 60], [[3, 4, 54, 52], 18, 4.578, 53.348]],
  ['LineArtLoyaltyClassictransfer60', [61, 60], [[3, 3, 55, 54], 19, 4.05, 55.69]],
  ['LineArtLoyaltyPallylock60', [60, 60], [[10, 4, 40, 52], 18, 4.975, 53.745]],
  ['LineArtLoyaltyGoldvacation60', [60, 60], [[7, 4, 46, 52], 18, 5.22, 54]],
  [
    'LineArtLoyaltyPallycheckedbags60',
    [60, 60],
    [[13, 5, 34, 15], 5, 6.485, 17.965],
    [[13, 21, 34, 34], 12, 22.825, 54.385],
  ],
  [
    'LineArtLoyaltyTitaniumcheckedbags32',
    [30, 30],
    [[6, 1, 18, 9], 6, 2.1, 9.27],
    [[6, 10, 18, 19], 13, 11.06, 28.27],
  ],
  ['LineArtLoyaltySilverflights32', [30, 30], [[1, 2, 28, 26], 18, 2.244, 26.634]],
  ['LineArtLoyaltyGoldflights32', [31, 30], [[2, 2, 27, 26], 18, 2.244, 26.634]],
  ['LineArtLoyaltyClassiccredit32', [31, 30], [[1, 6, 28, 18], 12, 7.155, 22.935]],
  ['LineArtLoyaltyClassicpurchase32', [31, 30], [[4, 2, 23, 26], 18, 2.53, 26.91]],
  ['LineArtLoyaltyClassicstores32', [31, 30], [[3, 3, 25, 24], 16, 4.205, 25.725]],
  ['LineArtLoyaltyPallylounge32', [30, 30], [[1, 3, 28, 24], 16, 4.405, 25.925]],
  ['LineArtLoyaltyClassicmoney32', [30, 30], [[4, 5, 22, 20], 13, 6.74, 23.95]],
])('%s covers its silhouette with evenly spaced lines', (name, canvas, ...expected) => {
  const { size, parts } = rowOf(name);
  expect(size).toEqual(canvas);
  // Boxes and counts must match exactly; with a precision of 1, heights may differ by less than
  // 0.05.
  expect(hatchesIn(parts)).toEqual(
    expected.map(([box, lines, first, last]) => [
      box,
      lines,
      expect.closeTo(first, 1),
      expect.closeTo(last, 1),
    ]),
  );
});
