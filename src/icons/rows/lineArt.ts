/*
 * Builds pictures of loyalty benefits as horizontal lines seen through a mask in the shape of the
 * benefit. Tables hold what differs by tier, size and benefit; benefitPicture looks them up,
 * places the outline, measures it and lays as many lines as its height needs. The function
 * pictures turns lists of benefits and tiers into named rows that call it on demand. The exported
 * table joins these with a few rows drawn by hand.
 */
import type { Colour, Part } from '../drawing/drawing';
import { tint } from '../drawing/drawing';
import { place } from '../drawing/place';
import { lineArt } from '../outlines/lineArt';
import { trip } from '../outlines/trip';
import type { IconRow, IconRows } from '../registry/iconRow';
import { hatched } from './hatched';

/** The colours of the loyalty tiers, on dark and on light ground. */
const tiers = {
  Classic: ['#07E7CC', '#06CCB4'],
  Gold: ['#C9A377', '#876D4B'],
  Silver: ['#BCB9B3', '#7D828F'],
  Platinum: ['#DBD8D1', '#67686B'],
  Titanium: ['#A2A4C0', '#2D3246'],
  Pally: ['#AFACA5', '#282828'],
} as const satisfies Record<string, Colour>;

type Tier = keyof typeof tiers;

/**
 * Written out because Object.keys would give plain strings, and the names of the rows are typed
 * from these literals.
 */
const everyTier = ['Classic', 'Gold', 'Silver', 'Platinum', 'Titanium', 'Pally'] as const;

/** The sizes by the numbers in the names; the smaller one has a canvas of 30. */
const sizes = {
  60: { canvas: 60, pitch: 2.86905, length: 100, strokeWidth: 1 },
  32: { canvas: 30, pitch: 1.434525, length: 50, strokeWidth: 0.5 },
} as const;

/**
 * These keys are the numbers 60 and 32, not strings, which is why comparing a size with 60 works.
 */
type Size = keyof typeof sizes;

/**
 * Outlines are in units of the canvas of 60. The first heights and left edges are given for both
 * sizes and aren't derived from the reduction, so a new outline needs both.
 */
interface Glyph {
  /** Solid outlines from top to bottom, each with the height of its first line in either size. */
  readonly pieces: readonly ({ readonly outline: string } & Record<Size, number>)[];
  /** Where the lines begin, left of the canvas. */
  readonly left: Record<Size, number>;
  /** How large the small picture is beside the large one. */
  readonly reduction: number;
  /** How much further than that its pieces stand from its middle. */
  readonly apart?: number;
}

/**
 * Shared by two keys, because the row names say stores for Classic and store for the other tiers
 * at 32.
 */
const building: Glyph = {
  pieces: [{ outline: lineArt.stores, 60: 11.66, 32: 4.205 }],
  left: { 60: -20.1201, 32: -10.0049 },
  reduction: 0.5824,
};

/** What the benefits show. */
const glyphs = {
  flights: {
    pieces: [{ outline: lineArt.flights, 60: 4.57777, 32: 2.24365 }],
    left: { 60: -19.7244, 32: -9.33203 },
    reduction: 0.4988,
  },
  profile: {
    pieces: [{ outline: lineArt.profile, 60: 3.97, 32: 2.68 }],
    left: { 60: -20, 32: -10.3899 },
    reduction: 0.46468,
  },
  credit: {
    pieces: [{ outline: lineArt.credit, 60: 12.9307, 32: 7.1554 }],
    left: { 60: -19.9958, 32: -10.7454 },
    reduction: 0.48,
  },
  transfer: {
    pieces: [{ outline: lineArt.transfer, 60: 4.05, 32: 2.96 }],
    left: { 60: -15.3098, 32: -9.83008 },
    reduction: 0.46468,
  },
  purchase: {
    pieces: [{ outline: lineArt.purchase, 60: 8.71, 32: 2.53 }],
    left: { 60: -21.9551, 32: -10.865 },
    reduction: 0.5515,
  },
  stores: building,
  store: building,
  checkedbags: {
    pieces: [
      { outline: lineArt.bagLid, 60: 6.485, 32: 2.1 },
      { outline: lineArt.bagBody, 60: 22.825, 32: 11.06 },
    ],
    left: { 60: -20.0151, 32: -9.09009 },
    reduction: 0.52,
    apart: 0.17,
  },
  vacation: {
    pieces: [{ outline: lineArt.vacation, 60: 5.22, 32: 2.61 }],
    left: { 60: -20.01, 32: -10 },
    reduction: 0.5,
  },
  lounge: {
    pieces: [{ outline: lineArt.lounge, 60: 8.965, 32: 4.405 }],
    left: { 60: -20.001, 32: -10.0059 },
    reduction: 0.515,
  },
  lock: {
    pieces: [{ outline: lineArt.lock, 60: 4.975, 32: 2.52 }],
    left: { 60: -18.395, 32: -9.11499 },
    reduction: 0.506,
  },
  money: {
    pieces: [{ outline: lineArt.money, 60: 11.2274, 32: 6.74 }],
    left: { 60: -18.1519, 32: -11.23 },
    reduction: 0.476,
  },
  partnership: {
    pieces: [{ outline: lineArt.partnership, 60: 14.9, 32: 7.45 }],
    left: { 60: -20, 32: -10 },
    reduction: 0.5,
  },
  boarding: {
    pieces: [{ outline: lineArt.boarding, 60: 10.2, 32: 5.1 }],
    left: { 60: -20, 32: -10 },
    reduction: 0.5,
  },
  zqplus: {
    pieces: [{ outline: lineArt.zqplus, 60: 6.2, 32: 3.1 }],
    left: { 60: -20, 32: -10 },
    reduction: 0.5,
  },
} satisfies Record<string, Glyph>;

type Benefit = keyof typeof glyphs;

/** Pictures on a canvas that is a point wider, and how far to the right they stand there. */
const shifts = new Map([
  ['Classictransfer60', 0.334],
  ['Classicpurchase60', 0.334],
  ['Classicstores60', 0.334],
  ['Classicflights32', 0.334],
  ['Goldflights32', 0.506],
  ['Titaniumflights32', 0.334],
  ['Pallyflights32', 0.334],
  ['Classicprofile32', 0.334],
  ['Classiccredit32', 0.334],
  ['Classictransfer32', 0.334],
  ['Classicpurchase32', 0.334],
  ['Classicstores32', 0.334],
]);

/** Pictures that take the caller's colour; the others keep that of their tier. */
const tinted = new Set([
  'Classiccheckedbags60',
  'Goldflights60',
  'Titaniumcheckedbags32',
  'Pallyflights60',
  'Pallyprofile60',
  'Pallypurchase60',
  'Pallycheckedbags60',
  'Pallyvacation60',
  'Pallylounge60',
  'Pallymoney60',
  'Pallypartnership60',
  'Pallyboarding60',
  'Pallyzqplus60',
]);

/** A silhouette that shows as thin lines in the colour of a tier. */
function benefitPicture(tier: Tier, benefit: Benefit, size: Size): IconRow {
  // The annotation widens the entry to Glyph; without it, apart would be missing from the type of
  // most entries and couldn't have a default.
  const { pieces, left, reduction, apart = 0 }: Glyph = glyphs[benefit];
  const { canvas, pitch, length, strokeWidth } = sizes[size];
  // The key for both tables below, such as Goldflights32. A key that matches no picture has no
  // effect and raises no error.
  const name = `${tier}${benefit}${size}`;
  const shift = shifts.get(name) ?? 0;
  const scale = size === 60 ? 1 : reduction;
  // Keeps the point 30, 30 of the outline in the middle of the canvas. Flights at 32 get 15 - 30 ×
  // 0.4988 = 0.036; at 60 the margin is 0.
  const margin = canvas / 2 - 30 * scale;
  const stroke = tinted.has(name) ? tint(tiers[tier]) : tiers[tier];

  const parts = pieces.map((piece, index): Part => {
    // At the small size the first piece moves up and a later one down, so the lid and body of a
    // bag don't close up when they shrink: by 0.17 each.
    const gap = size === 60 ? 0 : apart * (index === 0 ? -1 : 1);
    const path = place(piece.outline, { scale, move: [margin + shift, margin + gap] });
    const [x, y, right, bottom] = extentOf(path);
    // Counts the lines whose upper edge doesn't lie below the silhouette. The lock at 60 ends at
    // 56 or just above: (56 + 0.5 - 4.975) / 2.86905 is 17.96, so 17 steps and 18 lines.
    const count = Math.floor((bottom + strokeWidth / 2 - piece[size]) / pitch) + 1;
    const lines = Array.from({ length: count }, (_, line): Part => {
      const height = piece[size] + Math.round(line * pitch * 100) / 100;
      return {
        path: `M${left[size] + shift},${height}h${length}`,
        stroke,
        strokeWidth,
        strokeMiterlimit: 10,
      };
    });
    // The box grows outward to whole numbers so that it cuts nothing off the silhouette. The white
    // outline in the mask then lets the lines show only inside the shape.
    const corner = [Math.floor(x), Math.floor(y)] as const;
    const box = [...corner, Math.ceil(right) - corner[0], Math.ceil(bottom) - corner[1]] as const;
    return { group: lines, mask: { box, parts: [{ path, fill: '#FFFFFF' }] } };
  });
  // The shift has already moved lines and mask alike; the extra point of width makes room for it.
  return { size: [shift ? canvas + 1 : canvas, canvas], parts };
}

/** The outermost points of an outline; its curves don't reach beyond them. */
function extentOf(path: string) {
  // Takes only pairs directly before a capital letter. In "M1,2C3,4 5,6 7,8Z" these are 1,2 and
  // 7,8; control points are followed by a space and drop out. It relies on absolute commands
  // written this way and on a closing Z, without which the last point is missed.
  const points = [...path.matchAll(/(-?[\d.]+),(-?[\d.]+)(?=[A-Z])/g)];
  const across = points.map(([, x]) => Number(x));
  const down = points.map(([, , y]) => Number(y));
  return [Math.min(...across), Math.min(...down), Math.max(...across), Math.max(...down)] as const;
}

/** Rows of some benefits in some tiers; each is made when it is first drawn. */
function pictures<T extends Tier, B extends Benefit, S extends Size>(
  size: S,
  benefits: readonly B[],
  inTiers: readonly T[],
) {
  // Flattening by one level joins the lists of the benefits but leaves each pair of name and
  // function whole.
  const rows = benefits.flatMap((benefit) =>
    inTiers.map((tier) => [
      `LineArtLoyalty${tier}${benefit}${size}`,
      () => benefitPicture(tier, benefit, size),
    ]),
  );
  // Object.fromEntries forgets the names, and the cast brings them back for each combination.
  // Tiers with different benefits therefore need calls of their own.
  return Object.fromEntries(rows) as Record<`LineArtLoyalty${T}${B}${S}`, () => IconRow>;
}

/** The only picture with a frame. */
function framedMoney(): IconRow {
  // The lists below make money at 32 only for Pally, so this row doesn't replace another.
  const { size, parts } = benefitPicture('Classic', 'money', 32);
  const frame: Part = {
    path: 'M30 0H0V30H30V0Z',
    stroke: '#404870',
    strokeWidth: 0.25,
    strokeMiterlimit: 10,
  };
  // The frame runs along the edge of the canvas, so the clip cuts off the outer half of its stroke
  // and 0.125 stays visible. Being first, it lies under the lines.
  return { size, parts: [{ group: [frame, ...parts], clip: { rect: [0, 0, 30, 30] } }] };
}

const teal = ['#07E7CC', '#06CCB4'] as const;
const round = { stroke: tint(teal), strokeLinejoin: 'round' } as const;

/** Benefits of the loyalty tiers, a suitcase, and two things that members do. */
export const LineArtIcons = {
  ...pictures(
    60,
    [
      'flights',
      'profile',
      'credit',
      'transfer',
      'purchase',
      'stores',
      'checkedbags',
      'vacation',
      'lounge',
      'lock',
    ],
    everyTier,
  ),
  ...pictures(
    32,
    ['flights', 'profile', 'credit', 'transfer', 'purchase', 'checkedbags', 'lounge', 'lock'],
    everyTier,
  ),
  ...pictures(32, ['stores'], ['Classic']),
  ...pictures(32, ['store'], ['Gold', 'Silver', 'Platinum', 'Titanium', 'Pally']),
  ...pictures(60, ['money', 'partnership', 'boarding', 'zqplus'], ['Pally']),
  ...pictures(32, ['money', 'vacation', 'partnership', 'boarding', 'zqplus'], ['Pally']),
  LineArtLoyaltyClassicmoney32: framedMoney,
  // Both outlines share one scale and move, which keeps the lid in its place on the body.
  LineArtBaggage: () => hatched([trip.suitcaseLid, trip.suitcaseBody], { scale: 5.4, move: [-5.9, -6] }),

  LineArtQuickActionsFlight: {
    size: [60, 60],
    parts: [
      { path: lineArt.plane, fill: ['#0AE9CE', '#06CCB4'] },
      { path: lineArt.dots, fill: ['#0AE9CE', '#06CCB4'] },
    ],
  },
  LineArtQuickActionsActivity: {
    size: [61, 59],
    parts: [
      { path: lineArt.star, fill: tint(teal), ...round },
      { path: lineArt.star, at: { move: [0, 8.8235] }, ...round },
      { path: lineArt.star, at: { move: [0, 17.6472] }, ...round },
      { rect: [13.5, 7.5, 33.4119, 44.0002, 1.5], stroke: tint(teal) },
      { rect: [26.2344, 23.3235, 15.0001, 1.76471], fill: tint(teal) },
      { rect: [13.8828, 14.0589, 33.5296, 0.882357], fill: tint(teal) },
      { rect: [26.2344, 40.9707, 15.0001, 1.76471], fill: tint(teal) },
      { rect: [26.2344, 32.1473, 9.70593, 1.76471], fill: tint(teal) },
    ],
  },
} satisfies IconRows;
