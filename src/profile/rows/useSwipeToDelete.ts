/*
 * Takes a row from a pull or a button press through a confirmation to its removal. Both ways in
 * meet in `ask`; consent leads to `remove`, while a cancelled dialog or a rejected deletion leads
 * to `restore`, which undoes all that the earlier steps changed.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Animated } from 'react-native';
import { asIs } from '@/core/copy/translate';
import { createSwipe } from '@/design-system/components/swipe/swipe';
import { useReducedMotion } from '@/design-system/theme/useReducedMotion';
import { readFrame } from '@/platform/frame';
import type { SwipeCopies } from './confirm';
import { confirm } from './confirm';

export const DEFAULT_SWIPE_COPIES: SwipeCopies = {
  alertTitle: asIs('Deseas eliminar el viaje?'),
  alertMessage: asIs('Esta acción eliminara el viaje de tus pasajeros y no podras recuperarlo'),
  cancelButton: 'TH_RERAVOZOZ_DONT_REMOVE',
  confirmButton: 'TH_MY_TRIPS_REMOVE',
  deleteLabel: 'TH_MY_TRIPS_REMOVE',
};

export interface SwipeOptions {
  /** Deletes what the row stands for. It tells of a failure itself, and its rejection brings the row back. */
  deleteCard: () => Promise<unknown>;
  copies?: Partial<SwipeCopies>;
  /** A short pull opens the row beside its button, which then waits for a press. */
  staysOpen?: boolean;
}

/** More than any row needs. */
const ANY_HEIGHT = 1000;
const SLIDE_MS = 300;
const COLLAPSE_MS = 200;

/** A deletion takes a pull over nearly half the screen. */
function longPull() {
  // On a frame 400 wide, half is 200, so `beyond` is -170 and `waitsAt` -180; negative means to
  // the left.
  const half = readFrame().width / 2;
  return { beyond: 30 - half, waitsAt: 20 - half };
}

const shortPull = () => ({ start: 10, beyond: -10, waitsAt: -116, settleMs: 100 });

export function useSwipeToDelete({ copies: ownCopies, deleteCard, staysOpen = false }: SwipeOptions) {
  const copies = { ...DEFAULT_SWIPE_COPIES, ...ownCopies };
  const isStill = useReducedMotion();
  const [heightCard] = useState(() => new Animated.Value(ANY_HEIGHT));
  const height = useRef(ANY_HEIGHT);
  const isAsking = useRef(false);
  const [isRevealed, setIsRevealed] = useState(false);
  const [isDeleted, setIsDeleted] = useState(false);
  // Created once per row, so a later change of `staysOpen` does not change the pull's distances.
  const [{ panHandlers, settle, translateX, whenPulledOpen }] = useState(() =>
    createSwipe({ longPull: staysOpen ? shortPull : longPull, onReveal: setIsRevealed }),
  );

  const restore = (): void => {
    isAsking.current = false;
    setIsDeleted(false);
    heightCard.setValue(ANY_HEIGHT);
    settle(false);
  };

  const move = (value: Animated.Value, toValue: number, duration: number): void =>
    Animated.timing(value, { toValue, duration: isStill ? 0 : duration, useNativeDriver: false }).start();

  const remove = (): void => {
    setIsDeleted(true);
    // The collapse has to start from the measured height: from 1000, a row 120 high would stand
    // still until the value had fallen by 880.
    heightCard.setValue(height.current);
    move(translateX, -readFrame().width, SLIDE_MS);
    move(heightCard, 0, COLLAPSE_MS);
    // The request waits until the row has collapsed, with reduced motion too. After a success
    // `isAsking` stays true, so the row cannot ask again.
    setTimeout(() => deleteCard().catch(restore), COLLAPSE_MS);
  };

  const ask = (): void => {
    // One dialog at a time, however often the row is pulled or pressed.
    if (isAsking.current) return;
    isAsking.current = true;
    confirm(copies, { isDestructive: true, onCancel: restore, onConfirm: remove });
  };

  // Sees the current `staysOpen` and `ask` without a new subscription on each render.
  const onPulledOpen = useEffectEvent(() => staysOpen || ask());
  useEffect(() => whenPulledOpen(() => onPulledOpen()), [whenPulledOpen]);

  return {
    ask,
    copies,
    heightCard,
    isDeleted,
    isRevealed,
    onLayout: ({ nativeEvent }: LayoutChangeEvent): void => {
      height.current = nativeEvent.layout.height;
    },
    panHandlers,
    settle,
    translateX,
  };
}
