import { readFrame } from '@/platform/frame';

/** The narrowest phone whose lines hold the app's words in letters of twice their size. */
const ROOMY = 390;

/** How far the device may enlarge a text. Narrower phones stop where they have as many letters to a line as that one. */
export const largestScaleOf = (wanted = 2): number =>
  Math.max(1, Math.min(wanted, (2 * readFrame().width) / ROOMY));
