/*
 * Serves a record that names two animation files, and the files themselves. Small builders return
 * pieces of a Lottie document, which splashAnimation() puts together as three layers: plane, name
 * and line. The dark and light files come from the same code with different palettes and are built
 * once, on loading. Flight path and timing are shared constants, because the plane and the line
 * behind it have to move as one.
 */
import type { SplashRecord } from '@/core/cms/splash/record';
import type { Endpoint } from '../service';
import { answer } from '../service';

/**
 * The splash: a plane draws an arc, then the name writes itself below. A vector-animation document, made here
 * because its keyframes repeat; all positions are in a square of 400.
 */

type Point = [number, number];
/**
 * Red, green and blue from 0 to 1, not to 255; the fourth value, opacity, is added where the
 * colour is used.
 */
type Colour = [number, number, number];

interface Palette {
  line: Colour;
  plane: Colour;
  name: Colour;
}

const FRAME_RATE = 60;
/**
 * In frames: 240 at 60 a second make 4 seconds, which the record repeats as a duration of 4000
 * milliseconds. Change them together.
 */
const LENGTH = 240;

/**
 * Lottie marks a fixed value with a: 0 and a list of keyframes with a: 1, as in moving().
 */
const still = (value: unknown) => ({ a: 0, k: value });

/** A value that moves from one to another between two frames and slows down at the end. */
const moving = (from: number, to: number, start: number, end: number) => ({
  a: 1,
  k: [
    { t: start, s: [from], i: { x: [0.3], y: [1] }, o: { x: [0.5], y: [0] } },
    { t: end, s: [to] },
  ],
});

const stroke = (colour: Colour, width: number) => ({
  ty: 'st',
  c: still([...colour, 1]),
  o: still(100),
  w: still(width),
  lc: 2,
  lj: 2,
});

/**
 * Moves the visible end of a path from 0 to 100 percent, which makes the stroke appear to be
 * drawn. With m: 1, all strokes of a letter grow at the same time.
 */
const trim = (start: number, end: number) => ({
  ty: 'tm',
  s: still(0),
  e: moving(0, 100, start, end),
  o: still(0),
  m: 1,
});

const place = (x = 0, y = 0, scale = 100) => ({
  ty: 'tr',
  p: still([x, y]),
  a: still([0, 0]),
  s: still([scale, scale]),
  r: still(0),
  o: still(100),
});

/**
 * Order matters: trims, fills and strokes act on the shapes listed before them, and each group
 * here ends with its transform from place().
 */
const group = (...items: object[]) => ({ ty: 'gr', it: items });

/** Corners joined by straight lines. */
const polyline = (points: Point[], isClosed = false) => ({
  ty: 'sh',
  ks: still({
    v: points,
    i: points.map(() => [0, 0]),
    o: points.map(() => [0, 0]),
    c: isClosed,
  }),
});

const ellipse = (centre: Point, size: Point) => ({ ty: 'el', p: still(centre), s: still(size) });

/**
 * Setting ao to 1 turns the plane along its path; the other layers keep still. Each layer lasts
 * the whole animation.
 */
const layer = (name: string, index: number, shapes: object[], position: object = still([0, 0, 0])) => ({
  ddd: 0,
  ind: index,
  ty: 4,
  nm: name,
  sr: 1,
  ks: { o: still(100), r: still(0), p: position, a: still([0, 0, 0]), s: still([100, 100, 100]) },
  ao: name === 'plane' ? 1 : 0,
  shapes,
  ip: 0,
  op: LENGTH,
  st: 0,
  bm: 0,
});

/**
 * The two middle values are offsets from their end points, not positions: the curve's control
 * points are (166, 256) and (232, 102). The plane's keyframes and the line's path both use them.
 */
const ARC = { from: [36, 236], leaving: [130, 20], arriving: [-120, 10], to: [352, 92] } as const;
/**
 * The line is trimmed over these same frames, and with the same easing as the plane's keyframes,
 * so its tip stays with the plane.
 */
const FLIGHT = { start: 6, end: 110 };

/**
 * The nose points right, to positive x, which is the direction that turning along the path starts
 * from. The outline is closed by polyline().
 */
const PLANE: Point[] = [
  [17, 0],
  [13, -2.6],
  [4, -2.6],
  [-5, -16],
  [-9, -16],
  [-4.5, -2.6],
  [-12, -2.6],
  [-15.5, -7],
  [-18, -7],
  [-16, 0],
  [-18, 7],
  [-15.5, 7],
  [-12, 2.6],
  [-4.5, 2.6],
  [-9, 16],
  [-5, 16],
  [4, 2.6],
  [13, 2.6],
];

/** Strokes of each letter in a box of 20 by 28. */
const LETTERS: object[][] = [
  [
    polyline([
      [0, 0],
      [20, 0],
      [0, 28],
      [20, 28],
    ]),
  ],
  [
    polyline([
      [18, 0],
      [0, 0],
      [0, 28],
      [18, 28],
    ]),
    polyline([
      [0, 14],
      [15, 14],
    ]),
  ],
  [
    polyline([
      [0, 28],
      [0, 0],
      [20, 28],
      [20, 0],
    ]),
  ],
  [
    ellipse([11, 14], [26, 28]),
    polyline([
      [14, 19],
      [23, 29],
    ]),
  ],
  [ellipse([11, 14], [26, 28])],
  [
    polyline([
      [0, 28],
      [0, 0],
      [12, 0],
      [18, 4],
      [18, 11],
      [12, 15],
      [0, 15],
    ]),
    polyline([
      [10, 15],
      [19, 28],
    ]),
  ],
  [
    polyline([
      [0, 28],
      [11, 0],
      [22, 28],
    ]),
    polyline([
      [4, 18],
      [18, 18],
    ]),
  ],
];

/** Left edge of each letter, with the same white between them. */
const LETTERS_AT = [75, 112, 147, 186, 229, 270, 303];
/**
 * Letters are 28 tall, so the name fills about 280 to 308, below the arc.
 */
const NAME_TOP = 280;

/**
 * Earlier layers lie on top, so the plane covers the end of its line. Letters start 8 frames apart
 * and take 45 each: the first runs from 70 to 115, the seventh from 118 to 163, and the picture
 * then rests until 240. Letters and left edges are matched by index, so both lists need the same
 * length and order.
 */
const splashAnimation = ({ line, name, plane }: Palette) => ({
  v: '5.7.0',
  fr: FRAME_RATE,
  ip: 0,
  op: LENGTH,
  w: 400,
  h: 400,
  nm: 'splash',
  ddd: 0,
  assets: [],
  layers: [
    layer(
      'plane',
      1,
      [
        group(
          polyline(PLANE, true),
          { ty: 'fl', c: still([...plane, 1]), o: still(100), r: 1 },
          stroke(plane, 2),
          place(0, 0, 115),
        ),
      ],
      {
        a: 1,
        k: [
          {
            t: FLIGHT.start,
            s: [...ARC.from, 0],
            to: [...ARC.leaving, 0],
            ti: [...ARC.arriving, 0],
            i: { x: 0.3, y: 1 },
            o: { x: 0.5, y: 0 },
          },
          { t: FLIGHT.end, s: [...ARC.to, 0] },
        ],
      },
    ),
    layer('name', 2, [
      ...LETTERS.map((strokes, index) =>
        group(
          ...strokes,
          trim(70 + index * 8, 115 + index * 8),
          stroke(name, 4.5),
          place(LETTERS_AT[index], NAME_TOP),
        ),
      ),
    ]),
    layer('line', 3, [
      group(
        {
          ty: 'sh',
          ks: still({
            v: [ARC.from, ARC.to],
            i: [[0, 0], ARC.arriving],
            o: [ARC.leaving, [0, 0]],
            c: false,
          }),
        },
        trim(FLIGHT.start, FLIGHT.end),
        stroke(line, 4),
        place(),
      ),
    ]),
  ],
});

const PINK: Colour = [1, 0.36, 0.65];
/**
 * The icons' dark colour, #020C41, as fractions: 2, 12 and 65 divided by 255.
 */
const NAVY: Colour = [0.008, 0.047, 0.255];
const WHITE: Colour = [1, 1, 1];

/**
 * Keys are the file names that the route below admits and the record links to; a new one needs
 * adding in all three places.
 */
const ANIMATIONS = {
  'dark.json': splashAnimation({ line: PINK, plane: WHITE, name: WHITE }),
  'light.json': splashAnimation({ line: PINK, plane: NAVY, name: NAVY }),
};

const record: SplashRecord = {
  cycles: 1,
  duration: 4000,
  version: '2027.1',
  lottieDarkFile: '/cms/files/splash/dark.json',
  lottieLightFile: '/cms/files/splash/light.json',
};

const splash: Endpoint = {
  service: 'splash',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/splashapp',
  handle: () => answer([record]),
};

const animation: Endpoint = {
  service: 'splashAnimation',
  family: 'CMS_URL',
  method: 'GET',
  path: 'files/splash/:file{(dark|light)\\.json}',
  // The cast holds because the path's pattern lets through only dark.json and light.json.
  handle: ({ params }) => answer(ANIMATIONS[params.file as keyof typeof ANIMATIONS]),
};

export const splashEndpoints = [splash, animation];
