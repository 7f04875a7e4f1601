/*
 * Makes the lettering, emblems, line patterns and small symbols of the loyalty programme. Names
 * are set as outlines by word into a box that each row chooses, and the patterns come from lists
 * of bar lengths that stripes spreads over a canvas. Small factories fix what a family of rows has
 * in common, so an entry in the table gives only what differs. Some factories return a function
 * that makes the row when called, others the finished row.
 */
import type { Colour, Paint, Part } from '../drawing/drawing';
import { ink, rose, tint } from '../drawing/drawing';
import { core } from '../outlines/core';
import { word } from '../outlines/letters';
import { loyalty } from '../outlines/loyalty';
import type { IconRow, IconRows } from '../registry/iconRow';
import { glyph } from './glyph';

/**
 * For names printed on cards; names shown on a screen take ink instead.
 */
const navy = '#020C41';
const green = '#25A661';
/**
 * This and the next colour repeat the first tones of Titanium and Pally in the line art, but
 * aren't linked to them, so a change has to be made in both places.
 */
const titanium = '#A2A4C0';
const paladin = '#AFACA5';

/** The name of a tier on its card or, with `ink`, on a screen: its letters fill the width. */
const tierName =
  (name: string, width: number, fill: Paint, height = 10) =>
  (): IconRow => ({
    size: [width, 25],
    parts: [{ path: word(name, [0.5, (25 - height) / 2, width - 1, height]), fill }],
  });

/** The same on a canvas with measures of its own. */
const scaledName =
  (name: string, size: IconRow['size'], viewBox: string, box: Parameters<typeof word>[1], fill: Paint) =>
  (): IconRow => ({ size, viewBox, parts: [{ path: word(name, box), fill }] });

/**
 * One drawing for two canvas heights. Width sets the scale in both: 40 / 91.7 makes the 20.62 of
 * the letters about 9 high, in line with the other names on a screen, and that fits into 11 as
 * well as 25.
 */
const plata = (height: number) =>
  scaledName('PLATA', [40, height], '0 0 91.7 20.62', [0, 0, 90.2, 20.62], tint(ink));

/** The emblem of the top tier and its name. */
const paladinHalcon = (fill: Paint) => (): IconRow => ({
  size: [82, 25],
  parts: [
    { path: loyalty.falcon, fill, at: { move: [-1, 0] } },
    { path: word('PALADIN', [29.5, 3.4, 51.6, 8.2]), fill },
    { path: word('HALCON', [29.5, 14, 51.6, 8.2]), fill },
  ],
});

/** The airline's mark and the name of its loyalty programme. */
const programme = (fill: Paint) => (): IconRow => ({
  size: [84, 25],
  parts: [
    { path: core.emblemWing, fill, at: { scale: 0.48, move: [0, 5] } },
    { path: core.emblemWing, fill, at: { scale: 0.48, turn: 180, move: [19.67, 20.01] } },
    { path: word('REWARDS', [25.5, 8.4, 58, 8.2]), fill },
  ],
});

/** The mark of the alliance, with the level that a member has there. */
const alliance = (level?: string) => (): IconRow => ({
  size: [82, 25],
  parts: [
    { path: loyalty.alliance, fill: tint(ink) },
    {
      path: word('SKYTEAM', level ? [29.5, 4.4, 51.6, 7] : [29.5, 8.6, 51.6, 7.8]),
      fill: tint(ink),
    },
    ...(level ? [{ path: word(level, [29.5, 14.6, level.length * 5.16, 6]), fill: tint(ink) }] : []),
  ],
});

/** Bars by their lengths, from the right edge of the canvas; a bar can also end short of it. */
type Bars = readonly (number | readonly [length: number, gap: number])[];

/**
 * Each list has 24 bars, from top to bottom. A length and its gap together must not exceed the
 * width of the canvas, which is 102 for the cards, 130 for the tiers and 118 for teal, or the bar
 * starts left of it. Checking with satisfies keeps the keys, so a misspelt list name doesn't
 * compile.
 */
const bars = {
  card: [27, 30, 35, 42, 49, 56, 64, 72, 80, 87, 93, 97, 101, 102, 101, 99, 94, 87, 79, 69, 59, 48, 37, 27],
  titaniumCard: [
    102, 94, 87, 80, 73, 66, 59, 52, 46, 40, 35, 30, 30, 35, 40, 46, 52, 59, 66, 73, 80, 87, 94, 102,
  ],
  /** The head of a falcon that looks to the left. */
  paladinCard: [
    [23, 26],
    [58, 7],
    [69, 3],
    77,
    81,
    91,
    96,
    98,
    100,
    100,
    100,
    98,
    52,
    52,
    53,
    54,
    56,
    58,
    61,
    65,
    69,
    74,
    80,
    87,
  ],
  classic: [
    16, 19, 23, 27, 32, 36, 41, 46, 51, 55, 60, 65, 70, 75, 80, 85, 91, 96, 101, 106, 111, 117, 122, 127,
  ],
  silver: [
    39, 41, 45, 53, 63, 74, 86, 98, 109, 117, 124, 127, 127, 124, 117, 109, 98, 86, 74, 63, 53, 45, 41, 39,
  ],
  gold: [
    34, 38, 49, 66, 85, 104, 119, 128, 130, 123, 110, 92, 72, 54, 41, 34, 36, 45, 60, 79, 98, 115, 126, 130,
  ],
  platinum: [
    33, 46, 59, 73, 86, 99, 113, 126, 33, 46, 59, 73, 86, 99, 113, 126, 33, 46, 59, 73, 86, 99, 113, 126,
  ],
  paladin: [
    94, 104, 108, 111, 113, 119, 122, 123, 124, 124, 124, 123, 96, 96, 97, 97, 98, 100, 101, 104, 106, 109,
    112, 116,
  ],
  teal: [
    112, 111, 110, 108, 106, 104, 101, 98, 95, 91, 87, 83, 79, 74, 69, 64, 59, 54, 48, 43, 37, 30, 24, 18,
  ],
} satisfies Record<string, Bars>;

/** Thin bars one below the other, from the top of the canvas to its bottom. */
function stripes(size: IconRow['size'], lengths: Bars, fill: Paint, opacity?: number): IconRow {
  const [width, height] = size;
  const thickness = 1.2;
  // Subtracts one thickness so that the last bar ends exactly at the bottom. On a card (153 - 1.2)
  // / 23 is 6.6, and the last bar runs from 151.8 to 153. A list needs at least two bars, since
  // one would divide by zero.
  const pitch = (height - thickness) / (lengths.length - 1);
  const group = lengths.map((bar, index): Part => {
    // A bare number touches the right edge. The pair 23 and 26 on a canvas of 102 starts at 102 -
    // 26 - 23 = 53 and ends at 76.
    const [length, gap] = typeof bar === 'number' ? [bar, 0] : bar;
    return { rect: [width - gap - length, index * pitch, length, thickness], fill };
  });
  // The opacity belongs to the group, so one value dims the whole pattern; left out, it stays
  // undefined.
  return { size, parts: [{ group, opacity }] };
}

/**
 * Patterns for an upright card. The colour is a parameter because two of the cards have a tone of
 * their own.
 */
const cardLines = (lengths: Bars, colour: Colour, opacity?: number) => () =>
  stripes([102, 153], lengths, tint(colour), opacity);
/**
 * Patterns for a wide, low canvas, in ink; here the tiers differ only in their bars and opacity.
 */
const tierLines = (lengths: Bars, opacity?: number) => () => stripes([130, 86], lengths, tint(ink), opacity);

/**
 * Half a point down centres an outline 24 high on a canvas of 25.
 */
const small = (path: string): IconRow => ({
  size: [24, 25],
  parts: [{ path, fill: tint(rose), at: { move: [0, 0.5] } }],
});
/**
 * Enlarges the same drawing through the view box, so the path and its offset stay in small units.
 * The new size has to follow the spread, which would otherwise bring back 24 by 25.
 */
const large = (path: string): IconRow => ({ ...small(path), size: [59, 60], viewBox: '0 0 24 25' });

/**
 * Kept in a constant because two rows use it: one as it is, the other spread with a larger size.
 */
const gift = glyph(24, loyalty.gift, tint(green), { move: [0, 1] });

/** Tiers of the loyalty programme, its partners and what members get. */
export const LoyaltyIcons = {
  // On the card of a tier, which is the same on either ground.
  LoyaltyClassicTier: scaledName('CLASSIC', [63, 25], '0 0 63 15', [0.5, 2.5, 62, 10], navy),
  LoyaltyClasicoTier: scaledName('CLÁSICO', [55, 25], '0 0 131.63 25.86', [0.6, 6.6, 130.4, 19], navy),
  LoyaltySilverTier: tierName('SILVER', 50, tint(navy)),
  LoyaltyPlataTier: scaledName('PLATA', [46, 25], '0 0 46 25', [0.5, 7.5, 44.5, 10], tint(navy)),
  LoyaltyGoldTier: tierName('GOLD', 42, tint(navy)),
  LoyaltyOroTier: tierName('ORO', 33, tint(navy)),
  LoyaltyPlatinumTier: tierName('PLATINUM', 73, tint(navy)),
  LoyaltyPlatinoTier: tierName('PLATINO', 62, tint(navy)),
  LoyaltyTitaniumTier: scaledName('TITANIUM', [71, 25], '0 0 71 15', [1.4, 2.5, 68.2, 10], titanium),
  LoyaltyTitanioTier: scaledName('TITANIO', [60, 25], '0 0 120.64 20.91', [1.5, 0.25, 118, 20.4], '#81859E'),
  LoyaltyPaladinHalconIcon: paladinHalcon(tint(paladin)),
  LoyaltyPaladinHalconTier: paladinHalcon(tint(paladin)),
  LoyaltyZQRewardsIcon: programme(tint(navy)),

  // On a screen, in the colour of a tier.
  LoyaltyClassicEN: tierName('CLASSIC', 57, tint(ink), 9),
  LoyaltyClassicES: tierName('CLÁSICO', 59, tint(ink), 9),
  LoyaltySilverEN: tierName('SILVER', 44, tint(ink), 9),
  LoyaltySilverES: plata(25),
  LoyaltySilver11ES: plata(11),
  LoyaltyGoldEN: tierName('GOLD', 38, tint(ink), 9),
  LoyaltyGoldES: tierName('ORO', 30, tint(ink), 9),
  LoyaltyPlatinumEN: tierName('PLATINUM', 66, tint(ink), 9),
  LoyaltyPlatinumES: tierName('PLATINO', 56, tint(ink), 9),
  LoyaltyTitaniumEN: tierName('TITANIUM', 62, tint(ink), 9),
  LoyaltyTitaniumES: tierName('TITANIO', 52, tint(ink), 9),
  LoyaltyPaladinHalconEN: paladinHalcon(tint(ink)),
  LoyaltyPaladinHalconES: paladinHalcon(tint(ink)),
  LoyaltyPaladinHalcon40: {
    size: [40, 40],
    viewBox: '0 0 24 24',
    parts: [{ path: loyalty.falcon, fill: ink, at: { move: [-1, 0] } }],
  },
  LoyaltyRewardsIcon: programme(tint(ink)),
  LoyaltySkyTeamIcon: alliance(),
  LoyaltySkyTeamEliteIcon: alliance('ELITE'),
  LoyaltySkyTeamElitePlusIcon: alliance('ELITE PLUS'),

  LoyaltyDigitalCardLinesIcon: cardLines(bars.card, ink),
  LoyaltyTitaniumDigitalCardLinesIcon: cardLines(bars.titaniumCard, titanium, 0.5),
  LoyaltyPaladinHalconDigitalCardLinesIcon: cardLines(bars.paladinCard, paladin, 0.4),
  LoyaltyClassicLines: tierLines(bars.classic),
  LoyaltySilverLines: tierLines(bars.silver, 0.5),
  LoyaltyGoldLines: tierLines(bars.gold, 0.4),
  LoyaltyPlatinumLines: tierLines(bars.platinum, 0.6),
  LoyaltyTitaniumLines: tierLines(bars.silver, 0.5),
  LoyaltyPaladinHalconLines: tierLines(bars.paladin, 0.4),
  // Calls stripes directly, since its canvas fits neither of the helpers above. Its colour is one
  // fixed tone without tint, and the longest bar, 112, stops 6 short of the left edge.
  NewLoyaltyHorizontalLines167: () => stripes([118, 172], bars.teal, '#06CCB4', 0.9),

  LoyaltyCobrandDiscount24: small(loyalty.discount),
  LoyaltyCobrandDiscount60: large(loyalty.discount),
  LoyaltyCobrandBaggage24: small(loyalty.case),
  LoyaltyCobrandBaggage60: large(loyalty.case),
  LoyaltyCobrandUpgrade24: small(loyalty.up),
  LoyaltyCobrandUpgrade60: large(loyalty.up),
  LoyaltyCobrandLounge24: small(loyalty.couch),
  LoyaltyCobrandLounge60: large(loyalty.couch),
  LoyaltyCobrandStar24: small(loyalty.starInDisc),
  LoyaltyCobrandStar60: large(loyalty.starInDisc),
  LoyaltyGift24: gift,
  LoyaltyGift34: { ...gift, size: [34, 34], viewBox: '0 0 24 24' },
  LoyaltyMedal24: glyph(24, loyalty.medal, tint(green)),
} satisfies IconRows;
