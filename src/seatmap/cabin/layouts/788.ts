/*
 * Describes a cabin as plain data: seats by class, additions for sections and single rows, and the
 * bands of facilities before and behind them.
 */
import type { CabinLayout } from './layout';
import { closet, EXITS, galley, onBothSides, restroom } from './layout';

/**
 * The hull reaches its full width at 545 + 190 = 735. The length is a minimum: a cabin that ends
 * beyond 3068.77 makes the fuselage longer, as 380 units must follow it.
 */
export const layout788: CabinLayout = {
  fuselage: { top: 545, length: 3448.77 },
  firstClass: {
    columns: 'AC|DF|GJ',
    drawing: 'suite',
    seatWidth: 46,
    seatHeight: 66.6,
    aisle: 24,
    gap: 0,
    rowMargin: 17,
    tilts: { A: -10, C: -10, D: 10, F: 10, G: 10, J: 10 },
    middleOffset: 32,
  },
  economy: {
    columns: 'ABC|DEF|GHJ',
    drawing: 'seat',
    seatWidth: 27,
    seatHeight: 44.72,
    aisle: 21.85,
    gap: 4,
    rowMargin: 10,
    middleOffset: 16,
  },
  sections: {
    FIRST_CLASS: {
      hasStripes: true,
      facilities: [
        { stripes: 105 },
        EXITS,
        { left: restroom(77, 56), middle: galley(88, 33), right: galley(77, 56) },
      ],
    },
    ZQ_PLUS: { hasStripes: true, rowMargin: 18 },
  },
  rows: { 5: { instead: 'TH_SEATMAP_CLOSET_SECTION' }, 32: { footer: 'ACGJ' } },
  front: [{ left: restroom(84, 56), right: galley(142, 56) }, EXITS, onBothSides(closet(70, 44))],
  rear: [
    { stripes: 80 },
    onBothSides(restroom(80, 43)),
    { hasExits: true, middle: galley(78, 55) },
    { ...onBothSides({ width: 48, height: 70 }), middle: galley(120, 45) },
  ],
};
