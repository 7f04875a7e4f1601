/*
 * Holds the state of one removable row: whether it is revealed, whether it is being deleted, and
 * how high it may be. The swipe reports when the row is revealed, layout keeps the measured height
 * up to date, and removing collapses the row from that height before the trip leaves the list.
 */
import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Animated } from 'react-native';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { createSwipe } from '@/design-system/components/swipe/swipe';
import { useToast } from '@/design-system/components/toasts/useToast';
import { MOTION_MS } from '@/design-system/theme/looks';
import { useReducedMotion } from '@/design-system/theme/useReducedMotion';
import { useRemoveTrip } from '@/reservation/data/removing/removeTrips';
import type { FlightDetail } from '@/reservation/model/FlightDetail';

interface SwipeOptions {
  reservation: FlightDetail;
  /** Told true while a finger moves the card; the function of the first drawing counts. */
  onSwipingChange?: (isSwiping: boolean) => void;
}

/** More than any card needs. */
const ANY_HEIGHT = 5000;

export function useSwipeToDelete({ onSwipingChange, reservation }: SwipeOptions) {
  const { hideSwipeToDelete } = useStorefront();
  const { addToast } = useToast();
  const { removeTrip } = useRemoveTrip();
  const isStill = useReducedMotion();
  const [heightCard] = useState(() => new Animated.Value(ANY_HEIGHT));
  const height = useRef(ANY_HEIGHT);
  const [isRevealed, setIsRevealed] = useState(false);
  const [isDeleted, setIsDeleted] = useState(false);
  const [swipe] = useState(() => createSwipe({ onReveal: setIsRevealed, onSwipingChange }));

  const remove = (): void => {
    setIsDeleted(true);
    // Starting from 5000 would waste the motion: a card of 200px would not visibly shrink until
    // 96% of the way was done.
    heightCard.setValue(height.current);
    // The native driver cannot animate a height. The trip is removed only in the callback, since
    // removing it earlier would take the row away in the middle of its motion.
    Animated.timing(heightCard, {
      toValue: 0,
      duration: isStill ? 0 : MOTION_MS,
      useNativeDriver: false,
    }).start(() => {
      removeTrip(reservation.reservationCode);
      addToast({ text2: 'TH_MY_TRIPS_REMOVED' });
    });
  };

  return {
    ...swipe,
    heightCard,
    hideSwipeToDelete,
    isDeleted,
    isRevealed,
    onLayout: ({ nativeEvent }: LayoutChangeEvent): void => {
      height.current = nativeEvent.layout.height;
    },
    remove,
  };
}
