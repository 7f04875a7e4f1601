/*
 * Builds the table of accent pictograms, mostly from outlines on a grid of 24 that are enlarged to
 * the canvas. `fineIcon` sends its shapes through `enlarged`, which multiplies both their scale
 * and their move, so a figure keeps its composition at 40 and at 60. The hazard signs take another
 * way: they keep the 24 units in a view box on a canvas of 40, where a stroke of 0.9 shows as 1.5.
 * `figures`, `fineIcon` and `enlarged` are also used by the tables in extras.ts and imageBased.ts,
 * so a change to them shows there too.
 */
import type { Colour, Part, Place } from '../drawing/drawing';
import { rose, tint } from '../drawing/drawing';
import { place } from '../drawing/place';
import { branded } from '../outlines/branded';
import { fine } from '../outlines/brandedFine';
import { core } from '../outlines/core';
import { account } from '../outlines/systemAccount';
import { controls } from '../outlines/systemControls';
import { trip } from '../outlines/trip';
import type { IconRow, IconRows } from '../registry/iconRow';
import { glyph, lines } from './glyph';

/**
 * A bare path lies on the 24 grid as it was drawn; the pair adds a place in units of that same
 * grid, before any enlargement. `enlarged` accepts both and treats a bare path as one with an
 * empty place.
 */
type Shape = string | readonly [path: string, at: Place];

/** An outline that has its place on the 24 grid, where that grid is drawn larger. */
export function enlarged(shape: Shape, by: number, margin = 0): Part {
  // Brings both forms of a shape to one: a missing place becomes scale 1 and move 0, 0. The scale
  // is then split into width and height, because a mirrored shape such as the hand has [1, -1] and
  // must keep its sign when it is multiplied.
  const [path, { scale = 1, turn, move: [x, y] = [0, 0] }] = typeof shape === 'string' ? [shape, {}] : shape;
  const [width, height] = typeof scale === 'number' ? [scale, scale] : scale;
  // The move grows with the scale, or the pieces of a figure would drift apart. The hand at [-0.6,
  // 25], enlarged by 40 / 24, moves to about [-1, 41.67] with a scale of [1.67, -1.67]. The margin
  // is added after the multiplication, so it counts in points of the canvas, and the turn needs no
  // change because both directions grow alike.
  return {
    path,
    fill: rose,
    at: { scale: [width * by, height * by], turn, move: [x * by + margin, y * by + margin] },
  };
}

/** Thin lines in the accent colour. A canvas of 41 or 61 has half a point more on each side than the picture. */
export const fineIcon = (side: 40 | 41 | 60 | 61, ...shapes: Shape[]): IconRow => {
  // The remainder is 1 for 41 and 61 and 0 for 40 and 60, which gives 0.5 or 0. The rule holds for
  // these four sides alone: a side of 45 would get a margin of 2.5, so look at it again before
  // adding one to the type.
  const margin = (side % 10) / 2;
  // Without its margins a canvas of 41 is enlarged by 40 / 24, just like one of 40, and 61 by 60 /
  // 24 = 2.5, just like 60. The picture is thus equally large on both canvases of a pair and only
  // sits half a point further in.
  return {
    size: [side, side],
    parts: shapes.map((shape) => enlarged(shape, (side - 2 * margin) / 24, margin)),
  };
};

/** Marks of half the size, so that their lines are as thin as the figure beside them. */
const clock = (x: number, y: number): Shape => [core.clock, { scale: 0.45, move: [x - 5.4, y - 5.4] }];

/**
 * Shape lists that are spread into `fineIcon`, some of them here and in extras.ts alike. Moves are
 * in grid units and make room for the second piece: in `waiting` the seat goes 1.6 to the left,
 * and the small clock gets its middle at (18, 6), since half of 24 × 0.45 is the 5.4 that `clock`
 * takes off. `satisfies` keeps the names, so a misspelt figure is a type error.
 */
export const figures = {
  starredTicket: [core.ticketFine, [trip.star16, { scale: 0.52, move: [7.84, 7.74] }]],
  leafInBubble: [fine.bubble, fine.leaf],
  handOverBell: [[fine.hand, { scale: [1, -1], move: [-0.6, 25] }], fine.serviceBell],
  waiting: [[fine.seat, { move: [-1.6, 0] }], clock(18, 6)],
  upgrade: [
    [fine.seat, { move: [2.4, 0] }],
    [controls.arrowUp16, { scale: 0.6, move: [0.4, 9.2] }],
  ],
} satisfies Record<string, Shape[]>;

/** A handset with a plus, on a grid of 40. */
export const addContact = (colour: Colour): Part[] => [
  {
    path: fine.handset,
    fill: colour,
    fillRule: 'evenodd',
    stroke: colour,
    strokeWidth: 0.6,
    at: { scale: 5 / 3 },
  },
  lines('M30,5L30,15M25,10L35,10', rose, 1.7),
];

/** Turns an aeroplane of the 24 grid towards the upper right. */
export const climbing: Place = { turn: -45, move: [-4.2, 11.2] };

/**
 * `place` works the position into the path itself, so that lens and plane can be joined into a
 * single path. The even-odd rule then counts both outlines together; as two parts each would be
 * filled by itself. The middle of the plane's grid, 12 × 0.42 = 5.04 both ways, turns by -45 to
 * (7.13, 0) and moves to (10.5, 10.5).
 */
const searchedPlane = `${fine.lens}${place(core.plane, { scale: 0.42, turn: -45, move: [3.37, 10.5] })}`;

/**
 * The joined path is made once and shared by both sizes, which differ only in scale: 2 for 48 and
 * 2.5 for 60. These canvases have no extra half points, so no margin is needed as in `fineIcon`.
 */
const lookingForTrips = (side: 48 | 60): IconRow => ({
  size: [side, side],
  parts: [{ path: searchedPlane, fill: rose, fillRule: 'evenodd', at: { scale: side / 24 } }],
});

/** Seen through a grey square that stands a little to the right. */
const dimmed = (...group: Part[]): IconRow => ({
  size: [24, 24],
  parts: [{ group, mask: { box: [0.585938, 0, 24, 24] } }],
});

/** Goods that may not travel, as lines of the 24 grid. */
const hazard = (path: string, ...solid: Part[]): IconRow => ({
  size: [40, 40],
  viewBox: '0 0 24 24',
  parts: [
    { path, stroke: rose, strokeWidth: 0.9, strokeLinecap: 'round', strokeLinejoin: 'round' },
    ...solid,
  ],
});

/** The sun on the horizon and the way it goes. */
const sunGoing = (arrow: Place): IconRow => ({
  size: [24, 25],
  parts: [
    { path: branded.sunOnHorizon, fill: rose },
    { path: controls.arrowUp16, fill: rose, at: arrow },
  ],
});

/** Accent pictograms: what travellers can do, who travels, and what may not. */
export const BrandedIcons = {
  BrandedManageSeat32: glyph(32, core.seatFine, rose, { scale: 4 / 3 }),
  BrandedManageBaggage32: glyph(32, core.caseFine, rose, { scale: 4 / 3 }),
  BrandedManageExtras32: glyph(32, core.heartPlus, rose, { scale: 4 / 3 }),
  BrandedManageEspecialRequest32: glyph(32, core.handHeart, rose, { scale: 4 / 3 }),
  BrandedManageExtrasRefundTrip32: glyph(32, core.refund, rose, { scale: 4 / 3 }),

  BrandedManageExtrasCrossborderxpress40: fineIcon(40, ...figures.starredTicket),
  BrandedManageExtrasLeafhop40: fineIcon(40, ...figures.leafInBubble),
  BrandedManageExtrasConcierge40: fineIcon(40, ...figures.handOverBell),
  BrandedManageExtrasPackmaestro40: fineIcon(40, fine.notes),

  BrandedUtilitiesUpgradelist60: fineIcon(61, ...figures.upgrade),
  BrandedUtilitiesLookingupcomingtrips60: lookingForTrips(60),
  BrandedUtilitiesLookingupcomingtrips48: lookingForTrips(48),
  BrandedUtilitiesActivateflightmode60: fineIcon(61, fine.toggle),
  BrandedUtilitiesWifi60: fineIcon(61, fine.wifi),
  BrandedUtilitiesTapconnect60: fineIcon(61, fine.tap),
  BrandedUtilitiesSelectplan60: fineIcon(61, fine.tickedBox),

  BrandedStoriesHotel60: {
    size: [60, 60],
    parts: [
      enlarged([fine.bed, { move: [0, 1.6] }], 2.5),
      { group: [enlarged([controls.moon16, { scale: 0.36, move: [15.6, 0.6] }], 2.5)], opacity: 0.8 },
    ],
  },
  BrandedStoriesCheckin60: fineIcon(60, core.ticketFine, [core.takingOff, { scale: 0.52, move: [5.8, 6.6] }]),
  BrandedStoriesEarlycheckin60: fineIcon(60, core.ticketFine, clock(12, 12)),
  BrandedStoriesWifi40: fineIcon(40, fine.wifi),
  BrandedStoriesWaiting40: fineIcon(40, ...figures.waiting),
  BrandedStoriesAddvisa40: fineIcon(40, fine.identityCard),
  BrandedStoriesAddcontact40: { size: [40, 40], parts: addContact(rose) },
  BrandedStoriesAddpersonalinformation40: fineIcon(40, fine.personCard),
  BrandedStoriesRedeemtravel40: fineIcon(40, core.ticketFine, fine.bow),

  BrandedAirplaneFlightStatus24: glyph(24, core.planeOutline, rose, climbing),
  BrandedBaggageBenefit24: glyph(24, branded.suitcase, rose),
  BrandedCircleQuestion24: glyph(24, branded.question, rose),
  BrandedContactBook24: glyph(24, branded.addressBook, rose),
  BrandedDisplaySettings24: dimmed(
    { path: account.mobile, fill: rose, at: { move: [6.6, 2] } },
    { path: core.check16, fill: rose, at: { scale: 0.52, move: [8.4, 7.2] } },
  ),
  BrandedPoliciesInfo24: dimmed({
    path: branded.receipt,
    fill: rose,
    at: { scale: [1, -1], move: [0.59, 24] },
  }),
  BrandedCrossIcon24: {
    size: [24, 24],
    parts: (
      [
        [6, 6, 18, 18],
        [18, 6, 6, 18],
      ] as const
    ).map((line): Part => ({ line, stroke: tint(rose), strokeLinecap: 'round' })),
  },
  BrandedLoginInformation24: glyph(24, account.arrowIntoFrame, rose),
  BrandedPersonalInformation24: glyph(24, branded.personInRing, rose),
  BrandedTravelCompanions24: glyph(24, account.friends, rose),
  BrandedPlane24: { size: [25, 24], parts: [{ path: core.plane, fill: rose, at: { move: [0.5, 0] } }] },

  PaxTypeAdultIcon: glyph(24, branded.adult, tint('#E6006B')),
  PaxTypeChildIcon: glyph(24, branded.child, tint(rose)),
  PaxTypeInfantIcon: glyph(24, branded.infant, tint(rose)),
  PaxTypeInfantStroller: { size: [18, 19], parts: [{ path: branded.stroller, fill: rose }] },
  PaxControlMathMinusIcon: { size: [21, 21], parts: [{ rect: [5, 9.5, 11, 2, 1], fill: tint('#035CF7') }] },
  PaxControlMathPlusIcon: glyph(21, core.plus16, tint('#035CF7'), { scale: 1.27, move: [0.34, 0.34] }),

  DepartureTimeMorning: sunGoing({ scale: 0.8, move: [5.6, 1.2] }),
  DepartureTimeAfternoon: glyph(20, branded.sun, rose, { scale: 5 / 6 }),
  DepartureTimeEvening: sunGoing({ scale: 0.8, turn: 180, move: [18.4, 13.6] }),

  BrandedHazardFlammable: hazard(
    'M12 21.4A6.9 6.9 0 0 0 18.9 14.5C18.9 9.6 15 7.8 13.8 2.6C10.9 4.3 10.3 6.7 10.2 9.6L8.2 7.8C6.4 9.6 5.1 11.9 5.1 14.5A6.9 6.9 0 0 0 12 21.4ZM12 21.4A3.3 3.3 0 0 0 15.3 18C15.3 15.8 13.4 15 12.6 12.8C10.4 14.2 8.7 15.8 8.7 18A3.3 3.3 0 0 0 12 21.4',
  ),
  BrandedHazardChemicals: hazard(
    'M8.8 2.8H15.2M9.9 2.8V9.4L4.2 19.1A1.5 1.5 0 0 0 5.5 21.3H18.5A1.5 1.5 0 0 0 19.8 19.1L14.1 9.4V2.8M6.9 14.5C9.5 13 11.2 16.6 16.9 14.2M10.2 18.2H10.3M13.8 18.4H13.9',
  ),
  BrandedHazardAcidic: hazard(
    'M10.2 2.6L16.4 8.8M11 3.4L5.2 9.2A2.5 2.5 0 0 0 8.8 12.8L15.6 8M2.6 18H8.1C8.6 20.9 15.2 20.9 15.7 18H21.4V21.4H2.6ZM12 11.6C13.2 13.2 13.4 13.8 13.4 14.3A1.4 1.4 0 0 1 10.6 14.3C10.6 13.8 10.8 13.2 12 11.6Z',
  ),
  BrandedHazardExplosive: hazard(
    'M10 7.8A6.9 6.9 0 1 1 10 21.6A6.9 6.9 0 1 1 10 7.8ZM5.9 14.7A4.1 4.1 0 0 1 10 10.6M13.6 8.7L15.2 7.1L17.6 9.5L16 11.1M16.4 8.3C17.2 6.3 18.2 5.9 19.4 5.6M21.8 2.6L20.9 3.6M22.4 6.2L21.2 5.9M18.4 2.4L18.8 3.6',
  ),
  BrandedHazardGases: hazard(
    'M7.8 21.6A1.4 1.4 0 0 1 6.4 20.2V11.6C6.4 8.8 8.8 7.4 10.2 6.8H13.8C15.2 7.4 17.6 8.8 17.6 11.6V20.2A1.4 1.4 0 0 1 16.2 21.6ZM6.4 12.6H17.6M6.4 17H17.6M12 6.8V3M9.2 3H14.8',
  ),
  BrandedHazardInfectious: hazard(
    'M15.1 3.9A4.6 4.6 0 1 1 8.9 3.9M18 19.6A4.6 4.6 0 1 1 21.1 14.3M2.9 14.3A4.6 4.6 0 1 1 6 19.6M12 8.8A3.8 3.8 0 1 1 12 16.4A3.8 3.8 0 1 1 12 8.8',
  ),
  BrandedHazardMagnetic: hazard(
    'M4.6 3.4V12.6A7.4 7.4 0 0 0 19.4 12.6V3.4H15V12.6A3 3 0 0 1 9 12.6V3.4ZM4.6 7.6H9M15 7.6H19.4',
  ),
  BrandedHazardRadioactive: hazard(
    'M9.1 12H2.9A9.1 9.1 0 0 1 7.5 4.1L10.5 9.5A2.9 2.9 0 0 0 9.1 12ZM14.9 12H21.1A9.1 9.1 0 0 0 16.5 4.1L13.5 9.5A2.9 2.9 0 0 1 14.9 12ZM10.5 14.5L7.5 19.9A9.1 9.1 0 0 0 16.5 19.9L13.5 14.5A2.9 2.9 0 0 1 10.5 14.5Z',
    { circle: [12, 12, 1.1], fill: rose },
  ),
  BrandedHazardToxic: hazard(
    'M8.2 17.6C5.4 16.4 3.5 13.8 3.5 10.8C3.5 6.2 7.3 2.6 12 2.6C16.7 2.6 20.5 6.2 20.5 10.8C20.5 13.8 18.6 16.4 15.8 17.6V20.2A1.2 1.2 0 0 1 14.6 21.4H9.4A1.2 1.2 0 0 1 8.2 20.2ZM10.8 18.6V21.4M13.2 18.6V21.4M12 13.6V14.8M8.6 9.4A1.8 1.8 0 1 1 8.6 13A1.8 1.8 0 1 1 8.6 9.4ZM15.4 9.4A1.8 1.8 0 1 1 15.4 13A1.8 1.8 0 1 1 15.4 9.4Z',
  ),
  BrandedHazardLithiumbattery: hazard(
    'M3.4 6.8H18.2A1.4 1.4 0 0 1 19.6 8.2V15.8A1.4 1.4 0 0 1 18.2 17.2H3.4A1.4 1.4 0 0 1 2 15.8V8.2A1.4 1.4 0 0 1 3.4 6.8ZM22 10V14M11.6 8.8L8.4 12.4H13.2L10 15.8',
  ),
} satisfies IconRows;
