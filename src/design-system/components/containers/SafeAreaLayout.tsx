import type { PropsWithChildren } from 'react';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps, ViewProps } from 'react-native';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { useReducedMotion } from '@/design-system/theme/useReducedMotion';

interface SafeAreaLayoutProps {
  /** A body that scrolls, or a plain one. */
  viewType?: 'scroll-view' | 'view';
  scrollViewProps?: ScrollViewProps;
  viewProps?: ViewProps;
  useHorizontalPadding?: boolean;
  useVerticalPadding?: boolean;
  /** Of the scrolling body; it wins over the paddings. */
  contentContainerStyle?: ScrollViewProps['contentContainerStyle'];
  /** Turning true, it brings the top of the body into view, where the banner is. */
  isBanner?: boolean;
  /** Turning true, it brings the end of the body into view. */
  scrollToEnd?: boolean;
  handleScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  /** Takes `tierBgColor` as the background. */
  profileCustomBackground?: boolean;
  tierBgColor?: string;
  /** Asks for the ground that cards stand out on, which both themes give to every screen already. */
  backgroundGray?: boolean;
  /** No header stands above it, so it keeps clear of the phone's status bar itself. */
  reachesTop?: boolean;
  testID?: string;
}

/** The outer frame of a screen below its header: background, and a body with the standard paddings. */
export default function SafeAreaLayout({
  children,
  viewType = 'scroll-view',
  scrollViewProps,
  viewProps,
  useHorizontalPadding = true,
  useVerticalPadding = true,
  contentContainerStyle,
  isBanner = false,
  scrollToEnd = false,
  handleScroll,
  profileCustomBackground = false,
  tierBgColor,
  reachesTop = false,
  testID,
}: PropsWithChildren<SafeAreaLayoutProps>) {
  const body = useRef<ScrollView>(null);
  const isStill = useReducedMotion();
  const { bottom, top } = useSafeAreaInsets();
  const isAnimated = useEffectEvent(() => !isStill);

  useEffect(() => {
    if (isBanner) body.current?.scrollTo({ y: 0, animated: isAnimated() });
  }, [isBanner]);

  useEffect(() => {
    if (scrollToEnd) body.current?.scrollToEnd({ animated: isAnimated() });
  }, [scrollToEnd]);

  const paddings = {
    paddingHorizontal: useHorizontalPadding ? HORIZONTAL_PADDING : 0,
    paddingVertical: useVerticalPadding ? VERTICAL_PADDING : 0,
  };

  return (
    <Frame
      testID={testID}
      accessibilityLabel={getTextLabel(testID)}
      $color={profileCustomBackground ? tierBgColor : undefined}
      style={{ paddingTop: reachesTop ? top : 0, paddingBottom: bottom }}
    >
      {viewType === 'view' ? (
        <PlainBody {...viewProps} style={[paddings, viewProps?.style]}>
          {children}
        </PlainBody>
      ) : (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          {...scrollViewProps}
          ref={body}
          onScroll={handleScroll}
          scrollEventThrottle={16}
          contentContainerStyle={[paddings, contentContainerStyle]}
        >
          {children}
        </ScrollView>
      )}
    </Frame>
  );
}

const Frame = styled.View<{ $color?: string }>`
  flex: 1;
  background-color: ${({ theme, $color }) => $color ?? theme.colors.Background.Background0};
`;

const PlainBody = styled.View`
  flex: 1;
`;
