/*
 * Composes each kind of landscape from the shapes that the neighbouring modules draw, and lists
 * the lights that suit it. A draw function gets one row of chances and passes it from shape to
 * shape, so adding, removing or moving a call that uses it changes what the later shapes look
 * like. The order of the array is also the order of depth: hills and ranges are filled down to the
 * bottom edge, so whatever follows has to cover their lower parts. Main subjects mostly stand at
 * `WIDTH - sunX`, across the picture from the sun.
 */
import type { Chance, Shape } from './drawing';
import { between, HEIGHT, path, WIDTH } from './drawing';
import { cliffs, clouds, furrows, hills, mesas, mountains, sea, shore, volcano } from './land';
import type { LightName } from './lights';
import { cacti, firs, palm, treetops } from './plants';
import { bridge, colonialTown, landmarks, oldTown, pagoda, pyramid, skyline, windmill } from './town';

/**
 * The tuple type turns an empty list of lights into a compile error, so there is always a first
 * one to fall back on.
 */
interface Kind {
  /** Hours at which it looks its best; an airport always has the same one. */
  lights: readonly [LightName, ...LightName[]];
  /** From the back to the front. The sun stands at `sunX`. */
  draw: (chance: Chance, sunX: number) => Shape[];
}

/**
 * The palms stand on the side away from the sun. With the sun at 270 the taller one gets an x from
 * 44 to 62; with the sun at 90 it is mirrored to between 298 and 316.
 */
const beach = (chance: Chance, sunX: number): Shape[] => {
  const isLeft = sunX > WIDTH / 2;
  const side = (x: number): number => (isLeft ? x : WIDTH - x);
  return [
    clouds(chance, 2),
    ...sea(chance, 126, sunX),
    ...shore(chance, 174),
    palm(chance, side(between(chance, 44, 62)), 190, between(chance, 92, 104)),
    palm(chance, side(between(chance, 18, 30)), 194, between(chance, 62, 76)),
  ];
};

/** The landscapes that destinations are drawn as. */
export const KINDS = {
  beach: { lights: ['noon', 'gold', 'morning', 'sunset'], draw: beach },
  bay: {
    lights: ['gold', 'noon', 'sunset'],
    // The hills end between 106 and 122, above the horizon at 128, so they always show; the sea
    // must follow them to cover their filled lower part.
    draw: (chance, sunX) => [
      clouds(chance, 2),
      hills(chance, { top: 106, depth: 16, waves: 4, color: '#5c7f78', distance: 0.5 }),
      ...sea(chance, 128, sunX, '#127f9f'),
      ...cliffs(sunX > WIDTH / 2, 128),
      ...shore(chance, 182),
    ],
  },
  island: {
    lights: ['morning', 'noon', 'sunset'],
    // The island is centred across from the sun and the boat sails beneath it, on the glints. With
    // the sun at 250 the green reaches from 26 to 194, its sand 8 further on either side, and the
    // hull from 220 to 262.
    draw: (chance, sunX) => [
      clouds(chance, 2),
      ...sea(chance, 130, sunX, '#12b3bd'),
      { path: path`M${WIDTH - sunX - 84} 133q40 -22 84 -20t84 20Z`, color: '#2f7f5f', distance: 0.1 },
      { path: path`M${WIDTH - sunX - 92} 133h184q-92 9 -184 0Z`, color: '#f2d9a8' },
      palm(chance, WIDTH - sunX - 16, 122, 42),
      palm(chance, WIDTH - sunX + 12, 121, 34),
      {
        path: path`M${sunX - 30} 168h42q-5 9 -12 9h-18q-8 0 -12 -9ZM${sunX - 8} 165v-34q18 14 20 34ZM${sunX - 12} 165v-28q-14 12 -15 28Z`,
        color: '#ffffff',
      },
    ],
  },
  colonial: {
    lights: ['gold', 'noon', 'sunset', 'morning'],
    draw: (chance) => [
      clouds(chance, 2),
      ...mountains(chance, { top: 84, base: 168, peaks: 4, color: '#6d7fa6', distance: 0.52 }),
      hills(chance, { top: 134, depth: 14, waves: 4, color: '#6f8f5c', distance: 0.25 }),
      ...colonialTown(chance),
    ],
  },
  city: {
    lights: ['dusk', 'night', 'sunset', 'dusk'],
    draw: (chance) => [clouds(chance, 1), ...skyline(chance, 92)],
  },
  /** A big city at the foot of its mountains. */
  valley: {
    lights: ['dusk', 'sunset', 'night'],
    draw: (chance) => [
      ...mountains(chance, { top: 66, base: 170, peaks: 3, color: '#5b58a6', distance: 0.5 }),
      ...skyline(chance, 62),
    ],
  },
  desert: {
    lights: ['sunset', 'gold', 'morning'],
    // A mesa is 61 high, so these have their feet at 169 to 195. The first dune, whose edge lies
    // between 146 and 156, hides them, and therefore has to come later.
    draw: (chance) => [
      ...mesas(chance, { count: 3, top: 108, color: '#b5603c', distance: 0.35 }),
      hills(chance, { top: 146, depth: 10, waves: 3, color: '#d9925c', distance: 0.1 }),
      hills(chance, { top: 164, depth: 14, waves: 2, color: '#b96f43' }),
      ...cacti(chance, 180),
    ],
  },
  canyon: {
    lights: ['gold', 'sunset', 'noon'],
    // The two walls leave a gap from 134 to 218 at the bottom edge. The river starts and ends on
    // exactly these two numbers and narrows to 8 at a height of 152, so walls and river have to be
    // changed together.
    draw: (chance) => [
      clouds(chance, 1),
      ...mesas(chance, { count: 4, top: 92, color: '#c56a45', distance: 0.5 }),
      ...mesas(chance, { count: 3, top: 120, color: '#b4512f', distance: 0.2 }),
      {
        path: path`M0 ${HEIGHT}V134L52 138 70 152 92 156 118 184 134 ${HEIGHT}ZM${WIDTH} ${HEIGHT}V126L${WIDTH - 64} 132 ${WIDTH - 84} 150 ${WIDTH - 112} 156 ${WIDTH - 142} ${HEIGHT}Z`,
        color: '#7d3323',
      },
      {
        path: path`M134 ${HEIGHT}Q170 176 156 166T176 152h8Q176 168 198 176T218 ${HEIGHT}Z`,
        color: '#2f8fa0',
      },
    ],
  },
  mountains: {
    lights: ['morning', 'dusk', 'noon'],
    draw: (chance) => [
      clouds(chance, 1),
      ...mountains(chance, { top: 62, base: 160, peaks: 4, color: '#5f7aa8', distance: 0.4, hasSnow: true }),
      ...mountains(chance, { top: 116, base: 178, peaks: 5, color: '#3f6a74', distance: 0.2 }),
      firs(chance, { count: 24, foot: 186, height: 40, color: '#2a5a57', distance: 0.12 }),
      firs(chance, { count: 13, foot: 202, height: 62, color: '#143c40' }),
    ],
  },
  snow: {
    lights: ['winter', 'dusk', 'morning'],
    // The house has a fixed place. Its walls go down to 172 while the hill behind it has its edge
    // between 156 and 170, so the house never floats, whatever the chances give.
    draw: (chance) => [
      hills(chance, { top: 116, depth: 22, waves: 4, color: '#c9d9ea', distance: 0.3 }),
      firs(chance, { count: 26, foot: 166, height: 34, color: '#4f7488', distance: 0.35 }),
      hills(chance, { top: 156, depth: 14, waves: 3, color: '#eef4fa' }),
      { path: path`M196 172v-17l17 -13 17 13v17ZM221 149v-12h5v15Z`, color: '#7a4336' },
      { path: path`M193 156l20 -16 20 16 -2 2 -18 -12 -18 12Z`, color: '#ffffff' },
      { path: 'M203 158h6v7h-6ZM217 158h6v7h-6Z', color: '#ffd98c', isLit: true },
      firs(chance, { count: 9, foot: 204, height: 66, color: '#1f4a58' }),
    ],
  },
  harbour: {
    lights: ['sunset', 'gold', 'morning'],
    // The hills end at 130 at the lowest, so a strip of them always stands above the horizon at
    // 140.
    draw: (chance, sunX) => [
      hills(chance, { top: 112, depth: 18, waves: 4, color: '#5a6f94', distance: 0.5 }),
      ...sea(chance, 140, sunX, '#1d6f95'),
      ...bridge(130),
    ],
  },
  volcanoes: {
    lights: ['morning', 'gold', 'noon'],
    // The big cone stands across from the sun and the small one right under it. Both have flat
    // feet, at 170 and 172, which the hills hide with an edge no lower than 160.
    draw: (chance, sunX) => [
      clouds(chance, 2),
      ...volcano(WIDTH - sunX, { top: 58, base: 170, width: 250, color: '#5a7f96', distance: 0.36 }),
      ...volcano(sunX, { top: 100, base: 172, width: 170, color: '#4f8578', distance: 0.3 }),
      hills(chance, { top: 146, depth: 14, waves: 4, color: '#3f8a5c', distance: 0.12 }),
      treetops(chance, { top: 178, color: '#17573f' }),
    ],
  },
  pyramid: {
    lights: ['gold', 'morning', 'sunset'],
    draw: (chance, sunX) => [
      clouds(chance, 2),
      treetops(chance, { top: 132, color: '#5d9c7a', distance: 0.42 }),
      ...pyramid(WIDTH - sunX, 176),
      treetops(chance, { top: 162, color: '#2f7a55', distance: 0.08 }),
      treetops(chance, { top: 180, color: '#14513c' }),
    ],
  },
  oldTown: {
    lights: ['gold', 'dusk', 'morning'],
    draw: (chance) => [clouds(chance, 2), ...oldTown(chance)],
  },
  temple: {
    lights: ['sunset', 'morning'],
    // The volcano stands 74 from the sun towards the middle, and the pagoda across from the sun:
    // with the sun at 100 they are at 174 and 260.
    draw: (chance, sunX) => [
      ...volcano(sunX < WIDTH / 2 ? sunX + 74 : sunX - 74, {
        top: 68,
        base: 176,
        width: 290,
        color: '#5f74a8',
        distance: 0.3,
        hasSnow: true,
      }),
      hills(chance, { top: 150, depth: 12, waves: 4, color: '#4f7d74', distance: 0.16 }),
      ...pagoda(WIDTH - sunX, 178),
      treetops(chance, { top: 180, color: '#d9688c' }),
    ],
  },
  fields: {
    lights: ['morning', 'gold', 'noon'],
    // The furrows start at 155, the upper edge of the field, and run together below the sun; both
    // heights have to move as one.
    draw: (chance, sunX) => [
      clouds(chance, 3),
      hills(chance, { top: 112, depth: 18, waves: 4, color: '#7fa08f', distance: 0.5 }),
      hills(chance, { top: 130, depth: 14, waves: 3, color: '#8fb45c', distance: 0.2 }),
      treetops(chance, { top: 152, size: 0.45, color: '#3f7a4c', distance: 0.12 }),
      { path: path`M0 155H${WIDTH}V${HEIGHT}H0Z`, color: '#c9b25a' },
      furrows(155, sunX, '#7f9440'),
      ...windmill(WIDTH - sunX, 170),
    ],
  },
  ironTower: {
    lights: ['gold', 'dusk'],
    // The landmark comes before the town so that the houses stand in front of it.
    draw: (chance, sunX) => [clouds(chance, 2), landmarks.ironTower(WIDTH - sunX, 186), ...oldTown(chance)],
  },
  clockTower: {
    lights: ['dusk', 'morning'],
    draw: (chance, sunX) => [clouds(chance, 2), landmarks.clockTower(WIDTH - sunX, 186), ...oldTown(chance)],
  },
  greatDome: {
    lights: ['gold', 'sunset'],
    draw: (chance, sunX) => [clouds(chance, 2), landmarks.greatDome(WIDTH - sunX, 186), ...oldTown(chance)],
  },
  needle: {
    lights: ['dusk', 'sunset'],
    draw: (chance, sunX) => [
      ...mountains(chance, { top: 84, base: 172, peaks: 4, color: '#5a5aa8', distance: 0.55, hasSnow: true }),
      landmarks.needle(WIDTH - sunX, 190),
      ...skyline(chance, 40),
    ],
  },
} as const satisfies Record<string, Kind>;

/**
 * Taken from the keys, so a new entry above is at once a valid kind for the table of airports.
 * Annotating `KINDS` as a plain record instead of using `satisfies` would widen this to any
 * string.
 */
export type LandscapeKind = keyof typeof KINDS;
