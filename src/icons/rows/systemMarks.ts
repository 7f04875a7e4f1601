/*
 * Builds status marks by stacking a symbol on a shape, or by cutting the symbol out of the shape
 * with the evenodd rule. A cut-out shows what lies below, so SystemControlsCheckSolid16 and
 * SystemControlsAlertSolid16 first paint a small rectangle that gives the hole its colour. The
 * caller's color and backgroundColor reach a part only where its paint asks for them, through tint
 * or prop. SystemControlsCheckcircle14 names props without a fallback, so it paints nothing when
 * neither is given. Symbols carry their own scale and move, which must be worked out again
 * whenever the disc changes.
 */
import type { Colour, Part, Place } from '../drawing/drawing';
import { amber, ink, rose, tint } from '../drawing/drawing';
import { core } from '../outlines/core';
import { controls } from '../outlines/systemControls';
import { trip } from '../outlines/trip';
import type { IconRow, IconRows } from '../registry/iconRow';
import { faintGlyph, glyph } from './glyph';

/**
 * Used bare in the red warnings, which therefore keep it, and inside tint in the error marks,
 * where the caller's colour wins. In SystemControlsAlertSolid16 it is the fallback for
 * backgroundColor.
 */
const red = '#E93F19';
/**
 * Fixed colour of two alert marks, with no way for the caller to change it.
 */
const deepRed = '#CF2208';
/**
 * Fixed on most tick discs, but in SystemControlsCheckcircleGreenFilled16 it gives way to the
 * caller's backgroundColor. The tick of 12 has a slightly different green written in place.
 */
const green = '#25A661';
const blue = '#035CF7';
/**
 * The unavailable mark of 16 wraps this in tint and follows the caller, while the ones of 24 and
 * the filled 16 do not. In SystemControlsLock22 it is the light half of a pair.
 */
const grey = '#81859E';
/**
 * Also the dark half of the tick's pair in SystemControlsCheckcircleGreenFilled16: navy on dark
 * ground, white on light.
 */
const navy = '#020C41';
/**
 * Bare on most symbols, so these stay white whatever the caller asks; the alert of
 * SystemControlsAlertSolid16 wraps it in tint and so takes the caller's color.
 */
const white = '#FFFFFF';

/**
 * Fits an outline of the 24 grid to a canvas of 16, as 24 × 2/3 = 16.
 */
const to16 = { scale: 2 / 3 };
/**
 * Fits the same grid to 32, as 24 × 4/3 = 32. The call must name the matching side, because the
 * scale alone leaves the canvas as it is.
 */
const to32 = { scale: 4 / 3 };
/** A disc of the 24 grid, brought to a radius of 6 about 8.702, 8. */
const beside16 = { scale: 0.6154, move: [1.317, 0.615] } as const;

/** A mark that is cut out of its shape and shows what lies below. */
const cutOut = (side: number, path: string, fill: Part['fill'], at?: Place): IconRow => ({
  size: [side, side],
  parts: [{ path, fill, fillRule: 'evenodd', at }],
});

/**
 * The place is required because the outline sits on the 24 grid while its discs differ in size and
 * centre. To centre it, 12 times the scale plus the move must meet the middle of the disc: 12 ×
 * 2.9 - 4.3 = 30.5 for the alert of 60, and 12 × 0.62 + 1.06 = 8.5 for the grey one.
 */
const exclamation = (fill: Colour, at: Place): Part => ({ path: controls.exclamation, fill, at });

/**
 * Returns the parts with the disc first, since a tick painted before it would be covered. The disc
 * may be a circle, an ellipse or a rectangle rounded into one. The tick is drawn on a 16 grid, so
 * its middle of 8 has to land on the disc's centre: with a scale of 1.4 and a move of 4.8 that is
 * 8 × 1.4 + 4.8 = 16, the middle of a canvas of 32.
 */
const checkOn = (disc: Part, fill: Part['fill'], at: Place): Part[] => [
  disc,
  { path: core.check16, fill, at },
];

/** How something stands: done, wrong, to be heeded, at a cost. A white mark on a coloured disc is white in both themes. */
export const SystemMarkIcons = {
  SystemControlsCheckcircle14: {
    size: [14, 14],
    viewBox: '0 0 16 16',
    parts: checkOn(
      { circle: [8, 8, 6], fill: { prop: 'backgroundColor' } },
      { prop: 'color' },
      {
        scale: 0.68,
        move: [2.56, 2.56],
      },
    ),
  },
  SystemControlsCheckcircle18: glyph(18, core.checkRing, tint(navy), { scale: 3 / 4 }),
  SystemControlsCheckcircle22: glyph(22, core.checkRing, tint(green), { scale: 11 / 12 }),
  SystemControlsCheckcircleGreen32: {
    size: [32, 32],
    parts: checkOn({ circle: [16, 16, 12.6667], fill: green }, navy, { scale: 1.4, move: [4.8, 4.8] }),
  },
  SystemControlsCheckcircleGreenFilled16: {
    size: [16, 16],
    parts: checkOn({ circle: [8, 8, 6], fill: { prop: 'backgroundColor', or: green } }, [navy, white], {
      scale: 0.68,
      move: [2.56, 2.56],
    }),
  },
  SystemControlsCheckCircle16: {
    size: [17, 17],
    parts: checkOn({ rect: [0.265625, 0.980469, 16, 16, 7.99999], fill: green }, white, {
      scale: 0.85,
      move: [1.47, 2.18],
    }),
  },
  SystemControlsCheckSolid16: {
    size: [17, 16],
    parts: [
      { rect: [4.70215, 4.00012, 8, 8], fill: white },
      { path: core.checkDisc, fill: tint(green), fillRule: 'evenodd', at: beside16 },
    ],
  },
  SystemControlsCheckSolid24: {
    size: [24, 24],
    parts: checkOn({ rect: [2, 2, 20, 20, 10], fill: green }, white, { scale: 1.1, move: [3.2, 3.2] }),
  },
  SystemControlCheckWhiteCircleGreen12: {
    size: [12, 12],
    parts: checkOn({ ellipse: [6.00024, 6, 6, 6], fill: '#23A05A' }, white, {
      scale: 0.66,
      move: [0.72, 0.72],
    }),
  },

  SystemControlsCostCircle16: {
    size: [16, 16],
    parts: [
      { circle: [8, 8, 8], fill: blue },
      { path: controls.dollar, fill: white, at: { scale: 0.5, move: [2, 2] } },
    ],
  },
  SystemControlsCostCircle24: {
    size: [24, 24],
    parts: [
      { circle: [12, 12, 10], fill: blue },
      { path: controls.dollar, fill: white, at: { scale: 0.62, move: [4.56, 4.56] } },
    ],
  },
  SystemControlsNotAvailable16: {
    size: [16, 16],
    parts: [
      { circle: [8.0167, 8.0167, 6.6667], fill: tint(grey) },
      { path: core.cross, fill: white, at: { scale: 0.42, move: [2.977, 2.977] } },
    ],
  },
  SystemControlsNotAvailable24: {
    size: [24, 24],
    parts: [
      { circle: [12.025, 12.025, 10], fill: grey },
      { path: core.cross, fill: white, at: { scale: 0.63, move: [4.465, 4.465] } },
    ],
  },
  SystemControlsNotAvailablefilled16: {
    size: [16, 16],
    parts: [
      { circle: [8, 8, 8], fill: grey },
      { path: core.cross, fill: white, at: { scale: 0.6, move: [0.8, 0.8] } },
    ],
  },
  SystemControlsDangerous24: faintGlyph(24, controls.octagonCross, ink),

  SystemControlsError16: glyph(16, core.error, tint(red), to16),
  SystemControlsError18: {
    ...glyph(18, core.error, tint(navy), { scale: 3 / 4, turn: 180, move: [18, 18] }),
    size: [18, 19],
    viewBox: '0 0 18 18',
  },
  SystemControlsError20: {
    ...glyph(20, core.error, tint(red), { scale: 5 / 6 }),
    size: [16, 20],
    viewBox: '0 0 20 20',
  },
  SystemControlsError32: glyph(32, core.error, tint(red), to32),
  SystemControlsInfo18: { ...glyph(18, core.info16, navy), viewBox: '0 0 16 16' },

  SystemControlsAlert14: cutOut(14, core.alert, blue, { scale: 0.66, move: [-0.92, -0.92] }),
  SystemControlsAlertTravelCompanion16: cutOut(14, core.alert, deepRed, {
    scale: 0.66,
    move: [-0.92, -0.92],
  }),
  SystemControlsAlert32: cutOut(32, core.alert, tint(red), to32),
  SystemControlsAlertSolid16: {
    size: [17, 16],
    parts: [
      { rect: [6.70215, 3, 4, 10], fill: tint(white) },
      {
        path: core.alert,
        fill: { prop: 'backgroundColor', or: red },
        fillRule: 'evenodd',
        at: beside16,
      },
    ],
  },
  SystemControlsAlertWarning16: {
    size: [16, 16],
    parts: [
      { circle: [8, 8, 6.335], fill: '#D1D3DD' },
      exclamation(navy, { scale: 0.62, move: [0.56, 0.5] }),
    ],
  },
  SystemControlsAlertGray16: {
    size: [17, 16],
    parts: [
      { circle: [8.50004, 8.00004, 6.335], fill: '#676D8D' },
      exclamation(navy, { scale: 0.62, move: [1.06, 0.5] }),
    ],
  },
  SystemControlsAlert60: {
    size: [61, 60],
    parts: [
      { circle: [30.5, 30, 30], fill: deepRed },
      exclamation(white, { scale: 2.9, move: [-4.3, -4.9] }),
    ],
  },

  SystemControlsWarning32: glyph(32, core.warning, tint(amber), to32),
  SystemControlsWarningred16: glyph(16, core.warning, red, to16),
  SystemControlsWarningred24: glyph(24, core.warning, red),
  SystemControlsWarningred32: glyph(32, core.warning, red, to32),
  SystemControlsWarningfilled32: cutOut(32, core.warningFilled, amber, to32),
  SystemControlsWarningfilledRed16: cutOut(16, core.warningFilled, red, to16),
  SystemControlsEmailCheck: {
    ...cutOut(13, core.warningFilled, amber, { scale: 7 / 12, move: [-0.616, -1.268] }),
    size: [13, 11],
  },

  SystemControlsHelpGrey12: {
    size: [12, 12],
    parts: [
      { circle: [6, 6, 6], fill: '#979BB1' },
      { path: controls.question, fill: white, at: { scale: 0.62, move: [-1.44, -1.6] } },
    ],
  },
  SystemQuestionMark: {
    size: [24, 24],
    parts: [
      { circle: [12, 12, 12], fill: blue },
      { path: controls.question, fill: white, at: { scale: 1.15, move: [-1.8, -2] } },
    ],
  },
  SystemControlsStar16: {
    size: [16, 16],
    parts: [
      { rect: [0, 0.0722656, 16, 16, 8], fill: '#E6006B' },
      { path: trip.starSolid, fill: white, at: { scale: 0.46, move: [2.48, 2.4] } },
    ],
  },
  SystemNotificationEllipse: { size: [11, 11], parts: [{ circle: [5.5, 5.5, 4], fill: tint(rose) }] },

  SystemControlsLockGrey: glyph(24, core.padlock, grey),
  SystemControlsLock22: { ...glyph(22, core.padlock, ['#DBD8D1', grey]), viewBox: '0 0 24 24' },
} satisfies IconRows;
