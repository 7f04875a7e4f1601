/*
 * Holds the icon table that is loaded first and turns outlines into rows of size and parts. Icons
 * of one outline go through the glyph helpers; the others list their parts, which are painted in
 * order. The chevrons reuse an outline that points right, by mirroring and turning it: at 32 the
 * right one is moved by -0.872, so its mirror, with a negative width scale, is moved by 32 + 0.872
 * = 32.872. When one of them is shifted, the opposite one has to follow. `emblem` is exported
 * because imageBased.ts draws the same mark inside a ring.
 */
import type { Part } from '../drawing/drawing';
import { amber, ink, paper, rose, tint } from '../drawing/drawing';
import { core } from '../outlines/core';
import type { IconRow, IconRows } from '../registry/iconRow';
import { faint, faintGlyph, glyph, lineGlyph } from './glyph';

/**
 * For errors and alerts, and passed through `tint` at each use. The alert at 24 has a white box
 * painted first, so that the sign cut out of the red shape shows white there, while the one at 16
 * lets the ground through. Its scale of 0.872 leaves 24 - 20.928 = 3.072, and half of that is the
 * move of 1.536 that keeps it in the middle.
 */
const red = '#E93F19';
/**
 * Used in three ways: through `tint` for the ring, as the fallback beside the `backgroundColor`
 * prop for the small disc, and as a fixed fill for the large one. Both discs centre what they
 * scale: 0.68 of 16 leaves 2.56 on each side, and 0.923 of 24 leaves 0.924. The white box under
 * the large disc has to come first, since it shows through the cut-out tick.
 */
const green = '#25A661';
/**
 * Fills the disc of the add button and is the second colour of the pair in `SystemInverse16`,
 * where the two themes differ. On the button the plus grows from 16 to 24 and moves by 4, so its
 * middle falls on 16, the centre of the disc.
 */
const blue = '#035CF7';

/** The airline's mark, 41 wide and 31.3 high: a wing and the same wing turned half round. */
export const emblem = (fill: Part['fill']): Part[] => [
  { path: core.emblemWing, fill },
  { path: core.emblemWing, fill, at: { turn: 180, move: [40.97, 31.27] } },
];

/**
 * Open and closed lines on the 24 grid for body, wheels and lamps, meant to be stroked and not
 * filled. Both ride icons use it. The one of 60 adds a view box of 24, since `lineGlyph` sets
 * none; without it the car would stay small in the upper left corner. The view box also enlarges
 * the stroke, so a width of 1 shows as 2.5 there, against the usual 1.5 at 24.
 */
const CAR =
  'M4 11l1.7-4.7A2 2 0 0 1 7.6 5h8.8a2 2 0 0 1 1.9 1.3L20 11M5 11h14a2 2 0 0 1 2 2v4H3v-4a2 2 0 0 1 2-2zM5.5 17v2M18.5 17v2M6.5 14h1M16.5 14h1';

/**
 * A fixed picture of a code that takes no data. The parts are laid out on a square of 45 and the
 * view box fits them to the side, so at 24 they shrink to about 0.53. The dark tile comes first,
 * then three corner frames and eight dots in the paper colour. Frames start at 10 and 26 and are 9
 * wide, which leaves 10 free at either edge; the dots step by 3.1 in the fourth corner. The
 * defaults of 0 do not come into play, as each listed pair has both numbers.
 */
const qrCode = (side: number): IconRow => ({
  size: [side, side],
  viewBox: '0 0 45 45',
  parts: [
    { rect: [0, 0, 45, 45, 4], fill: ink },
    ...[
      [10, 10],
      [26, 10],
      [10, 26],
    ].map(([x = 0, y = 0]): Part => ({ rect: [x, y, 9, 9, 1.5], stroke: paper, strokeWidth: 2.6 })),
    ...[
      [24.7, 24.7],
      [30.9, 24.7],
      [27.8, 27.8],
      [34, 27.8],
      [24.7, 30.9],
      [30.9, 30.9],
      [27.8, 34],
      [34, 34],
    ].map(([x = 0, y = 0]): Part => ({ rect: [x, y, 2.5, 2.5, 0.6], fill: paper })),
  ],
});

/**
 * The system icons that the first screens, a trip and every header, form and toast need; it is in the first chunk, so
 * keep it small.
 *
 * To add a family of icons:
 * 1. `outlines/<family>.ts`: its outlines, once each; a row can scale, turn and move them.
 * 2. `rows/<family>.ts`: one row for each name, like these, `satisfies IconRows`. White glyphs are `ink`, so that
 *    one row serves both themes; where a theme departs from that, a pair of colours says so.
 * 3. One line in `registry/families.ts`, or in `rows/system.ts` for more system icons.
 */
export const CoreIcons = {
  SystemActiveIndicator: { size: [44, 3], parts: [{ rect: [0, -3, 44, 6, 3], fill: tint(ink) }] },
  SystemBottomNavHomeNewLogo24: { size: [24, 24], viewBox: '0 0 40.97 31.27', parts: emblem(tint(ink)) },

  AirplaneLineProgress: glyph(24, core.plane, tint(ink)),

  SystemControlsChevronright16: glyph(16, core.chevron16, tint(ink)),
  SystemControlsChevronright24: glyph(24, core.chevron, tint(ink)),
  SystemControlsChevronright32: glyph(32, core.chevron, tint(ink), { scale: 4 / 3, move: [-0.872, 0.64] }),
  SystemControlsChevronleft16: glyph(16, core.chevron16, tint(ink), { scale: [-1, 1], move: [15.6, 0] }),
  SystemControlsChevronleft32: glyph(32, core.chevron, tint(ink), {
    scale: [-4 / 3, 4 / 3],
    move: [32.872, 0.64],
  }),
  SystemControlsChevrondown16: glyph(16, core.chevron16, tint(ink), { turn: 90, move: [16, 0.2] }),
  SystemControlsChevrondown24: glyph(24, core.chevron, tint(ink), { turn: 90, move: [23.52, -0.67] }),
  SystemControlsChevrondown32: glyph(32, core.chevron, tint(ink), {
    scale: 4 / 3,
    turn: 90,
    move: [31.36, -0.89],
  }),
  SystemControlsChevronup16: glyph(16, core.chevron16, tint(ink), { turn: -90, move: [0, 15.8] }),
  SystemControlsChevronup24: glyph(24, core.chevron, tint(ink), { turn: -90, move: [0.48, 24.04] }),
  SystemControlsBack24: glyph(24, core.chevronLarge, tint(ink)),
  SystemControlsBack32: faintGlyph(32, core.chevronLarge, ink, { scale: 4 / 3, move: [-6.67, 0] }),

  SystemControlsClose16: glyph(16, core.cross, tint(ink), { scale: 2 / 3 }),
  SystemControlsClose24: glyph(24, core.cross, tint(ink)),
  SystemControlsClose32: glyph(32, core.cross, tint(ink), { scale: 4 / 3 }),
  SystemControlsAdd16: glyph(16, core.plus16, tint(ink)),
  SystemControlsAddCircle32: {
    size: [32, 32],
    parts: [
      { circle: [15.9998, 15.9998, 12.6667], fill: blue },
      { path: core.plus16, fill: '#FFFFFF', at: { scale: 1.5, move: [4, 4] } },
    ],
  },
  SystemControlsMenumore32: glyph(32, core.dots, tint(ink), { scale: 4 / 3 }),

  SystemCheckbox: {
    size: [12, 12],
    viewBox: '0 0 13 10',
    fill: tint(ink),
    parts: [{ path: core.check16, fill: tint(ink), at: { scale: 1.2, move: [-3.1, -4.6] } }],
  },
  SystemControlsCheck16: glyph(16, core.check16, tint(ink)),
  SystemControlsCheck24: lineGlyph(24, 'M5.3,12.5L10.1,16.8L18.7,7.6', tint(ink), 1.6),
  SystemControlsCheckcircle24: glyph(24, core.checkRing, tint(green)),
  SystemControlsCheckcircleGreen16: {
    size: [16, 16],
    parts: [
      { circle: [8, 8, 6], fill: { prop: 'backgroundColor', or: green } },
      { path: core.check16, fill: tint('#020C41'), at: { scale: 0.68, move: [2.56, 2.56] } },
    ],
  },
  SystemControlsCheckcircleGreen24: {
    size: [24, 24],
    parts: [
      { rect: [6, 7, 12, 11], fill: '#FFFFFF' },
      { path: core.checkDisc, fill: green, fillRule: 'evenodd', at: { scale: 0.923, move: [0.924, 0.924] } },
    ],
  },

  SystemControlsError24: glyph(24, core.error, tint(red), { move: [0, -0.5] }),
  SystemControlsAlert16: {
    size: [16, 16],
    parts: [{ path: core.alert, fill: tint(red), fillRule: 'evenodd', at: { scale: 2 / 3 } }],
  },
  SystemControlsAlert24: {
    size: [24, 24],
    parts: [
      { rect: [10, 7, 4, 10], fill: '#FFFFFF' },
      { path: core.alert, fill: tint(red), fillRule: 'evenodd', at: { scale: 0.872, move: [1.536, 1.536] } },
    ],
  },
  SystemControlsWarning24: glyph(24, core.warning, tint(amber)),
  SystemControlsWarningfilled16: {
    size: [16, 16],
    parts: [{ path: core.warningFilled, fill: tint(amber), fillRule: 'evenodd', at: { scale: 2 / 3 } }],
  },
  SystemControlsWarningfilled24: {
    size: [24, 24],
    parts: [{ path: core.warningFilled, fill: amber, fillRule: 'evenodd', at: { move: [0, -0.5] } }],
  },
  SystemControlsWarningBlack16: {
    size: [16, 17],
    parts: [
      { rect: [7.31885, 7.11426, 1.95221, 6.43719], fill: '#020C41' },
      {
        path: core.warningFilled,
        fill: amber,
        fillRule: 'evenodd',
        at: { scale: 2 / 3, move: [0.295, 0.9] },
      },
    ],
  },
  SystemControlsInfo16: glyph(16, core.info16, tint(ink)),
  SystemControlsInfo24: glyph(24, core.error, tint(ink), { turn: 180, move: [24, 24] }),

  SystemControlsCopy16: glyph(16, core.copy16, tint(ink)),
  SystemControlsCopy24: glyph(24, core.copy, tint(ink)),
  SystemControlsRefresh16: glyph(16, core.refresh16, tint(ink)),
  SystemControlsPreloader16: glyph(16, core.notch16, tint(ink)),
  SystemControlsPulltorefresh16: faintGlyph(16, core.arrowDown16, ink),
  SystemControlsLinkout16: glyph(16, core.linkOut16, tint(ink)),
  SystemControlsLinkout24: glyph(24, core.linkOut, tint(ink)),
  SystemInverse16: {
    size: [17, 16],
    parts: [{ path: core.linkOut16, fill: ['#FFFFFF', blue], at: { move: [0.906, 0] } }],
  },
  SystemControlsEdit24: glyph(24, core.pencil, tint(ink)),
  SystemControlsRemovefilled32: {
    size: [32, 32],
    parts: [
      { rect: [0, 0, 32, 32, 16], fill: rose },
      {
        group: [{ path: core.bin, fill: '#FFFFFF', at: { scale: 0.8, move: [6.4, 6.8] } }],
        mask: { box: [4, 4, 24, 24] },
      },
    ],
  },
  SystemControlsLock24: glyph(24, core.padlock, tint(ink)),
  SystemControlsCustomersupport24: glyph(24, core.handset, tint(ink)),
  SystemControlsCustomersupportRose24: faintGlyph(24, core.handset, rose),
  SystemControlsNotification24: glyph(24, core.bell, tint(ink)),
  SystemControlsNowifi24: glyph(24, core.noWifi, tint(ink)),
  SystemControlsCalendar24: glyph(24, core.calendar, tint(ink)),
  SystemControlsSchedule16: glyph(16, core.clock16, tint(ink)),
  SystemControlsSchedule32: faintGlyph(32, core.clock, ink, { scale: 4 / 3 }),

  SystemPlaneTripOverviewDeparture24: {
    size: [24, 24],
    parts: [faint(24, { path: core.departure, fill: tint(ink) })],
  },
  SystemPlaneTripOverviewArrival24: {
    size: [24, 24],
    parts: [faint(24, { path: core.arrival, fill: tint(ink) })],
  },
  SystemSeatsPlain24: glyph(24, core.seat, tint(ink)),
  SystemQRCodeDefault: qrCode(45),
  SystemQRCodeDefault24: qrCode(24),
  // The boarding pass waits for no other table.
  SystemPlane24: glyph(24, core.plane, tint(ink)),
  SystemWallet24: glyph(24, core.wallet, tint(ink)),

  // A trip's own screen. The branded drawings of the same things are pink, which is kept for what is urgent or chosen.
  SystemStepTime24: glyph(24, core.clock, tint(ink)),
  SystemStepGate24: glyph(24, core.departure, tint(ink)),
  SystemStepCheckin24: {
    size: [24, 24],
    parts: [
      { path: core.ticketFine, fill: tint(ink) },
      { path: core.takingOff, fill: tint(ink), at: { scale: 0.52, move: [5.8, 6.6] } },
    ],
  },
  SystemManageSeat24: glyph(24, core.seatFine, tint(ink)),
  SystemManageBaggage24: glyph(24, core.caseFine, tint(ink)),
  SystemManageExtras24: glyph(24, core.heartPlus, tint(ink)),
  SystemManageSpecialRequest24: glyph(24, core.handHeart, tint(ink)),
  SystemManageRefund24: glyph(24, core.refund, tint(ink)),
  SystemRide24: lineGlyph(24, CAR, tint(ink)),
  SystemRide60: { ...lineGlyph(60, CAR, tint(ink), 1), viewBox: '0 0 24 24' },
} satisfies IconRows;
