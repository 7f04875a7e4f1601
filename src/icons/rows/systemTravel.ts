/*
 * Describes amenities, fare benefits, aeroplanes and bags as plain rows of sizes and parts, built
 * once when the module loads. Simple marks come straight from `glyph`, while the local helpers
 * take over where one drawing has to serve several sizes, headings or backgrounds. Several rows
 * spread a glyph and then set `size` or `viewBox`; the override has to follow the spread, or the
 * square canvas of the glyph would win. The small departure and arrival places are also the
 * starting point for the same marks on a disc, so tuning them moves both.
 */
import type { Part, Place } from '../drawing/drawing';
import { ink, paper, rose, tint } from '../drawing/drawing';
import { core } from '../outlines/core';
import { travel } from '../outlines/systemTravel';
import { trip } from '../outlines/trip';
import type { IconRow, IconRows } from '../registry/iconRow';
import { faint, glyph, lines } from './glyph';

/**
 * Stands bare where the row itself fixes the colour, as in the edge of the aeroplanes on the map,
 * and inside `tint` for the gift and the small departure and arrival marks.
 */
const navy = '#020C41';

/** An amenity is drawn on the 16 grid, once for both sizes. */
const amenity = (side: 16 | 48, ...shapes: readonly (readonly [path: string, at?: Place])[]): IconRow => {
  // The factor is 1 or 3, and it has to multiply the move as well as the scale, because a move
  // counts in canvas units. A star of scale 0.24 at 9.9, 8.6 becomes 0.72 at 29.7, 25.8 on the 48
  // canvas. Only scale and move are read from a place, so a turn given here would be lost, and a
  // scale made of two numbers would become NaN.
  const by = side / 16;
  return {
    size: [side, side],
    parts: shapes.map(([path, { scale = 1, move: [x, y] = [0, 0] } = {}]) => ({
      path,
      fill: ink,
      at: { scale: Number(scale) * by, move: [x * by, y * by] },
    })),
  };
};

/**
 * Gives the three layers one common move, so that they stay stacked when the cake is lowered. The
 * `as const` keeps each entry a pair of path and place; without it the entries would widen to
 * mixed arrays that `amenity` doesn't accept.
 */
const cake = (down = 0) =>
  [travel.cakeTop16, travel.cakeCream16, travel.cakeBase16].map(
    (path) => [path, { move: [0, down] }] as const,
  );
/**
 * Scale and position are in units of the 16 grid, since `amenity` enlarges them afterwards.
 */
const star = (scale: number, x: number, y: number) => [trip.starSolid, { scale, move: [x, y] }] as const;
/**
 * The cake sits 1.075 lower than the plain one, with the star in the upper right. Both sizes read
 * this one array: at 48 the drop grows to 3.225 and the star lands at 28.65, 4.86.
 */
const summitCake = [...cake(1.075), star(0.205, 9.55, 1.62)];

/** An aeroplane seen from above that heads some degrees clockwise from straight up. */
const heading = (size: IconRow['size'], degrees: number, move: Place['move'], shadow: Box): IconRow => {
  // The outline points right when it isn't turned, which is 90 degrees clockwise from up, hence
  // the subtraction: a heading of 117.6 needs a turn of 27.6, and 32.4 needs -57.6. The turn
  // swings the outline about the origin and not about its own middle, so every heading needs its
  // own move to bring it back into the canvas. Change the degrees and the move has to be worked
  // out again.
  const at = { scale: 1.22, turn: degrees - 90, move };
  // Shares the `at` object with the white shape, so the edge can't drift from it, and comes second
  // in the group so that it lies on top of the fill.
  const edge: Part = { path: core.plane, fill: 'none', stroke: navy, strokeWidth: 0.3, at };
  return { size, parts: [{ group: [{ path: core.plane, fill: '#FFFFFF', at }, edge], shadow }] };
};

/**
 * Left, top, width and height in canvas units, not two corners: the departure mark on its disc
 * gives the same four numbers to its mask box and to a rect.
 */
type Box = readonly [number, number, number, number];

/** A mark of a flight's details, on a disc. */
const onDisc = (path: string, at: Place, box: Box, parts: Part[]): IconRow => ({
  size: [24, 24],
  parts: [
    { circle: [12, 12, 12], fill: ink },
    { group: [{ path, fill: paper, at }], mask: { box, parts } },
  ],
});

/**
 * Shrinks the 24 unit outline to 14 units. `as const` keeps the move a pair of exact length, which
 * `lower` relies on when it takes x and y apart.
 */
const departure16 = { scale: 7 / 12, move: [-0.8617, 0.252] } as const;
/**
 * The 24 units become about 13.57, reaching from 0.966 to about 14.54 across the canvas of 15.
 */
const arrival16 = { scale: 0.5654, move: [0.966, 1.327] } as const;
/**
 * Returns a new place with the same scale and a shifted move, leaving the shared constant as it
 * was. Departure goes from -0.8617, 0.252 to 5.0002, 6.1872, so its 14 units start at the left
 * edge of the mask box at 5. The parameter type admits just the two places above, so a third one
 * has to be added to the union.
 */
const lower = (
  { scale, move: [x, y] }: typeof departure16 | typeof arrival16,
  right: number,
  down: number,
) => ({
  scale,
  move: [x + right, y + down] as const,
});

/** A mark that stands in a canvas one point higher than itself. */
const inHigherCanvas = (path: string, down: number): IconRow => ({
  size: [24, 25],
  parts: [
    {
      group: [{ path, fill: ink, at: { move: [0, down] } }],
      mask: { box: [0, 0, 24, 25], parts: [{ rect: [0, 0.366211, 24, 24], fill: '#D9D9D9' }] },
    },
  ],
});

/** Amenities, what a fare includes, aeroplanes and bags. */
export const SystemTravelIcons = {
  SystemAmenitiesDessert16: amenity(16, ...cake()),
  SystemAmenitiesDessert48: amenity(48, ...cake()),
  SystemAmenitiesSummitdessert16: amenity(16, ...summitCake),
  SystemAmenitiesSummitdessert48: amenity(48, ...summitCake),
  SystemAmenitiesDrinks48: amenity(48, [trip.glass16]),
  SystemAmenitiesSummitdrinks48: amenity(48, [trip.glass16], star(0.24, 9.9, 8.6)),
  SystemAmenitiesScreen48: glyph(48, travel.monitorFine, ink, { scale: 2 }),
  SystemAmenitiesVideophone16: {
    size: [16, 16],
    parts: [
      { path: travel.play, fill: ink, at: { scale: 0.75, move: [-1, -0.7] } },
      { path: travel.phone16, fill: ink },
    ],
  },
  SystemAmenitiesVideophone48: {
    size: [48, 48],
    parts: [
      { path: travel.play, fill: ink, at: { scale: 2, move: [0, 0.8] } },
      { path: travel.phoneFine, fill: ink, at: { scale: 2 } },
    ],
  },
  SystemAmenitiesGift16: glyph(16, travel.gift16, tint(navy), { move: [0, 0.75] }),
  SystemAmenitiesFlag24: { ...glyph(24, travel.flag, ink), size: [25, 24] },
  SystemAmenitiesCreditCard24: glyph(24, travel.paymentCard, tint(rose)),

  System1BrandedFaresBenefits24: glyph(24, travel.handbagAndTrolley, rose),
  SystemBrandedFaresBenefitsCarryOnBag24: glyph(24, travel.handbagAndTrolley, rose),
  SystemBrandedFaresBenefitsCheckedBag24: {
    size: [24, 24],
    parts: [trip.suitcaseBody, trip.suitcaseLid].map(
      (path): Part => ({ path, fill: rose, at: { move: [0.148, -0.063] } }),
    ),
  },
  SystemBrandedFaresBenefitsUnlimitedChanges24: glyph(24, travel.calendarPage, rose),
  SystemBrandedFaresBenefitsZQPlusIncludedSeat24: {
    size: [24, 24],
    parts: [
      {
        group: [
          ...(
            [
              [1.6, 19.9, 1.6, 22.3],
              [13, 19.9, 13, 22.3],
              [1.6, 21.1, 13, 21.1],
            ] as const
          ).map((line): Part => ({ line, stroke: rose, strokeWidth: 0.783028, strokeLinecap: 'round' })),
          { path: travel.seated, fill: rose, at: { scale: 0.72, move: [-1.36, 2.3] } },
          { path: travel.seated, fill: rose, at: { scale: 0.72, move: [10.04, 2.3] } },
        ],
        clip: { rect: [0, 0, 24, 24] },
      },
    ],
  },
  SystemBrandedFaresBenefitsSummitSeatIncluded24: glyph(24, travel.lyingFlat, rose),
  SystemBrandedFaresBenefitsSummitExclusiveBenefits24: {
    size: [24, 24],
    parts: [
      { path: travel.fork, fill: rose },
      { path: travel.spoon, fill: rose },
      { path: trip.starSolid, fill: rose, at: { scale: 0.3, move: [8.4, 8.2] } },
    ],
  },
  SystemBrandedFaresBenefitsWiFi24: {
    size: [24, 24],
    parts: [
      {
        group: [travel.wifiWedge, travel.wifiNear, travel.wifiFar].map(
          (path): Part => ({ path, fill: rose }),
        ),
        transform: 'scale(1.3) translate(1.5 1.5)',
      },
    ],
  },

  SystemPlaneTripoverviewdeparture16: {
    ...glyph(12, core.departure, tint(navy), departure16),
    size: [12, 11],
  },
  SystemPlaneTripoverviewdeparture24: inHigherCanvas(core.departure, 3.4662),
  SystemPlaneTripoverviewdeparture32: {
    size: [32, 32],
    parts: [faint(32, { path: core.departure, fill: ink, at: { scale: 4 / 3 } })],
  },
  SystemPlaneTripoverviewarrival16: glyph(15, core.arrival, tint(navy), arrival16),
  SystemPlaneTripoverviewarrival24: inHigherCanvas(core.arrival, 0.3662),
  SystemPlaneTripoverviewarrival32: {
    size: [32, 32],
    parts: [faint(32, { path: core.arrival, fill: ink, at: { scale: 4 / 3 } })],
  },
  SystemPlaneTripoverview24: {
    ...glyph(24, travel.levelPlane, tint(['#FFFFFF', '#000000'])),
    size: [25, 24],
  },
  SystemPlaneTripoverview32: {
    ...glyph(32, travel.levelPlane, tint(['#FFFFFF', '#000000'])),
    viewBox: '0 0 33 32',
  },
  SystemPlaneFlightdetailsdeparture24: onDisc(
    core.departure,
    lower(departure16, 5.8619, 5.9352),
    [5, 4, 14, 14],
    [{ rect: [5, 4, 14, 14], fill: '#D9D9D9' }],
  ),
  SystemPlaneFlightdetailsarrival24: onDisc(
    core.arrival,
    lower(arrival16, 4.8619, 2.9354),
    [5, 3, 15, 15],
    [{ rect: [5.45532, 3.88281, 14, 14], fill: '#D9D9D9' }],
  ),
  // These lie on a map, which has its own colours.
  SystemPlaneFlightstatusupleft32: heading(
    [31, 31],
    327.6,
    [10.22, 32.1],
    [1.73297, 0.148926, 28.9613, 30.6074],
  ),
  SystemPlaneFlightstatusupright32: heading(
    [38, 39],
    32.4,
    [-1.2, 21.59],
    [3.05713, 5.33313, 28.9569, 30.6058],
  ),
  SystemPlaneFlightstatusdownright32: heading(
    [40, 39],
    117.6,
    [15.99, 0.11],
    [5.55853, 6.12347, 31.3735, 29.9492],
  ),
  SystemPlaneFlightstatusdown32: heading(
    [40, 42],
    188.4,
    [36.45, 10.44],
    [4.18506, 8.64046, 32.1071, 32.6686],
  ),
  SystemPlaneFlightstatusdownleft32: heading(
    [37, 36],
    254,
    [34.51, 27.98],
    [0.731508, 3.88919, 32.4982, 31.605],
  ),

  QualifyingPlaneIndicator: glyph(24, core.plane, tint(ink), { scale: 0.92, turn: -45, move: [-5.17, 8.03] }),
  SystemAirplaneRightRose16: glyph(16, core.plane, rose, { scale: 2 / 3 }),
  SystemAirplaneModeOff: {
    size: [30, 30],
    parts: [{ path: travel.slenderPlane30, fill: '#E34D2B' }, lines('M4.6,3.6L26.4,25.4', '#E34D2B', 1.8)],
  },
  SystemRewardsPlane: { ...glyph(70, travel.dottedFlight, tint(ink)), viewBox: '0 0 60 60' },
  SystemProfileActionQuickActions: glyph(60, travel.dottedFlight, '#C9A377'),

  SystemBaggageLargeOutline60: {
    size: [57, 56],
    parts: [
      { path: travel.caseWarned, fill: rose },
      { rect: [42.8818, 41.46, 2.34265, 9.01207], fill: navy },
      {
        path: core.warningFilled,
        fill: '#FCC732',
        fillRule: 'evenodd',
        at: { scale: 14 / 15, move: [32.699, 32.2] },
      },
    ],
  },
} satisfies IconRows;
