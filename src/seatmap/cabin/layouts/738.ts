/*
 * Takes over the 7M8 layout and replaces its first class, front and rear as wholes: the spread is
 * shallow, so nothing within those three is merged.
 */
import { layout7M8 } from './7M8';
import type { CabinLayout } from './layout';
import { closet, EXITS, galley, onBothSides, restroom } from './layout';

export const layout738: CabinLayout = {
  ...layout7M8,
  firstClass: {
    columns: 'A_C|D_F',
    drawing: 'seatWithArm',
    seatWidth: 45.74,
    seatHeight: 58.98,
    aisle: 45.74,
    gap: 0,
    rowMargin: 16,
  },
  front: [{ left: restroom(84, 56), right: galley(137, 56) }, EXITS, { left: closet(84, 43) }],
  rear: [{ stripes: 135 }, onBothSides(restroom(104, 64)), EXITS],
};
