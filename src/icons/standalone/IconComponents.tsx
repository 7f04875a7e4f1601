/*
 * Defines icons as components that screens import by name. Most are made once at load, by handing
 * `standaloneIcon` a fixed description of size, parts and paints. The aeroplane and the gauge are
 * functions instead, because their geometry depends on props: they build a row at each render and
 * give it to `StandalonePicture` with the remaining props. Outlines on the 24 grid reach other
 * sizes in one of two ways, through a 24 unit view box or through a scale on the part, and using
 * both at once would shrink them twice.
 */
import { scaleTrackerAnimationMultiplier } from '@/design-system/theme/animationScale';
import type { Part } from '../drawing/drawing';
import { ink, tint } from '../drawing/drawing';
import { core } from '../outlines/core';
import { emblem } from '../rows/core';
import type { StandaloneProps } from './standaloneIcon';
import { StandalonePicture, standaloneIcon } from './standaloneIcon';

/** Icons that forms, headers and the tab bar import by name. */

const scaled = '0 0 24 24';
/**
 * ChevronDownIcon, PinIcon and ChevronRightIcon share this paint. It names a theme colour in `or`
 * and a plain hex value in `last`.
 */
const quiet = { prop: 'color', or: 'TEXT_COLORS.TERTIARY', last: '#A3AAB8' } as const;

// The tab bar

export const BottomNavHome = standaloneIcon({
  name: 'BottomNavHome',
  size: [26, 20],
  viewBox: '0 0 40.97 31.27',
  parts: emblem('Text.TextPrimary'),
  heeds: ['focused'],
  isTab: true,
});
export const BottomNavMyTrips = standaloneIcon({
  name: 'BottomNavMyTrips',
  size: [24, 24],
  parts: [{ path: core.suitcase, fill: ink }],
  isTab: true,
});
export const BottomNavBooking = standaloneIcon({
  name: 'BottomNavBooking',
  size: [24, 24],
  parts: [{ path: core.planeOutline, fill: ink }],
  isTab: true,
});
export const BottomNavProfile = standaloneIcon({
  name: 'BottomNavProfile',
  size: [24, 24],
  parts: [{ path: core.person, fill: ink }],
  isTab: true,
});
/**
 * The canvas is one unit wider than the outline, so half a unit of move centres it.
 */
export const BottomNavMore = standaloneIcon({
  name: 'BottomNavMore',
  size: [25, 24],
  parts: [{ path: core.dotsInCircle, fill: ink, at: { move: [0.5, 0] } }],
  isTab: true,
});
/** A radar that sweeps through its open quarter. */
export const BottomNavFlightTracker = standaloneIcon({
  name: 'BottomNavFlightTracker',
  size: [24, 24],
  parts: [
    { path: 'M12,2L12,12L22,12C22,17.52 17.52,22 12,22C6.48,22 2,17.52 2,12C2,6.48 6.48,2 12,2Z', fill: ink },
    { circle: [12, 12, 6.4], stroke: ['#0F1A58', '#FFFFFF'], strokeWidth: 1.5 },
    { circle: [12, 12, 3.6], fill: ['#0F1A58', '#FFFFFF'] },
    { circle: [12, 12, 2], fill: ink },
    { line: [12, 12, 18.6, 5.4], stroke: ink, strokeWidth: 1.5, strokeLinecap: 'round' },
  ],
  isTab: true,
});

// Form fields

export const AlertIcon = standaloneIcon({
  name: 'AlertIcon',
  size: [18, 19],
  parts: [
    {
      path: core.error,
      fill: tint('TEXT_COLORS.PRIMARY'),
      at: { scale: 0.85, turn: 180, move: [19.2, 19.7] },
    },
  ],
});
export const AlertIconFilled = standaloneIcon({
  name: 'AlertIconFilled',
  size: [18, 18],
  viewBox: scaled,
  parts: [{ path: core.warningFilled, fill: tint('Text.TextCanceled') }],
});
export const CalendarIcon = standaloneIcon({
  name: 'CalendarIcon',
  size: [20, 20],
  viewBox: scaled,
  parts: [{ path: core.calendar, fill: tint('TEXT_COLORS.PRIMARY') }],
});
/**
 * Reuses the outline of ChevronRightIcon with a quarter turn clockwise. The turn is about the
 * origin, so the middle at 12, 12 goes to -12, 12, and the move brings it back to 11.52, 11.65.
 */
export const ChevronOutlineDownIcon = standaloneIcon({
  name: 'ChevronOutlineDownIcon',
  size: [20, 20],
  viewBox: scaled,
  parts: [{ path: core.chevron, fill: tint('TEXT_COLORS.PRIMARY'), at: { turn: 90, move: [23.52, -0.35] } }],
});
export const ChevronDownIcon = standaloneIcon({
  name: 'ChevronDownIcon',
  size: [24, 24],
  viewBox: scaled,
  parts: [{ path: core.caret, fill: quiet }],
});
export const ArrivalAirplaneIcon2 = standaloneIcon({
  name: 'ArrivalAirplaneIcon2',
  size: [24, 24],
  viewBox: scaled,
  parts: [{ path: core.arrival, fill: tint('TEXT_COLORS.PRIMARY') }],
});
export const DepartureAirplaneIcon2 = standaloneIcon({
  name: 'DepartureAirplaneIcon2',
  size: [24, 24],
  viewBox: scaled,
  parts: [{ path: core.departure, fill: tint('TEXT_COLORS.PRIMARY'), at: { move: [0, 3.4] } }],
});
/**
 * With no view box set, the reduction sits on the part: 24 × 20 / 24 fills the canvas of 20.
 * CalendarIcon gets the same reduction from its view box.
 */
export const PinIcon = standaloneIcon({
  name: 'PinIcon',
  size: [20, 20],
  parts: [{ path: core.pinInRing, fill: quiet, at: { scale: 20 / 24 } }],
});
/**
 * White stands in both `or` and `empty`, so a new default has to be set in the two fields
 * together.
 */
const white = { prop: 'color', or: '#FFFFFF', empty: '#FFFFFF' } as const;
/**
 * The outline's middle at 12 goes to 12 × 0.85 - 1.2 = 9, the centre of the 18 canvas. Its box is
 * 20.4 units wide and overhangs by 1.2 on each side, which trims the empty margin.
 */
export const SearchIcon = standaloneIcon({
  name: 'SearchIcon',
  size: [18, 18],
  parts: [{ path: core.magnifier, fill: white, at: { scale: 0.85, move: [-1.2, -1.2] } }],
  fixed: { width: 18 },
});

/**
 * The lid, the iris and the stroke across the crossed eye all spread this, so their lines keep the
 * same weight.
 */
const eyeLine = {
  stroke: 'IconsNew.IconPrimary',
  strokeWidth: 1.6,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

/**
 * The lid runs from 2.5 to 21.5 and bulges 6.5 units above and below the middle line at 12, so
 * edits to one half need their mirror in the other.
 */
const eye: readonly Part[] = [
  {
    path: 'M2.5,12C4.6,7.9 8,5.5 12,5.5C16,5.5 19.4,7.9 21.5,12C19.4,16.1 16,18.5 12,18.5C8,18.5 4.6,16.1 2.5,12Z',
    ...eyeLine,
  },
  { circle: [12, 12, 2.9], ...eyeLine },
];

export const OpenEyeIcon = standaloneIcon({
  name: 'OpenEyeIcon',
  size: [22, 22],
  viewBox: '0 0 24 24',
  parts: eye,
});
/**
 * Spreads the shared parts into a new array, so the open eye stays without the line, and adds that
 * line last to cross over the eye.
 */
export const CrossedEyeIcon = standaloneIcon({
  name: 'CrossedEyeIcon',
  size: [22, 22],
  viewBox: '0 0 24 24',
  parts: [...eye, { line: [4.5, 4, 19.5, 20], ...eyeLine }],
});

// Headers, buttons and links

const backFill = { prop: 'color', or: 'FILL_COLORS.BACK_ICON', last: '#000000' } as const;
export const BackIcon = standaloneIcon({
  name: 'BackIcon',
  size: [24, 24],
  viewBox: scaled,
  parts: [{ group: [{ path: core.chevronLarge, fill: backFill }], mask: { box: [0, 0, 24, 24] } }],
  isStyled: true,
});
/**
 * Keeps the cross at full size on a smaller canvas: the move takes its middle from 12, 12 to 9,
 * 9.5, the centre of 18 by 19.
 */
export const CloseIcon = standaloneIcon({
  name: 'CloseIcon',
  size: [18, 19],
  viewBox: '0 0 18 19',
  parts: [
    {
      path: core.cross,
      fill: { prop: 'color', or: 'ICONS.PRIMARY', last: '#020C41', empty: '#020C41' },
      at: { move: [-3, -2.5] },
    },
  ],
});
export const InverseIcon = standaloneIcon({
  name: 'InverseIcon',
  size: [24, 24],
  parts: [{ path: core.linkOut, fill: tint('Text.TextPrimary') }],
});
export const ShareIcon = standaloneIcon({
  name: 'ShareIcon',
  size: [30, 30],
  parts: [
    {
      path: core.share,
      fill: tint(['TEXT_COLORS.PRIMARY', 'MAIN_TINTS.PREMIUM_BLUE']),
      at: { scale: 30 / 24 },
    },
  ],
});
export const ChevronRightIcon = standaloneIcon({
  name: 'ChevronRightIcon',
  size: [24, 24],
  parts: [{ path: core.chevron, fill: quiet }],
});
/**
 * The points keep one unit from each border, which leaves room for half of the 1.5 stroke and its
 * round ends.
 */
export const RightArrowIcon = standaloneIcon({
  name: 'RightArrowIcon',
  size: [6, 10],
  parts: [
    {
      path: 'M1,1L5,5L1,9',
      stroke: tint('TEXT_COLORS.PRIMARY'),
      strokeWidth: 1.5,
      strokeLinecap: 'round',
      strokeLinejoin: 'round',
    },
  ],
});

// Marks and pictures

/** The airline's mark as large as the page draws it before the app is there, see public/index.html. */
export const Mark = standaloneIcon({
  name: 'Mark',
  size: [96, 73],
  viewBox: '0 0 40.97 31.27',
  parts: emblem('Text.TextPrimary'),
});
export const AlertRedIcon = standaloneIcon({
  name: 'AlertRedIcon',
  size: [20, 20],
  viewBox: scaled,
  parts: [{ path: core.error, fill: tint('#E93F19') }],
});
export const CheckedIconCircle = standaloneIcon({
  name: 'CheckedIconCircle',
  size: [20, 20],
  viewBox: '0 0 20 20',
  parts: [{ path: core.checkRing, fill: '#25A661', at: { scale: 20 / 24 } }],
});
// Screens ask for it in this spelling.
export { CheckedIconCircle as CheckediconCircle };
/**
 * The two fills listen to `circledColor` and `rectColor`, not to `color`. The bin shrinks to 19.2
 * units and is centred across at 16, but sits 0.4 below the centre of the disc.
 */
export const RemoveCircledTrashIcon = standaloneIcon({
  name: 'RemoveCircledTrashIcon',
  size: [32, 32],
  viewBox: '0 0 32 32',
  parts: [
    { circle: [16, 16, 16], fill: { prop: 'circledColor', or: 'IconsNew.IconRose' } },
    { path: core.bin, fill: { prop: 'rectColor', or: '#FFFFFF' }, at: { scale: 0.8, move: [6.4, 6.8] } },
  ],
});

/** Flies along a half circle: up at the start, level at its top, down at the end. */
export function AirplaneTakeoffIcon({ isAnimated, percentage = 0, ...props }: FlyingProps) {
  // Spreads 0 to 100 over 180 degrees: 0 gives -90, 50 gives 0 and 100 gives 90. Nothing limits
  // the range, so 120 would turn it to 126. Without `isAnimated` the percentage is ignored and the
  // angle stays at -45.
  const turned = isAnimated ? percentage * 1.8 - 90 : -45;
  return (
    <StandalonePicture
      row={{
        name: 'AirplaneTakeoffIcon',
        size: [36, 36],
        viewBox: scaled,
        parts: [
          { path: core.plane, fill: tint('TEXT_COLORS.PRIMARY'), transform: `rotate(${turned}, 12, 12)` },
        ],
      }}
      {...props}
    />
  );
}

interface FlyingProps extends StandaloneProps {
  isAnimated?: boolean;
  /** How much of the half circle lies behind it. */
  percentage?: number;
}

interface GaugeProps extends StandaloneProps {
  /** Percentage of the half circle. */
  filled?: number;
}

/** A half circle that fills from the left. */
export function CircleLineIcon({ filled = 0, opacity = 0.1, ...props }: GaugeProps) {
  // The other lengths of the gauge derive from this radius or pass through the same scaling
  // function, apart from the stroke width, which stays 4.
  const radius = scaleTrackerAnimationMultiplier(134);
  const width = 2 * radius;
  // Half the circumference is π times the radius, so a radius of 134 gives about 421 units for 100
  // percent and about 105 for 25. A circle's outline starts at the right and runs clockwise; the
  // half turn makes it start at the left and rise over the top. Turning about a point one unit
  // below the centre also lowers the circle by 2, half the stroke width, so the line isn't cut off
  // at the top.
  const arc = (percentage: number) => ({
    circle: [radius, radius, radius] as const,
    strokeWidth: 4,
    // One dash, then a gap that is longer than any circle.
    strokeDasharray: `${((Math.PI * radius) / 100) * percentage} 20000`,
    transform: `rotate(180, ${radius}, ${radius + 1})`,
  });
  // The full arc is listed first so that the filled one lies over it. `opacity` is taken out of
  // the props and set on the full arc alone, so it doesn't fade the filled part.
  return (
    <StandalonePicture
      row={{
        name: 'CircleLineIcon',
        size: [width, radius - scaleTrackerAnimationMultiplier(16)],
        viewBox: `0 0 ${width} ${radius + scaleTrackerAnimationMultiplier(8)}`,
        parts: [
          { ...arc(100), stroke: { prop: 'backgroundColor', or: '#989FA7' }, opacity: Number(opacity) },
          { ...arc(filled), stroke: tint('#000000') },
        ],
      }}
      {...props}
    />
  );
}

const meridian = { stroke: ink, strokeWidth: 1.5 };

/**
 * The ellipse and the line end exactly on the circle, at 12 - 9 = 3 and 12 + 9 = 21, so a new
 * radius has to be carried into all three shapes.
 */
export const Globe = standaloneIcon({
  name: 'Globe',
  size: [24, 24],
  parts: [
    { circle: [12, 12, 9], ...meridian },
    { ellipse: [12, 12, 4, 9], ...meridian },
    { line: [3, 12, 21, 12], ...meridian },
  ],
});
