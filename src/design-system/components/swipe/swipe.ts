import type { PanResponderGestureState, PanResponderInstance } from 'react-native';
import { Animated, Easing, PanResponder } from 'react-native';
import { isMotionReduced } from '@/design-system/theme/useReducedMotion';

/** So far to the left, the box that removes the trip is in full view. */
const OPEN = -111;

/** A finger that scrolls the list also moves sideways a little. */
const START = 25;

/** Faster than this, a short flick does it too. */
const FAST = 0.4;

/** How long a finger may stay down after the list has taken over, in milliseconds. */
const STILL_DOWN = 500;

interface Swipe {
  translateX: Animated.Value;
  panHandlers: PanResponderInstance['panHandlers'];
  settle: (isOpen: boolean) => void;
  /** The listener hears of each pull that leaves the row open, until what this returns is called. */
  whenPulledOpen: (listener: () => void) => () => void;
}

interface SwipeListener {
  /** The box is to be drawn from here on, or no longer. */
  onReveal: (isRevealed: boolean) => void;
  /** A finger holds the row; what it lets go of is no press. */
  onSwipingChange?: (isSwiping: boolean) => void;
  /**
   * For a row that no flick opens: the offset that it has to pass, and the one at which it waits then. It springs there,
   * or slides in the given time.
   */
  longPull?: () => { beyond: number; waitsAt: number; start?: number; settleMs?: number };
}

/** Lets a row follow the finger to the left, where it stays open or springs back. Made once for each row. */
export function createSwipe({ longPull, onReveal, onSwipingChange }: SwipeListener): Swipe {
  const translateX = new Animated.Value(0);
  let isOpen = false;
  let onPulledOpen: (() => void) | undefined;

  const offset = (): number => (isOpen ? (longPull?.().waitsAt ?? OPEN) : 0);

  const settle = (next: boolean): void => {
    isOpen = next;
    if (next) onReveal(true);
    const move = { toValue: offset(), useNativeDriver: false };
    const duration = isMotionReduced() ? 0 : longPull?.().settleMs;
    const animation =
      duration === undefined
        ? Animated.spring(translateX, { ...move, bounciness: 0 })
        : Animated.timing(translateX, { ...move, duration, easing: Easing.inOut(Easing.quad) });
    animation.start(({ finished }) => {
      if (finished && !isOpen) onReveal(false);
    });
  };

  /** How far the finger had gone when the row took it; from there on it is counted anew. */
  let goneBefore = 0;

  const isMeant = (_: unknown, { dx, dy }: PanResponderGestureState): boolean => {
    const start = longPull?.().start ?? START;
    goneBefore = dx;
    return (isOpen ? Math.abs(dx) > start : dx < -start) && Math.abs(dx) > Math.abs(dy);
  };

  /** A browser takes the end of a pull for a press on the card, and tells of it after the pull. */
  const letGo = (next: boolean, delay = 0): void => {
    settle(next);
    setTimeout(() => onSwipingChange?.(false), delay);
  };

  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: isMeant,
    onMoveShouldSetPanResponderCapture: isMeant,
    onPanResponderGrant: () => {
      onReveal(true);
      onSwipingChange?.(true);
    },
    onPanResponderMove: (_, { dx }) => {
      translateX.setValue(Math.min(0, offset() + dx));
    },
    onPanResponderRelease: (_, { dx, vx }) => {
      const end = offset() + goneBefore + dx;
      letGo(longPull ? end < longPull().beyond : vx < -FAST || (vx < FAST && end < OPEN / 2));
      if (isOpen) onPulledOpen?.();
    },
    // The list has scrolled under the finger, which is still down.
    onPanResponderTerminate: () => letGo(isOpen, STILL_DOWN),
    onPanResponderTerminationRequest: () => false,
  });

  const whenPulledOpen = (listener: () => void) => {
    onPulledOpen = listener;
    return (): void => {
      onPulledOpen = undefined;
    };
  };
  return { translateX, panHandlers, settle, whenPulledOpen };
}
