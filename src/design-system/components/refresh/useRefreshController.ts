import { useEffect, useRef, useState } from 'react';
import type { GestureResponderEvent, NativeScrollEvent, NativeSyntheticEvent, View } from 'react-native';
import { Animated } from 'react-native';
import { keepPull } from './keepPull';

const MAX_PULL = 150;
/** A pull this long starts a refresh when it is released; the area stays open at this height meanwhile. */
const ARMED_PULL = 75;
const SETTLE_MS = 180;
/** The content of the area goes once the area has closed. */
const CLEAR_MS = 200;
/** Less than this is a finger that trembles on a button. */
const SLOP = 4;

const wait = (duration: number) => new Promise((resolve) => setTimeout(resolve, duration));

/** Follows a pull at the top of a list and runs the refresh that it asks for, one at a time. */
export function useRefreshController(refresh: () => Promise<unknown>, minimumWait = 0) {
  const panResponderRef = useRef<View>(null);
  const scrollPosition = useRef(0);
  const [pull] = useState(() => new Animated.Value(0));
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [isPulling, setIsPulling] = useState(false);
  const startY = useRef(0);
  const distance = useRef(0);

  useEffect(() => keepPull(panResponderRef.current, () => scrollPosition.current <= 0), []);

  // The height moves the list below it, which no native driver can do.
  const settle = (toValue: number) =>
    Animated.timing(pull, { toValue, duration: SETTLE_MS, useNativeDriver: false }).start();

  const runRefresh = async () => {
    setIsRefreshing(true);
    // A refresh that fails is over too; the list itself says what went wrong.
    await Promise.allSettled([(async () => refresh())(), wait(minimumWait)]);
    setIsRefreshing(false);
    settle(0);
    setTimeout(() => setIsPulling(false), CLEAR_MS);
  };

  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    distance.current = Math.min(Math.max(nativeEvent.pageY - startY.current, 0), MAX_PULL);
    pull.setValue(distance.current);
    setIsPulling(distance.current > 0);
  };

  const release = () => {
    const isArmed = distance.current >= ARMED_PULL;
    settle(isArmed ? ARMED_PULL : 0);
    if (isArmed) runRefresh();
  };

  const pullHandlers = {
    // Takes no touch, it only notes where one begins.
    onStartShouldSetResponderCapture: ({ nativeEvent }: GestureResponderEvent) => {
      startY.current = nativeEvent.pageY;
      return false;
    },
    onMoveShouldSetResponder: ({ nativeEvent }: GestureResponderEvent) =>
      !isRefreshing && nativeEvent.pageY - startY.current > SLOP && scrollPosition.current <= 0,
    onResponderMove: follow,
    onResponderRelease: release,
    onResponderTerminate: release,
  };

  const scrollHandler = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    scrollPosition.current = nativeEvent.contentOffset.y;
  };

  return {
    isRefreshingVisible: isRefreshing || isPulling,
    panResponderRef,
    pullHandlers,
    refreshContainerStyles: {
      height: pull,
      opacity: pull.interpolate({ inputRange: [0, ARMED_PULL], outputRange: [0, 1], extrapolate: 'clamp' }),
    },
    scrollHandler,
  };
}
