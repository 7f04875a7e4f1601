import { useEffect, useId, useSyncExternalStore } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useNavigationIfAny } from '@/core/navigation/navigation';
import { BOTTOM_TABS_STACK_ID } from '@/core/navigation/routes';
import { TAB_BAR_HEIGHT } from '@/design-system/theme/looks';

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
  // A screen that opens above this one, or closes, leaves the footer as it is.
  useEffect(() => {
    const stops = (['focus', 'blur'] as const).map((event) => navigation?.addListener(event, tell));
    return () => stops.forEach((stop) => void stop?.());
  }, [navigation]);
  return ({ nativeEvent }) => {
    footers.set(id, {
      // Within a tab it stands above the bar of the tabs.
      height: nativeEvent.layout.height + (navigation?.getParent(BOTTOM_TABS_STACK_ID) ? TAB_BAR_HEIGHT : 0),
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

/** From the bottom of the window to the top of the open screen's footer; 0 without one. */
export const useFooterHeight = (): number => useSyncExternalStore(follow, heightNow, heightNow);
