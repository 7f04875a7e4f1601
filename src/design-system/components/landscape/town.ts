/*
 * Builds towns, bridges and single buildings as path strings, which `scene.ts` later tints for the
 * hour. The towns first let `street` lay out houses, then derive walls, roofs and windows from
 * that same list, so the parts fit together. Other buildings are drawn around a given `x` and
 * `foot` or, for the bridge, a deck height. Shapes are listed from back to front, and those with
 * `isLit` keep their colour at night. Random draws share one sequence, so their order is part of
 * the picture.
 */
import type { Chance, Shape } from './drawing';
import { between, HEIGHT, path, pick, repeat, WIDTH } from './drawing';

/**
 * `top` is a y coordinate: the smaller it is, the taller the house, which reaches down to
 * `HEIGHT`.
 */
interface House {
  x: number;
  width: number;
  top: number;
}

/** Houses side by side from edge to edge; `heightAt` says how high they grow at a place. */
function street(
  chance: Chance,
  [narrow, wide]: readonly [number, number],
  heightAt: (x: number) => number,
): House[] {
  const houses: House[] = [];
  // Starting up to 10 outside the picture cuts the first house at a random place; the last one may
  // likewise stick out on the right.
  let x = -between(chance, 0, 10);
  while (x < WIDTH) {
    const width = between(chance, narrow, wide);
    // The height is asked for at the middle of the house and then cut to 60 to 100 percent, so a
    // constant 44 gives houses 26.4 to 44 high.
    houses.push({ x, width, top: HEIGHT - heightAt(x + width / 2) * between(chance, 0.6, 1) });
    x += width;
  }
  return houses;
}

/** Lit windows: small, and only some of them, or the town looks like a chessboard. */
function windows(chance: Chance, houses: readonly House[], share: number): string {
  let lit = '';
  for (const { top, width, x } of houses) {
    const columns = Math.max(1, Math.floor((width - 5) / 6));
    // Equal gaps stand between the windows and at both walls: a width of 23 gives 3 columns and
    // gaps of (23 - 7.2) / 4 = 3.95.
    const gap = (width - columns * 2.4) / (columns + 1);
    for (let column = 0; column < columns; column += 1) {
      for (let y = top + 7; y < HEIGHT - 4; y += 8) {
        if (chance() < share) lit += path`M${x + gap + column * (gap + 2.4)} ${y}h2.4v3.4h-2.4Z`;
      }
    }
  }
  return lit;
}

/**
 * The plain box fills two of the five places, so flat roofs come up more often than each other
 * form.
 */
const ROOFS = [
  ({ top, width, x }: House) => path`M${x} ${HEIGHT}V${top}h${width}V${HEIGHT}Z`,
  ({ top, width, x }: House) => path`M${x} ${HEIGHT}V${top}h${width}V${HEIGHT}Z`,
  ({ top, width, x }: House) =>
    path`M${x} ${HEIGHT}V${top}h${width * 0.2}v-6h${width * 0.6}v6h${width * 0.2}V${HEIGHT}Z`,
  ({ top, width, x }: House) => path`M${x} ${HEIGHT}V${top}l${width} -4V${HEIGHT}Z`,
  ({ top, width, x }: House) =>
    path`M${x} ${HEIGHT}V${top}h${width * 0.3}v-7h${width * 0.16}v-15h1.4v15h${width * 0.16}v7h${width * 0.3}V${HEIGHT}Z`,
] as const;

/**
 * A bell curve: 1 at the centre and about 0.37 at 0.3 of the width away from it.
 */
const bulge = (centre: number) => (x: number) => Math.exp(-(((x - centre) / (WIDTH * 0.3)) ** 2));

/** The towers of a big city, in two rows. */
export function skyline(chance: Chance, height: number): Shape[] {
  const centre = between(chance, WIDTH * 0.35, WIDTH * 0.65);
  const rise = bulge(centre);
  const far = street(chance, [11, 22], (x) => 34 + height * rise(x) * between(chance, 0.55, 1.1));
  // Shifting the place by up to 60 roughens the slope of the near row. With a height of 100 it
  // stays at or below 88, while the far row can reach 144.
  const near = street(chance, [18, 34], (x) => 26 + height * 0.62 * rise(x + between(chance, -60, 60)));
  const draw = (houses: readonly House[]) => houses.map((house) => pick(chance, ROOFS)(house)).join('');
  // The paths are drawn from `chance` in the order of this list, so moving an entry changes roofs
  // and windows, not just what covers what.
  return [
    { path: draw(far), color: '#333a78', distance: 0.24 },
    { path: draw(near), color: '#1a1f57' },
    { path: windows(chance, near, 0.42), color: '#ffd28a', isLit: true, opacity: 0.85 },
  ];
}

/** A church of the old colonies: two towers and a dome, over low houses with arcades. */
export function colonialTown(chance: Chance): Shape[] {
  const x = between(chance, 120, 200);
  const foot = HEIGHT;
  const wall = pick(chance, ['#e8b04b', '#d98a5b', '#e9d3a6', '#cf7a6a'] as const);
  // Only the foot follows `HEIGHT`; the shoulder at 108 is a fixed y, as are the heights of dome,
  // nave and openings. The steps across add up to 26, so the second tower at `x + 48` leaves 22
  // between them for the nave, which overlaps both.
  const tower = (left: number): string =>
    path`M${left} ${foot}V108h3v-13h2.500v-8q0 -8 6.5 -10v-5h2v5q6.5 2 6.5 10v8h2.500v13h3V${foot}Z`;
  const dome = path`M${x + 62} ${foot}V126h5v-9q0 -22 19 -25v-7h3v7q19 3 19 25v9h5V${foot}Z`;
  const nave = path`M${x + 20} ${foot}V122q17 -16 34 0V${foot}Z`;
  // Both places lie 8.5 inside a tower, the second being 48 + 8.5; a change to the towers'
  // distance must be made here too.
  const openings = [x + 8.5, x + 56.5]
    .map((left) => path`M${left} 106v-6q3.2 -4 6.4 0v6ZM${left} 128v-9q3.2 -4 6.4 0v9Z`)
    .join('');
  // Door and round window are centred on `x + 37`, the middle between the outer walls of the two
  // towers.
  const door = path`M${x + 31} ${foot}V166q6 -9 12 0V${foot}ZM${x + 33} 146a4 4 0 1 0 8 0a4 4 0 1 0 -8 0Z`;
  const houses = street(chance, [26, 44], () => 44);
  const low = houses.map(({ top, width, x: left }) => path`M${left} ${foot}V${top}h${width}V${foot}Z`);
  const colours = ['#c9604a', '#e2a14e', '#4f8f9b', '#d9c08f'] as const;
  const arcades = houses
    .map(({ top, width, x: left }) => {
      const arches = Math.max(2, Math.floor(width / 12));
      // An arch opens over the middle half of its step: a house 30 wide has 2 steps of 15, each
      // with an opening 7.5 wide that starts 3.75 in.
      const step = width / arches;
      return repeat(arches, (index) => {
        const start = left + step * index + step * 0.25;
        return path`M${start} ${foot}V${top + 18}q${step * 0.25} -6 ${step * 0.5} 0V${foot}Z`;
      });
    })
    .join('');
  // Houses take the colours in turn, so neighbours differ, and those of one colour share a path:
  // of nine houses, numbers 0, 4 and 8 get the first.
  return [
    { path: dome, color: '#b4553f', distance: 0.1 },
    { path: tower(x) + tower(x + 48) + nave, color: wall },
    { path: openings + door, color: '#3a1f33', opacity: 0.75 },
    ...colours.map((color, index) => ({
      path: low.filter((_, house) => house % colours.length === index).join(''),
      color,
    })),
    { path: arcades, color: '#3a1f33', opacity: 0.42 },
  ];
}

const WALLS = ['#e3bd92', '#d99a7c', '#c9cbb6'] as const;

/** Steep roofs, chimneys and garret windows. */
export function oldTown(chance: Chance): Shape[] {
  const houses = street(chance, [26, 42], () => 68);
  // The wall starts 14 below `top` because the roof fills the space above; the roof reaches 1
  // lower, so no gap shows between them.
  const bodies = houses.map(({ top, width, x }) => path`M${x} ${HEIGHT}V${top + 14}h${width}V${HEIGHT}Z`);
  const roofs = houses.map(
    ({ top, width, x }) =>
      path`M${x - 1} ${top + 15}l6 -16h${width - 10}l6 16ZM${x + width * 0.2} ${top}v-7h4v7ZM${x + width * 0.68} ${top}v-9h4v9Z`,
  );
  const garrets = houses.map(({ top, width, x }) => path`M${x + width / 2 - 3} ${top + 12}v-6q3 -4 6 0v6Z`);
  let panes = '';
  let lit = '';
  for (const { top, width, x } of houses) {
    const columns = Math.floor(width / 9);
    for (let column = 0; column < columns; column += 1) {
      for (let y = top + 20; y < HEIGHT - 6; y += 14) {
        // The pane is centred in its column: with 3 columns in a width of 27, the first centre is
        // at 4.5 and the pane starts at 2.7.
        const pane = path`M${x + (width / columns) * (column + 0.5) - 1.8} ${y}h3.6v7h-3.6Z`;
        // Lit and dark panes are collected apart because only the lit ones keep their colour in
        // the dark.
        if (chance() < 0.24) lit += pane;
        else panes += pane;
      }
    }
  }
  return [
    ...WALLS.map((color, index) => ({
      path: bodies.filter((_, house) => house % WALLS.length === index).join(''),
      color,
    })),
    { path: roofs.join(''), color: '#46587f' },
    { path: garrets.join('') + panes, color: '#4a3a52', opacity: 0.45 },
    { path: lit, color: '#ffe3a3', isLit: true },
  ];
}

/** A suspension bridge over the whole width. */
export function bridge(deck: number): Shape[] {
  const towers = [92, 268] as const;
  const top = deck - 62;
  const cable = path`M-20 ${deck - 8}Q46 ${deck - 14} 92 ${top}Q180 ${deck + 46} 268 ${top}Q314 ${deck - 14} 380 ${deck - 8}`;
  const hangers = repeat(17, (index) => {
    const x = 102 + index * 9.75;
    const along = (x - 92) / 176;
    // This is the curve of the main cable, so each hanger starts on it; both must change together.
    // `along` can be taken straight from x because the control point at 180 is halfway between the
    // towers. There the cable hangs 8 above the deck.
    const y = (1 - along) ** 2 * top + 2 * along * (1 - along) * (deck + 46) + along ** 2 * top;
    return path`M${x} ${y}V${deck}`;
  });
  const tower = (x: number): string =>
    path`M${x - 5} ${deck + 30}V${top - 3}h3.500v8h3v-8h3.500V${deck + 30}h-3.500V${deck - 22}h-3V${deck + 30}Z`;
  return [
    { path: hangers, color: '#c8452f', line: 0.9, opacity: 0.8 },
    { path: cable, color: '#c8452f', line: 2 },
    { path: `${towers.map(tower).join('')}M0 ${deck}H${WIDTH}v4.500H0Z`, color: '#c8452f' },
  ];
}

/** A stepped temple above the forest. */
export function pyramid(x: number, foot: number): Shape[] {
  // Each step is 10 higher and 8 further in on both sides, so the seventh is 36 wide. The blocks
  // are 10.5 high and overlap by half a point, which hides the seams. Temple, stairs and shadow
  // rely on seven steps through `foot - 70`.
  const steps = repeat(
    7,
    (index) =>
      path`M${x - 66 + index * 8} ${foot - index * 10}h${132 - index * 16}v-10.500h-${132 - index * 16}Z`,
  );
  const temple = path`M${x - 13} ${foot - 70}v-14h26v14ZM${x - 15} ${foot - 84}h30v-4h-30Z`;
  const ledges = repeat(
    7,
    (index) => path`M${x - 66 + index * 8} ${foot - index * 10 - 9.5}h${132 - index * 16}`,
  );
  return [
    { path: steps + temple, color: '#cdb68c' },
    { path: ledges, color: '#ffffff', line: 1.4, opacity: 0.35 },
    { path: path`M${x - 12} ${foot}L${x - 7} ${foot - 70}h14L${x + 12} ${foot}Z`, color: '#f0dfb9' },
    {
      path: path`M${x + 12} ${foot}L${x + 7} ${foot - 70}h11L${x + 66} ${foot}Z`,
      color: '#4a3626',
      opacity: 0.24,
    },
    { path: path`M${x - 4} ${foot - 70}v-10h8v10Z`, color: '#3a2a2a' },
  ];
}

/** A tower of curved roofs. */
export function pagoda(x: number, foot: number): Shape[] {
  // From the lowest storey to the fifth, `half` shrinks from 30 to 12 while y climbs from 18 to 94
  // above the foot. Walls and roofs both read it, which keeps them aligned.
  const storey = (index: number): { half: number; y: number } => ({
    half: 30 - index * 4.5,
    y: foot - 18 - index * 19,
  });
  const walls = repeat(5, (index) => {
    const { half, y } = storey(index);
    return path`M${x - half * 0.62} ${y + 19}v-20h${half * 1.24}v20Z`;
  });
  const roofs = repeat(5, (index) => {
    const { half, y } = storey(index);
    return path`M${x - half - 5} ${y + 1}q${half * 0.5} -1 ${half * 0.62} -9h${half * 0.76 + 10}q${half * 0.12} 8 ${half * 0.62} 9q-${half + 5} 5 -${half * 2 + 10} 0Z`;
  });
  // The spire starts 2 below the ridge of the top roof, so it grows out of it without a gap.
  return [
    { path: walls, color: '#a63f3a' },
    { path: `${roofs}${path`M${x - 1} ${foot - 100}v-22h2v22Z`}`, color: '#26304f' },
  ];
}

/** The wind pump of a farm. */
export function windmill(x: number, foot: number): Shape[] {
  const blades = repeat(8, (index) => {
    // The extra 0.2 radians, about 11 degrees, keep every blade from standing exactly upright or
    // level.
    const angle = (index * Math.PI) / 4 + 0.2;
    const [dx, dy] = [Math.cos(angle), Math.sin(angle)];
    return path`M${x + dx * 3} ${foot - 62 + dy * 3}L${x + dx * 15} ${foot - 62 + dy * 15}`;
  });
  return [
    {
      path: path`M${x - 10} ${foot}L${x} ${foot - 62}L${x + 10} ${foot}M${x - 7} ${foot - 18}h14M${x - 4.5} ${foot - 36}h9M${x} ${foot - 62}h22`,
      color: '#4a4f5e',
      line: 1.6,
    },
    { path: blades + path`M${x + 20} ${foot - 66}h9v8h-9Z`, color: '#f4efe4', line: 3.4 },
  ];
}

/** Buildings by which everybody knows a city; each stands on the given ground. */
export const landmarks = {
  ironTower: (x: number, foot: number): Shape => ({
    path: path`M${x - 25} ${foot}Q${x - 7} ${foot - 46} ${x - 1.5} ${foot - 124}h3Q${x + 7} ${foot - 46} ${x + 25} ${foot}h-11Q${x} ${foot - 34} ${x - 14} ${foot}ZM${x - 12} ${foot - 40}h24v-4h-24ZM${x - 6.5} ${foot - 72}h13v-3h-13Z`,
    color: '#5b4a55',
    distance: 0.12,
  }),
  clockTower: (x: number, foot: number): Shape => ({
    path: path`M${x - 8} ${foot}v-86h-2v-16h20v16h-2v86ZM${x - 9} ${foot - 103}l7 -13h4l7 13ZM${x - 1} ${foot - 115}v-14h2v14Z`,
    color: '#8b6a4a',
    distance: 0.1,
  }),
  needle: (x: number, foot: number): Shape => ({
    path: path`M${x - 7} ${foot}Q${x - 1} ${foot - 40} ${x - 3} ${foot - 96}h-11l-4 -5 8 -5h20l8 5 -4 5h-11Q${x + 1} ${foot - 40} ${x + 7} ${foot}ZM${x - 0.8} ${foot - 105}v-24h1.600v24Z`,
    color: '#2a2f63',
    distance: 0.08,
  }),
  // The outline is drawn in relative steps that add up to 116 across, twice the 58 it starts left
  // of `x`; a change on one side needs its match on the other, or the last wall slants.
  greatDome: (x: number, foot: number): Shape => ({
    path: path`M${x - 58} ${foot}v-44h10q1 -13 9 -15v-5h3v5q8 2 9 15h4v-12h3q2 -30 18 -34v-12h4v12q16 4 18 34h3v12h4q1 -13 9 -15v-5h3v5q8 2 9 15h10v44Z`,
    color: '#b08a78',
    distance: 0.12,
  }),
} as const;
