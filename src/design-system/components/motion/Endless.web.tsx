/*
 * Puts a ready-made CSS keyframe style for the chosen motion on a plain view, after the caller's
 * style, so no state or effect runs in React.
 */
import type { ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import type { EndlessProps } from './Endless';

/** Repeats its motion every second, drawn by the browser alone: whatever loads meanwhile has the processor. */
export function Endless({ motion, style, children }: EndlessProps) {
  return <View style={[style, laps[motion]]}>{children}</View>;
}

const lap = (from: string, to: string, pace: string) =>
  ({
    animationDuration: '1s',
    animationIterationCount: 'infinite',
    animationKeyframes: { from: { transform: from }, to: { transform: to } },
    animationTimingFunction: pace,
  }) as ViewStyle;

/**
 * Percentages in a translation refer to the view's own size, so nothing has to be measured first.
 */
const laps = StyleSheet.create({
  turn: lap('rotate(0deg)', 'rotate(360deg)', 'linear'),
  rightwards: lap('translateX(-100%)', 'translateX(100%)', 'ease-in-out'),
  downwards: lap('translateY(-100%)', 'translateY(100%)', 'ease-in-out'),
});
