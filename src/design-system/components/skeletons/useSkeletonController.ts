/*
 * Gathers from the theme and the reduced-motion setting what a skeleton needs to draw its shimmer.
 */
import { useContext } from 'react';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import { useReducedMotion } from '@/design-system/theme/useReducedMotion';

/** The shimmer: a lighter band that crosses the placeholder once a second. */
export function useSkeletonController(isVertical: boolean) {
  const { BASE, PRIMARY } = useContext(GlobalThemeContext).currentTheme.colors.SKELETON;
  // The gradient begins and ends in BASE, the color of the block itself, so the band shows no
  // edge.
  return {
    isStill: useReducedMotion(),
    motion: isVertical ? 'downwards' : 'rightwards',
    startPoint: { x: 0, y: 0 },
    endPoint: isVertical ? { x: 0, y: 1 } : { x: 1, y: 0 },
    gradientColors: [BASE, PRIMARY, PRIMARY, BASE],
  } as const;
}
