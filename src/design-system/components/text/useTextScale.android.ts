import { readFrame } from '@/platform/frame';

/** No device enlarges texts further. */
const LARGEST = 2;

/**
 * Android holds letters to their largest size, but not their line height: where that would show, the component enlarges
 * both and Android neither. It starts the app's views anew when its size of letters changes.
 */
export const useTextScale = (maxFontScaling: number): number =>
  Math.min(readFrame().fontScale, LARGEST) > maxFontScaling ? maxFontScaling : 1;
