import type { PropsWithChildren } from 'react';
import { Endless } from '@/design-system/components/motion/Endless';
import { useReducedMotion } from '@/design-system/theme/useReducedMotion';

/** Turns an icon round and round while something runs; it rests where the traveller asked for less movement. */
export function Spinning({ children }: PropsWithChildren) {
  return useReducedMotion() ? children : <Endless motion="turn">{children}</Endless>;
}
