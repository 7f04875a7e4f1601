import { useEffect, useState } from 'react';
import { Animated, PixelRatio } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useTheme } from 'styled-components/native';
import { useReducedMotion } from '@/design-system/theme/useReducedMotion';

interface CircularProgressProps {
  /** Half the side of the drawing. */
  radius?: number;
  /** Thickness of the ring. */
  borderWidth?: number;
  /** From 0; beyond 100 the ring is full. */
  percentage?: number;
  /** In milliseconds. */
  duration?: number;
  backgroundColor?: string;
  foregroundColor?: string;
  testID?: string;
}

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** The ring's middle line: its radius, its length, and what of that stays empty. */
export function ringOf(radius: number, borderWidth: number, percentage: number) {
  const innerCircleRadii = PixelRatio.roundToNearestPixel(radius) - borderWidth / 2;
  const circumference = 2 * Math.PI * innerCircleRadii;
  return {
    innerCircleRadii,
    circumference,
    percentDiff: circumference * (1 - Math.min(percentage, 100) / 100),
  };
}

/** A ring that fills clockwise from its top. */
export function AnimatedCircularProgress({
  radius = 100,
  borderWidth = 20,
  percentage = 0,
  duration = 500,
  backgroundColor,
  foregroundColor,
  testID,
}: CircularProgressProps) {
  const { Elements, Loyalty } = useTheme().colors;
  const isStill = useReducedMotion();
  const { circumference, innerCircleRadii, percentDiff } = ringOf(radius, borderWidth, percentage);
  const [offset] = useState(() => new Animated.Value(circumference));

  useEffect(() => {
    // The phones' own thread knows no dash offsets.
    const motion = Animated.timing(offset, {
      toValue: percentDiff,
      duration: isStill ? 0 : duration,
      useNativeDriver: false,
    });
    motion.start();
    return () => motion.stop();
  }, [duration, isStill, offset, percentDiff]);

  const ring = {
    cx: radius,
    cy: radius,
    r: innerCircleRadii,
    fill: 'none',
    strokeWidth: borderWidth,
    strokeLinecap: 'square',
  } as const;
  return (
    <Svg aria-hidden width={2 * radius} height={2 * radius} testID={testID}>
      <Circle {...ring} stroke={backgroundColor ?? Elements.ToastSnackbars} testID="circle-background" />
      <AnimatedCircle
        {...ring}
        stroke={foregroundColor ?? Loyalty.BackgroundClassic}
        strokeDasharray={`${circumference} ${circumference}`}
        strokeDashoffset={offset}
        transform={`rotate(-90 ${radius} ${radius})`}
        testID="circle-foreground"
      />
    </Svg>
  );
}
