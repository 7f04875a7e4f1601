/*
 * Describes one cabin as plain data, overriding single measures of the shared seatings.
 */
import type { CabinLayout } from './layout';
import { ARMCHAIRS, closet, EXITS, galley, onBothSides, restroom, THREE_AND_THREE } from './layout';

/**
 * An economy row is 2 * 122 + 68.4 + 8 = 320.4 wide. In row 34 the restroom appears only where a
 * whole group has no seat.
 */
export const layout7M9: CabinLayout = {
  fuselage: { top: 450, length: 3632.2 },
  firstClass: { ...ARMCHAIRS, rowMargin: 32 },
  economy: { ...THREE_AND_THREE, seatWidth: 38, seatHeight: 48.88, aisle: 68.4 },
  sections: {
    FIRST_CLASS: { hasStripes: true },
    ZQ_PLUS: { hasStripes: true, rowMargin: 36 },
    EXIT_ROW: { rowMargin: 36 },
  },
  rows: { 34: { instead: 'TH_SEATMAP_RESTROOM_SECTION' } },
  front: [{ left: restroom(90, 72), right: galley(113, 72) }, EXITS, { left: closet(119, 49) }],
  rear: [onBothSides(restroom(130, 80)), EXITS],
};
