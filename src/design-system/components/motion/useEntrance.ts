import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { MOTION_MS } from '@/design-system/theme/looks';
import { useReducedMotion } from '@/design-system/theme/useReducedMotion';
import { isWeb } from '@/platform/device';

/** Lets an animated view fade in on its way down to its place, or up to it from a distance below zero. */
export function useEntrance(distance: number) {
  const [progress] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();

  useEffect(() => {
    const duration = isStill ? 0 : MOTION_MS;
    const motion = Animated.timing(progress, { toValue: 1, duration, useNativeDriver: !isWeb });
    motion.start();
    return () => motion.stop();
  }, [isStill, progress]);

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [-distance, 0] });
  return { opacity: progress, transform: [{ translateY }] };
}
