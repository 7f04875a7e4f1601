import type { ReactElement } from 'react';
import { View } from 'react-native';
import { speaksAtStart } from '@/core/copy/speaksAtStart';
import { LazyPart, LazyService } from '@/design-system/components/screens/LazyScreen';
import { useHasCheckedIn } from './heldResults';

export const loadPassBar = speaksAtStart(() => import('./PersistBoardingPass'));

/** The place of the bar at the foot of a screen. Who has not checked in loads nothing of it. */
export function PassBarSlot() {
  return useHasCheckedIn() && <LazyService load={loadPassBar} />;
}

export interface FirstPassProps {
  legCode: string;
  reservationCode: string;
  /** Keeps the place of the trip's own button. */
  room: ReactElement;
}

/** The bar in the place of a trip's own button, which takes longer to load. */
export function FirstPass(props: FirstPassProps) {
  const { room } = props;
  return useHasCheckedIn() ? (
    <LazyPart name="FirstPass" load={loadPassBar} props={{ instead: props }} fallback={room} />
  ) : (
    room
  );
}

/** The `layout` of a screen that makes room for the bar, which so covers nothing. */
export const withPassBar = ({ children }: { children: ReactElement }) => (
  <View style={{ flex: 1 }}>
    {children}
    <PassBarSlot />
  </View>
);
