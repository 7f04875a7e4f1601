import type { AnimationObject } from 'lottie-react-native';
import LottieView from 'lottie-react-native';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

export interface VectorAnimationProps {
  source: AnimationObject;
  /** Shows the first picture only. */
  isStill?: boolean;
  /** Milliseconds of one round; the animation's own time unless given. */
  duration?: number;
  /** What a browser shows until it has the player; the plain indicator unless given. */
  standIn?: ReactElement;
}

/** Plays an animation again and again; it fills its parent. */
export function VectorAnimation({ source, isStill = false, duration }: VectorAnimationProps) {
  // The player starts or rests when it is made, so a change of `isStill` needs a new one.
  return (
    <LottieView
      key={String(isStill)}
      source={source}
      duration={duration}
      autoPlay={!isStill}
      loop={!isStill}
      renderMode="SOFTWARE"
      style={StyleSheet.absoluteFill}
    />
  );
}
