/*
 * Gives the data of a cabin with one aisle, whose two classes share their seat size.
 */
import type { CabinLayout } from './layout';
import { closet, EXITS, galley, onBothSides, restroom } from './layout';

/**
 * A change here moves both classes. Six seats and the aisle take 327.75 of the 354 units between
 * the walls.
 */
const size = { seatWidth: 47.5, seatHeight: 58, aisle: 42.75, gap: 0 };

export const layout7M7: CabinLayout = {
  fuselage: { top: 340, length: 3416.6 },
  firstClass: { ...size, columns: 'A_C|D_F', drawing: 'seatWithArm', rowMargin: 32 },
  economy: { ...size, columns: 'ABC|DEF', drawing: 'seat', rowMargin: 22 },
  sections: {
    FIRST_CLASS: { hasStripes: true },
    ZQ_PLUS: { hasStripes: true },
    COACH: { hasStripes: true },
  },
  front: [
    { left: restroom(90, 72), right: galley(91, 72) },
    EXITS,
    { left: closet(91, 44), right: galley(91, 44) },
  ],
  rear: [{ stripes: 135 }, onBothSides(restroom(127, 64)), EXITS],
};
