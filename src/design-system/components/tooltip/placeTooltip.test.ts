/*
 * Checks where a bubble and its arrow land for triggers in mid-screen, near three edges, and
 * aligned to the right.
 */
import { placeTooltip } from './placeTooltip';

const frame = { width: 400, height: 800 };
const bubble = { width: 250, height: 40 };
/**
 * Half the width of 20 is taken off, so `placeTooltip` finds `centre` again.
 */
const triggerAt = (centre: number, y = 100) => ({ x: centre - 10, y, width: 20, height: 20 });

// First row: left is 200 - 125 - 25 = 50, top 100 + 20 + 10 = 130, arrowLeft 200 - 50 - 10 = 140.
test.each([
  ['below its trigger', 200, 100, false, { left: 50, top: 130, arrowLeft: 140, isAbove: false }],
  ['inside the left edge', 40, 100, false, { left: 10, top: 130, arrowLeft: 20, isAbove: false }],
  ['inside the right edge', 390, 100, false, { left: 140, top: 130, arrowLeft: 240, isAbove: false }],
  [
    'above where there is no room below',
    200,
    760,
    false,
    { left: 50, top: 710, arrowLeft: 140, isAbove: true },
  ],
  ['above when aligned to the right', 380, 100, true, { left: 140, top: 50, arrowLeft: 230, isAbove: true }],
])('a bubble stands %s', (_, centre, y, alignRight, place) => {
  expect(placeTooltip(triggerAt(centre, y), bubble, frame, alignRight)).toEqual(place);
});
