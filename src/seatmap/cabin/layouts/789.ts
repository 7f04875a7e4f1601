/*
 * Holds the measures of a cabin with two aisles in both classes, together with its facilities from
 * front to rear.
 */
import type { CabinLayout } from './layout';
import { closet, EXITS, galley, onBothSides, restroom } from './layout';

/**
 * Nine economy seats and two aisles of 30.4 each add up to 334.4, which fits the 354 between the
 * walls but leaves little to widen. Where a band has rooms on both sides and in the middle,
 * `middle` is added after the spread.
 */
export const layout789: CabinLayout = {
  fuselage: { top: 375, length: 3663 },
  firstClass: {
    columns: 'A|DG|J',
    drawing: 'suite',
    seatWidth: 46,
    seatHeight: 66.6,
    aisle: 52,
    gap: 6,
    rowMargin: 12,
    tilts: { A: -10, D: 10, G: -10, J: 10 },
    middleOffset: 20,
  },
  economy: {
    columns: 'ABC|DEF|GHJ',
    drawing: 'seat',
    seatWidth: 30.4,
    seatHeight: 35.36,
    aisle: 30.4,
    gap: 0,
    rowMargin: 11,
    middleOffset: 16,
  },
  sections: {
    FIRST_CLASS: { hasStripes: true, facilities: [{ hasExits: true, middle: galley(85, 50) }] },
    ZQ_PLUS: { hasStripes: true },
    PREFERRED: { facilities: [{ ...onBothSides(restroom(80, 48)), middle: galley(104, 36) }] },
  },
  rows: { 5: { instead: 'bar' }, 23: { instead: 'bar' }, 39: { footer: 'ACGJ' } },
  front: [
    { left: restroom(76, 65), right: galley(136, 65) },
    EXITS,
    { ...onBothSides(closet(68, 50)), middle: galley(87, 37) },
  ],
  rear: [
    { stripes: 80 },
    onBothSides(restroom(69, 52)),
    { hasExits: true, middle: galley(78, 55) },
    { ...onBothSides({ width: 35, height: 59 }), middle: galley(120, 54) },
  ],
};
