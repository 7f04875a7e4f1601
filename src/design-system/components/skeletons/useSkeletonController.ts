import { useContext } from 'react';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import { useReducedMotion } from '@/design-system/theme/useReducedMotion';

/** The shimmer: a lighter band that crosses the placeholder once a second. */
export function useSkeletonController(isVertical: boolean) {
  const { BASE, PRIMARY } = useContext(GlobalThemeContext).currentTheme.colors.SKELETON;
  const isStill = useReducedMotion();
  return {
    animationStyle: isStill ? resting : isVertical ? downwards : sideways,
    startPoint: { x: 0, y: 0 },
    endPoint: isVertical ? { x: 0, y: 1 } : { x: 1, y: 0 },
    gradientColors: [BASE, PRIMARY, PRIMARY, BASE] as const,
  };
}

const pass = {
  animationDuration: 1000,
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 'infinite',
} as const;

// Moved by a transform, which costs no new layout of the screen that is loading.
const sideways = {
  ...pass,
  animationName: {
    from: { transform: [{ translateX: '-100%' }] },
    to: { transform: [{ translateX: '100%' }] },
  },
} as const;

const downwards = {
  ...pass,
  animationName: {
    from: { transform: [{ translateY: '-100%' }] },
    to: { transform: [{ translateY: '100%' }] },
  },
} as const;

const resting = { opacity: 0 };
