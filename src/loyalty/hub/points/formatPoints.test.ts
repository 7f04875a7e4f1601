/*
 * Pins rounding, the decimal comma and the empty result for non-numbers.
 */
import { formatPoints } from './formatPoints';

// 1.15 is stored slightly below itself, hence "1,1k"; 1.25 is exact and rounds up.
test.each([
  [0, '0'],
  [999, '999'],
  [1000, '1k'],
  [1001, '1,0k'],
  [1150, '1,1k'],
  [1250, '1,3k'],
  [12_345, '12,3k'],
  [999_999, '1000,0k'],
  [1_000_000, '1m'],
  ['1,500,000', '1,5m'],
  ['none', ''],
])('%s points are written "%s"', (value, text) => expect(formatPoints(value)).toBe(text));
