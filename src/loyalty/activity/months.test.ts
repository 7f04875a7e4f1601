/*
 * Checks the month arithmetic of the statement and the drawing chosen for a movement. The
 * functions get the time or the movement as an argument, so the tables hold on whatever day they
 * are run.
 */
import type { MonthRange } from './months';
import { formatDate, monthProblemOf, withMonth } from './months';
import { getIcon } from './movements';

/** In Mexico City. */
const at = (time: string): number => Date.parse(`${time}-06:00`);
/**
 * The reach of ten years therefore ends at 20 December 2016.
 */
const NOW = at('2026-12-20T10:00:00');

// December 2016 is exactly 120 months old and starts on the 20th. November is 121 months old and
// gets its plain first day, since formatDate refuses nothing; that is left to monthProblemOf.
test.each([
  ['2026-12', true, '20/12/2026'],
  ['2026-11', true, '30/11/2026'],
  ['2024-02', true, '29/02/2024'],
  ['2016-12', false, '20/12/2016'],
  ['2016-11', false, '01/11/2016'],
  ['', true, ''],
])('%s, as an end: %s, is %s', (month, isEnd, date) => {
  expect(formatDate(NOW, month, isEnd)).toBe(date);
});

test('the clock is that of Mexico City, and a leap day has no match ten years before', () => {
  // In UTC this is already 05:30 on 1 December, which would move the end date and let December be
  // chosen.
  const lateOnTheLastDay = at('2026-11-30T23:30:00');
  expect(formatDate(lateOnTheLastDay, '2026-11', true)).toBe('30/11/2026');
  expect(monthProblemOf(lateOnTheLastDay, '2026-12', { minorRange: '', majorRange: '' })).toBe(
    'FUTURE_MONTH',
  );
  expect(formatDate(at('2028-02-29T12:00:00'), '2018-02', false)).toBe('28/02/2018');
});

const range = (minorRange = '', majorRange = ''): MonthRange => ({ minorRange, majorRange });

// From 2025-03 the open range reaches ten months either way, to 2024-05 and 2026-01. A future
// month is refused before the distance is looked at, and a complete range sets no distance,
// because the next tap begins anew.
test.each([
  ['2027-01', range(), 'FUTURE_MONTH'],
  ['2016-11', range(), 'LASTH_MONT'],
  ['2016-12', range(), undefined],
  ['2024-05', range('2025-03'), undefined],
  ['2024-04', range('2025-03'), 'OUT_RANGE'],
  ['2026-01', range('2025-03'), undefined],
  ['2026-02', range('2025-03'), 'OUT_RANGE'],
  ['2027-02', range('2025-03'), 'FUTURE_MONTH'],
  ['2020-01', range('2025-03', '2025-06'), undefined],
])('%s with %j chosen: %s', (month, chosen, refusal) => {
  expect(monthProblemOf(NOW, month, chosen)).toBe(refusal);
});

test('the first month is the start and the second the end, unless it is earlier; a third begins anew', () => {
  expect(withMonth(range(), '2025-03')).toEqual(range('2025-03'));
  expect(withMonth(range('2025-03'), '2025-03')).toEqual(range('2025-03', '2025-03'));
  expect(withMonth(range('2025-03'), '2025-01')).toEqual(range('2025-01'));
  expect(withMonth(range('2025-01', '2025-03'), '2025-06')).toEqual(range('2025-06'));
});

// Qualifying points outweigh the sign of the others. Undefined is not zero, so a movement without
// figures is no gift and falls through to the red arrow.
test.each([
  [{ zqPoints: 0, qualificablePoints: 0, segmentsEarned: 0 }, 'LoyaltyGift24', true],
  [{ zqPoints: -100, qualificablePoints: 250, segmentsEarned: 0 }, 'SystemQualifyingPoints24', false],
  [{ zqPoints: 1200, qualificablePoints: 0, segmentsEarned: 0 }, 'SystemCicledGreenArrowUp24', false],
  [{ zqPoints: -300, qualificablePoints: 0, segmentsEarned: 0 }, 'SystemCicledRedArrowDown24', false],
  [
    { zqPoints: undefined, qualificablePoints: undefined, segmentsEarned: undefined },
    'SystemCicledRedArrowDown24',
    false,
  ],
])('%j is drawn as %s', (movement, icon, isGift) => {
  expect(getIcon(movement)).toEqual({ icon, isGift });
});
