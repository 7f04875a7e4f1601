import type { PropsWithChildren } from 'react';
import { useEffect, useState } from 'react';
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';
import { Animated, Easing } from 'react-native';
import { screenHeight, screenWidth } from '@/platform/device';

export interface EndlessProps extends PropsWithChildren {
  /** Round and round, or across the view's own place from one side to the other. */
  motion: 'turn' | 'rightwards' | 'downwards';
  style?: StyleProp<ViewStyle>;
}

const LAP_MS = 1000;

const pace = {
  turn: Easing.linear,
  rightwards: Easing.inOut(Easing.ease),
  downwards: Easing.inOut(Easing.ease),
};

/** Repeats its motion every second for as long as it is there. */
export function Endless({ motion, style, children }: EndlessProps) {
  const [progress] = useState(() => new Animated.Value(0));
  // Out of sight until its own size is known.
  const [size, setSize] = useState({ width: screenWidth, height: screenHeight });

  useEffect(() => {
    const lap = { toValue: 1, duration: LAP_MS, easing: pace[motion], useNativeDriver: true };
    const laps = Animated.loop(Animated.timing(progress, lap));
    laps.start();
    return () => laps.stop();
  }, [motion, progress]);

  const between = <T extends number | string>(from: T, to: T) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] as number[] | string[] });
  const moves = {
    turn: () => ({ rotate: between('0deg', '360deg') }),
    rightwards: () => ({ translateX: between(-size.width, size.width) }),
    downwards: () => ({ translateY: between(-size.height, size.height) }),
  };
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setSize(nativeEvent.layout);

  return (
    <Animated.View
      onLayout={motion === 'turn' ? undefined : measure}
      style={[style, { transform: [moves[motion]()] }]}
    >
      {children}
    </Animated.View>
  );
}
