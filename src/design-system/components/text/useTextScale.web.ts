import { useFrame } from '@/platform/frame';

/** The browser enlarges no text that is measured in pixels, so the component does it. */
export const useTextScale = (maxFontScaling: number): number =>
  Math.min(useFrame().fontScale, maxFontScaling);
