/*
 * Checks the table of airports against the backend's list, and the drawn scenes for sound path
 * data and colours.
 */
import { AIRPORTS as served } from '@backend/airports/airports';
import { AIRPORTS } from './airports';
import { sceneOf } from './scene';

/** Commands with well-formed numbers after them. */
const PATH_DATA = /^(?:[MmLlHhVvQqTtAaZz](?: ?-?\d+(?:\.\d+)?)*)+$/;

// Comparing the filtered lists with an empty one makes a failure name the offenders. A NaN or an
// exponent in a path fails the pattern.
test('every airport of the airline has a landscape of its own, and an unknown one has some landscape', () => {
  expect([...served.keys()].filter((code) => !AIRPORTS.has(code))).toEqual([]);
  for (const code of [...served.keys(), 'XXX', '']) {
    const { outlines } = sceneOf(code);
    expect(outlines.length).toBeGreaterThan(2);
    expect(outlines.filter(({ path }) => !PATH_DATA.test(path))).toEqual([]);
    expect(outlines.filter(({ color }) => !/^#[\da-f]{6}$/.test(color))).toEqual([]);
  }
});
