/*
 * Lays out a refresh area above a list and leaves all behaviour to the caller. The animated styles
 * go to the area, while the ref and the pull handlers go to the view around the children.
 */
import type { ComponentProps, PropsWithChildren, ReactNode, Ref } from 'react';
import type { View, ViewProps } from 'react-native';
import { Animated } from 'react-native';
import styled from 'styled-components/native';
import { getTextLabel } from '@/design-system/components/testing/testIds';

interface RefreshProps {
  /**
   * When false, the indicator is not rendered, though the area keeps whatever size its styles give
   * it.
   */
  isRefreshingVisible: boolean;
  /** Receives the view that answers to the pull. */
  panResponderRef: Ref<View>;
  /** Make the list follow the pull. */
  pullHandlers: ViewProps;
  refreshContainerStyles: ComponentProps<typeof Animated.View>['style'];
  renderRefresh: () => ReactNode;
  testID?: string;
}

/** A list with the area above it that a pull opens. */
export function Refresh({
  children,
  isRefreshingVisible,
  panResponderRef,
  pullHandlers,
  refreshContainerStyles,
  renderRefresh,
  testID,
}: PropsWithChildren<RefreshProps>) {
  return (
    <Container testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <RefreshContainer style={refreshContainerStyles}>
        {isRefreshingVisible && renderRefresh()}
      </RefreshContainer>
      <ScrollViewContainer ref={panResponderRef} {...pullHandlers}>
        {children}
      </ScrollViewContainer>
    </Container>
  );
}

const Container = styled.View`
  flex: 1;
`;

/**
 * Clips the indicator while the area is lower than its content.
 */
const RefreshContainer = styled(Animated.View)`
  overflow: hidden;
`;

/**
 * Fills the height that the area leaves, so the list moves down as the area grows.
 */
const ScrollViewContainer = styled.View`
  flex: 1;
`;
