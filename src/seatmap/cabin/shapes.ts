/** A cabin is measured in units of this share of the window's width; x counts from the aircraft's middle line. */
export const UNIT = 0.00265;

/** From the middle line to the edge of the window. */
export const HALF_WINDOW = 0.5 / UNIT;

/** Points before the nose and behind the tail. */
export const MARGIN = 32;

export type Point = readonly [x: number, y: number];

/** One path of a drawing, in one paint. */
export interface Shape {
  path: string;
  fill?: string;
  fillOpacity?: number;
  stroke?: string;
  strokeWidth?: number;
  strokeOpacity?: number;
}

const short = (value: number): number => Math.round(value * 10) / 10;

export const at = ([x, y]: Point): string => `${short(x)} ${short(y)}`;

export const line = (...points: Point[]): string => `M${points.map(at).join('L')}`;

function towards([x, y]: Point, [toX, toY]: Point, distance: number): Point {
  const share = Math.min(0.5, distance / (Math.hypot(toX - x, toY - y) || 1));
  return [x + (toX - x) * share, y + (toY - y) * share];
}

/** For each corner: where its rounding begins, the corner, and where it ends. */
export const roundings = (corners: readonly Point[], radius: number): [Point, Point, Point][] =>
  corners.map((corner, index) => [
    towards(corner, corners.at(index - 1) ?? corner, radius),
    corner,
    towards(corner, corners[(index + 1) % corners.length] ?? corner, radius),
  ]);

/** A closed outline with round corners. */
export const outline = (corners: readonly Point[], radius: number): string =>
  `M${roundings(corners, radius)
    .map(([from, corner, to]) => `${at(from)}Q${at(corner)} ${at(to)}`)
    .join('L')}Z`;

export const cornersOf = (left: number, top: number, right: number, bottom: number): Point[] => [
  [left, top],
  [right, top],
  [right, bottom],
  [left, bottom],
];

/** What is drawn for the right side, and its mirror image. */
export const bothSides = (draw: (side: 1 | -1) => string): string => draw(-1) + draw(1);
