/*
 * Builds the table of larger pictures for tips, conditions and results, by combining outlines of
 * other tables with shapes drawn here. Most rows are plain data; the two hatched rings are
 * functions, because each consists of a few hundred lines. The warnings reuse `enlarged` with its
 * margin: 24 × 1.85 = 44.4, and 7.8 on either side makes up the 60. The rewards mark places the
 * two wings of `emblem` through a transform on their group, since each wing may already have a
 * place of its own. `passNotReady` and `luxuryLines` are exported as bare parts, so they can be
 * used without a row.
 */
import type { Part, Place } from '../drawing/drawing';
import { amber, ink, rose, tint } from '../drawing/drawing';
import { branded } from '../outlines/branded';
import { fine } from '../outlines/brandedFine';
import { core } from '../outlines/core';
import { pictures } from '../outlines/pictures';
import { account } from '../outlines/systemAccount';
import { controls } from '../outlines/systemControls';
import { trip } from '../outlines/trip';
import type { IconRow, IconRows } from '../registry/iconRow';
import { enlarged } from './branded';
import { emblem } from './core';
import { faint, faintGlyph, glyph, lines } from './glyph';

const navy = '#020C41';
/**
 * The ground of the `onBlue` discs. Their move of 16 - 12 × scale puts the middle of the 24 grid
 * on the disc's centre: at 0.85 the glyph runs from 5.8 to 26.2. The view box stays 32 at both
 * sizes, so the small camera is the large one at three quarters.
 */
const blue = '#035CF7';
/**
 * Fills and outlines the warning triangle alike, so that the stroke with its round joins gives the
 * triangle soft corners.
 */
const yellow = '#FCC732';
/**
 * The disc under the tick of the checked code. The tick's grid measures 9.6 there, and 13.2 + 4.8
 * = 18 is the centre of the disc.
 */
const green = '#25A661';
/**
 * Person and slash share this colour and one `faint` group, so a single mask dims them together.
 */
const slate = '#676D8D';
/**
 * A pair, because these parts differ between the themes; `as const` keeps it a tuple of two, where
 * a plain array would be typed as any number of strings. It colours the clouds and the dotted
 * ring, whose dashes of 0.1 become dots through their round caps, 6.1 apart.
 */
const muted = ['#4D5575', '#B3B6C2'] as const;

/**
 * `as const` keeps the literal 'round', which would otherwise widen to string and no longer fit
 * the stroke properties.
 */
const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A white glyph of the 24 grid on a blue disc. */
const onBlue = (size: number, path: string, scale: number): IconRow => ({
  size: [size, size],
  viewBox: '0 0 32 32',
  parts: [
    { circle: [16, 16, 16], fill: blue },
    { path, fill: '#FFFFFF', fillRule: 'evenodd', at: { scale, move: [16 - 12 * scale, 16 - 12 * scale] } },
  ],
});

/** What could not be moved to the new flights: the ground shows through the exclamation mark. */
const warned = (...group: Part[]): IconRow => ({
  size: [60, 60],
  parts: [
    { group, mask: { box: [7.5, 7.5, 45, 45] } },
    { path: core.warningFilled, fill: amber, fillRule: 'evenodd', at: { scale: 0.95, move: [36.6, 34.4] } },
  ],
});

/**
 * A large ring in thin level lines, with closer ones on its left half, and a mark in still closer ones. The lines
 * show as strongly as the colour of their mask is light.
 */
function hatchedRing(mark: readonly Part[]): IconRow {
  // Lines, mask box and bottom line are all derived from these two, but the ring and the marks
  // have fixed places and would have to be moved by hand.
  const [width, height] = [165, 164];
  const box = [0, 0, width, height] as const;
  // Hides the imported `lines` within this function. The count is chosen so that no line passes
  // the height: a pitch of 2.4 from 1 gives floor(163 / 2.4) + 1 = 68 lines, the last at 161.8,
  // and a pitch of 1.7 gives 96, the last at 162.5.
  const lines = (pitch: number, from: number, to: number, first = 1): Part[] =>
    Array.from({ length: Math.floor((height - first) / pitch) + 1 }, (_, index) => first + index * pitch).map(
      (y) => ({ line: [from, y, to, y] }),
    );
  // The stroke reaches 11 to either side of the radius, so the band runs from 59 to 81 and stays
  // just inside the canvas, 1.5 from the left edge and 1 from the top.
  const ring: Part = { circle: [82.5, 82, 70], stroke: rose, strokeWidth: 22 };
  // Closes the hatching at the lower edge, where the regular lines end sooner: half its width
  // below 163.36 is 164, the full height.
  const bottom: Part = { line: [0, 163.36, width, 163.36], strokeWidth: 1.2813 };
  // The lines have no stroke of their own and take the one of their group. The second set on the
  // left half starts at 2.2, half a pitch after 1, so the lines there are 1.2 apart. The mark is
  // masked by alpha, the ring by lightness.
  return {
    size: [width, height],
    parts: [
      {
        group: [...lines(2.4, 0, width), ...lines(2.4, 0, width / 2, 2.2), bottom],
        stroke: rose,
        mask: { box, parts: [ring] },
      },
      { group: lines(1.7, 0, width), stroke: rose, mask: { box, parts: mark, alpha: true } },
    ],
  };
}

/**
 * The type admits just these two fills. `rose` is passed below, so a new value for it has to be
 * entered here as well or the call no longer compiles.
 */
const hatchedMark = (path: string, fill: '#FA0073' | '#FFFFFF', at: Place): Part => ({ path, fill, at });

/** A bell and the two arcs of its sound. */
const ringing = (side: number, bell: Place, sound: string): IconRow => ({
  size: [side, side],
  parts: [
    { path: core.bell, fill: rose, at: bell },
    { path: sound, stroke: rose, strokeWidth: 1.5, ...round },
  ],
});

/** A pass that is not there yet. */
export const passNotReady: readonly Part[] = [
  { path: pictures.qrCode, fill: rose, at: { scale: 1.34, move: [-3.6, -3.6] } },
  { path: 'M27.6,17.4L38.4,36.4L16.8,36.4Z', fill: yellow, stroke: yellow, strokeWidth: 1.6, ...round },
  {
    path: 'M27.6,24L27.6,29.8M27.6,33L27.6,33.1',
    stroke: navy,
    strokeWidth: 1.258,
    strokeMiterlimit: 10,
    ...round,
  },
];

/** Five staggered lines. */
export const luxuryLines = (thin: Part['stroke']): readonly Part[] => [
  { line: [30, 2, 102, 2], stroke: rose, strokeWidth: 1.50333 },
  { line: [0, 10.5, 78, 10.5], stroke: rose, strokeWidth: 1.50333 },
  { line: [16, 6.2, 92, 6.2], stroke: thin, strokeWidth: 0.751667 },
  { line: [24, 14.8, 98, 14.8], stroke: thin, strokeWidth: 0.751667 },
  { line: [8, 19, 64, 19], stroke: rose, strokeWidth: 0.751667 },
];

/** Tips, conditions and results, each with a picture of its own. */
export const ImageBasedIcons = {
  AccountChildInvert: { size: [27, 40], parts: [{ path: pictures.withChild, fill: rose }] },
  FellewTraveler: {
    size: [20, 20],
    parts: [
      { path: account.passportCard, fill: rose, at: { scale: 0.96, move: [0.4, 4] } },
      { rect: [8, 0.6, 4, 5.6, 1.2], fill: rose },
    ],
  },
  CameraBlue24: onBlue(24, controls.camera, 0.85),
  CameraBlue32: onBlue(32, controls.camera, 0.85),
  AddressBook: onBlue(32, branded.addressBook, 0.8),
  // A function, so that the 233 lines are made when the icon is asked for and not while the module
  // loads. The tick's grid of 16 becomes 89.6 wide, with its middle at 37.6 + 44.8 = 82.4, almost
  // the ring's centre of 82.5.
  ConfirmationIcon: () => hatchedRing([hatchedMark(core.check16, rose, { scale: 5.6, move: [37.6, 33.4] })]),
  // At this scale x = 12 of the outline lands on 79.2 + 3.3 = 82.5, the centre line of the ring.
  ErrorIcon: () =>
    hatchedRing([hatchedMark(controls.exclamation, '#FFFFFF', { scale: 6.6, move: [3.3, 1.2] })]),
  CorporateFare: {
    size: [16, 17],
    parts: [
      {
        group: [{ path: trip.building16, fill: ink, at: { move: [0, 0.43] } }],
        mask: { box: [0, 0.43, 16, 16], alpha: true },
      },
    ],
  },
  EditDocument: {
    size: [34, 36],
    parts: [
      lines(
        'M14,33L5,33Q3,33 3,31L3,5Q3,3 5,3L17.5,3L25.5,11L25.5,15M17.5,3L17.5,11L25.5,11M18.5,33L18.5,29L28,19.5L32,23.5L22.5,33ZM25.6,21.9L29.6,25.9',
        rose,
        1.8,
      ),
    ],
  },

  FilterCenterFocus: {
    size: [24, 24],
    parts: [
      {
        group: [
          {
            path: 'M4,8.5L4,5.5C4,4.67 4.67,4 5.5,4L8.5,4M15.5,4L18.5,4C19.33,4 20,4.67 20,5.5L20,8.5M20,15.5L20,18.5C20,19.33 19.33,20 18.5,20L15.5,20M8.5,20L5.5,20C4.67,20 4,19.33 4,18.5L4,15.5',
            stroke: rose,
            strokeWidth: 1.5,
            ...round,
          },
          { circle: [12, 12, 2.6], fill: rose },
        ],
        mask: { box: [0, 0, 24, 24] },
      },
    ],
  },
  FrontHand: faintGlyph(24, pictures.palm, rose),
  LightMode: faintGlyph(24, branded.sun, rose),
  Grid24: faintGlyph(24, controls.grid, ink),
  EventSeat24: faintGlyph(24, pictures.armchair, ink),
  Lock24: {
    size: [24, 24],
    parts: [{ path: core.padlock, fill: ink }],
  },
  Schedule24: glyph(24, core.clock, ink),
  Dangerous24: faintGlyph(24, controls.octagonCross, ink, { scale: 1.12, move: [-1.44, -1.44] }),
  FrontHand24: faintGlyph(24, pictures.hand, ink),
  LuxuryIcon: { size: [102, 21], parts: luxuryLines(ink) },
  SwapArraw: {
    size: [25, 24],
    parts: [
      { path: controls.rightAndLeft16, fill: ['#FFFFFF', '#1C1B1F'], at: { scale: 1.3, move: [2.1, 1.6] } },
    ],
  },

  QrCodeIcon30: glyph(30, pictures.qrCode, tint(navy)),
  QrCodeIcon16: { ...glyph(16, pictures.qrCode, tint(navy)), viewBox: '0 0 30 30' },
  QrCodeIcon: { ...glyph(80, pictures.qrCode, tint(ink)), viewBox: '0 0 30 30' },
  QRWithCheckIcon: {
    size: [24, 24],
    parts: [
      { path: pictures.qrCode, fill: rose, at: { scale: 0.76, move: [-0.6, -0.6] } },
      { circle: [18, 18, 5.6], fill: green },
      { path: core.check16, fill: '#FFFFFF', at: { scale: 0.6, move: [13.2, 13.2] } },
    ],
  },
  NotOkCheckinIcon: { size: [39, 38], parts: passNotReady },

  AccountCircleOff: {
    size: [32, 32],
    parts: [
      faint(
        32,
        { path: branded.personInRing, fill: slate, at: { scale: 4 / 3 } },
        { line: [7, 7, 25, 25], stroke: slate, strokeWidth: 2 },
      ),
    ],
  },
  WarningBags: warned(enlarged(core.caseFine, 1.85, 7.8)),
  WarningSeats: warned(enlarged(core.seatFine, 1.85, 7.8)),
  WarningExtras: warned(enlarged(core.heartPlus, 1.85, 7.8)),
  NotificationIcon26: ringing(
    26,
    { move: [1, 1.6] },
    'M2.6,9.4C3,6.8 4.2,4.6 6.2,3M23.4,9.4C23,6.8 21.8,4.6 19.8,3',
  ),
  NotificationIcon24: ringing(
    24,
    { scale: 0.9, move: [1.2, 2] },
    'M2.2,8C2.7,5.4 4,3.4 6,2M21.8,8C21.3,5.4 20,3.4 18,2',
  ),
  CarryOn: {
    size: [121, 121],
    parts: [
      {
        path: 'M20,50.5L101,50.5C105.5,50.5 108.6,53.6 109,58L113,91C113.6,96.6 109.6,100.5 104.5,100.5L16.5,100.5C11.4,100.5 7.4,96.6 8,91L12,58C12.4,53.6 15.5,50.5 20,50.5ZM12,60.5L109,60.5M36,100.5L36,46C36,27 46,20.5 60.5,20.5C75,20.5 85,27 85,46L85,100.5M44,100.5L44,48C44,34.5 51,28.5 60.5,28.5C70,28.5 77,34.5 77,48L77,100.5M55.5,60.5L55.5,68.5C55.5,71 57.5,73 60.5,73C63.5,73 65.5,71 65.5,68.5L65.5,60.5',
        stroke: '#FF0078',
        strokeWidth: 2.4,
        ...round,
      },
    ],
  },

  /** Looks for flights and finds none. */
  EmptyFlightResultIcon: {
    size: [120, 120],
    parts: [
      { path: core.cloud, fill: muted, at: { scale: 1.7, move: [-1, 70] } },
      { path: core.cloud, fill: muted, at: { scale: 1.3, move: [86, 8] } },
      { path: fine.lens, fill: ink, at: { scale: 3.6, move: [18, 20] } },
      { path: core.plane, fill: rose, at: { scale: 1.7, turn: -45, move: [26.95, 57.8] } },
    ],
  },
  /** What could still be added to a trip. */
  NotYetAncillarieIcon: {
    size: [120, 120],
    parts: [
      {
        path: 'M78.7,18A46 46 0 0 1 105.7,64.8M87,97.2A46 46 0 0 1 33,97.2M14.3,64.8A46 46 0 0 1 41.3,18',
        stroke: muted,
        strokeWidth: 2,
        strokeDasharray: '0.1 6',
        strokeLinecap: 'round',
      },
      { path: core.heartPlus, fill: rose, at: { scale: 2.4, move: [31.2, 31.6] } },
      { path: trip.seat16, fill: ink, at: { scale: 1.5, move: [48, 2] } },
      { path: trip.case16, fill: ink, at: { scale: 1.5, move: [87.8, 71] } },
      { path: trip.wifi16, fill: ink, at: { scale: 1.5, move: [8.2, 71] } },
    ],
  },
  RewardsZQIcon: {
    size: [60, 60],
    parts: [
      { circle: [30, 30, 28], stroke: tint(ink), strokeWidth: 1.875 },
      { group: emblem(tint(ink)), transform: 'translate(11.6 16) scale(0.9)' },
    ],
  },
} satisfies IconRows;
