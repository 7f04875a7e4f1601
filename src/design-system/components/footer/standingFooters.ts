import { useEffect, useId, useSyncExternalStore } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useNavigationIfAny } from '@/core/navigation/navigation';

interface StandingFooter {
  height: number;
  isShown: () => boolean;
}

const footers = new Map<string, StandingFooter>();
const followers = new Set<() => void>();
const tell = (): void => followers.forEach((follow) => void follow());

/** The `onLayout` of whatever stays at the bottom of a screen: toasts and notices then keep clear of it. */
export function useStandingFooter(): (event: LayoutChangeEvent) => void {
  const id = useId();
  const navigation = useNavigationIfAny();
  useEffect(
    () => () => {
      footers.delete(id);
      tell();
    },
    [id],
  );
  return ({ nativeEvent }) => {
    footers.set(id, {
      height: nativeEvent.layout.height,
      isShown: () => navigation?.isFocused() ?? true,
    });
    tell();
  };
}

const heightNow = (): number =>
  Math.max(0, ...[...footers.values()].filter(({ isShown }) => isShown()).map(({ height }) => height));

const follow = (onChange: () => void) => {
  followers.add(onChange);
  return () => void followers.delete(onChange);
};

/** Height of the footer of the open screen, with what it leaves free for the phone's own bar; 0 without one. */
export const useFooterHeight = (): number => useSyncExternalStore(follow, heightNow, heightNow);
