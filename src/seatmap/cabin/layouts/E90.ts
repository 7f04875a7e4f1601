/*
 * Describes one cabin as plain data, with seatings of its own.
 */
import type { CabinLayout } from './layout';
import { EXITS, galley, restroom } from './layout';

/**
 * Spread into both classes, so a change here resizes every seat.
 */
const size = { seatWidth: 56, seatHeight: 70, gap: 8 };

/**
 * First class is lopsided but centred as a whole: 56 + 120 + 90 + 16 = 282 wide.
 */
export const layoutE90: CabinLayout = {
  fuselage: { top: 450, length: 3632.2 },
  firstClass: { ...size, columns: 'A|CD', drawing: 'seatWithArm', aisle: 90, rowMargin: 40 },
  economy: { ...size, columns: 'AB|CD', drawing: 'seat', aisle: 38, rowMargin: 24 },
  sections: {
    FIRST_CLASS: { hasStripes: true },
    ZQ_PLUS: { hasStripes: true, rowMargin: 40 },
    EXIT_ROW: { rowMargin: 40 },
  },
  front: [{ left: restroom(90, 72), right: galley(90, 47) }, EXITS],
  rear: [EXITS, { left: restroom(90, 72), right: galley(90, 72) }],
};
