/*
 * Calls onVisible once, when at least a hundredth of the wrapped content is inside the window, not
 * counting its top 250 pixels. The observer lives from mount until that moment or until the
 * component goes away.
 */
import type { PropsWithChildren } from 'react';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import type { TrackVisibilityProps } from './TrackVisibility';

const UNREAD_TOP = '-250px 0px 0px';

/** Of content that is clipped away nothing is in sight, though its edge may be. */
const SOME = 0.01;

export function TrackVisibility({ children, onVisible }: PropsWithChildren<TrackVisibilityProps>) {
  const view = useRef<View>(null);
  const tell = useEffectEvent(onVisible);
  useEffect(() => {
    const observer = new IntersectionObserver(
      (entries) => {
        // The browser also calls back right after observe, whatever the ratio, so entries below
        // the threshold are passed over.
        if (!entries.some(({ intersectionRatio }) => intersectionRatio >= SOME)) return;
        observer.disconnect();
        tell();
      },
      { rootMargin: UNREAD_TOP, threshold: SOME },
    );
    observer.observe(view.current as unknown as Element);
    return () => observer.disconnect();
  }, []);
  return (
    <View ref={view} style={{ flexGrow: 1 }}>
      {children}
    </View>
  );
}
