/*
 * Pins down the range of days on sale and how successive taps turn into chosen dates.
 */
import { bookableFrom, withDay } from './days';

// In each case the last day on sale is 329 days after today, across the turn of the year too.
test.each([
  ['2026-12-20', '2027-11-14', '2027-11'],
  ['2027-01-01', '2027-11-26', '2027-11'],
  ['2027-01-06', '2027-12-01', '2027-11'],
  ['2027-03-07', '2028-01-30', '2028-02'],
])('on %s flights are sold until %s, and the months end with %s', (today, maxDate, lastMonth) => {
  const { months, ...limits } = bookableFrom(today);
  expect(limits).toEqual({ minDate: today, maxDate });
  expect([months[0]?.key, months.at(-1)?.key]).toEqual([today.slice(0, 7), lastMonth]);
});

// Two taps may come in either order or fall on one day; a third starts anew. Without a range the
// last tap wins.
test.each([
  [true, ['10', '03'], '03', '10'],
  [true, ['10', '10'], '10', '10'],
  [true, ['03', '10', '07'], '07', ''],
  [false, ['03', '10'], '10', ''],
])('with a range %s, taps on %j choose "%s" to "%s"', (hasDateRange, taps, startDate, endDate) => {
  const chosen = taps.reduce((dates, day) => withDay(dates, day, hasDateRange), {
    startDate: '',
    endDate: '',
  });
  expect(chosen).toEqual({ startDate, endDate });
});
