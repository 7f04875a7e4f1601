/*
 * Draws the natural parts of a landscape as path data on the canvas of `WIDTH` by `HEIGHT`.
 * Heights count downwards, so a top is a smaller number than its base. Each function returns its
 * shapes from back to front and keeps no state: whatever varies comes from the chance passed in,
 * and the order of the draws decides the result. Colour, distance and opacity in a `Look` go
 * unchanged to the main shape.
 */
import type { Chance, Point, Shape } from './drawing';
import {
  between,
  curveThrough,
  HEIGHT,
  lineThrough,
  onGround,
  path,
  polygon,
  repeat,
  WIDTH,
} from './drawing';

type Look = Pick<Shape, 'color' | 'distance' | 'opacity'>;

interface Range extends Look {
  /** Height of the highest peaks, and of the ground that they stand on. */
  top: number;
  base: number;
  /**
   * Divides the width, so it must be at least 1.
   */
  peaks: number;
  hasSnow?: boolean;
}

/** A range of sharp mountains; one side of each lies in the shade. */
export function mountains(chance: Chance, { base, hasSnow = false, peaks, top, ...look }: Range): Shape[] {
  // Each summit keeps to the middle of its own strip, so summits stay in order from left to right.
  // Four peaks make strips of 90, with the first summit between 27 and 63.
  const step = WIDTH / peaks;
  const summits = Array.from(
    { length: peaks },
    (_, index): Point => [
      step * (index + between(chance, 0.3, 0.7)),
      between(chance, top, top + (base - top) * 0.45),
    ],
  );
  // The low point to the left of a summit, 35% of the way up from the base to the lower of its two
  // neighbours: with a base of 168 and summits at 84 and 108 it lies at 147. Beyond either end an
  // imagined summit outside the canvas stands in for the missing one.
  const valley = (index: number): Point => {
    const [left, right] = [summits[index - 1], summits[index]];
    const [x1, y1] = left ?? [-step / 2, top];
    const [x2, y2] = right ?? [WIDTH + step / 2, top];
    return [(x1 + x2) / 2, base - (base - Math.max(y1, y2)) * 0.35];
  };
  const outline = summits.flatMap((summit, index) => [valley(index), summit]);
  const shade = summits.map(([x, y], index) => {
    const [endX, endY] = valley(index + 1);
    return polygon([
      [x, y],
      [endX, endY],
      [x + (endX - x) * 0.5, base],
      [x - step * 0.04, y + (base - y) * 0.62],
      [x + step * 0.05, y + (base - y) * 0.34],
    ]);
  });
  // The cap goes 34% down both flanks, towards the same valleys that the outline uses, and has a
  // ragged lower edge between.
  const snow = summits.map(([x, y], index) => {
    const [[leftX, leftY], [rightX, rightY]] = [valley(index), valley(index + 1)];
    const down = 0.34;
    return polygon([
      [x, y],
      [x + (rightX - x) * down, y + (rightY - y) * down],
      [x + (rightX - x) * 0.16, y + (rightY - y) * 0.24],
      [x + (rightX - x) * 0.04, y + (rightY - y) * 0.46],
      [x + (leftX - x) * 0.12, y + (leftY - y) * 0.26],
      [x + (leftX - x) * down, y + (leftY - y) * down],
    ]);
  });
  const start = valley(0);
  const end = valley(peaks);
  // The first valley may miss the edge: a summit at 27 in a strip of 90 puts it at -9. It is
  // replaced by a point at 0, and one at `WIDTH` is added, because `onGround` closes the path
  // straight down from the last point and back to 0.
  const whole = lineThrough([[0, start[1]], ...outline.slice(1), [WIDTH, end[1]]]);
  return [
    { path: onGround(whole), ...look },
    ...(hasSnow ? [{ path: snow.join(''), color: '#ffffff', distance: look.distance }] : []),
    { path: shade.join(''), color: '#06123a', opacity: 0.16 },
  ];
}

interface Hills extends Look {
  top: number;
  /** How far the valleys lie below the hilltops. */
  depth: number;
  /**
   * Counts the steps between points, not the hilltops: 4 waves give 5 points, of which 2 or 3 are
   * tops.
   */
  waves: number;
}

/** Soft hills, dunes, or the bottom of the picture. */
export function hills(chance: Chance, { depth, top, waves, ...look }: Hills): Shape {
  const step = WIDTH / waves;
  const start = chance() < 0.5 ? 0 : 1;
  // Tops and valleys alternate. Only inner points shift sideways, by a fifth of a step at most, so
  // they keep their order and the ends stay on the edges for `onGround`.
  const points = Array.from(
    { length: waves + 1 },
    (_, index): Point => [
      step * index + (index > 0 && index < waves ? between(chance, -0.2, 0.2) * step : 0),
      (index + start) % 2 === 0
        ? between(chance, top, top + depth * 0.3)
        : between(chance, top + depth * 0.7, top + depth),
    ],
  );
  return { path: onGround(curveThrough(points)), ...look };
}

/** The sea from the horizon down, with the light of the sun on it. */
export function sea(chance: Chance, horizon: number, sunX: number, color = '#0fa3b8'): Shape[] {
  // The glints grow longer and further apart towards the viewer: the first lies 3 below the
  // horizon, the ninth 46.2.
  const glints = repeat(9, (index) => {
    const y = horizon + 3 + index * index * 0.55 + index;
    const width = between(chance, 10, 16) + index * 3.2;
    const x = sunX + between(chance, -5, 5) - width / 2;
    return path`M${x} ${y}h${width}`;
  });
  // Ripples near the viewer are longer: with the horizon at 128 they measure 10 at a height of 133
  // and 29.6 at 182.
  const ripples = repeat(12, () => {
    const y = between(chance, horizon + 5, HEIGHT - 18);
    return path`M${between(chance, 0, WIDTH)} ${y}h${8 + (y - horizon) * 0.4}`;
  });
  return [
    { path: `M0 ${horizon}H${WIDTH}V${HEIGHT}H0Z`, color },
    { path: `M0 ${horizon}H${WIDTH}v9H0Z`, color: '#0a5f86', opacity: 0.35 },
    { path: ripples, color: '#ffffff', line: 1.2, opacity: 0.22 },
    { path: glints, color: '#fff3cf', line: 1.8, opacity: 0.7, isLit: true },
  ];
}

/** A strip of sand along the bottom, with the foam of the last wave. */
export function shore(chance: Chance, top: number): Shape[] {
  const high = between(chance, 6, 14);
  const isLeft = chance() < 0.5;
  // One side of the beach lies higher. For a top of 174 and a `high` of 10 the heights are 174,
  // 170, 181, 184, or else 184, 186, 181, 174.
  const edge: Point[] = [
    [0, top + (isLeft ? 0 : high)],
    [WIDTH * 0.3, top - (isLeft ? 4 : -high - 2)],
    [WIDTH * 0.66, top + high * 0.7],
    [WIDTH, top + (isLeft ? high : 0)],
  ];
  // The sand covers the lower half of the foam line, so it has to come second.
  return [
    { path: curveThrough(edge), color: '#ffffff', line: 5, opacity: 0.75 },
    { path: onGround(curveThrough(edge)), color: '#f2d9a8' },
  ];
}

/** Flat-topped rocks, as wind and water leave them. */
export function mesas(
  chance: Chance,
  { count, top, ...look }: Look & { count: number; top: number },
): Shape[] {
  const rocks = Array.from({ length: count }, (_, index) => {
    const width = between(chance, 44, 84);
    return {
      x: (WIDTH / count) * (index + between(chance, 0.1, 0.5)) - 20,
      y: between(chance, top, top + 26),
      width,
    };
  });
  // Both flanks spread by 19 on the way down, and the foot lies 61 below the top.
  const shapes = rocks
    .map(({ width, x, y }) => path`M${x} ${y}h${width}l4 18 5 3 10 40H${x - 19}l10 -40 5 -3Z`)
    .join('');
  const bands = rocks
    .map(({ width, x, y }) => path`M${x - 1} ${y + 8}h${width + 3}M${x - 6} ${y + 26}h${width + 13}`)
    .join('');
  return [
    { path: shapes, ...look },
    { path: bands, color: '#5b1f1a', line: 2, opacity: 0.22 },
  ];
}

/** A cone with a crater; with snow it is the kind that everybody knows from pictures. */
export function volcano(
  x: number,
  {
    base,
    top,
    width,
    hasSnow = false,
    ...look
  }: Look & { base: number; top: number; width: number; hasSnow?: boolean },
): Shape[] {
  const half = width / 2;
  const rim = width * 0.045;
  const height = base - top;
  // The ragged edge runs from right to left. The minus signs are part of the text, so `half` must
  // be positive, or the path would contain a double minus.
  const cap = path`M${x - rim} ${top}L${x + rim} ${top}Q${x + rim * 2} ${top + height * 0.18} ${x + half * 0.34} ${top + height * 0.36}l-${half * 0.1} -4 -${half * 0.1} 7 -${half * 0.12} -8 -${half * 0.12} 9 -${half * 0.12} -8 -${half * 0.1} 5Q${x - rim * 2} ${top + height * 0.18} ${x - rim} ${top}Z`;
  return [
    {
      path: path`M${x - half} ${base}Q${x - half * 0.32} ${top + height * 0.42} ${x - rim} ${top}l${rim} 2 ${rim} -2Q${x + half * 0.32} ${top + height * 0.42} ${x + half} ${base}Z`,
      ...look,
    },
    ...(hasSnow ? [{ path: cap, color: '#ffffff', distance: look.distance }] : []),
    {
      path: path`M${x + rim} ${top}Q${x + half * 0.32} ${top + height * 0.42} ${x + half} ${base}H${x + half * 0.2}Q${x + half * 0.02} ${top + height * 0.5} ${x + rim} ${top}Z`,
      color: '#06123a',
      opacity: 0.14,
    },
  ];
}

/** The cliffs at the end of a bay, with the arch that the sea has cut. */
export function cliffs(isLeft: boolean, horizon: number): Shape[] {
  // Mirrors the cliffs to the right side. This works only because the paths below use absolute
  // commands; relative ones would still run the old way.
  const at = (x: number): number => (isLeft ? x : WIDTH - x);
  const rock = path`M${at(-2)} ${horizon - 46}L${at(22)} ${horizon - 52}L${at(38)} ${horizon - 41}L${at(56)} ${horizon - 44}L${at(72)} ${horizon - 27}L${at(88)} ${horizon - 31}L${at(104)} ${horizon - 22}L${at(112)} ${horizon - 6}L${at(117)} ${horizon + 9}H${at(99)}Q${at(99)} ${horizon - 12} ${at(90)} ${horizon - 12}Q${at(81)} ${horizon - 12} ${at(80)} ${horizon + 11}H${at(-2)}Z`;
  const needle = path`M${at(126)} ${horizon + 8}L${at(130)} ${horizon - 9}L${at(136)} ${horizon - 14}L${at(141)} ${horizon - 3}L${at(145)} ${horizon + 8}Z`;
  const shade = path`M${at(22)} ${horizon - 52}L${at(38)} ${horizon - 41}L${at(34)} ${horizon - 14}L${at(46)} ${horizon + 11}H${at(14)}L${at(20)} ${horizon - 20}ZM${at(56)} ${horizon - 44}L${at(72)} ${horizon - 27}L${at(66)} ${horizon + 11}H${at(56)}L${at(60)} ${horizon - 16}Z`;
  return [
    { path: rock + needle, color: '#a5714c' },
    { path: shade, color: '#4d2a25', opacity: 0.4 },
  ];
}

/** Long flat clouds. */
export function clouds(chance: Chance, count: number): Shape {
  // The three strokes lie 5 apart and are 6 wide, so they merge. As they share one path, the
  // opacity does not add up where they overlap.
  const cloud = (): string => {
    const [x, y] = [between(chance, 10, WIDTH - 70), between(chance, 50, 92)];
    const width = between(chance, 30, 64);
    return path`M${x} ${y}h${width}M${x + width * 0.25} ${y - 5}h${width * 0.4}M${x - 12} ${y + 5}h${width * 0.6}`;
  };
  return { path: repeat(count, cloud), color: '#ffffff', line: 6, opacity: 0.3, isLit: true };
}

/** Rows of a crop that run together towards the horizon. */
export const furrows = (top: number, x: number, color: string): Shape => ({
  path: repeat(15, (index) => {
    // Row 7 runs straight down from `x`. Its neighbours start 11 apart and end 62 apart, the outer
    // ones beyond the canvas.
    const end = x + (index - 7) * 62;
    return path`M${x + (index - 7) * 11} ${top}Q${x + (index - 7) * 26} ${top + 14} ${end} ${HEIGHT}`;
  }),
  color,
  line: 2.4,
  opacity: 0.6,
});

/**
 * A stroke of almost no length becomes a round dot through its round caps. The 0.01 is literal
 * text, so `path` does not round it to 0.
 */
export const stars = (chance: Chance): Shape => ({
  path: repeat(34, () => path`M${between(chance, 0, WIDTH)} ${between(chance, 4, 96)}h0.01`),
  color: '#ffffff',
  line: 1.4,
  opacity: 0.75,
  isLit: true,
});
