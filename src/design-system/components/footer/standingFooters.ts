import { useEffect, useId } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useNavigationIfAny } from '@/core/navigation/navigation';
import { BOTTOM_TABS_STACK_ID } from '@/core/navigation/routes';
import { shared } from '@/core/store/shared';

interface StandingFooter {
  height: number;
  /** Within a tab it stands above the bar of the tabs, unless its screen hides that. */
  isInTab: boolean;
  isShown: () => boolean;
}

const footers = new Map<string, StandingFooter>();
const footerHeight = shared(0);

const tell = (): void => {
  const open = [...footers.values()].filter(({ isShown }) => isShown());
  const highest = (inTab: boolean): number =>
    Math.max(0, ...open.filter(({ isInTab }) => isInTab === inTab).map(({ height }) => height));
  footerHeight.replace(highest(true) + highest(false));
};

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
      height: nativeEvent.layout.height,
      isInTab: Boolean(navigation?.getParent(BOTTOM_TABS_STACK_ID)),
      isShown: () => navigation?.isFocused() ?? true,
    });
    tell();
  };
}

/** From the bottom of the window to the top of the open screen's footer; 0 without one. */
export const useFooterHeight = footerHeight.useValue;

const noticeRoom = shared(0);

/** The `onLayout` of a notice that stands `bottom` points above the window's edge: all screens end above it. */
export function useStandingNotice(bottom: number): (event: LayoutChangeEvent) => void {
  useEffect(() => () => noticeRoom.replace(0), []);
  return ({ nativeEvent }) => noticeRoom.replace(nativeEvent.layout.height + bottom);
}

/** From the bottom of the window to that of the screens; 0 unless a notice stands there. */
export const useRoomBelow = noticeRoom.useValue;
