import { useFrame } from '@/platform/frame';

/** Steps of the device's font size at which components change their layout. */
export const Breakpoint = { default: 'default', medium: 'medium', high: 'high' } as const;

export type Breakpoint = keyof typeof Breakpoint;

export function useBreakpoint(): Breakpoint {
  const { fontScale } = useFrame();
  if (fontScale >= 1.5) return Breakpoint.high;
  return fontScale >= 1.2 ? Breakpoint.medium : Breakpoint.default;
}

/** A phone so narrow that what stands side by side on others has no room for it. */
export const useIsNarrow = (): boolean => useFrame().width < 350;
