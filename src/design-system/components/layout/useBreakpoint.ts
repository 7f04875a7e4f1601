import { useFrame } from '@/platform/frame';

/** Steps of the device's font size at which components change their layout. */
export const Breakpoint = { default: 'default', medium: 'medium', high: 'high' } as const;

export type Breakpoint = keyof typeof Breakpoint;

export function useBreakpoint(): Breakpoint {
  const { fontScale } = useFrame();
  if (fontScale >= 1.5) return Breakpoint.high;
  return fontScale >= 1.2 ? Breakpoint.medium : Breakpoint.default;
}

/** Of two times in letters of the usual size, and of all that stands between and beside them. */
const TIMES_WIDTH = 136;
const REST_WIDTH = 180;

/** Whether the two ends of a way, in large letters, have no room side by side and stand one above the other. */
export function useIsStacked(): boolean {
  const { fontScale, width } = useFrame();
  return fontScale >= 1.5 || width < TIMES_WIDTH * fontScale + REST_WIDTH;
}

/** A phone so narrow that what stands side by side on others has no room for it. */
export const useIsNarrow = (): boolean => useFrame().width < 350;

/** A screen so low for its letters that a footer which stays in place would leave hardly a line of the rest. */
export function useIsCramped(): boolean {
  const { fontScale, height } = useFrame();
  return height < 400 * Math.min(fontScale, 2);
}
