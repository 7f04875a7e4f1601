/*
 * Checks whole cabin plans built from sample answers: the helpers run `planCabin` and pick out its
 * rows or headings, and the tests compare positions, sections and prices. Some tests first change
 * the answer in place, so the change has to come before the plan is made. Seat centres are
 * relative to their row, and x is 0 on the cabin's centre line.
 */
import type { SeatMapResponse, SeatmapSeat } from '../model/seatMapResponse';
import { seatsOf, sectionsOf } from '../model/seatMapResponse';
import { mapOf } from '../model/testing';
import { wallAt } from './hull';
import { CABIN_LAYOUTS } from './layouts/cabinLayouts';
import { planCabin } from './planCabin';

const blocksOf = (answer: SeatMapResponse) => planCabin(answer)?.blocks ?? [];
const rowsOf = (answer: SeatMapResponse) => blocksOf(answer).filter((block) => block.kind === 'row');
const headingsOf = (answer: SeatMapResponse) => blocksOf(answer).filter((block) => block.kind === 'heading');

const xOf = (answer: SeatMapResponse, wanted: string) =>
  rowsOf(answer)
    .flatMap(({ seats }) => seats)
    .find(({ code }) => code === wanted)?.centre[0];

/**
 * Edits the given answer itself and returns the same object, so a caller must not count on its
 * former seats.
 */
function withRows(answer: SeatMapResponse, change: (seats: SeatmapSeat[]) => SeatmapSeat[]): SeatMapResponse {
  for (const { seats } of sectionsOf(answer).flatMap(({ rows }) => rows.rows))
    seats.seats = change(seats.seats);
  return answer;
}

test.each([
  ['7M9', 193, 'FIRST_CLASS ZQ_PLUS PREFERRED EXIT_ROW COACH'],
  ['738', 180, 'FIRST_CLASS ZQ_PLUS PREFERRED EXIT_ROW PREFERRED COACH'],
  ['7M8', 180, 'FIRST_CLASS ZQ_PLUS PREFERRED EXIT_ROW PREFERRED COACH'],
  ['7S8', 180, 'FIRST_CLASS ZQ_PLUS PREFERRED EXIT_ROW COACH'],
  ['7M7', 162, 'FIRST_CLASS ZQ_PLUS PREFERRED EXIT_ROW PREFERRED COACH'],
  ['788', 237, 'FIRST_CLASS ZQ_PLUS PREFERRED EXIT_ROW COACH'],
  ['789', 302, 'FIRST_CLASS ZQ_PLUS PREFERRED EXIT_ROW COACH'],
  ['E90', 88, 'FIRST_CLASS ZQ_PLUS PREFERRED EXIT_ROW COACH'],
])('the %s holds its %d seats between its walls, none on another', (type, count, headings) => {
  const answer = mapOf(type);
  const plan = planCabin(answer);
  if (!plan) throw new Error('No plan');
  // Adds the row's y to the seat's own, which makes it comparable with the hull and with seats of
  // other rows.
  const seats = rowsOf(answer).flatMap(({ seating, y, ...row }) =>
    row.seats.map(({ centre, code }) => ({ code, x: centre[0], y: y + centre[1], ...seating })),
  );
  expect(seats).toHaveLength(count);
  expect(
    headingsOf(answer)
      .map(({ sectionCode }) => sectionCode)
      .join(' '),
  ).toBe(headings);
  // Each seat's outer edge must stay at least 6 units inside the wall, measured at the height of
  // the seat's centre.
  expect(
    seats.filter(({ seatWidth, x, y }) => Math.abs(x) + seatWidth / 2 > wallAt(plan.hull, y) - 6),
  ).toEqual([]);
  // Armchairs have a gap of 0 and stand exactly one seat width apart, so the 0.01 keeps rounding
  // from counting as an overlap.
  const overlapping = seats.filter((a) =>
    seats.some(
      (b) => a !== b && Math.abs(a.x - b.x) < a.seatWidth - 0.01 && Math.abs(a.y - b.y) < a.seatHeight,
    ),
  );
  expect(overlapping).toEqual([]);
  // The rows must fit into the length that the layout states, without the fuselage having to grow.
  const end = Math.max(...plan.blocks.map(({ height, y }) => y + height));
  expect(end).toBeLessThan(CABIN_LAYOUTS.get(type)?.fuselage.length ?? 0);
});

test.each([
  ['7M9', '34D', '33D'],
  ['788', '32C', '31C'],
  ['789', '39G', '38G'],
  ['789', '40D', '38D'],
  ['789', '23G', '22G'],
])('in a short row of the %s, %s stands behind %s', (type, seat, before) => {
  // If both seats were absent, two undefined values would match; 'missing' makes that case fail.
  expect(xOf(mapOf(type), seat)).toBe(xOf(mapOf(type), before) ?? 'missing');
});

test('a missing seat moves no other, in whatever order the answer comes', () => {
  const placesOf = (answer: SeatMapResponse) =>
    rowsOf(answer).flatMap(({ seats, y }) =>
      seats.map(({ centre, code, position }) => ({ centre, code, position, y })),
    );
  // Seats and sections are both reversed, so the plan must take its order from row numbers and
  // column letters.
  const gappy = withRows(mapOf('738'), (seats) => seats.filter(({ code }) => code !== '8B').reverse());
  gappy.seatMap[0]?.sections.sections.reverse();
  expect(placesOf(gappy)).toEqual(placesOf(mapOf('738')).filter(({ code }) => code !== '8B'));
});

// 2B falls back to the economy columns, which include B. No class knows K, so 20K gets the columns
// ABCD|EFK and seats narrowed from 38 to about 34.2.
test.each(['2B', '20K'])('a seat that the layout has no column for is drawn all the same: %s', (code) => {
  const answer = withRows(mapOf('7M9'), (seats) =>
    seats.flatMap((seat) =>
      seat.code === `${code.slice(0, -1)}A` ? [seat, { ...seat, code, column: code.slice(-1) }] : seat,
    ),
  );
  expect(rowsOf(answer).flatMap(({ seats }) => seats)).toHaveLength(194);
  // An absent seat counts as 999 and fails; one that is drawn must have its centre within 160 of
  // the middle.
  expect(Math.abs(xOf(answer, code) ?? 999)).toBeLessThan(160);
});

test('a row belongs to the section of most of its seats, and each seat to its own', () => {
  const answer = mapOf('7M9');
  const [, , preferred, , coach] = sectionsOf(answer);
  // The two seats change section but keep their row number, so the plan joins them to row 21 again
  // and no sixth heading appears.
  const moved = coach?.rows.rows[3]?.seats.seats.splice(0, 2) ?? [];
  preferred?.rows.rows.push({ seats: { seats: moved } });
  expect(headingsOf(answer)).toHaveLength(5);
  const row = rowsOf(answer).find(({ number }) => number === 21);
  expect(row?.seats.slice(1, 3).map(({ sectionCode }) => sectionCode)).toEqual(['PREFERRED', 'COACH']);
});

test('each block of a section has its own price', () => {
  // 7A and 14A lie in two blocks of the same section, with the exit rows between them, so neither
  // price may reach the other heading.
  const answer = mapOf('7M7', { priceOf: ({ code }) => ({ '7A': 300, '14A': 400 })[code] ?? 0 });
  const preferred = headingsOf(answer).filter(({ sectionCode }) => sectionCode === 'PREFERRED');
  expect(preferred.map(({ price }) => price?.total)).toEqual([300, 400]);
});

test('a heading has the lowest price above 0 of its section, or none', () => {
  const prices: Record<string, number> = { '5B': 800, '7C': 650, '8A': 700 };
  const answer = mapOf('7M9', { priceOf: ({ code }) => prices[code] ?? 0 });
  // A seat without a choice must be passed over, and the zeros must not win: 650 is the lowest of
  // 800, 650 and 700.
  for (const seat of sectionsOf(answer).flatMap(seatsOf)) if (seat.code === '5A') seat.choice = null;
  expect(headingsOf(answer).map(({ price }) => price?.total)).toEqual([
    undefined,
    650,
    undefined,
    undefined,
    undefined,
  ]);
});
