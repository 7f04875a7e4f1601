import type { SeatDrawing } from './layouts/layout';
import type { Point } from './shapes';
import { at, cornersOf, roundings } from './shapes';

/** Outlines in relative steps from a seat's centre, so that one glyph serves every seat of its kind. */
type Part = string[];

/** A seat seen from above, facing the nose. */
export interface Glyph {
  cushion: Part;
  /** Backrest, armrests and shell. */
  frame: Part;
  cross: Part;
  lock: Part;
  /** The middle of the cushion, from the seat's centre: where marks and initials stand. */
  middle: Point;
}

interface Piece {
  corners: Point[];
  radius: number;
}

const box = (left: number, top: number, right: number, bottom: number, radius: number): Piece => ({
  corners: cornersOf(left, top, right, bottom),
  radius,
});

/** Cushion first, then the frame, within ±x and ±y. */
const PIECES: Record<SeatDrawing, (x: number, y: number) => [Piece, ...Piece[]]> = {
  seat: (x, y) => [box(-x, -y, x, y * 0.62, x * 0.46), box(-x, y * 0.62 + 2.4, x, y, 4)],
  seatWithArm: (x, y) => [
    box(5 - x, -y, x, y * 0.62, x * 0.42),
    box(5 - x, y * 0.62 + 2.4, x, y, 4),
    box(-x, -y * 0.3, 2.6 - x, y, 2),
  ],
  armchair: (x, y) => [
    box(8 - x, -y, x - 8, y * 0.56, 9),
    box(-x, y * 0.56 + 2.4, x, y, 6),
    box(-x, -y * 0.56, 5.4 - x, y * 0.56, 3),
    box(x - 5.4, -y * 0.56, x, y * 0.56, 3),
  ],
  // A footrest before the seat, and a screen at its side that widens towards the shoulder.
  suite: (x, y) => [
    box(6 - x, -y * 0.68, x, y * 0.68, 9),
    box(6 - x, y * 0.68 + 2.4, x, y * 0.94, 4),
    box(14 - x, -y * 0.94, x - 8, -y * 0.68 - 3.4, 3),
    {
      corners: [
        [1.6 - x, -y * 0.5],
        [3.2 - x, -y * 0.5],
        [3.2 - x, y * 0.94],
        [-1 - x, y * 0.94],
      ],
      radius: 3,
    },
  ],
};

const step = ([x, y]: Point, [toX, toY]: Point): string => at([toX - x, toY - y]);

/** Rounded before the steps are taken, so that no error adds up along an outline. */
const snap = ([x, y]: Point): Point => [Math.round(x * 10) / 10, Math.round(y * 10) / 10];

function relativeOutline({ corners, radius }: Piece): string {
  let pen: Point = [0, 0];
  const steps = roundings(corners, radius).map(([begin, corner, end], index) => {
    const [from, to] = [snap(begin), snap(end)];
    const path = `${index === 0 ? 'm' : 'l'}${step(pen, from)}q${step(from, corner)} ${step(from, to)}`;
    pen = to;
    return path;
  });
  return `${steps.join('')}z`;
}

interface GlyphSize {
  drawing: SeatDrawing;
  width: number;
  height: number;
  tilt?: number;
  isMirrored?: boolean;
}

function drawGlyph({ drawing, height, isMirrored, tilt = 0, width }: GlyphSize): Glyph {
  const [sin, cos] = [Math.sin((tilt * Math.PI) / 180), Math.cos((tilt * Math.PI) / 180)];
  const turn = ([plainX, y]: Point): Point => {
    const x = isMirrored ? -plainX : plainX;
    return [x * cos - y * sin, x * sin + y * cos];
  };
  const [cushion, ...frame] = PIECES[drawing](width / 2, height / 2).map(({ corners, radius }) => ({
    corners: corners.map(turn),
    radius,
  })) as [Piece, ...Piece[]];
  const mean = (axis: 0 | 1) => cushion.corners.reduce((sum, corner) => sum + corner[axis], 0) / 4;
  const [x, y] = [mean(0), mean(1)];
  const arm = Math.min(5, width * 0.14);
  return {
    cushion: [relativeOutline(cushion)],
    frame: frame.map(relativeOutline),
    cross: [
      `m${at([x - arm, y - arm])}l${at([2 * arm, 2 * arm])}m${at([0, -2 * arm])}l${at([-2 * arm, 2 * arm])}`,
    ],
    lock: [
      relativeOutline(box(x - arm, y - arm * 0.3, x + arm, y + arm * 1.2, 2)),
      `m${at([x - arm * 0.6, y - arm * 0.3])}c${at([0, -arm * 1.5])} ${at([arm * 1.2, -arm * 1.5])} ${at([arm * 1.2, 0])}`,
    ],
    middle: [x, y],
  };
}

const glyphs = new Map<string, Glyph>();

/** The drawing of a seat. A cabin has only a handful of different ones, and each is worked out once. */
export function glyphOf(size: GlyphSize): Glyph {
  const key = `${size.drawing} ${size.width} ${size.height} ${size.tilt} ${size.isMirrored}`;
  const glyph = glyphs.get(key) ?? drawGlyph(size);
  glyphs.set(key, glyph);
  return glyph;
}

/** The path of a part for the seat whose centre is given. */
export function placed(part: Part, centre: Point): string {
  const start = `M${at(centre)}`;
  return start + part.join(start);
}
