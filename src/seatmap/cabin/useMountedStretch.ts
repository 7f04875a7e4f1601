import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

export interface MountedStretch {
  /** Points from the top of what scrolls. */
  from: number;
  to: number;
  onScroll?: (offset: number) => void;
}

/** Rows come and go in steps of this many points, not with every frame. */
const STEP = 200;

/** The part of a cabin that is kept in views: a screen above and below what is seen, and all for a screen reader. */
export function useMountedStretch(startOffset: number, screenHeight: number): MountedStretch {
  const [offset, setOffset] = useState(startOffset);
  const [isRead, setIsRead] = useState(false);
  useEffect(() => {
    AccessibilityInfo.isScreenReaderEnabled().then(setIsRead, () => setIsRead(true));
    const listener = AccessibilityInfo.addEventListener('screenReaderChanged', setIsRead);
    return () => listener.remove();
  }, []);
  return {
    from: isRead ? 0 : offset - screenHeight,
    to: isRead ? Number.POSITIVE_INFINITY : offset + 2 * screenHeight,
    onScroll: (next) => setOffset(Math.round(next / STEP) * STEP),
  };
}
