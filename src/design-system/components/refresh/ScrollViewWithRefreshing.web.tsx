import { ScrollView } from 'react-native';
import { Refresh } from './Refresh';
import type { ScrollViewWithRefreshingProps } from './ScrollViewWithRefreshing';
import { useRefreshController } from './useRefreshController';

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
