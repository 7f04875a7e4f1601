/*
 * Builds a table of small marks as plain drawing data: an entry gives a canvas size and a list of
 * parts, painted in order so that a later part lies on an earlier one. The helpers before the
 * table work out the shapes that repeat, an emblem on a tile and a four-sided pyramid, while the
 * module loads. The lettered badges are functions instead, so their words become outlines only
 * when such an entry is called. `satisfies IconRows` checks the table and still keeps its exact
 * names as keys.
 */
import type { Part } from '../drawing/drawing';
import { ink } from '../drawing/drawing';
import { badges } from '../outlines/badges';
import { core } from '../outlines/core';
import { word } from '../outlines/letters';
import { trip } from '../outlines/trip';
import type { IconRow, IconRows } from '../registry/iconRow';
import { faint } from './glyph';

/**
 * A fixed colour, unlike `ink`, so the marks that use it look the same in both themes.
 */
const white = '#FFFFFF';
const navy = '#020C41';
/**
 * The gift is drawn as a left half and its mirror: a scale of -1 with a move of 12 sends x to 12 -
 * x, so a point of the bow at 3 also appears at 9. The boxes follow the same rule, with outer
 * edges at 0.9 and 11.1.
 */
const teal = '#06CCB4';

/** The airline's mark in the middle of a square. */
function emblemIn(side: number): Part[] {
  // The mark is 40.97 wide in its own units, so this makes it 62% of the side.
  const scale = (side * 0.62) / 40.97;
  // The margins take the rest: 0.19 + 0.62 + 0.19 = 1. Change this together with the 0.62 above,
  // or the mark leaves the middle.
  const x = side * 0.19;
  // Centres the height of 31.27. For a side of 24 the scale is 0.363, x is 4.56 and y is 6.32; the
  // second wing, turned half round about the origin, then starts from the opposite corner at
  // (19.44, 17.68).
  const y = (side - 31.27 * scale) / 2;
  return [
    { path: core.emblemWing, fill: white, at: { scale, move: [x, y] } },
    { path: core.emblemWing, fill: white, at: { scale, turn: 180, move: [side - x, side - y] } },
  ];
}

/**
 * The radius is passed in because it is no fixed share of the side: 4 / 24 is 0.167, but 6.81734 /
 * 40 is 0.170.
 */
const emblemOnTile = (side: number, radius: number): IconRow => ({
  size: [side, side],
  parts: [{ rect: [0, 0, side, side, radius], fill: navy }, ...emblemIn(side)],
});

/**
 * Serves twice in the wallet badge: painted as the ground, and as the mask that keeps the emblem
 * within the rounded corners. The mask reads alpha, so there its colour does not matter.
 */
const walletTile: Part = { rect: [0, 0, 28.125, 28.125, 5], fill: navy };

/**
 * A pyramid from above, with the colours of its right back, right front, left front and left back. Each side lies
 * on the ones before it, so that no ground shows between them.
 */
function pyramid([width, height]: readonly [number, number], ...colours: `#${string}`[]): IconRow {
  // The pyramid is 22 wide, so a canvas of 23 moves it by 0.5 and one of 22 leaves it at 0.
  const at = { move: [(width - 22) / 2, 0] } as const;
  // The order is tied to the colours by index. The first path is the whole diamond, the second its
  // front half, the third and fourth the left front and left back; what stays uncovered of the
  // first is the right back.
  const sides = [
    'M11,0L22,10.4L11,21L0,10.4Z',
    'M11,7.4L22,10.4L11,21L0,10.4Z',
    'M11,7.4L11,21L0,10.4Z',
    'M11,7.4L0,10.4L11,0Z',
  ];
  // A slightly smaller diamond with rounded corners, which cuts off the sharp tips of the sides.
  const outline =
    'M11.8,1.2L20.9,9.7C21.4,10.2 21.4,10.7 20.9,11.2L11.8,19.9C11.3,20.4 10.7,20.4 10.2,19.9L1.1,11.2C.6,10.7 .6,10.2 1.1,9.7L10.2,1.2C10.7,.7 11.3,.7 11.8,1.2Z';
  // Sides and mask share the same place, so the rounding stays on the corners when the canvas is
  // wider. Only the alpha of the mask counts, not its grey.
  return {
    size: [width, height],
    parts: [
      {
        group: sides.map((path, index) => ({ path, fill: colours[index], at })),
        mask: { box: [0, 0, width, height], alpha: true, parts: [{ path: outline, fill: '#D9D9D9', at }] },
      },
    ],
  };
}

/** Small marks on or beside other things: partners and states of a boarding pass, tiers, benefits. */
export const BadgesIcons = {
  Badges180: emblemOnTile(180, 29.9118),
  Badges24: emblemOnTile(24, 4),
  Badges40: emblemOnTile(40, 6.81734),
  BadgesApplewallet: {
    size: [29, 29],
    parts: [
      walletTile,
      { group: emblemIn(28.125), mask: { box: [0, 0, 29, 29], alpha: true, parts: [walletTile] } },
    ],
  },

  // These lie on coloured badges, which are the same on either ground.
  ZevOroruvozBadge: () => ({
    size: [69, 7],
    parts: [
      { path: word('ZEVORORUVOZ', [0.3, 0.4, 63.6, 6.2]), fill: white },
      { circle: [67, 1.9, 1.5], stroke: white, strokeWidth: 0.4 },
      { path: word('R', [66.5, 1.1, 1, 1.6]), fill: white },
    ],
  }),
  // The parts are placed in the 45 by 8 units of the view box, not in the 58 by 10 of the canvas.
  // The tick comes from a grid of 16, so 1.05 makes it 16.8 high, and -4.4 + 8.4 = 4 puts its
  // middle at half the height.
  TsaPrecheckBadge: () => ({
    size: [58, 10],
    viewBox: '0 0 45 8',
    parts: [
      { path: word('TSA', [0.6, 0.9, 14.6, 6.2]), fill: white },
      { path: word('Pre', [18.4, 0.9, 11.9, 6.2]), fill: white },
      { path: core.check16, fill: '#3EB13D', at: { scale: 1.05, move: [30.6, -4.4] } },
    ],
    resizes: true,
  }),
  // The word's box is x, y, width and height: it starts 2.4 after the 16 wide mark, ends at 63.4
  // within the 64, and has its middle at 5 + 3 = 8, level with the mark.
  DeclaredBadge: () => ({
    size: [64, 16],
    parts: [
      { group: [{ path: badges.declared16, fill: white }], mask: { box: [0, 0, 16, 16], alpha: true } },
      { path: word('DECLARED', [18.4, 5, 45, 6]), fill: white },
    ],
  }),
  // The disc comes first so that the dark tick shows on it. Scaled by 0.64 the tick's grid is
  // 10.24 wide, which puts its middle at about (5.1, 5), on the centre of the disc.
  SkyclearedBadge: () => ({
    size: [61, 10],
    parts: [
      { circle: [5, 5, 5], fill: white },
      { path: core.check16, fill: '#232A59', at: { scale: 0.64, move: [-0.02, -0.12] } },
      { path: word('SKYCLEARED', [13, 2.2, 47.6, 5.6]), fill: white },
    ],
  }),

  AirplaneRight: {
    size: [32, 32],
    viewBox: '0 0 32 32',
    parts: [{ path: core.plane, fill: ink, at: { scale: 4 / 3 } }],
    resizes: true,
  },
  CorporateIcon16: {
    size: [16, 16],
    parts: [faint(16, { path: trip.building16, fill: navy })],
  },
  CorporatePartnerIcon16: {
    size: [16, 17],
    parts: [
      {
        group: [{ path: trip.building16, fill: ink, at: { move: [0, 0.43] } }],
        mask: { box: [0, 0.429688, 16, 16], alpha: true },
      },
    ],
  },

  LoyaltyStatusPyramidClassic: pyramid([23, 22], '#88E8E1', '#3D9C95', '#60BFB8', '#3D9C95'),
  LoyaltyStatusPyramidSilver: pyramid([23, 22], '#EAE9E7', '#BDBAB8', '#D7D3CF', '#BDBAB8'),
  LoyaltyStatusPyramidGold: pyramid([23, 22], '#C4A681', '#A37F54', '#BA9568', '#A37F54'),
  LoyaltyStatusPyramidPlatinum: pyramid([23, 22], '#CBC5BC', '#979188', '#B2ABA1', '#979188'),
  LoyaltyStatusPyramidTitanium: pyramid([23, 21], '#686D87', '#55596E', '#3F4358', '#55596E'),
  LoyaltyStatusPyramidPaladinHalcon: pyramid([22, 21], '#4C5051', '#3A3D3E', '#2C2E2F', '#3A3D3E'),
  LoyaltyStatusPyramidELT: pyramid([23, 22], '#B4CDF2', '#6F94C9', '#8FB0DE', '#6F94C9'),
  LoyaltyStatusPyramidELP: pyramid([23, 22], '#6FA0E8', '#2C5CA6', '#447ACB', '#2C5CA6'),

  RedeemedCheck16: {
    size: [16, 16],
    parts: [{ group: [{ path: core.check16, fill: teal }], mask: { box: [0, 0, 16, 16], alpha: true } }],
  },
  GiftFriendsAndFamily: {
    size: [12, 12],
    parts: [
      { path: badges.bow, fill: teal },
      { path: badges.bow, fill: teal, at: { scale: [-1, 1], move: [12, 0] } },
      { rect: [0.9, 3.5, 4.7, 2.2, 0.5], fill: teal },
      { rect: [6.4, 3.5, 4.7, 2.2, 0.5], fill: teal },
      { rect: [1.5, 6.4, 4.1, 4.9, 0.5], fill: teal },
      { rect: [6.4, 6.4, 4.1, 4.9, 0.5], fill: teal },
    ],
  },
  BenefitCheck12: {
    size: [13, 12],
    parts: [
      { circle: [6.5, 6, 6], fill: '#23A05A' },
      { path: core.check16, fill: white, at: { scale: 0.68, move: [1.14, 0.52] } },
    ],
  },
} satisfies IconRows;
