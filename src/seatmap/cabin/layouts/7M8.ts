/*
 * Describes one cabin as plain data: shared seatings, with exceptions for single sections and
 * rows.
 */
import type { CabinLayout } from './layout';
import { ARMCHAIRS, closet, EXITS, galley, onBothSides, restroom, THREE_AND_THREE } from './layout';

/**
 * A row's own width wins over its class: at an aisle of 38, row 31 is 302 wide instead of 318.5.
 */
export const layout7M8: CabinLayout = {
  fuselage: { top: 450, length: 3509.78 },
  firstClass: ARMCHAIRS,
  economy: THREE_AND_THREE,
  sections: { FIRST_CLASS: { hasStripes: true }, ZQ_PLUS: { hasStripes: true, aisle: 42.75 } },
  rows: { 31: { seatWidth: 40 } },
  front: [{ left: restroom(90, 72), right: galley(113, 72) }, EXITS, { left: closet(119, 49) }],
  rear: [{ stripes: 135 }, onBothSides(restroom(117, 64)), EXITS],
};
