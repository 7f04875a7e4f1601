import type { TextType } from '@/design-system/theme/typography';
import { readFrame } from '@/platform/frame';

/** The narrowest phone whose lines hold the app's words in letters of twice their size. */
const ROOMY = 390;
/** The same for titles, whose letters are large already. */
const ROOMY_FOR_TITLES = 470;

/** How far the device may enlarge a text. Narrower phones stop where they have as many letters to a line as that one. */
export const largestScaleOf = (wanted = 2, textType?: TextType): number => {
  const roomy = textType?.startsWith('largeTitle') ? ROOMY_FOR_TITLES : ROOMY;
  return Math.max(1, Math.min(wanted, (2 * readFrame().width) / roomy));
};
