/*
 * Builds the loader's Lottie document in code, once for each theme when the module loads. Small
 * helpers wrap plain values in the format's property objects, and `drawLoader` stacks two layers
 * of equal length: a turning one with the plane and its trail, above a resting dotted circle.
 */
import type { AnimationObject } from 'lottie-react-native';
import type { ThemeName } from '@/design-system/theme/themeSlice';
import type { ThemeTree } from '@/design-system/theme/themes';
import { DarkTheme, LightTheme } from '@/design-system/theme/themes';
import { core } from '@/icons/outlines/core';
import { toLottiePath } from './lottiePath';

const SIZE = 100;
const RADIUS = 34;
const FRAMES_PER_SECOND = 60;
/** One round. */
const FRAMES = 2 * FRAMES_PER_SECOND;

/** Percentages of the circle behind the plane, and how much is left to see of the line it draws there. */
const TRAIL = [
  { from: 88, to: 96, opacity: 100 },
  { from: 80, to: 88, opacity: 65 },
  { from: 72, to: 80, opacity: 35 },
  { from: 64, to: 72, opacity: 15 },
];

const fixed = (k: unknown) => ({ a: 0, k });

/**
 * Needs the form `#RRGGBB`: `#FF8000` gives [1, 0.502, 0, 1], while a shorter form yields NaN.
 */
const rgb = (hex: string): number[] => [
  ...[1, 3, 5].map((start) => Number.parseInt(hex.slice(start, start + 2), 16) / 255),
  1,
];

const placed = ({ anchor = [0, 0], at = [0, 0], scale = 100, turn = fixed(0) as unknown }) => ({
  a: fixed(anchor),
  p: fixed(at),
  s: fixed([scale, scale]),
  r: turn,
  o: fixed(100),
});

/**
 * The format expects a group's transform as its last item, after the shapes.
 */
const group = (shapes: object[], place = {}) => ({
  ty: 'gr',
  it: [...shapes, { ty: 'tr', ...placed(place) }],
});

const circle = { ty: 'el', p: fixed([0, 0]), s: fixed([2 * RADIUS, 2 * RADIUS]) };

const line = (color: string, width: number, opacity = 100) => ({
  ty: 'st',
  c: fixed(rgb(color)),
  o: fixed(opacity),
  w: fixed(width),
  lc: 1,
  lj: 2,
});

const layer = (ind: number, shapes: object[], turn?: unknown) => ({
  ty: 4,
  ind,
  ip: 0,
  op: FRAMES,
  st: 0,
  ks: placed({ at: [SIZE / 2, SIZE / 2], turn }),
  shapes,
});

/** A plane that flies its round on a dotted line. */
function drawLoader({ colors }: ThemeTree): AnimationObject {
  const ink = colors.Text.TextPrimary;

  const plane = group(
    [
      { ty: 'sh', ks: fixed(toLottiePath(core.plane)) },
      { ty: 'fl', c: fixed(rgb(ink)), o: fixed(100) },
    ],
    { anchor: [12, 12], at: [0, -RADIUS], scale: 90 },
  );
  // The circle's path starts at the top, where the plane sits, so a trail ending at 96 leaves a
  // gap of 4% behind it.
  const trail = TRAIL.map(({ from, to, opacity }) =>
    group([circle, { ty: 'tm', s: fixed(from), e: fixed(to), o: fixed(0), m: 1 }, line(ink, 2, opacity)]),
  );
  // Round caps turn the 0.1 dash into a dot. Dash and gap add up to a 36th of the circumference,
  // 213.6 / 36 = 5.93, so the dots close the circle without a seam.
  const dots = [
    { n: 'd', v: fixed(0.1) },
    { n: 'g', v: fixed((2 * Math.PI * RADIUS) / 36 - 0.1) },
  ];
  // The handles lie on the diagonal, which keeps the speed even; 360 degrees looks like 0, so the
  // loop has no jump.
  const round = {
    a: 1,
    k: [
      { t: 0, s: [0], o: { x: [0.167], y: [0.167] }, i: { x: [0.833], y: [0.833] } },
      { t: FRAMES, s: [360] },
    ],
  };

  return {
    v: '5.7.0',
    fr: FRAMES_PER_SECOND,
    ip: 0,
    op: FRAMES,
    w: SIZE,
    h: SIZE,
    assets: [],
    layers: [
      layer(1, [plane, ...trail], round),
      layer(2, [group([circle, { ...line(colors.Elements.ControlsDefault, 2), lc: 2, d: dots }])]),
    ],
  };
}

export const loaderAnimation: Record<ThemeName, AnimationObject> = {
  dark: drawLoader(DarkTheme),
  light: drawLoader(LightTheme),
};
