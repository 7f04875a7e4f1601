/*
 * Holds rows for trip screens, most of them a single outline in `tint(ink)`, with the edit, ticket
 * and baggage marks in rose. The helpers each fix a canvas: 24 for booked extras, 16 for amenities
 * with a star, 48 for seats with a fare mark. `booked` gives all its paths one place, so the two
 * pieces of the suitcase can't come apart. The booked rows repeat the outlines and moves of the
 * table in src/icons/sets/CardIcon.tsx, so an outline that is shifted in one has to be shifted in
 * the other to keep them equal.
 */
import type { Part, Place } from '../drawing/drawing';
import { ink, rose, tint } from '../drawing/drawing';
import { core } from '../outlines/core';
import { extras } from '../outlines/extras';
import { trip } from '../outlines/trip';
import type { IconRow, IconRows } from '../registry/iconRow';
import { glyph, lineGlyph } from './glyph';

/**
 * Holds no colour, so each user sets its own `stroke` beside the spread. A different width has to
 * come after the spread, as in the seat with the crown, where 4.6 draws the body and 2 the seat
 * below it; placed before, both would fall back to 1.5. `as const` keeps 'round' a literal type,
 * since a plain string would be too wide for a line cap or join.
 */
const fine = { strokeWidth: 1.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** The outlines of a branded bag or extra in the caller's colour, for the lists of what a traveller has booked. */
const booked = (at: Place, ...paths: string[]): IconRow => ({
  size: [24, 24],
  parts: paths.map((path) => ({ path, fill: tint(ink), fillRule: 'evenodd', at })),
});

/** An amenity of the better cabin has a star beside it. */
const withStar = (path: string, at: Place): IconRow => ({
  size: [16, 16],
  parts: [
    { path, fill: tint(ink), at },
    { path: trip.starSolid, fill: tint(ink), at: { scale: 0.32, move: [8.6, 8.4] } },
  ],
});

/** A seat, and beside its back what tells its fare. */
const fareSeat = (...marks: Part[]): IconRow => ({
  size: [48, 48],
  parts: [{ path: core.seatFine, fill: tint(ink), at: { scale: 2 } }, ...marks],
});

/**
 * Puts a mark in the upper right of the 48 canvas, beside the seat that `fareSeat` doubles from 24
 * units. A 24 unit outline shrinks to 17.28 and so covers 28 to 45.28 across and 2 to 19.28 down.
 * The check and the plus bypass this helper and bring their own places, with scales of 1.5 and
 * 1.6, because their outlines are drawn on a smaller grid and would come out too small at 0.72.
 * The fill matches that of the seat, so a colour from the caller reaches both.
 */
const mark = (path: string): Part => ({ path, fill: tint(ink), at: { scale: 0.72, move: [28, 2] } });

/** What the screens of a trip show beside the controls: seats, bags and amenities. */
export const SystemTripIcons = {
  SystemControlsEdit32THSliderBtns: {
    size: [32, 32],
    parts: [
      {
        path: 'M13.5,18.5L14.2,14.6L23.6,5.2C24.4,4.4 25.7,4.4 26.5,5.2L26.8,5.5C27.6,6.3 27.6,7.6 26.8,8.4L17.4,17.8Z',
        stroke: rose,
        ...fine,
      },
      { path: trip.frame, fill: rose, fillRule: 'evenodd' },
    ],
  },
  SystemMultipleticketRose30: {
    size: [39, 30],
    parts: [
      { path: trip.ticketOpen, fill: rose },
      { path: core.takingOff, fill: rose, at: { scale: 0.9, move: [18.5, -0.5] } },
    ],
  },

  SystemSeatsCheck24: {
    size: [24, 24],
    parts: [
      { path: core.seat, fill: tint(ink) },
      { path: core.check16, fill: tint(ink), at: { scale: 0.85, move: [11.4, -0.6] } },
    ],
  },
  SystemSeatsPlain48: fareSeat(),
  SystemSeatsLock48: fareSeat(mark(trip.padlockSolid)),
  SystemSeatsCheck48: fareSeat({ path: core.check16, fill: tint(ink), at: { scale: 1.5, move: [25, 0] } }),
  SystemSeatsPlus48: fareSeat({ path: core.plus16, fill: tint(ink), at: { scale: 1.6, move: [24, -1] } }),
  SystemSeatsStar48: fareSeat(mark(trip.starSolid)),
  SystemSeatsCrown48: fareSeat(mark(trip.crown)),
  SystemSeatsDevuzudoz48: fareSeat(mark(trip.gem)),
  SystemSeatSummitCrown: {
    size: [41, 39],
    parts: [
      { circle: [8.4, 11.6, 3.5], fill: ink },
      { path: 'M11.6,19L16.5,25L27,24L36.5,27', stroke: ink, ...fine, strokeWidth: 4.6 },
      { path: 'M2.5,17L12.4,29.4Q13.7,31 15.8,31L26.5,30L35,32.6', stroke: ink, ...fine, strokeWidth: 2 },
      { rect: [17, 35.5, 22, 2, 1], fill: ink },
      { path: trip.crown, fill: ink, at: { scale: 0.62, move: [24, 1] } },
    ],
  },

  SystemBaggageCarryonsmall24: glyph(24, trip.personalBag, rose),
  SystemBaggageCarryonmedium24: {
    size: [25, 25],
    parts: [{ path: trip.carryOn, fill: rose, fillRule: 'evenodd', at: { move: [0.5, 0] } }],
  },
  SystemBaggageLargebag24: {
    size: [25, 25],
    parts: [
      { path: trip.suitcaseBody, fill: rose, at: { move: [0.3, 0.5] } },
      { path: trip.suitcaseLid, fill: rose, at: { move: [0.3, 0.5] } },
    ],
  },
  SystemBaggageSportsequipment24: {
    size: [24, 25],
    parts: [
      { path: trip.golfClubs, fill: rose },
      { path: trip.golfBag, fill: rose },
    ],
  },

  SystemBookedPersonalItem24: booked({}, trip.personalBag),
  SystemBookedCarryOn24: booked({}, trip.carryOn),
  SystemBookedCheckedBag24: booked({}, trip.suitcaseBody, trip.suitcaseLid),
  SystemBookedSports24: booked({}, trip.golfClubs, trip.golfBag),
  SystemBookedInsurance24: booked({ move: [3.5, 3] }, extras.ambulance),
  SystemBookedCrossBorder24: booked({ move: [2, 4] }, extras.ticket),
  SystemBookedGreenFlight24: booked({ move: [4, 3] }, extras.leafInBubble),
  SystemBookedConcierge24: booked({ move: [3, 4] }, extras.handOverBell),

  SystemAmenitiesPlugconnection16: glyph(16, trip.plug16, tint(ink)),
  SystemAmenitiesDrinks16: glyph(16, trip.glass16, tint(ink)),
  SystemAmenitiesSummitdrinks16: withStar(trip.glass16, { move: [-2.2, 0] }),
  SystemAmenitiesMovies16: glyph(16, trip.film16, tint(ink)),
  SystemAmenitiesMusic16: glyph(16, trip.notes16, tint(ink)),
  SystemAmenitiesBluetooth16: glyph(16, trip.bluetooth16, tint(ink)),
  SystemAmenitiesFlatbed16: glyph(16, trip.bed16, tint(ink)),
  SystemAmenitiesChat16: glyph(16, trip.chat16, tint(ink), { move: [0, -0.75] }),
  SystemAmenitiesFood16: glyph(16, trip.forkKnife16, tint(ink)),
  SystemAmenitiesScreen16: glyph(16, trip.monitor16, tint(ink)),
  SystemAmenitiesSeatrecline16: glyph(16, trip.recline16, tint(ink)),
  SystemAmenitiesBeverages16: glyph(16, trip.cup16, tint(ink)),
  SystemAmenitiesStar16: glyph(16, trip.star16, tint(ink)),
  SystemAmenitiesSnacks16: glyph(16, trip.cookie16, tint(ink)),
  SystemAmenitiesSummitsnacks16: withStar(trip.cookie16, { scale: 0.78, move: [-0.6, -0.4] }),
  SystemAmenitiesUsb16: glyph(16, trip.usb16, tint(ink)),
  SystemAmenitiesWifi16: glyph(16, trip.wifi16, tint(ink)),
  SystemAmenitiesSeats16: glyph(16, trip.seat16, tint(ink)),
  SystemAmenitiesBaggage16: glyph(16, trip.case16, tint(ink)),

  SystemArrowTrip16: glyph(16, trip.arrowRight16, tint(ink)),
  SystemStayPlane16: glyph(16, core.plane, tint(ink), { scale: 2 / 3 }),
  SystemSwitchPlane16: lineGlyph(
    16,
    'M2.5,4.8L13.5,4.8M10.9,2.2L13.5,4.8L10.9,7.4M13.5,11.2L2.5,11.2M5.1,8.6L2.5,11.2L5.1,13.8',
    tint(ink),
  ),
} satisfies IconRows;
