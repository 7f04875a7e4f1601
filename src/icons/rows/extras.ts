/*
 * Builds the icons for the extras of a trip in two styles: solid shapes with holes, and thin line
 * drawings on canvases of 41 and 61. Line drawings with a branded counterpart take their shapes
 * from `figures` and `fineIcon` in branded.ts, so both tables change together. The ambulance and
 * the signs of cover are stroked here, from outlines laid out for a canvas of 61.
 */
import type { Part, Place } from '../drawing/drawing';
import { rose } from '../drawing/drawing';
import { fine } from '../outlines/brandedFine';
import { core } from '../outlines/core';
import { extras } from '../outlines/extras';
import { loyalty } from '../outlines/loyalty';
import type { IconRow, IconRows } from '../registry/iconRow';
import { figures, fineIcon } from './branded';

/** What lies inside is a hole that shows the ground below. */
const solid = (size: IconRow['size'], ...outlines: string[]): IconRow => ({
  size,
  parts: outlines.map((path) => ({ path, fill: rose, fillRule: 'evenodd' })),
});

/** An ambulance with a shield in front, in lines. */
function insuredRide(
  side: 41 | 61,
  strokeWidth: number,
  detail: Pick<Part, 'fill' | 'strokeWidth'>,
): IconRow {
  // The outlines fit a canvas of 61, so the large icon has scale 1 and the small one 41 / 61,
  // about 0.67: the middle at 30.5 lands on 20.5. The four parts share this place and so stay
  // together.
  const at: Place = { scale: side / 61 };
  // Holds no stroke width on purpose: it is spread after `strokeWidth` in the first two parts and
  // would replace it there.
  const line = { stroke: rose, strokeLinejoin: 'round' } as const;
  // `detail` is spread after `line`, so its values win for window and hub. The small icon fills
  // both in rose, while the large one passes just a stroke width.
  return {
    size: [side, side],
    parts: [
      { path: extras.vehicle, strokeWidth, ...line, at },
      { path: extras.shieldLine, strokeWidth, strokeLinecap: 'round', ...line, at },
      { path: extras.cabWindow, ...line, ...detail, at },
      { path: extras.hub, ...line, ...detail, at },
    ],
  };
}

/** Lines as thick as those of the large ambulance. */
const lines = (path: string, at?: Place): Part => ({
  path,
  at,
  stroke: rose,
  strokeWidth: 1.8,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
});

/**
 * The canvas must stay at 61 because the places are worked out for it. In `cover` the doubled
 * shield brings its point (45.5, 42.25) to 91 - 60.5 and 84.5 - 54, which is the middle at 30.5.
 */
const large = (...parts: Part[]): IconRow => ({ size: [61, 61], parts });

/** The ambulance's shield by itself, around the sign of a kind of cover. */
const cover = (sign: Part) => large(lines(extras.shieldLine, { scale: 2, move: [-60.5, -54] }), sign);

/** Extras that a traveller can add to a trip. */
export const ExtrasIcons = {
  TravelInsuranceIcon: solid([17, 18], extras.ambulance),
  BaggageInsuranceIcon: solid([13, 17], extras.suitcase, extras.shield),
  BaggageInsurancePlusIcon: solid([13, 17], extras.suitcase, extras.shieldPlus),
  DiscountPassIcon: solid([18, 18], extras.laughing),
  CBXPassIcon: solid([20, 16], extras.ticket),
  LeafHopIcon: solid([16, 18], extras.leafInBubble),
  ConciergeIcon: solid([18, 16], extras.handOverBell),
  GearsageIcon: solid([18, 13], extras.notes),

  TravelInsuranceOutlineIcon40: insuredRide(41, 1.3, { fill: rose, strokeWidth: 1.4 }),
  CBXPassOutlineIcon40: fineIcon(41, ...figures.starredTicket),
  LeafHopOutlineIcon40: fineIcon(41, ...figures.leafInBubble),
  ConciergeOutlineIcon40: fineIcon(41, ...figures.handOverBell),
  GearsageOutlineIcon40: fineIcon(41, fine.notes),

  CrossBorderIcon60: fineIcon(61, ...figures.starredTicket),
  TravelerInsurance60: insuredRide(61, 1.8, { strokeWidth: 1.8 }),
  HopLeaf60: fineIcon(61, ...figures.leafInBubble),
  Concierge60: fineIcon(61, ...figures.handOverBell),
  SVIIcon60: cover({ path: core.plane, fill: rose, at: { turn: -90, move: [18.5, 41] } }),
  SXCIcon60: cover(lines('M22.5,30L28.5,36L39,24.5')),
  SXPIcon60: cover(lines('M30.5,21.5L30.5,38.5M22,30L39,30')),
  SEPIcon60: large(lines(extras.suitcaseLine), lines(extras.shieldLine, { move: [-2, 0] })),
  SEPIconPlus60: large(
    lines(extras.suitcaseLine),
    lines(extras.shieldLine, { move: [-2, 0] }),
    lines('M43.5,37.5L43.5,46.5M39,42L48,42'),
  ),
  DMPIcon60: large(lines(extras.laughingLine)),
  KENIcon60: {
    size: [28, 20],
    parts: [{ path: fine.notes, fill: rose, at: { scale: 1.36, move: [-2.35, -6.6] } }],
  },

  PersonBookIcon40: {
    size: [49, 48],
    parts: [
      {
        group: [{ path: fine.personCard, fill: rose, at: { scale: 2, move: [0.5, 0] } }],
        mask: { box: [0.5, 0, 48, 48] },
      },
    ],
  },
  ShoppingMode: {
    size: [25, 24],
    parts: [
      { path: extras.tag, fill: '#E6006B', fillRule: 'evenodd' },
      { path: extras.percent, fill: '#FFFFFF' },
    ],
  },
  PromotionDiscount: {
    size: [17, 17],
    parts: [
      {
        path: loyalty.discount,
        fill: '#25A661',
        fillRule: 'evenodd',
        at: { scale: 0.82, move: [-1.4, -1.4] },
      },
    ],
  },
} satisfies IconRows;
