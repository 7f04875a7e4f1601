/*
 * Builds the outlines of plants as path strings, with y growing downwards, so a plant rises by
 * subtracting from its foot. Sizes and places come from draws on the shared `chance`, and
 * `scene.ts` colours the returned shapes for the hour. As the draws come from one sequence, adding
 * or reordering one changes what is drawn after it.
 */
import type { Chance, Shape } from './drawing';
import { between, HEIGHT, path, repeat, WIDTH } from './drawing';

/** From the crown: where each leaf ends, and how high it rises before it hangs. */
const LEAVES = [
  [-44, 12, -26],
  [-38, -10, -34],
  [-25, -17, -34],
  [14, -22, -34],
  [30, -18, -34],
  [44, 4, -28],
  [34, 24, -12],
  [-28, 26, -10],
] as const;

/** A coconut palm that leans towards the sea. */
export function palm(chance: Chance, x: number, foot: number, height: number): Shape {
  // The sign turns the lean towards the middle: a palm 92 high in the left half leans 9.2 to 27.6
  // to the right.
  const lean = between(chance, 0.1, 0.3) * height * (x < WIDTH / 2 ? 1 : -1);
  const [crownX, crownY] = [x + lean, foot - height];
  const scale = height / 92;
  const width = 2.6 * scale;
  const trunk = path`M${x - width * 1.3} ${foot}Q${x + lean * 0.15} ${foot - height * 0.55} ${crownX - width * 0.5} ${crownY}h${width}Q${x + lean * 0.15 + width * 1.6} ${foot - height * 0.55} ${x + width * 1.5} ${foot}Z`;
  // Each leaf goes out over a high bend and returns over a flatter one, which gives it thickness.
  // The table fits a height of 92; at 46 the first leaf ends 22 left of the crown and 6 below it.
  const leaves = LEAVES.map(([endX, endY, rise]) => {
    const [toX, toY] = [endX * scale, endY * scale];
    const bend = rise * scale;
    return path`M${crownX} ${crownY}q${toX * 0.45} ${bend} ${toX} ${toY}q${-toX * 0.42} ${-toY * 0.4 + bend * 0.42} ${-toX} ${-toY}Z`;
  });
  return { path: trunk + leaves.join(''), color: '#0d4a3f' };
}

/** A row of firs along the bottom; the higher ones stand at the sides. */
export function firs(
  chance: Chance,
  {
    color,
    count,
    foot,
    height,
    distance,
  }: Pick<Shape, 'color' | 'distance'> & { count: number; foot: number; height: number },
): Shape {
  const step = WIDTH / count;
  const row = repeat(count, (index) => {
    // Staying within 0.2 to 0.8 of its slot keeps a fir at least 0.4 of a step from the next.
    const x = step * (index + between(chance, 0.2, 0.8));
    const side = Math.abs(x / WIDTH - 0.5) * 2;
    const high = height * (0.45 + side * 0.55) * between(chance, 0.75, 1.1);
    const wide = high * 0.2;
    const y = foot - high;
    // The three tiers fall 0.34, 0.3 and 0.36 of the height, together exactly to the foot, and
    // reach 1.23 `wide` sideways; the left side mirrors these numbers.
    return path`M${x} ${y}l${wide * 0.55} ${high * 0.34}h-${wide * 0.2}l${wide * 0.5} ${high * 0.3}h-${wide * 0.22}l${wide * 0.6} ${high * 0.36}V${HEIGHT}H${x - wide * 1.23}V${y + high}l${wide * 0.6} -${high * 0.36}h-${wide * 0.22}l${wide * 0.5} -${high * 0.3}h-${wide * 0.2}Z`;
  });
  return { path: `${row}M0 ${foot - 2}H${WIDTH}V${HEIGHT}H0Z`, color, distance };
}

/** Saguaros, drawn as thick lines with round ends. */
export function cacti(chance: Chance, foot: number): Shape[] {
  const one = (x: number, y: number, size: number): string =>
    path`M${x} ${y}v-${46 * size}M${x} ${y - 16 * size}h-${7 * size}q-${5 * size} 0 -${5 * size} -${5 * size}v-${9 * size}M${x} ${y - 22 * size}h${7 * size}q${5 * size} 0 ${5 * size} -${5 * size}v-${11 * size}`;
  const left = between(chance, 30, 70);
  const right = between(chance, WIDTH - 90, WIDTH - 40);
  const color = '#1e5a46';
  // A shape has one line width, so the big cactus stands apart from the two small ones, which
  // share theirs.
  return [
    { path: one(left, foot + 14, 1.25), color, line: 7.5 },
    {
      path: one(right, foot + 4, 0.85) + one(right - between(chance, 60, 90), foot - 4, 0.55),
      color,
      line: 4.6,
    },
  ];
}

/** The roof of a forest: round crowns, each with smaller ones on its shoulders. */
export function treetops(
  chance: Chance,
  { color, distance, size = 1, top }: Pick<Shape, 'color' | 'distance'> & { size?: number; top: number },
): Shape {
  let x = -10;
  let outline = path`M-10 ${top + 6}`;
  // Only `width` moves `x` on, so `size` must be above zero or the loop would not end.
  while (x < WIDTH) {
    const radius = between(chance, 6, 17) * size;
    const width = radius * between(chance, 1.3, 1.7);
    const rise = between(chance, -4, 4) * size;
    // At size 1 the rise already stays within these bounds; larger sizes need the clamp to keep
    // the roof level.
    const end = Math.min(top + 9, Math.max(top + 1, top + 5 + rise));
    outline += path`A${radius} ${radius} 0 0 1 ${x + width} ${end}`;
    x += width;
  }
  return { path: `${outline}V${HEIGHT}H-10Z`, color, distance };
}
