import type { PropsWithChildren } from 'react';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { useFrame } from '@/platform/frame';

export interface TrackVisibilityProps {
  /** Runs once, when the content is first seen. */
  onVisible: () => void;
}

/** So much of the window's top does not count: nobody reads there. */
const UNREAD_TOP = 250;

const LOOK = 500;

/** Tells when its content comes into sight. A phone has no event for that, so the place is looked up until then. */
export function TrackVisibility({ children, onVisible }: PropsWithChildren<TrackVisibilityProps>) {
  const view = useRef<View>(null);
  const frame = useFrame();
  const look = useEffectEvent((whenSeen: () => void) =>
    view.current?.measureInWindow((x, y, _width, height) => {
      const isInSight = height > 0 && y + height > UNREAD_TOP && y < frame.height && x < frame.width;
      if (isInSight) whenSeen();
    }),
  );
  const tell = useEffectEvent(onVisible);
  useEffect(() => {
    const timer = setInterval(
      () =>
        look(() => {
          clearInterval(timer);
          tell();
        }),
      LOOK,
    );
    return () => clearInterval(timer);
  }, []);
  return (
    <View ref={view} collapsable={false} style={{ flexGrow: 1 }}>
      {children}
    </View>
  );
}
