import type { ReactNode, Ref } from 'react';
import type { ScrollViewProps } from 'react-native';
import { ScrollView } from 'react-native';
import { Refresh } from './Refresh';
import { useRefreshController } from './useRefreshController';

interface ScrollViewWithRefreshingProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** The refresh lasts until the promise settles, either way. */
  onRefresh: () => Promise<unknown>;
  /** What the area above the content shows. */
  renderRefresh?: () => ReactNode;
  /** The least time that a refresh stays in sight, in milliseconds. */
  maximumDuration?: number;
}

/** A scroll view that is refreshed by pulling it down at its top, with a refresh area of the caller's own. */
export function ScrollViewWithRefreshing({
  onRefresh,
  renderRefresh = () => null,
  maximumDuration = 0,
  testID,
  children,
  ...scrollView
}: ScrollViewWithRefreshingProps) {
  const { scrollHandler, ...refresh } = useRefreshController(onRefresh, maximumDuration);
  return (
    <Refresh {...refresh} renderRefresh={renderRefresh} testID={testID}>
      <ScrollView
        bounces={false}
        overScrollMode="never"
        {...scrollView}
        onScroll={scrollHandler}
        scrollEventThrottle={16}
      >
        {children}
      </ScrollView>
    </Refresh>
  );
}
