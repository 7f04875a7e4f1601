import type { PropsWithChildren } from 'react';
import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { GAP_SIZE } from '@/design-system/components/layout/grid';

/** How far the phone's lower bar reaches into what this stands in, in points. */
export const useBarHeight = (): number => useContext(SafeAreaInsetsContext)?.bottom ?? 0;

/** The end of what scrolls down to the edge of its screen: so far above the phone's lower bar. */
export const useScrollEnd = (space: number): { paddingBottom: number } => ({
  paddingBottom: space + useBarHeight(),
});

/** What a footer leaves free below its last button, which must not touch that bar: it may be a row of buttons itself. */
export const useFootRoom = (): number => Math.max(3 * GAP_SIZE, useBarHeight() + GAP_SIZE);

/** Around what ends above the phone's lower bar already, so that nothing in it leaves room for the bar once more. */
export function AboveBar({ children, isAbove = true }: PropsWithChildren<{ isAbove?: boolean }>) {
  const insets = useContext(SafeAreaInsetsContext);
  return (
    <SafeAreaInsetsContext value={insets && isAbove ? { ...insets, bottom: 0 } : insets}>
      {children}
    </SafeAreaInsetsContext>
  );
}
