import type { PropsWithChildren, Ref } from 'react';
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { Dimensions, View } from 'react-native';
import { getTextLabel } from '@/design-system/components/testing/testIds';

interface VisibilitySensorProps {
  ref?: Ref<{ getInnerRef: () => View | null }>;
  /** Milliseconds between two looks; 0 for none. */
  delay?: number;
  disabled?: boolean;
  /** Told true at the start, and then of each change. */
  onChange: (isVisible: boolean) => void;
  testID?: string;
}

/** Tells whether its content is inside the window. It draws nothing anew by itself. */
export function VisibilitySensor(props: PropsWithChildren<VisibilitySensorProps>) {
  const { children, delay = 1000, disabled = false, onChange, ref, testID } = props;
  const view = useRef<View>(null);
  const told = useRef<boolean>(undefined);
  useImperativeHandle(ref, () => ({ getInnerRef: () => view.current }));

  const tell = useEffectEvent((isVisible: boolean) => {
    if (told.current !== isVisible) onChange(isVisible);
    told.current = isVisible;
  });
  useEffect(() => tell(true), []);

  useEffect(() => {
    if (disabled || delay === 0) return;
    const timer = setInterval(() => {
      view.current?.measureInWindow((x, y, width, height) => {
        // A view on a hidden screen has no size, and no place.
        if (width === 0 && height === 0) return;
        const frame = Dimensions.get('window');
        tell(y <= frame.height && y + height >= 0 && x <= frame.width && x + width >= 0);
      });
    }, delay);
    return () => clearInterval(timer);
  }, [delay, disabled]);

  return (
    <View ref={view} collapsable={false} testID={testID} accessibilityLabel={getTextLabel(testID)}>
      {children}
    </View>
  );
}
