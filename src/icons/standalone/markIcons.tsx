/*
 * Draws check marks, warnings and the pieces of a progress view, mostly by centring a shared
 * outline on a disc or a plain canvas. Most rows are fixed when the module loads; `CheckedIcon`
 * and `CircleQuestionIcon` build theirs on render, since width, height or opacity enters the
 * drawing. Discs come first in a list, because later parts cover earlier ones. The disabled gauge
 * is an exact half circle: its ends lie 269 apart, twice the radius of 134.5. The dotted line is
 * centred as well, as -84 and 311 lie equally far from 113.5, the middle of its view box.
 */
import type { Part } from '../drawing/drawing';
import { tint } from '../drawing/drawing';
import { branded } from '../outlines/branded';
import { core } from '../outlines/core';
import { controls } from '../outlines/systemControls';
import type { StandaloneProps } from './standaloneIcon';
import { StandalonePicture, standaloneIcon } from './standaloneIcon';

/**
 * How something stands: checked, warned, to be explained; and the lines of a progress view. One that a screen needs
 * moves to `laterIcons`.
 */

const green = '#25A661';
const white = '#FFFFFF';
/**
 * Puts the middle of the sign's 24 grid, (12, 12), on (x, y) at any scale. For scale 1.9 at (20.5,
 * 20) the move is (-2.3, -2.8), and 12 * 1.9 - 2.3 gives 20.5 again. Callers can therefore pass
 * the centre of their disc directly.
 */
const exclamation = (fill: Part['fill'], scale: number, x: number, y: number): Part => ({
  path: controls.exclamation,
  fill,
  at: { scale, move: [x - 12 * scale, y - 12 * scale] },
});

// Checked

/** A check mark cut out of a disc; `backgroundColor` shows through it. */
export function CheckedIcon({ width = 12, height = 12, ...props }: StandaloneProps) {
  // Sizes may come as numbers or strings, and the disc needs numbers to compute with. `parseFloat`
  // reads the leading number, so `'12px'` gives 12, while text without one gives NaN.
  const [w, h] = [Number.parseFloat(String(width)), Number.parseFloat(String(height))];
  // The row has no size of its own: width and height were taken out of the props for the
  // calculation, so they're handed on separately in their original form. At the default 12 by 12
  // the disc sits at (6, 6) with radius 4.8, and the mark's middle lands there too, as 12 * 0.61 -
  // 1.32 is 6.
  return (
    <StandalonePicture
      row={{
        name: 'CheckedIcon',
        parts: [
          {
            circle: [w / 2, h / 2, Math.min(w, h) * 0.4],
            fill: { prop: 'backgroundColor', or: 'transparent' },
          },
          {
            path: core.checkDisc,
            fill: { prop: 'color', or: green, empty: green },
            fillRule: 'evenodd',
            at: { scale: 0.61, move: [-1.32, -1.32] },
          },
        ],
      }}
      width={width}
      height={height}
      {...props}
    />
  );
}
export const CheckedIcon2 = standaloneIcon({
  name: 'CheckedIcon2',
  size: [18, 18],
  parts: [{ path: core.checkRing, fill: tint('TEXT_COLORS.PRIMARY'), at: { scale: 3 / 4 } }],
});
/**
 * Radius 49.5 leaves half a unit inside the canvas for the rim. The fill has a fallback colour,
 * while the stroke names only the `color` prop. The check's middle lands on 8 * 3.6 + 21.2 = 50.
 */
export const CheckedIconBig = standaloneIcon({
  name: 'CheckedIconBig',
  size: [100, 100],
  parts: [
    {
      circle: [50, 50, 49.5],
      fill: { prop: 'color', or: '#60BFB8', empty: '#60BFB8' },
      stroke: { prop: 'color' },
    },
    { path: core.check16, fill: white, at: { scale: 3.6, move: [21.2, 21.2] } },
  ],
});
/**
 * The placement follows the 13 by 10 view box, not the 12 by 12 size: the middle of the check goes
 * to (6.5, 5).
 */
export const CheckIcon = standaloneIcon({
  name: 'CheckIcon',
  size: [12, 12],
  viewBox: '0 0 13 10',
  parts: [{ path: core.check16, fill: tint('TEXT_COLORS.WHITE'), at: { scale: 1.2, move: [-3.1, -4.6] } }],
});
export const CheckThinIcon = standaloneIcon({
  name: 'CheckThinIcon',
  size: [16, 16],
  viewBox: '0 0 16 16',
  parts: [
    {
      path: 'M3,8.6L6.4,11.8L13,4.6',
      stroke: tint('ALERTS.SUCCESS'),
      strokeLinecap: 'round',
      strokeLinejoin: 'round',
    },
  ],
});
/**
 * `evenodd` leaves the check as an opening in the disc, so whatever lies behind the icon shows
 * through it.
 */
export const RoundSmallCheckIcon = standaloneIcon({
  name: 'RoundSmallCheckIcon',
  size: [14, 14],
  parts: [{ path: core.checkDisc, fill: green, fillRule: 'evenodd', at: { scale: 0.7, move: [-1.4, -1.4] } }],
});
/**
 * This state shows a check as well, in white on a grey disc, so colour is what sets it apart from
 * the checked icons.
 */
export const UnCheckedIcon = standaloneIcon({
  name: 'UnCheckedIcon',
  size: [12, 12],
  parts: [
    { circle: [6, 6, 6], fill: '#D6D6D6' },
    { path: core.check16, fill: white, at: { scale: 0.66, move: [0.72, 0.72] } },
  ],
});

// Warned and explained

export const AlertRedIcon2 = standaloneIcon({
  name: 'AlertRedIcon2',
  size: [20, 20],
  viewBox: '0 0 20 20',
  parts: [{ path: core.error, fill: tint('#E93F19'), at: { scale: 5 / 6 } }],
});
export const RoundAlertIcon = standaloneIcon({
  name: 'RoundAlertIcon',
  size: [41, 40],
  parts: [{ circle: [20.5, 20, 20], fill: '#F7391B' }, exclamation(white, 1.9, 20.5, 20)],
});
/**
 * With scale 0.66 the helper's move is only 0.08, as 12 * 0.66 is already 7.92. Disc and sign
 * share the centre (8, 8) and must be moved together.
 */
export const CircleWarningIcon = standaloneIcon({
  name: 'CircleWarningIcon',
  size: [16, 16],
  viewBox: '0 0 16 16',
  parts: [{ circle: [8, 8, 7], fill: '#D1D3DD' }, exclamation('#020C41', 0.66, 8, 8)],
});
export const WarningCircleIcon = standaloneIcon({
  name: 'WarningCircleIcon',
  size: [33, 33],
  parts: [{ circle: [16.5, 16.5, 16], fill: '#D1D3DD' }, exclamation('#020C41', 1.5, 16.5, 16.5)],
});
export const WarningIcon = standaloneIcon({
  name: 'WarningIcon',
  size: [24, 21],
  parts: [{ path: core.warning, fill: tint(white), at: { move: [0, -1.2] } }],
});
export const WifiErrorIcon = standaloneIcon({
  name: 'WifiErrorIcon',
  size: [24, 25],
  viewBox: '0 0 24 25',
  parts: [{ path: core.noWifi, fill: tint('TEXT_COLORS.WHITE'), at: { move: [0, 0.5] } }],
});
/**
 * Reuses the outline of `AlertRedIcon2` upside down, which turns the exclamation mark into an i. A
 * half turn about the origin leaves it off the canvas, and the move of 24 both ways brings it
 * back: (x, y) becomes (24 - x, 24 - y).
 */
export const Info = standaloneIcon({
  name: 'Info',
  size: [24, 24],
  viewBox: '0 0 24 24',
  parts: [{ path: core.error, fill: tint('Text.TextPrimary'), at: { turn: 180, move: [24, 24] } }],
});
/** Faint unless `opacity` says otherwise, which then dims the canvas as well. */
export const CircleQuestionIcon = (props: StandaloneProps) => (
  <StandalonePicture
    row={{
      name: 'CircleQuestionIcon',
      size: [24, 24],
      viewBox: '0 0 24 24',
      parts: [
        { path: branded.question, fill: tint('TEXT_COLORS.PRIMARY'), opacity: Number(props.opacity ?? 0.2) },
      ],
    }}
    {...props}
  />
);
/**
 * The clock's middle lands on (6, 6.5), the centre of a canvas 12 wide and 13 high.
 */
export const ScheduledIcon = standaloneIcon({
  name: 'ScheduledIcon',
  size: [12, 13],
  viewBox: '0 0 12 13',
  parts: [
    {
      path: core.clock16,
      fill: { prop: 'color', or: white, empty: white },
      at: { scale: 0.86, move: [-0.88, -0.38] },
    },
  ],
});

// Progress

export const CircleIcon = standaloneIcon({
  name: 'CircleIcon',
  size: [11, 11],
  parts: [
    { circle: [5.5, 5.5, 5.5], fill: '#000', fillOpacity: 0.2 },
    { circle: [5.5, 5.5, 3], fill: '#000' },
  ],
});
/**
 * Radius 3.5 plus half the stroke of 2 is 4.5, so the ring touches the canvas edge without being
 * cut. The circle has no fill of its own; the colour within it comes from the canvas `fill`.
 */
export const EllipseIcon = standaloneIcon({
  name: 'EllipseIcon',
  size: [9, 9],
  viewBox: '0 0 9 9',
  fill: ['MAIN_TINTS.PREMIUM_BLUE', 'TEXT_COLORS.WHITE'],
  parts: [
    { circle: [4.5, 4.5, 3.5], stroke: ['TEXT_COLORS.PRIMARY', 'MAIN_TINTS.PREMIUM_BLUE'], strokeWidth: 2 },
  ],
  heeds: [],
});
/** The gauge that `CircleLineIcon` fills, where there is nothing to fill. */
export const CircleLineDisabledIcon = standaloneIcon({
  name: 'CircleLineDisabledIcon',
  size: [273, 139],
  viewBox: '0 0 273 139',
  parts: [
    {
      path: 'M2,137A134.5 134.5 0 0 1 271,137',
      stroke: white,
      strokeWidth: 4,
      strokeLinecap: 'square',
      strokeLinejoin: 'round',
      opacity: 0.2,
    },
  ],
});
/** Runs past both ends, so that its dots reach the edges of any canvas. */
export const DottedLineIcon = standaloneIcon({
  name: 'DottedLineIcon',
  size: [240, 3],
  viewBox: '0 0 227 3',
  parts: [
    {
      line: [-84, 1.5, 311, 1.5],
      stroke: tint(['TEXT_COLORS.PRIMARY', 'MAIN_TINTS.PREMIUM_BLUE']),
      strokeWidth: 2,
      strokeLinecap: 'round',
      strokeDasharray: '0.4 8',
    },
  ],
});
