/*
 * Derives a cabin from another: `front` is replaced whole, while seatings, sections, rows and rear
 * follow changes there.
 */
import { layout7M8 } from './7M8';
import type { CabinLayout } from './layout';
import { closet, EXITS, galley, restroom } from './layout';

export const layout7S8: CabinLayout = {
  ...layout7M8,
  fuselage: { ...layout7M8.fuselage, tailExtension: 100 },
  front: [{ left: restroom(90, 72), right: galley(90, 72) }, EXITS, { left: closet(90, 49) }],
};
