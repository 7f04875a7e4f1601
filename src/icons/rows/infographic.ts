/*
 * Draws identity and travel documents from plain shapes at fixed coordinates. Small helpers each
 * return one part or a short list, which the documents spread into arrays built when the module
 * loads. Later parts lie over earlier ones, so a ground and its waves come before the portrait and
 * fields. The rows reuse these arrays as they are, framed for a hint, or shrunk into a guide, so a
 * change to a document shows in each picture that uses it.
 */
import type { Part } from '../drawing/drawing';
import { rose } from '../drawing/drawing';
import { core } from '../outlines/core';
import { word } from '../outlines/letters';
import { trip } from '../outlines/trip';
import type { IconRow, IconRows } from '../registry/iconRow';
import { hatched } from './hatched';

/** Pictures of documents, which look the same on either ground, like the real ones. */

const print = '#33406B';
const faded = '#B4BEDA';

/**
 * Admits a single string that starts with #, so a pair of tones for dark and light ground doesn't
 * compile here.
 */
type Colour = `#${string}`;

/** A printed line that nobody has to read. */
const line = (x: number, y: number, width: number, fill: Colour = faded): Part => ({
  rect: [x, y, width, 4, 2],
  fill,
});

/** A short caption over what was filled in. */
const field = (x: number, y: number, width: number): Part[] => [
  line(x, y, width * 0.45),
  line(x, y + 8, width, print),
];

/** Rows of letters of equal width, which a camera reads. */
const codeLines = (x: number, y: number, width: number, rows = 2): Part[] =>
  Array.from({ length: rows }, (_, row) => ({
    line: [x, y + row * 12, x + width, y + row * 12],
    stroke: print,
    strokeWidth: 6,
    strokeDasharray: row % 2 ? '4 2 3 2 4 2 4 2 2 2' : '4 2 4 2 2 2 4 2 3 2',
  }));

/**
 * The shoulders are an ellipse whose centre lies just below the bottom edge, so the clip leaves
 * only their upper part. At 22, 22 with 66 by 84 the edge is at 106 and the centre at 107.68.
 */
const portrait = (x: number, y: number, width: number, height: number): Part => ({
  group: [
    { rect: [x, y, width, height], fill: '#CBD5EC' },
    { circle: [x + width / 2, y + height * 0.4, width * 0.23], fill: '#5C6C9C' },
    { ellipse: [x + width / 2, y + height * 1.02, width * 0.42, height * 0.34], fill: '#5C6C9C' },
  ],
  clip: { rect: [x, y, width, height, 4] },
});

/** Fine waves as on paper that is hard to copy. */
const waves = (x: number, y: number, width: number, height: number, stroke: Colour): Part => ({
  group: Array.from({ length: 7 }, (_, index) => {
    // Seven lines with six gaps put the first on the top edge and the last on the bottom edge.
    // Each swings almost 10 above and below its height, so the clip has to cut these two.
    const top = y + (height / 6) * index;
    return {
      path: `M${x},${top}C${x + width / 3},${top - 34} ${x + (width * 2) / 3},${top + 34} ${x + width},${top}`,
      stroke,
    };
  }),
  clip: { rect: [x, y, width, height, 10] },
});

/**
 * The offsets go with the scale: 12 × 0.8 is 9.6, which keeps the star in the middle of its ring.
 * Change them together.
 */
const seal = (x: number, y: number, colour: Colour): Part[] => [
  { circle: [x, y, 13], stroke: colour, strokeWidth: 1.5 },
  { path: trip.starSolid, fill: colour, at: { scale: 0.8, move: [x - 9.6, y - 9.8] } },
];

/**
 * The page leaves 6 of the cover on each side, hence 268 wide and, for a height of 196, 184 high.
 * The waves of the passport repeat these numbers.
 */
const passportPage = (height: number): Part[] => [
  { rect: [0, 0, 280, height, 12], fill: '#1E2B5C' },
  { rect: [6, 6, 268, height - 12, 8], fill: '#F3F1E9' },
];

const passport: readonly Part[] = [
  ...passportPage(196),
  waves(6, 6, 268, 184, '#DDE4F3'),
  { path: word('PASSPORT', [104, 22, 84, 9]), fill: '#1E2B5C' },
  ...seal(244, 30, '#C9A377'),
  portrait(22, 22, 66, 84),
  ...field(104, 44, 108),
  ...field(104, 66, 76),
  ...field(104, 88, 52),
  ...field(180, 88, 60),
  line(22, 116, 66),
  { rect: [6, 136, 268, 54, 8], fill: '#FFFFFF' },
  ...codeLines(22, 157, 236),
];

/** A sticker on a page of the passport; its number is printed in red at the lower right. */
const visa: readonly Part[] = [
  ...passportPage(196),
  { rect: [18, 20, 244, 156, 6], fill: '#DCEBE4' },
  waves(18, 20, 244, 156, '#BFDACD'),
  { rect: [18, 20, 244, 22, 6], fill: '#2F6F5C' },
  { path: word('VISA', [30, 26, 44, 10]), fill: '#FFFFFF' },
  portrait(30, 52, 56, 70),
  ...field(98, 54, 84),
  ...field(98, 76, 60),
  ...field(194, 54, 50),
  ...field(98, 98, 48),
  { rect: [18, 134, 244, 42, 6], fill: '#F6FAF8' },
  ...codeLines(30, 149, 220),
];

/**
 * The square strip from 20 to 34 fills in the lower rounded corners of the band, so only its top
 * follows the card. Callers start their waves at 34, where the band ends.
 */
const card = (face: Colour, band: Colour, title: string, width: number): Part[] => [
  { rect: [0, 0, 280, 176, 14], fill: face },
  { rect: [0, 0, 280, 34, 14], fill: band },
  { rect: [0, 20, 280, 14], fill: band },
  { path: word(title, [18, 12, width, 10]), fill: '#FFFFFF' },
];

/**
 * The lines on the gold plate divide its width of 48 into thirds, at 230 and 246, and its height
 * in half, at 65.
 */
const laserVisa: readonly Part[] = [
  ...card('#E7ECF8', '#2B4C9B', 'VISA', 46),
  waves(0, 34, 280, 142, '#CDD8F0'),
  portrait(18, 48, 72, 92),
  ...field(106, 50, 92),
  ...field(106, 74, 76),
  ...field(106, 98, 60),
  ...field(186, 98, 60),
  { rect: [214, 46, 48, 38, 5], fill: '#C9A377' },
  { path: 'M230,46L230,84M246,46L246,84M214,65L262,65', stroke: '#8F7147' },
];

const resident: readonly Part[] = [
  ...card('#E4F0E6', '#2F7A55', 'RESIDENT', 92),
  waves(0, 34, 280, 142, '#C6DFCB'),
  portrait(18, 48, 72, 92),
  ...field(106, 50, 108),
  ...field(106, 74, 84),
  ...field(106, 98, 60),
  ...field(186, 98, 60),
  ...seal(246, 62, '#2F7A55'),
  ...codeLines(18, 158, 244, 1),
];

/**
 * Strokes for just the digits that the sample number uses. Another digit would get an empty path
 * and leave a gap, so add its outline here first. Each is 10 high; at a scale of 1.2 that is 12,
 * with 10 free above and below in the ring.
 */
const figures: Readonly<Record<string, string>> = {
  1: 'M1.2,2.2L3.8,0L3.8,10',
  2: 'M0.3,2.8C0.6,1 1.7,0 3.1,0C4.8,0 6,1.1 6,2.8C6,5.2 1.4,7 0.2,10L6.2,10',
  4: 'M4.6,10L4.6,0L0,7L6.4,7',
  7: 'M0.2,0L6,0L2.4,10',
};

/** The number of a document, and the ring that shows where it stands. */
const found = (x: number, y: number): Part[] => [
  { rect: [x - 12, y - 10, 104, 32, 16], fill: '#FFFFFF', stroke: rose, strokeWidth: 3 },
  ...[...'41727142'].map(
    (figure, index): Part => ({
      path: figures[figure] ?? '',
      at: { scale: 1.2, move: [x + index * 10.4, y] },
      stroke: '#D8232A',
      strokeWidth: 1.9,
      strokeLinecap: 'round',
      strokeLinejoin: 'round',
    }),
  ),
];

/** In a canvas that callers fit to their screen. */
const sized = (size: IconRow['size'], viewBox: string, parts: readonly Part[]): IconRow => ({
  size,
  viewBox,
  parts,
  resizes: true,
});

const plane = { scale: 4.6, move: [4.8, 4.8] } as const;

/** Travel documents and how to scan them. */
export const InfographicIcons = {
  PassportInfographic: () => ({ size: [280, 196], parts: passport }),
  ExpressVisaInfographic: () => ({ size: [280, 196], parts: visa }),
  LaserVisaInfographic: () => ({ size: [280, 176], parts: laserVisa }),
  PermanentResidenceInfographic: () => ({ size: [280, 176], parts: resident }),
  // The ring comes last so that it covers the card. The view box starts at -4 and is 288 wide,
  // which leaves 4 on either side of the 280.
  LaserVisaWhereIsMyNumberInfographic: () =>
    sized([327, 210], '-4 -4 288 185', [...laserVisa, ...found(170, 142)]),
  VisaInPassportWhereIsMyNumberInfographic: () =>
    sized([327, 247], '-4 -8 288 212', [...visa, ...found(164, 112)]),

  // The passport shrinks to 224 wide and stands 28 from either side. The inner frame is in canvas
  // units, outside that transform: the code strip at 6, 136 lands at 32.8, 137.8, hence 33, 138.
  // Moving or scaling the passport means working out the frame again.
  PassportScanGuide: () => ({
    size: [280, 228],
    parts: [
      { group: passport, transform: 'translate(28 29) scale(0.8)' },
      {
        path: 'M10,46L10,26C10,17.2 17.2,10 26,10L46,10M234,10L254,10C262.8,10 270,17.2 270,26L270,46M270,172L270,192C270,200.8 262.8,208 254,208L234,208M46,208L26,208C17.2,208 10,200.8 10,192L10,172',
        stroke: rose,
        strokeWidth: 5,
        strokeLinecap: 'round',
      },
      { rect: [33, 138, 214, 43, 6], stroke: rose, strokeWidth: 3 },
    ],
  }),

  LineArtAirplane: () => hatched([core.plane], plane, '#317BFC'),
  // Leaves the colour to the default of hatched. The 95 row after it overrides size and view box,
  // so its spread has to come first.
  LineArtAirplaneRose: () => hatched([core.plane], plane),
  LineArtAirplaneRose95: {
    ...hatched([core.plane], plane),
    size: [95, 95],
    viewBox: '0 0 120 120',
    only: 'dark',
  },

  /** The sun behind the hills at dusk, with an aeroplane on its way. */
  BackGroundAncillariesPerso: () => ({
    size: [375, 180],
    parts: [
      {
        rect: [0, 0, 375, 180],
        gradient: {
          from: [0, 0],
          to: [0, 180],
          stops: [
            [0, '#0F1A58'],
            [0.6, '#7A3C9C'],
            [1, '#FA5C8E'],
          ],
        },
      },
      { circle: [286, 118, 44], fill: '#FFD9A0', fillOpacity: 0.25 },
      { circle: [286, 118, 26], fill: '#FFE6BF' },
      {
        path: 'M0,122L52,92L96,112L150,76L214,118L262,100L318,124L375,104L375,180L0,180Z',
        fill: '#572F83',
      },
      { path: 'M0,140C60,126 120,128 188,138C250,147 316,142 375,130L375,180L0,180Z', fill: '#232C66' },
      { path: 'M0,160C80,150 150,152 220,160C280,166 330,163 375,156L375,180L0,180Z', fill: '#141D52' },
      {
        path: 'M22,88C70,46 130,30 196,40',
        stroke: '#FFFFFF',
        strokeDasharray: '1 6',
        strokeLinecap: 'round',
      },
      { path: core.plane, fill: '#FFFFFF', at: { scale: 1.2, turn: 8, move: [200, 26] } },
    ],
  }),
} satisfies IconRows;
