import type { CabinLayout } from './layouts/layout';
import type { Point } from './shapes';
import { bothSides, HALF_WINDOW, line, outline } from './shapes';

/** From the middle line to a wall, where the fuselage is straight. */
export const WALL = 177;

/** The nose widens until this far into the cabin. */
const NOSE_INTO_CABIN = 190;

/** The fuselage goes on for at least this long behind the cabin. */
const LEAST_TAIL = 380;

/** The places along a fuselage at which its shape changes, from the nose. */
export interface Hull {
  top: number;
  noseEnd: number;
  wing: number;
  tailStart: number;
  cabinEnd: number;
  length: number;
}

export function hullAround(
  { length, tailExtension = 0, top }: CabinLayout['fuselage'],
  { end, seatsEnd, wing }: { seatsEnd: number; end: number; wing?: number },
): Hull {
  const noseEnd = top + NOSE_INTO_CABIN;
  return {
    top,
    noseEnd,
    wing: wing ?? length / 2,
    tailStart: Math.max(noseEnd, seatsEnd - 40),
    cabinEnd: end,
    length: Math.max(length, end + LEAST_TAIL) + tailExtension,
  };
}

/** How far the wall is from the middle line. */
export function wallAt({ length, noseEnd, tailStart }: Hull, y: number): number {
  if (y < noseEnd) return WALL * Math.max(0, 1 - (1 - y / noseEnd) ** 2.2) ** 0.62;
  if (y <= tailStart) return WALL;
  return WALL * (1 - 0.91 * ((y - tailStart) / (length - tailStart)) ** 1.9);
}

const stepsOf = (count: number, each: (share: number) => number): number[] =>
  Array.from({ length: count + 1 }, (_, index) => each(index / count));

/** The paths of an aircraft seen from above, without its cabin. */
export function hullPaths(hull: Hull) {
  const { cabinEnd, length, noseEnd, tailStart, top, wing } = hull;
  const onWall = (side: number, y: number, inset = 0): Point => [side * (wallAt(hull, y) - inset), y];
  const along = [
    ...stepsOf(48, (share) => noseEnd * share ** 2.4),
    ...stepsOf(24, (share) => tailStart + (length - tailStart) * share),
  ];
  const right = along.map((y) => onWall(1, y));
  const left = along.map((y) => onWall(-1, y)).reverse();
  const windowCount = Math.floor((tailStart - noseEnd) / 34);
  const edge = HALF_WINDOW + 8;
  // The windscreen is three panes a side, each given by its corners as shares of the nose's width there.
  const cockpit = Math.min(110, top * 0.24);
  const pane = (side: number, corners: Point[]) =>
    outline(
      corners.map(([share, y]): Point => [side * share * wallAt(hull, cockpit + y), cockpit + y]),
      5,
    );
  return {
    wings: bothSides(
      (side) =>
        outline(
          [
            [side * WALL, wing - 260],
            [side * edge, wing - 244],
            [side * edge, wing + 400],
            [side * WALL, wing + 396],
          ],
          0,
        ) +
        outline(
          [
            [0, length - 370],
            [side * edge, length - 130],
            [side * edge, length - 40],
            [0, length - 100],
          ],
          6,
        ),
    ),
    body: `${line(...right)}q${-wallAt(hull, length)} 18 ${-2 * wallAt(hull, length)} 0${line(...left).replace('M', 'L')}Z`,
    windows: bothSides((side) =>
      stepsOf(windowCount, (share) => noseEnd + 20 + (tailStart - noseEnd - 40) * share)
        .map((y) => line([side * WALL, y], [side * WALL, y + 9]))
        .join(''),
    ),
    trim:
      bothSides(
        (side) =>
          pane(side, [
            [0.03, -6],
            [0.46, 4],
            [0.33, 36],
            [0.025, 28],
          ]) +
          pane(side, [
            [0.5, 7],
            [0.74, 36],
            [0.53, 58],
            [0.37, 39],
          ]) +
          pane(side, [
            [0.76, 42],
            [0.83, 84],
            [0.65, 88],
            [0.56, 63],
          ]),
      ) +
      outline(
        [
          [0, cabinEnd + 50],
          [11, length - 150],
          [0, length - 16],
          [-11, length - 150],
        ],
        60,
      ),
    bulkheads: [top - 16, cabinEnd + 4].map((y) => line(onWall(-1, y), onWall(1, y))).join(''),
  };
}
