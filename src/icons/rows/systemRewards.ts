/*
 * Builds the rows for membership, points, refunds and boarding passes, together with larger line
 * drawings and a flag. Small helpers return either a whole row, as lines and cancelledPass do, or
 * just parts to be wrapped, as coin and cuba do. Some drawings are borrowed from CoreIcons while
 * this module loads, so that table has to be ready first. One entry is a function instead of a
 * row. Parts are painted in order, which is how the hint beside the flag gets its navy mark: the
 * bar lies under a sign whose hole shows it.
 */
import type { Colour, Paint, Part, Place } from '../drawing/drawing';
import { rose, tint } from '../drawing/drawing';
import { core } from '../outlines/core';
import { account } from '../outlines/systemAccount';
import type { IconRow, IconRows } from '../registry/iconRow';
import { CoreIcons, emblem } from './core';
import { faint, glyph } from './glyph';
import { hatched } from './hatched';

/**
 * Default of the downward arrows; being wrapped in tint, it yields to the caller's colour.
 */
const red = '#E93F19';
const green = '#25A661';
/**
 * The caller can replace it in SystemQualfyingPoints16, but not in the bar of SystemCubanHint.
 */
const navy = '#020C41';
/**
 * Passed bare to the two membership glyphs, so it is not open to the caller's colour as the points
 * icons are.
 */
const member = '#06CCB4';
/**
 * Equal to the dark half of programme, but kept on light ground too.
 */
const points = '#07E7CC';
/** The colour of the programme where a text beside the icon has it too. */
const programme: Colour = ['#07E7CC', '#2DB398'];

/**
 * Gives both outlines the same paint and place, so the mark stays centred on its coin at any size.
 * SystemQualfyingPoints39 scales the grid to 24 × 5/3 = 40 on a canvas 39 wide, and the move of
 * -0.5 shares the overhang between the two sides.
 */
const coin = (mark: string, fill: Paint, at?: Place): Part[] =>
  [account.coinAndEdge, mark].map((path) => ({ path, fill, at }));

/** An arrow in a ring, on a canvas as large as the ring or on one of 34. */
const up20 = { turn: 180, move: [20, 20] } as const;
/**
 * Enlarges the 20 grid to 33.33, which with the move spans 0.837 to about 34.17 across.
 */
const down34 = { scale: 5 / 3, move: [0.837, 0.712] } as const;
/**
 * The half turn is about the origin and sends the outline to negative coordinates; the move brings
 * it back. Across, 0 lands on 34.169 and 20 on 34.169 - 33.333 = 0.836, the same span as the
 * downward arrow.
 */
const up34 = { scale: 5 / 3, turn: 180, move: [34.169, 33.665] } as const;

/**
 * The mask box covers the whole 24 by 24 canvas and lists no parts of its own.
 */
const unmasked = (path: string, fill: Paint, at?: Place): IconRow => ({
  size: [24, 24],
  parts: [{ group: [{ path, fill, at }], mask: { box: [0, 0, 24, 24], alpha: true } }],
});

/** Pink lines, for the ways in which a traveller is paid back and for medical needs. */
const lines = (side: number, look: Partial<Part>, ...paths: string[]): IconRow => ({
  size: [side, side],
  parts: paths.map((path) => ({ path, stroke: tint(rose), ...look }) as Part),
});

/**
 * Spread over the defaults in lines after the stroke colour, so a stroke named here would replace
 * the tinted rose.
 */
const fine = { strokeWidth: 1.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/**
 * Coordinates are in a view of 45, so one drawing serves either side; at 24 a unit shrinks to
 * 24/45, about 0.53. Only the code is faded, because the opacity sits on its group. The disc ends
 * at 34.5 + 10.5 = 45, flush with the corner's edges, and the cross shares its centre, as 12 ×
 * 0.85 + 24.3 = 34.5.
 */
const cancelledPass = (side: number): IconRow => ({
  size: [side, side],
  viewBox: '0 0 45 45',
  parts: [
    { group: CoreIcons.SystemQRCodeDefault.parts, opacity: 0.5 },
    { circle: [34.5, 34.5, 10.5], fill: '#CF2208' },
    { path: core.cross, fill: '#FFFFFF', at: { scale: 0.85, move: [24.3, 24.3] } },
  ],
});

/**
 * Shifts the flag down by the given amount, 5 in the hint, whose canvas is 5 taller. The clip
 * rounds the corners of the whole group and must shift along with it.
 */
const cuba = (down: number): Part => {
  // Moves the paths; the rectangles add down to their own y instead, and giving them this as well
  // would shift them twice.
  const at = { move: [0, down] } as const;
  // Paints three bands, each 42 / 5 = 8.4 high; the white ones between are the base rectangle
  // showing through.
  const blue = '#1A47B8';
  return {
    group: [
      { rect: [11, 4 + down, 60, 42], fill: '#FFFFFF' },
      { path: 'M11,20.8L71,20.8L71,29.2L11,29.2ZM11,37.6L71,37.6L71,46L11,46Z', fill: blue, at },
      { path: 'M11,4L71,4L71,12.4L11,12.4Z', fill: blue, at },
      { path: 'M11,4L45.286,25L11,46Z', fill: '#F93939', at },
      {
        path: 'M23.509,18L25.08,22.84L30.17,22.84L26.05,25.83L27.703,30.664L23.509,27.67L19.309,30.664L20.97,25.83L16.85,22.84L21.94,22.84Z',
        fill: '#FFFFFF',
        at,
      },
    ],
    clip: { rect: [11, 4 + down, 60, 42, 3] },
  };
};

/** Membership and points, what a traveller gets back, boarding passes, and the larger pictures. */
export const SystemRewardIcons = {
  SystemMemberShipRocket: glyph(24, account.rocket, member),
  SystemMemberShipBuble: glyph(24, account.arrowIntoRing, member),
  NewSystemZQRewards: {
    size: [24, 24],
    parts: [
      { circle: [12, 12, 10.5], stroke: tint(programme), strokeWidth: 1.5 },
      { group: emblem(tint(programme)), transform: 'translate(5.65 7.15) scale(0.31)' },
    ],
  },

  SystemCicledRedArrowDown24: glyph(20, account.arrowInRing20, tint(red)),
  SystemCicledGreenArrowUp24: glyph(20, account.arrowInRing20, tint(green), up20),
  SystemCicledRedArrowDown34: glyph(34, account.arrowInRing20, tint(red), down34),
  SystemCicledGreenArrowUp34: glyph(34, account.arrowInRing20, tint(green), up34),
  SystemCicledRedArrowDown: unmasked(account.arrowInThinRing, tint(red)),
  SystemCicledGreenArrowUp: unmasked(account.arrowInThinRing, tint(green), { turn: 180, move: [24, 24] }),

  SystemQualifyingFlights24: glyph(24, account.planeRising, tint(points)),
  SystemReedemStar24: { size: [24, 24], parts: [faint(24, ...coin(account.starInCoin, tint(points)))] },
  SystemRedeemPoints24: { size: [24, 24], parts: coin(account.starInCoin, tint(programme)) },
  SystemQualifyingPoints24: { size: [24, 24], parts: coin(account.riseInCoin, tint(programme)) },
  SystemQualifyingPoints32: {
    size: [32, 32],
    parts: coin(account.riseInCoin, tint(programme), { scale: 4 / 3 }),
  },
  SystemQualfyingPoints16: {
    size: [16, 16],
    parts: [
      {
        group: coin(account.riseInCoin, tint(navy), { scale: 2 / 3 }),
        mask: { box: [0, 0, 16, 16], alpha: true },
      },
    ],
  },
  SystemQualfyingPoints39: {
    size: [39, 29],
    parts: coin(account.riseInCoin, tint(points), { scale: 5 / 3, move: [-0.5, -5.62] }),
  },

  SystemCompensationZenqwalletCredit40: lines(
    40,
    fine,
    'M21,10.5L9.5,10.5C7.29,10.5 5.5,12.29 5.5,14.5L5.5,30.5C5.5,32.71 7.29,34.5 9.5,34.5L29.5,34.5C31.71,34.5 33.5,32.71 33.5,30.5L33.5,28.5',
    'M5.5,14.5C5.5,16.4 7,17.2 9.5,17.2L29.5,17.2C31.71,17.2 33.5,18.99 33.5,21.2',
    'M35.5,21.5L28.5,21.5C26.57,21.5 25,23.07 25,25C25,26.93 26.57,28.5 28.5,28.5L35.5,28.5Z',
    'M31.5,12.9C28.1,10.6 26.7,8.7 26.7,6.6C26.7,4.9 27.9,3.8 29.3,3.8C30.3,3.8 31.1,4.4 31.5,5.3C31.9,4.4 32.7,3.8 33.7,3.8C35.1,3.8 36.3,4.9 36.3,6.6C36.3,8.7 34.9,10.6 31.5,12.9Z',
  ),
  SystemCompensationRedeemablePoints40: lines(
    40,
    fine,
    'M11,7.5L29,7.5L36,16L20,34L4,16Z',
    'M4,16L36,16',
    'M13.5,16L20,34L26.5,16',
    'M11,7.5L13.5,16L20,7.5L26.5,16L29,7.5',
  ),
  SystemCompensationCreditDebit40: lines(
    40,
    fine,
    'M8,8.5L32,8.5C33.93,8.5 35.5,10.07 35.5,12L35.5,28C35.5,29.93 33.93,31.5 32,31.5L8,31.5C6.07,31.5 4.5,29.93 4.5,28L4.5,12C4.5,10.07 6.07,8.5 8,8.5Z',
    'M4.5,15.5L35.5,15.5',
    'M25.5,25.5L30,25.5',
  ),

  SystemQRCodeDefault32: { ...CoreIcons.SystemQRCodeDefault, size: [32, 32] },
  SystemQRCodeCancelled24: cancelledPass(24),
  SystemQRCodeCancelled32: cancelledPass(32),

  SystemLocalActivity: {
    size: [61, 60],
    parts: [
      {
        group: [{ path: account.ticketStar, fill: rose, at: { scale: 2.5, move: [0.5, 0] } }],
        mask: { box: [0.5, 0, 60, 60], alpha: true },
      },
    ],
  },
  // Being a function, this runs hatched when the entry is called, not while the module loads, so
  // readers of the table must allow for it. The place puts the bell's grid centre at 12 × 5.4 -
  // 4.8 = 60.
  SystemNotificationLineArtFullScreen: () => hatched([account.bellSolid], { scale: 5.4, move: [-4.8, -4.8] }),
  SystemControlsOxigen: {
    size: [60, 60],
    parts: [
      { path: 'M34,37L20,37L20,47L34,47', stroke: rose, strokeLinecap: 'square' },
      {
        path: 'M16.5,25.5C12.6,26.4 9.5,29.6 9.5,33.5L9.5,52C9.5,53.93 11.07,55.5 13,55.5L31,55.5C32.93,55.5 34.5,53.93 34.5,52L34.5,33.5C34.5,29.6 31.4,26.4 27.5,25.5',
        stroke: rose,
        strokeLinecap: 'round',
      },
      { rect: [15.5, 11.5, 13, 3], stroke: rose },
      { path: 'M19.5,11.5L19.5,8L17,8L17,4.5L27,4.5L27,8L24.5,8L24.5,11.5', stroke: rose },
      { line: [16.5, 15, 16.5, 25], stroke: rose, strokeLinecap: 'square' },
      { line: [27.5, 15, 27.5, 25], stroke: rose, strokeLinecap: 'square' },
      { circle: [22, 21, 4.5], stroke: rose },
      {
        path: 'M28.5,13L38,13C41.6,13 43.5,15.4 43.5,19L43.5,41C43.5,44.6 45.4,47 49,47L57,47',
        stroke: rose,
        strokeLinecap: 'round',
      },
      { line: [22, 19, 22, 23], stroke: rose, strokeLinecap: 'round' },
    ],
  },
  SystemCuban: { size: [82, 64], parts: [cuba(0)] },
  SystemCubanHint: {
    size: [82, 69],
    parts: [
      cuba(5),
      { rect: [65.7339, 46.4409, 2.19624, 7.24184], fill: navy },
      {
        path: core.warningFilled,
        fill: '#FCC732',
        fillRule: 'evenodd',
        at: { scale: 0.7, move: [58.35, 40.15] },
      },
    ],
  },
} satisfies IconRows;
