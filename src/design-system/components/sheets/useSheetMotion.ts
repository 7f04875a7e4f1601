import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { View } from 'react-native';
import { Animated, Easing } from 'react-native';
import { useReducedMotion } from '@/design-system/theme/useReducedMotion';
import { holdFocus } from '@/platform/holdFocus';
import { nameByHeading } from './nameByHeading';

const SLIDE_MS = 240;

/** How a sheet comes and goes in the browser; while it is open, the keyboard stays in it. */
export function useSheetMotion(startsOpen: boolean, onChange?: (index: number) => void) {
  const layer = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(startsOpen);
  // A sheet that closes is still seen for a moment.
  const [isShown, setIsShown] = useState(startsOpen);
  const [slide] = useState(() => new Animated.Value(0));
  const [drag] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();

  useEffect(() => {
    const motion = Animated.timing(slide, {
      toValue: isOpen ? 1 : 0,
      duration: isStill ? 0 : SLIDE_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    });
    motion.start(({ finished }) => {
      if (!finished || isOpen) return;
      drag.setValue(0);
      setIsShown(false);
    });
    return () => motion.stop();
  }, [isOpen, isStill, slide, drag]);

  const openedAt = useRef(0);
  useEffect(() => {
    if (isOpen) openedAt.current = performance.now();
  }, [isOpen]);

  useEffect(() => {
    const element = layer.current as unknown as HTMLElement | null;
    if (!isOpen || !element) return;
    nameByHeading(element);
    return holdFocus(element);
  }, [isOpen]);

  const wasShown = useRef(false);
  const tell = useEffectEvent((index: number) => onChange?.(index));
  useEffect(() => {
    if (isShown === wasShown.current) return;
    wasShown.current = isShown;
    tell(isShown ? 0 : -1);
  }, [isShown]);

  const expand = () => {
    setIsShown(true);
    setIsOpen(true);
  };
  const close = () => setIsOpen(false);
  return {
    layer,
    isShown,
    slide,
    drag,
    expand,
    close,
    /** For a press beside the sheet: while that still rises, it is the second half of a double press. */
    closeOnceRisen: () => {
      if (performance.now() - openedAt.current > SLIDE_MS) close();
    },
  };
}
