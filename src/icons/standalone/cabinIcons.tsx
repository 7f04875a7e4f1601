/*
 * Draws seats, their occupants and cabin amenities by pairing shared outlines with a paint and a
 * placement. `seated` and `crowned` compose the seat pictures, `pointer` serves the exit row, and
 * `amenity` and `audio` wrap small outlines in a slightly taller view box. In a placement the
 * outline is scaled and turned first and moved afterwards, so a move has to be worked out anew
 * when the scale changes. The parts are made once, when the module loads.
 */
import type { Paint, Part } from '../drawing/drawing';
import { tint } from '../drawing/drawing';
import { core } from '../outlines/core';
import { extras } from '../outlines/extras';
import { standalone } from '../outlines/standalone';
import { travel } from '../outlines/systemTravel';
import { trip } from '../outlines/trip';
import { standaloneIcon } from './standaloneIcon';

/** Seats, who sits in them and what the cabin offers. One that a screen needs moves to `laterIcons`. */

const scaled = '0 0 24 24';
/**
 * Used in two ways: bare, as a fixed colour, and wrapped in `tint`. The two are different paints,
 * so swapping one for the other changes how an icon is coloured.
 */
const white = '#FFFFFF';
const fromTheme = tint('Text.TextPrimary');

/**
 * The seat is pushed 1.4 left and down to free the top right corner for a mark. Marks follow the
 * seat in the list and are therefore painted over it.
 */
const seated = (fill: Paint, ...marks: Part[]): Part[] => [
  { path: travel.seated, fill, at: { move: [-1.4, 1.4] } },
  ...marks,
];
/**
 * The crown takes the seat's paint. At scale 0.4 its point (12, 12) lands on (18.4, 4.2), in the
 * corner that `seated` keeps free.
 */
const crowned = (fill: Paint) =>
  seated(fill, { path: trip.crown, fill, at: { scale: 0.4, move: [13.6, -0.6] } });

// Seats

export const StandardIcon = standaloneIcon({
  name: 'StandardIcon',
  size: [24, 24],
  parts: seated(tint(white)),
});
export const StandardSeatIcon = standaloneIcon({
  name: 'StandardSeatIcon',
  size: [24, 24],
  viewBox: scaled,
  parts: seated(white),
});
export const SummitIcon = standaloneIcon({ name: 'SummitIcon', size: [24, 24], parts: crowned(tint(white)) });
export const SummitSeatIcon = standaloneIcon({
  name: 'SummitSeatIcon',
  size: [24, 24],
  viewBox: scaled,
  parts: crowned(white),
});
/**
 * The middle of the check's 16 grid, (8, 8), lands on (18.56, 4.36), close to where `crowned` puts
 * its mark.
 */
export const PreferredSeatIcon = standaloneIcon({
  name: 'PreferredSeatIcon',
  size: [24, 24],
  viewBox: scaled,
  parts: seated(white, { path: core.check16, fill: white, at: { scale: 0.72, move: [12.8, -1.4] } }),
});
export const ZqPlusSeatIcon = standaloneIcon({
  name: 'ZqPlusSeatIcon',
  size: [24, 24],
  viewBox: scaled,
  parts: seated(white, { path: core.plus16, fill: white, at: { scale: 0.86, move: [11.8, -2] } }),
});
/**
 * Uses the outline directly instead of `seated`: with no mark beside it, the person needs no
 * shift.
 */
export const CabinBenefitIcon = standaloneIcon({
  name: 'CabinBenefitIcon',
  size: [24, 24],
  viewBox: scaled,
  parts: [{ path: travel.seated, fill: 'Text.TextPrimary' }],
});
/**
 * Scale 1.5 brings the 16 grid up to the 24 canvas, so no move is needed.
 */
export const SeatReclineIcon = standaloneIcon({
  name: 'SeatReclineIcon',
  size: [24, 24],
  parts: [{ path: trip.recline16, fill: { prop: 'color' }, at: { scale: 1.5 } }],
});
/**
 * The bar beside the seat is 2.6 wide with a radius of 1.3, half its width, so its ends are fully
 * round.
 */
export const FirstClassIcon = standaloneIcon({
  name: 'FirstClassIcon',
  size: [33, 35],
  parts: [
    { path: core.seat, fill: tint('#000'), at: { scale: 1.3, move: [-3.2, 2] } },
    { rect: [28.4, 8, 2.6, 11, 1.3], fill: tint('#000') },
  ],
  heeds: ['color'],
});

// The exit row

const pointer = (fill: Paint): Part => ({ path: core.caret, fill, at: { turn: -90, move: [0, 24] } });
/**
 * Turning by -90 degrees alone would put the caret above the canvas. The move of 24 brings it
 * back: a point (x, y) ends at (y, 24 - x), and the middle stays at (12, 12).
 */
export const ExitRowIcon = standaloneIcon({
  name: 'ExitRowIcon',
  size: [24, 24],
  parts: [pointer(tint(white))],
});
export const ExitSeatIcon = standaloneIcon({
  name: 'ExitSeatIcon',
  size: [24, 24],
  viewBox: scaled,
  parts: [pointer(white)],
});

// What the cabin offers

export const AttentionBenefitIcon = standaloneIcon({
  name: 'AttentionBenefitIcon',
  size: [24, 24],
  viewBox: scaled,
  parts: [{ path: extras.handOverBell, fill: 'Text.TextPrimary', at: { scale: 1.2, move: [1.2, 2.4] } }],
});
export const SnackBenefitIcon = standaloneIcon({
  name: 'SnackBenefitIcon',
  size: [24, 24],
  viewBox: scaled,
  parts: [{ path: trip.forkKnife16, fill: 'Text.TextPrimary', at: { scale: 1.5 } }],
});
export const DeplaningBenefitIcon = standaloneIcon({
  name: 'DeplaningBenefitIcon',
  size: [24, 24],
  viewBox: scaled,
  parts: [{ path: standalone.walking, fill: 'Text.TextPrimary' }],
});
export const KitchenIcon = standaloneIcon({
  name: 'KitchenIcon',
  size: [24, 24],
  parts: [{ path: standalone.glassAndDish, fill: tint(white) }],
});
export const RestroomIcon = standaloneIcon({
  name: 'RestroomIcon',
  size: [24, 24],
  parts: [{ path: standalone.manAndWoman, fill: tint(white) }],
});
export const CheckroomIcon = standaloneIcon({
  name: 'CheckroomIcon',
  size: [24, 24],
  parts: [{ path: standalone.hanger, fill: tint(white) }],
});

/** An amenity of the 16 grid, in the middle of a canvas one point higher. */
const amenity = (name: string, path: string, canvasFill?: Paint, scale = 1) =>
  standaloneIcon({
    name,
    size: [16, 17],
    viewBox: '0 0 16 17',
    fill: canvasFill,
    parts: [{ path, fill: fromTheme, at: { scale, move: [0, 0.5] } }],
  });
/**
 * This outline is drawn for 24 units, as `KitchenIcon` uses it, so 2/3 brings it down to 16.
 */
export const MealIcon = amenity('MealIcon', standalone.glassAndDish, '#D9D9D9', 2 / 3);
export const MessageIcon = amenity('MessageIcon', standalone.bubbles16, '#D9D9D9');
export const PowerIcon = amenity('PowerIcon', trip.plug16, '#D9D9D9');
/**
 * Without a third argument the canvas `fill` is undefined, and the scale stays 1.
 */
export const UsbIcon = amenity('UsbIcon', trip.usb16);
export const WaterFullIcon = amenity('WaterFullIcon', standalone.water16);

/**
 * Unlike `amenity`, the canvas is 16 high while the view box stays 17, so the 16 grid with its
 * half unit above and below has to fit into less height.
 */
const audio = (name: string, path: string) =>
  standaloneIcon({
    name,
    size: [16, 16],
    viewBox: '0 0 16 17',
    parts: [{ path, fill: fromTheme, at: { move: [0, 0.5] } }],
  });
export const BluetoothIcon = audio('BluetoothIcon', trip.bluetooth16);
export const BrandAwarenessIcon = audio('BrandAwarenessIcon', standalone.loudspeaker16);
